// A child that makes donuts.
#pragma once

#include "panel-player.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "toolkit/customers/meal.h"

// Makes a donut step by step as a child would: mixing, rolling, cutting, frying, decorating and
// feeding. The methods follow the order of the game, and most wait for their own panel or tool
// before they touch it, so they are meant to be called one after another. Several also check that
// what they used has gone or that the result is there. Helpers with a bool tell the waits when to
// end.
class DonutPlayer : public PanelPlayer
{
public:
    explicit DonutPlayer(Options options = {}) : PanelPlayer("DonutMaking", std::move(options)) {}

    void Mixes(int choice = 1)
    {
        for (const char* panel : {"Bowls", "Flours", "Butters", "Eggs", "Milks", "Sugars", "Salts", "Mixers"})
        {
            // Compared as a string, since == on two char pointers would compare addresses. Salt is
            // dragged from its bottle over the bowl instead of being chosen.
            if (panel == std::string("Salts"))
                WaitsForPanel(panel), Drags("SaltBottle", "OverBowl");
            else
                Chooses(panel, choice);
            if (panel != std::string("Mixers"))
                GoesOn();
        }
        WaitsFor("the way to the rolling pin", [&] { return Sees("ToRolling"); });
        EXPECT_FALSE(Sees("Mixers") || Sees("Previous"));
        Taps("ToRolling");
    }
    void Rolls()
    {
        WaitsFor("the rolling pin", [&] { return Rests("RollingPin"); });
        // Strokes alternate between heights 2 and -2. The pin no longer rests once the dough is
        // done; the limit of 40 keeps a stuck one from looping for ever.
        for (int stroke = 0; Rests("RollingPin") && stroke < 40; ++stroke)
            DragsTo("RollingPin", {30, stroke % 2 ? 2 : -2});
    }
    void ChoosesShape(int shape)
    {
        Chooses("Cutters", shape, "RollingPinDown");
        Waits(1);
    }
    void Cuts(bool otherWayRound = false)
    {
        std::vector<Vec2> outline = PointsAround(Finds<Picture>("DouCut/Outline")->sprite, 0.5f);
        // The first point keeps its place, so the cut starts at the same spot either way: A B C D
        // becomes A D C B.
        if (otherWayRound)
            std::reverse(outline.begin() + 1, outline.end());
        Vec2 middle = FindObject("DouCut")->Position();
        for (size_t i = 0; i + 1 < outline.size() && Sees("DouCut/Outline"); ++i)
            Swipes(middle + outline[i], middle + outline[i + 1], 0.1f);
        EXPECT_FALSE(Sees("DouCut/Outline"));
    }
    void PoursOil()
    {
        WaitsFor("the oil", [&] { return Rests("OilMug"); });
        Waits(0.3f);
        Drags("OilMug", "FryPan");
        WaitsFor("the fire", [&] { return Sees("FireBubble"); });
    }
    void Fries()
    {
        // The condition does the work itself: each time it is asked, it bursts a ball. The wait
        // ends when no ball is in reach and the bar is gone.
        WaitsFor(
            "enough fire balls", [&] { return !BurstsOne(); }, 60);
        Waits(1);
        Taps("FryPan");
        Waits(2.5f);
        Taps("Skimmer");
    }
    bool BurstsOne()
    {
        // Balls 4 or more above or below the middle are passed over. If none is in reach, the bar
        // decides whether there is more to come.
        for (const Ref<Object>& ball : All("FireBubble"))
            if (std::abs(ball->Position().y) < 4)
                return Taps("FireBubble"), true;
        return Sees("Progress/Bar");
    }
    void Decorates(int choice = 1)
    {
        for (const char* panel : {"Sauces", "Jams", "Creams"})
            Chooses(panel, choice, "OverDonut"), GoesOn();
        TurnsPage("Fruits"), Chooses("Fruits/Pages", 2, "Donut"), GoesOn();
        Chooses("Sprinklers", choice, "OverDonut");
        Swipes(Finds<Object>("Dough/Decoration")->Position(), {50, 4}, 0.3f); // off the donut, while the shaker works
        GoesOn();
        // The shaker was swiped off the donut while it worked, yet just one decoration may lie on
        // it.
        EXPECT_EQ(Count("Dough/Decoration"), 1);
        Chooses("Stickers/Pages", 4, "Donut"), GoesOn(); // from the first page
    }
    void FeedsTobble()
    {
        Ref<Common::Guest> tobble = Finds<Common::Guest>("Tobble");
        for (int eaten = 0; eaten < 3; ++eaten)
        {
            WaitsFor("a donut and an empty mouth", [&] { return IsServed() && !tobble->IsBusy(); });
            Drags("Plate/Donut", "Tobble");
            Waits(1);
            // After the first and second bite another donut must be there within the second; after
            // the third, with eaten at 2, the plate stays empty.
            EXPECT_EQ(IsServed(), eaten < 2) << "it goes in one bite, and the next one grows";
        }
    }
    bool IsServed()
    {
        Ref<Common::Meal> donut = Finds<Common::Meal>("Plate/Donut");
        // A donut counts once it has stopped exactly above the middle of the plate. One that is
        // missing, still moving or carried aside does not.
        return donut && !donut->object.IsMoving() && donut->object.Position().x == FindObject("Plate")->Position().x;
    }
};
