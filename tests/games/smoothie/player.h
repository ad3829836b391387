// A child that knows how to make a smoothie, step by step.
#pragma once

#include "child.h"
#include "games/smoothie/smoothie-character.h"
#include "games/smoothie/smoothie-item.h"
#include "games/smoothie/smoothie-jar.h"
#include "games/smoothie/smoothie-mixer.h"
#include "stage/widgets.h"
#include "toolkit/hints/hint.h"

using namespace Yumvale::Smoothie;

// Turns the steps of a smoothie game into calls, so that a test reads as the child's own doings.
// The steps wait on the scene and then tap, drag or swipe by object name. They go in the order of
// the game: Orders, CutsAll, EmptiesBowl and Pours, then Adds, Blends and ChoosesGlass. The class
// has no fields of its own; how far the game has come is looked up in the scene each time.
class SmoothiePlayer : public Child
{
public:
    explicit SmoothiePlayer(Options options = {}, const std::string& scene = "SmoothieMaking")
        : Child(scene, std::move(options))
    {
    }

    SmoothieCharacter& Customer() const { return *FindAny<SmoothieCharacter>(); }

    // As early as the button takes it, and once more to be sure.
    void Presses(const std::string& button, float atMost = 15)
    {
        // Waits until the button answers, which is more than being seen: the tests that only want
        // to know whether it is there ask Sees.
        WaitsFor(
            "the button " + button, [&] { return Finds<Button>(button)->answers; }, atMost);
        TapsTwice(button);
    }

    void Takes(const std::string& list, int entry, const std::string& onto) { Drags(Entry(list, entry), onto); }
    void Takes(const std::string& list, int entry, Vec2 place) { DragsTo(Entry(list, entry), place); }
    std::string Entry(const std::string& list, int entry)
    {
        std::string thing = list + "/View/Entries/Entry" + std::to_string(entry);
        WaitsFor(
            "the list " + list,
            [&]
            {
                // An entry can be dragged once its list has slid in, which shows as an anchored x
                // below 0, and has stopped. Without the check for movement the drag could start
                // where the entry no longer is.
                Widget& place = *FindObject(list)->Get<Widget>();
                return Sees(thing) && !place.object.IsMoving() && place.Anchored().x < 0;
            },
            15);
        return thing;
    }

    void Orders(std::initializer_list<int> fruits)
    {
        WaitsFor("the board", [&] { return Sees("FruitList"); });
        // Three fruits land at x -1, 0.5 and 2, side by side.
        float x = -1;
        for (int fruit : fruits)
        {
            Takes("FruitList", fruit, Vec2(x, -1));
            x += 1.5f;
        }
        Waits(1);
        Presses("Next");
    }

    // Swipes through whatever flies, past the place where the finger comes down; or taps it.
    void CutsWhatFlies(bool taps = false)
    {
        for (const auto& item : FindAll<SmoothieItem>())
        {
            // A swipe takes time, so it aims 0.15 seconds ahead: at a velocity of (4, 2) that is
            // (0.6, 0.3) further on. A tap aims at the present place.
            Vec2 ahead = Vec2(item->object.Position()) + item->Get<Body>()->Velocity() * (taps ? 0 : 0.15f);
            if (!item->CanBeCut() || std::abs(ahead.y) > 3.5f || std::abs(ahead.x) > 5)
                continue;
            if (taps)
                TapsAt(ahead);
            else
                Swipes(ahead - Vec2(2, 0), ahead + Vec2(1.5f, 0), 0.1f);
            // One cut a call. The others have flown on meanwhile, so the next call looks them up
            // afresh.
            return;
        }
        // Reached only when nothing could be cut; it lets the game move on before the caller looks
        // again.
        Waits(0.05f);
    }
    void CutsAll(bool taps = false)
    {
        WaitsFor("something that flies", [] { return FindAny<SmoothieItem>()->CanBeCut(); });
        // The bound ends the loop even if Next stays away; Presses is then left to wait for it.
        for (int cut = 0; cut < 500 && !Sees("Next"); ++cut)
            CutsWhatFlies(taps);
        Presses("Next");
    }

    void EmptiesBowl(const std::string& bowl)
    {
        WaitsFor("the " + bowl, [&] { return Finds<Collider>(bowl)->IsActive() && Sees(bowl + "/Fruit"); });
        Drags(bowl, "Mixer");
    }

    void Pours(float seconds)
    {
        WaitsFor("the pipes", [&] { return Finds<Object>("Pipe2")->Position().y < 5; }); // they still come down
        Holds("Pipe2", seconds);
    }

    void ComesToThePipes()
    {
        Orders({1});
        CutsAll();
        EmptiesBowl("LeftBowl");
    }

    void Adds(const std::string& list, int entry, const std::string& to)
    {
        Takes(list, entry, to);
        Presses("Next");
    }

    void Blends()
    {
        // Each press waits for the knob to be ready again, so that none of the three is lost while
        // it still blends.
        for (int press = 0; press < 3; ++press)
        {
            WaitsFor("the knob",
                     [&] { return Finds<SmoothieKnob>("Knob")->blends && Finds<Collider>("Knob")->IsOn(); });
            Taps("Knob");
        }
        Presses("Next");
    }

    void ChoosesGlass(int entry)
    {
        WaitsFor("the table", [&] { return Finds<Collider>("Table")->IsActive(); });
        Takes("GlassList", entry, Vec2(1, -1));
        Presses("Next");
    }
    // Call it after the Next that ends the pouring. Unlike ChoosesGlass it drags no glass, but
    // taps the mat once the hint is seen.
    void MakesDrink() // of the juice that is poured, and what else belongs in
    {
        for (const char* list : {"CurdList", "IceCreamList", "SauceList"})
            Adds(list, 1, "Mixer");
        Presses("Next"); // without a sock
        Blends();
        WaitsFor("the table", [&] { return Finds<Collider>("Table")->IsActive(); });
        WaitsFor("the hand", [] { return Common::Hint::IsSeen(); });
        Waits(0.1f);
        TapsAt({4, -3.5f}); // the mat, where a glass belongs
        Presses("Next");
    }
    std::string Glass() const { return FindAny<SmoothieJar>()->GetName(); }
};
