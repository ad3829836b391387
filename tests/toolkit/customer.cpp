/*
 * Watches a customer being tapped and feasting, judged by the name of its animation state, by the
 * feast's show and by the music. Giggles and feasts run over many frames, so the tests wait for a
 * state or for the end of the returned Routine.
 */
#include "toolkit/customers/customer.h"
#include "child.h"
#include "stage/animation.h"
#include "stage/speaker.h"
#include "toolkit/customers/feast.h"

#include <gtest/gtest.h>

namespace
{
class Bell : public Component
{
public:
    int rings = 0;

private:
    void Pressed() override { ++rings; }
    LOCAL_SCENE(Bell)
};

class Guest : public testing::Test
{
protected:
    bool Plays(const std::string& state) const { return anim.State() == state; }

    Child child{"Guests"};
    // Looked up in the scene that child has opened, so child must be declared before it.
    Common::Customer& kip = *FindAny<Common::Customer>();
    Animation& anim = *kip.Get<Animation>();
};
} // namespace

TEST_F(Guest, GigglesWhileItWaits)
{
    kip.Play("Thought");
    child.TapsAt({0, 0.5f});
    EXPECT_TRUE(Plays("Tap"));
    // This tap comes while it giggles. It must still return to "Thought", not to the giggle it was
    // interrupted in.
    child.TapsAt({0, 0.5f}); // once more
    child.WaitsFor("the thought to come back", [&] { return Plays("Thought"); });

    kip.Play("Walk");
    child.TapsAt({0, 0.5f});
    EXPECT_TRUE(Plays("Walk"));
    child.TapsAt({0, -1.5f});
    EXPECT_EQ(FindAny<Bell>()->rings, 1);
    EXPECT_TRUE(Plays("Walk"));
}

TEST_F(Guest, FeastsAlsoWhereThereIsOneWayOnly)
{
    auto plan = DataAssetNamed("cast/feast").As<Common::FeastPlan>();
    // With one dance left, the second round has no other to choose and must repeat it instead of
    // searching on.
    plan->dances.resize(1);
    for (int round = 0; round < 2; ++round)
    {
        Routine feast = kip.Feast();
        child.WaitsFor("the end", [&] { return Plays("Happy1"); });
        child.WaitsFor("the end of the show", [&] { return !feast.IsRunning(); });
    }
}

TEST_F(Guest, FeastsEachTimeAnotherWay)
{
    std::string last;
    for (int round = 0; round < 12; ++round)
    {
        Routine feast = kip.Feast();
        Ref<Object> show = FindAny<Common::FeastShow>()->object;
        EXPECT_NE(show->Name(), last);
        last = show->Name();
        child.Waits(2);
        for (const auto& guest : FindAll<Common::Customer>())
            EXPECT_TRUE(guest.Get() == &kip || guest->charName != kip.charName) << "a friend is somebody else";
        // The show has to be gone too, or the next round could find this one instead of its own.
        child.WaitsFor("the end", [&] { return !feast.IsRunning() && !show; });
        EXPECT_TRUE(Plays("Idle"));
    }
}

TEST_F(Guest, FeastsToATuneThatNobodyEnds)
{
    const Speaker& music = *child.Finds<Speaker>("backgroundAudioSource");
    kip.Feast();
    Sound tune = music.sound;
    child.Waits(2);
    // A second customer with the same data is tickled during the feast; its giggle must leave the
    // tune alone.
    Create(Template<Common::Customer>(kip)).Tickle();
    child.Waits(0.5f);
    EXPECT_TRUE(music.IsPlaying());
    EXPECT_EQ(music.sound, tune);
}
