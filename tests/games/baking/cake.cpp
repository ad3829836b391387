/*
 * Plays the birthday cake from baking to the party and checks what becomes of toppings, creams,
 * guests and rounds. CakePlayer adds decorating and feeding to the baking player, and its steps
 * build on each other: Bakes, Decorates, SendsCakeToParty, and then one guest after another by
 * DragsCakeTo or CallsCakeTo. These two wait until the cake can be touched again, which paces the
 * feeding. One test skips all that and calls the platypus directly, to try uneven frames.
 */
#include "games/baking/birth-day-animal.h"
#include "games/baking/cake-making-manager.h"
#include "games/baking/cutcake-final.h"
#include "games/baking/platipus-scripts.h"
#include "games/baking/player.h"
#include "round.h"
#include "stage/time/frame.h"
#include "toolkit/baking/baking-step.h"
#include "toolkit/customers/bites.h"
#include "toolkit/customers/feast.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/shown-way.h"

using namespace Yumvale::CakeMaking;
using Yumvale::Baking::BakingStep;

class CakePlayer : public BakingPlayer
{
public:
    explicit CakePlayer(Options options = {}) : BakingPlayer("CakeMaking", std::move(options)) {}

    void Decorates()
    {
        Chooses("Moulds", 2);
        Taps(Thing("Moulds", 5)); // a ready-made cake
        Waits(1);
        EXPECT_FALSE(Sees("Own/Cake"));
        Chooses("Moulds", 8); // no, its own one
        EXPECT_TRUE(Sees("Own/Cake"));
        EXPECT_EQ(Finds<Picture>("CakeMain/Mould")->sprite.Name(), "cake-mould-2") << "as chosen";
        GoesOn();
        Chooses("Creams", 8, "Own/Cake"); // a topping on a bare tier
        Ref<BakingStep> creams = Finds<BakingStep>("Creams");
        // Creams go on from the first tier to the third, and the step must ask for more before
        // each one and be content after the last.
        for (int layer : {1, 2, 3})
        {
            EXPECT_TRUE(creams->IsWanted()); // the hand shows the next bare tier
            Chooses("Creams", layer, "Square" + std::to_string(layer));
        }
        EXPECT_FALSE(creams->IsWanted());
        Chooses("Creams", 6, "CakeMain/Cream1");
        Chooses("Creams", 7, "CakeMain/Cream2");
        GoesOn();
        Chooses("Stickers", 1, "CakeMain/Mould");
        Chooses("Stickers", 4, "CakeMain/Mould");
        Waits(0.5f);
        auto stickers = All("CakeMain/Mould/Decoration");
        ASSERT_EQ(stickers.size(), 2);
        EXPECT_LT(glm::distance(stickers[0]->Position(), stickers[1]->Position()), 0.1f) << "where they were let go";
        // The topping put on before any cream must still be there, and the two stickers must have
        // gone to the mould instead.
        EXPECT_EQ(Count("Own/Cake/Decoration"), 1);
    }
    void SendsCakeToParty()
    {
        Taps("ToKip");
        Waits(0.5f);
        Swipes(Finds<Object>("CakeMain/Mould/Decoration")->Position(), {0, 4}, 0.3f); // off the cake, while that leaves
        Waits(4);
        // The swipe started on a decoration while the cake was leaving; both must still be on it.
        EXPECT_EQ(Count("CakeMain/Mould/Decoration"), 2);
        DragsCakeTo("Kip"); // who has made it for somebody else
        DragsCakeTo("Platypus");
    }
    void DragsCakeTo(const std::string& guest)
    {
        // The cake and the guest must both take touches before the drag starts, or it would find
        // nothing to hold or nobody to feed.
        WaitsFor("the cake", [&] { return Finds<Collider>("CakeMain")->IsActive(); });
        WaitsFor("the " + guest, [&] { return Finds<Collider>(guest)->IsActive(); });
        Drags("CakeMain", guest);
    }
    void CallsCakeTo(const std::string& guest)
    {
        WaitsFor("the cake", [&] { return Finds<Collider>("CakeMain")->IsActive(); });
        TapsAt(Finds<Collider>(guest)->Bounds().Centre()); // also where the cake is near
        Waits(1);                                          // it comes
        EXPECT_FALSE(Finds<BirthDayAnimal>(guest)->IsHungry()) << guest;
    }
};

class CakeRound : public Round
{
};

TEST_P(CakeRound, EndsWithTheNextCake)
{
    CakePlayer child(screen);
    child.Bakes(2);
    child.Decorates();
    child.SendsCakeToParty();
    child.Waits(11);
    for (const char* guest : {"Fox", "Platypus", "Cat"})
        child.DragsCakeTo(guest);
    child.DragsCakeTo("Fox"); // has had enough
    // Fox, Platypus and Cat have eaten, and the second visit to Fox took nothing, so one bite is
    // left for Raccoon.
    EXPECT_EQ(child.Finds<Common::Bites>("CakeMain")->Left(), 1);
    EXPECT_FALSE(FindAny<PlatipusScripts>()->IsHungry());
    child.DragsCakeTo("Raccoon");
    // Held from before the feast, because the next cake has a manager of its own: the old one must
    // be gone and another found before the round counts as over.
    Ref<CakeMakingManager> party = FindAny<CakeMakingManager>();
    child.WaitsFor("the feast", [&] { return bool(FindAny<Common::FeastShow>()); });
    child.WaitsFor(
        "the next cake", [&] { return !party && FindAny<CakeMakingManager>(); }, 20);
}

INSTANTIATE_TEST_SUITE_P(Cake, CakeRound, everyScreen, ScreenName);

TEST(BirthdayCake, IsEatenAtOnceByWhoCannotWaitForTheCandles)
{
    CakePlayer child;
    child.Bakes();
    child.Decorates();
    child.SendsCakeToParty();
    child.Waits(4.8f);
    // Three guests call the cake by a tap and the fourth gets it by a drag, so both ways of
    // feeding share one cake, which is then eaten up.
    for (const char* guest : {"Cat", "Platypus", "Raccoon"})
        child.CallsCakeTo(guest);
    EXPECT_FALSE(child.Sees("Flame"));
    child.DragsCakeTo("Fox");
    child.Waits(1);
    EXPECT_FALSE(child.Sees("CakeMain"));
}

TEST(BirthdayCake, KeepsItsToppingsWhenAnotherCakeIsChosen)
{
    CakePlayer child;
    child.Bakes();
    child.Chooses("Moulds");
    child.GoesOn();
    child.Chooses("Creams", 8, "Own/Cake");
    child.Taps("Previous");
    child.Waits(1);
    child.Chooses("Moulds", 5);
    child.Waits(1);
    // The topping was put on the child's own cake, yet it must show on the ready-made one, and on
    // the own one again after changing back.
    EXPECT_TRUE(child.Sees("Ready1/Decoration"));
    child.Chooses("Moulds", 8); // no, its own one
    child.Waits(1);
    EXPECT_TRUE(child.Sees("Own/Cake/Decoration"));
}

TEST(BirthdayCake, GetsCreamOnTheTierThatIsTapped)
{
    CakePlayer child;
    child.Bakes();
    child.Chooses("Moulds");
    child.GoesOn();
    child.WaitsFor("the hand", [] { return Common::Hint::IsSeen(); });
    child.Waits(0.3f);
    auto middle = [&](const char* tier) { return child.Finds<Collider>(tier)->Bounds().Centre(); };
    EXPECT_EQ(Common::ShownWay::End(), middle("Square1")) << "whatever was touched before";
    // The hand points to the first tier, but the third is tapped. The cream must follow the
    // finger, so the first tier has to stay bare.
    child.TapsAt(middle("Square3"));
    child.Waits(1);
    EXPECT_TRUE(child.Finds<Picture>("CakeMain/Cream3")->sprite);
    EXPECT_FALSE(child.Finds<Picture>("CakeMain/Cream1")->sprite);
    for (const char* tier : {"2", "1"}) // no need to wait for the hand again
    {
        child.TapsAt(middle((std::string("Square") + tier).c_str()));
        child.Waits(0.7f);
        EXPECT_TRUE(child.Finds<Picture>(std::string("CakeMain/Cream") + tier)->sprite) << tier;
    }
}

TEST(BirthdayCake, KeepsWhatATapHasBroughtOntoIt)
{
    CakePlayer child({.aspect = 4 / 3.f});
    child.Bakes();
    child.Chooses("Moulds", 2);
    child.GoesOn();
    child.Taps(child.Thing("Creams", 8));
    child.Waits(1);
    child.Chooses("Creams", 1, "Square1");
    child.GoesOn();
    // The topping came by a tap, not a drag. After a cream and the next step it must be there
    // exactly once, neither lost nor doubled.
    EXPECT_EQ(child.Count("Own/Cake/Decoration"), 1);
}

TEST(BirthdayCake, FindsThePlatypusAtItsPlaceHoweverUnevenTheFramesAre)
{
    for (unsigned seed = 1; seed <= 10; ++seed)
    {
        SCOPED_TRACE(seed);
        CakePlayer child({.seed = seed});
        child.Waits(4); // it has come to Kip
        Ref<PlatipusScripts> platypus = FindAny<PlatipusScripts>(true);
        platypus->ActivityAfterGetCake(FindAny<CutcakeFinal>(true));
        // 120 frames of 1/60 to 1/25 second make 2 to 4.8 seconds of walking, cut differently for
        // each seed. The platypus must still stop at its seat and not a step beside it.
        for (int i = 0; i < 120; ++i)
            RunFrame(RandomFloat(1 / 60.f, 1 / 25.f), false);
        EXPECT_FLOAT_EQ(platypus->object.Position().x, platypus->Seat().x);
    }
}

TEST(BirthdayCake, LeavesTheLastGuestInPeace)
{
    CakePlayer child({.aspect = 4 / 3.f});
    child.Bakes();
    child.Decorates();
    child.SendsCakeToParty();
    child.Waits(11);
    for (const char* guest : {"Fox", "Platypus", "Raccoon"})
        child.DragsCakeTo(guest);
    // Raccoon's drag has only begun the meal; once the cake can be touched again, Cat is the one
    // guest not yet fed.
    child.WaitsFor("the cake", [&] { return child.Finds<Collider>("CakeMain")->IsActive(); });
    Ref<CakeMakingManager> party = FindAny<CakeMakingManager>();
    // Taps 1.7 below the middle of Cat's collider, again and again while it waits. If one of them
    // started another round, the party's manager would be gone at the end.
    Vec2 lap = child.Finds<Collider>("Cat")->Bounds().Centre() - Vec2(0, 1.7f);
    for (int tap = 0; tap < 3; ++tap)
    {
        child.TapsAt(lap);
        child.Waits(0.5f);
    }
    child.Waits(2);
    EXPECT_TRUE(party) << "the button for another round came under the finger";
}
