// A child that knows how to bake a waffle, step by step. It presses twice wherever it can.
#pragma once

#include "child.h"
#include "games/waffle/waffle-smash-machine.h"
#include "games/waffle/waffle.h"
#include "stage/widgets.h"
#include "toolkit/customers/guest.h"
#include "toolkit/pouring/fire-bubble.h"

using namespace Yumvale::Waffle;

// Turns the steps of a waffle game into calls that wait until the scene is ready and then tap,
// drag or swipe by object name. They go in the order in which they stand here, from ComesToTheBowl
// to FeedsCustomer. MixesBatter and ChoosesShape press Next themselves, whereas after SpreadsJam
// and Decorates that is left to the caller. Two waits carry most of it: CanTouch for single things
// and IsPanelIn for the panels with entries.
class WafflePlayer : public Child
{
public:
    explicit WafflePlayer(Options options = {}, const std::string& scene = "WaffleMaking")
        : Child(scene, std::move(options))
    {
    }

    Common::Guest& Customer() const { return *FindAny<Common::Guest>(); }

    void Presses(const std::string& thing, float atMost = 15)
    {
        WaitsFor(
            "the " + thing, [&] { return Rests(thing); }, atMost);
        TapsTwice(thing);
    }
    // True only if the thing is seen, is among those that answer a touch, and stands still. Being
    // seen is not enough, as a drag that starts on a moving thing may miss it.
    bool CanTouch(const std::string& thing) const
    {
        auto things = WhatAnswers();
        return Sees(thing) && std::any_of(things.begin(), things.end(),
                                          [&](const auto& one) { return one->Name() == thing && !one->IsMoving(); });
    }
    void WaitsToTouch(const std::string& thing, float atMost = 15)
    {
        WaitsFor(
            "a way to touch the " + thing, [&] { return CanTouch(thing); }, atMost);
    }
    void TapsWhenReady(const std::string& thing, float atMost = 15)
    {
        WaitsToTouch(thing, atMost);
        TapsTwice(thing);
    }
    void DragsWhenReady(const std::string& thing, const std::string& onto)
    {
        WaitsToTouch(thing);
        Drags(thing, onto);
    }

    // A panel that is not there counts as not in, so this may be asked at any step. SmashesFruits
    // relies on it to see that the fruits are done.
    bool IsPanelIn(const std::string& panel) const
    {
        Ref<Object> shelf = FindObject(panel);
        return shelf && !shelf->IsMoving() && shelf->Get<Widget>()->Anchored().x < 0;
    }
    // The panels scroll by themselves, so not every entry can be reached at any time.
    static std::string EntryName(const std::string& panel, int entry)
    {
        return panel + "/View/Entries/Entry" + std::to_string(entry);
    }
    static bool IsInView(const std::string& panel, int entry)
    {
        // Goes by the middle of the entry: one whose edge is cut off can still be taken.
        Area view = FindObject(panel + "/View")->Get<Widget>()->WorldRect();
        return view.Contains(FindObject(EntryName(panel, entry))->Position());
    }
    std::string Entry(const std::string& panel, int entry)
    {
        // The long limit leaves the panel time to scroll round until this entry comes by.
        WaitsFor(
            EntryName(panel, entry), [&] { return IsPanelIn(panel) && IsInView(panel, entry); }, 70);
        return EntryName(panel, entry);
    }
    // Takes the first entry in view, which is quicker than Entry when it does not matter which. It
    // counts up from 1 and needs at least one entry in view to come to an end.
    std::string AnyEntry(const std::string& panel)
    {
        WaitsFor("the panel " + panel, [&] { return IsPanelIn(panel); });
        int entry = 1;
        while (!IsInView(panel, entry))
            ++entry;
        return EntryName(panel, entry);
    }

    void ComesToTheBowl()
    {
        Presses("Next");
        WaitsFor("the ingredients", [&] { return IsPanelIn("Ingredients"); });
    }
    void MixesBatter(int ingredient, int bottle)
    {
        Drags(Entry("Ingredients", ingredient), "Bowl");
        // Entry waits until the bottles have come in, which they do after the ingredient.
        Drags(Entry("Bottles", bottle), "Bowl");
        Presses("Next");
    }
    void ChoosesShape(int shape)
    {
        Taps(Entry("Shapes", shape));
        Presses("Next");
    }
    void FillsMaker() { DragsWhenReady("Spoon", "Maker"); }
    void Bakes()
    {
        // The first tap starts the baking. Until the maker can be touched again the loop taps the
        // fires, and the last tap ends it. 500 looks of 0.1 seconds give it some 50 seconds.
        TapsWhenReady("Maker");
        for (int look = 0; look < 500 && !CanTouch("Maker"); ++look)
        {
            // Only fires within 3 units of the middle height are tapped.
            for (const auto& fire : FindAll<Yumvale::Ramen::FireBubble>())
                if (std::abs(fire->object.Position().y) < 3)
                    TapsAt(fire->object.Position());
            Waits(0.1f);
        }
        TapsWhenReady("Maker");
    }
    void ServesWaffle()
    {
        DragsWhenReady("Waffle", "Plate");
        TapsWhenReady("WaffleBlender");
    }
    void ThrowsFruits(int count)
    {
        for (int i = 0; i < count; ++i)
            Taps(AnyEntry("Fruits"));
    }
    // Goes on until the fruit panel leaves, which is the sign that there is enough juice. When no
    // fruit is left before that, another is thrown in.
    void SmashesFruits()
    {
        for (int tap = 0; tap < 100 && IsPanelIn("Fruits"); ++tap)
        {
            if (auto fruit = FindAny<WaffleFruit>())
                TapsAt(fruit->object.Position());
            else
                ThrowsFruits(1);
            Waits(0.2f);
        }
    }
    // From the pot, or from the right side of the waffle, to places along its left side.
    void SpreadsJam(bool fromPot = true)
    {
        WaitsToTouch("JamPot");
        WaitsFor("the jam", [&] { return Sees("Jam"); });
        Vec2 jam = Vec2(FindObject("JamPot")->Position()) + Vec2(0, 0.5f), waffle = FindObject("Waffle")->Position();
        // Works upwards in steps of 0.5, from -2 to 2 at most, which is nine strokes. At 2.5 the
        // assertion gives up, since the whole side has then been covered.
        for (float height = -2; !Sees("Next"); height += 0.5f)
        {
            ASSERT_LT(height, 2.5f) << "there is jam everywhere";
            Swipes(fromPot ? jam : waffle + Vec2(2, height), waffle + Vec2(-2.2f, height), 0.5f);
            // The pot can be touched again when the stroke is over; only then is it worth asking
            // for Next.
            WaitsToTouch("JamPot");
        }
    }
    // Just somewhere: each finds a free place.
    void Decorates()
    {
        WaitsFor("places for stickers", [] { return !FindAll<WafflePlaceHolder>().empty(); });
        // The places are counted once, before the first sticker. Each sticker has to fill one, and
        // Next must not come before the last.
        for (size_t sticker = FindAll<WafflePlaceHolder>().size(); sticker > 0; --sticker)
        {
            EXPECT_FALSE(Sees("Next"));
            Drags(AnyEntry("Stickers"), "Waffle");
            Waits(0.1f);
        }
    }
    void FeedsCustomer()
    {
        for (int bite = 0; bite < 3; ++bite)
        {
            // A bite offered while the customer is busy would not count, so each of the three
            // waits its turn.
            WaitsFor("its mouth to be empty", [&] { return !Customer().IsBusy(); });
            DragsWhenReady("Waffle", Customer().object.Name());
        }
    }
};
