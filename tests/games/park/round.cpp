/*
 * Plays one long visit with a single finger, once for each screen shape, and looks now and then at
 * what has become of the things it brought. The stops lie from left to right and share one park,
 * so a later stop starts with whatever the earlier ones left behind.
 */
#include "round.h"

#include "games/park/character.h"
#include "stage/drawing.h"
#include "stage/touch/input.h"

using namespace Yumvale::Park;

namespace
{
// Walks through the park from one end to the other.
class Visitor : public Child
{
public:
    explicit Visitor(ChildOptions options) : Child("FoodPark", options) {}

    // Scrolls by drags of at most 8 units until the eye is within 0.1 of x: from 11 to 26 that is
    // one of 8 and one of 7. At the end of the park a drag changes nothing, and the walk ends
    // there without a failure, short of x.
    void WalksTo(float x)
    {
        while (std::abs(Eye() - x) > 0.1f)
        {
            float way = std::clamp(x - Eye(), -8.f, 8.f), before = Eye(); // the ground comes along with the finger
            Input::Down(1, OnScreen({Eye() + way / 2, 4.85f}));
            Waits(0.1f);
            Input::Move(1, OnScreen({Eye() - way / 2, 4.85f}));
            Waits(0.3f);
            Input::Up(1);
            Waits(0.1f);
            if (Eye() == before)
                break; // the end of the park
        }
    }
    // The second of rest lets a thing fall and settle before the next step builds on it.
    void Brings(const std::string& thing, Vec2 to)
    {
        DragsTo(thing, to);
        Waits(1);
    }
    Character& Somebody(const std::string& name) { return *Finds<Character>(name); }

private:
    static Vec2 OnScreen(Vec2 place) { return Camera::Main()->ToScreen(Vec3(place, 0)); }
    static float Eye() { return Camera::Main()->object.Position().x; }
};
} // namespace

TEST_P(Round, LeadsThroughTheWholePark)
{
    Visitor child(screen);
    child.Waits(1);
    child.Taps("Kip");
    child.Waits(1);
    child.Drags("Cheese", "Kip/Look/Figure/Trunk/Head/Mouth");
    child.WaitsFor("the cheese eaten", [&] { return !child.Sees("Cheese"); });
    child.Drags("Cookie", "Apple");
    child.Waits(1);
    child.Brings("Apple", {-6, -3});
    child.Brings("Carrot", Vec2(child.Somebody("Nolla").object.Position()) + Vec2(0.5f, -0.6f));
    EXPECT_TRUE(child.Somebody("Nolla").IsHolded());

    child.WalksTo(11);
    child.Brings("Glass", {7.35f, 1.8f});
    child.Brings("VacuumCleaner", {12, -3});
    child.Brings("Pot", {12.9f, 0});
    // It goes to the very place of the pot, which therefore has to come first.
    child.Brings("Egg", {12.9f, 0});
    child.Waits(2);
    child.Drags("Glass", "Oru/Look/Figure/Trunk/Head/Mouth");
    child.Waits(1);

    child.WalksTo(26);
    child.Brings("Jumper", {29, -0.6f});
    child.Brings("Tobble", {29, 1.8f});
    child.Waits(2);
    // Let go at x 29, Tobble must have come at least 1.8 units further within these three seconds.
    EXPECT_GT(child.Somebody("Tobble").object.Position().x, 30.8f) << "down the slide";
    EXPECT_EQ(child.Somebody("Tobble").rigidbody2d->kind, BodyKind::Kinematic) << "on the ground";
    child.Brings("Record", {24.2f, -0.5f});
    child.Taps("Sun");
    child.Waits(2);

    child.WalksTo(39);
    child.Brings("Taz", {36.5f, 2});
    EXPECT_EQ(child.Somebody("Taz").State(), CharcterStateType::dance);
    child.Brings("Car", {42, -3});
    child.Taps("Moon");
    child.Waits(2);

    child.WalksTo(48);
    child.Taps("Bathroom");
    child.Waits(1);
    child.Brings("Zib", {44.9f, 1.4f});
    EXPECT_EQ(child.Somebody("Zib").State(), CharcterStateType::sit);
    for (int leaf = 0; leaf < 6; ++leaf)
        child.Taps("Leaf");
    child.Waits(4);
    child.WalksTo(51);
    child.Brings("Peach", {55.9f, -2.5f});
    EXPECT_FALSE(child.Sees("Peach")) << "the pond has it";
}

// ScreenName gives the last part of the test's name, which GoogleTest wants unique and made of
// letters, digits and underscores.
INSTANTIATE_TEST_SUITE_P(Park, Round, everyScreen, ScreenName);
