// A child that knows how to make a pizza.
#pragma once

#include "child.h"
#include "games/pizza/pizza-cutting-tracing.h"
#include "games/pizza/pizza.h"
#include "games/pizza/scene-manager-pizza-making.h"
#include "stage/animation.h"
#include "stage/physics.h"
#include "stage/widgets.h"
#include "toolkit/customers/guest.h"

using namespace Yumvale::PizzaMaking;

// Steps of the pizza game that a test strings together in the order of play, from the order to the
// bell. They share no state but dawdles and find things by name in the running scene, so a step
// called too early waits for what the one before it brings. An ASSERT in a loop ends only the
// method it stands in.
class PizzaPlayer : public Child
{
public:
    explicit PizzaPlayer(Options options = {}, const std::string& scene = "PizzaMaking")
        : Child(scene, std::move(options))
    {
    }

    float dawdles = 0; // seconds before each thing that it does

    // False for a thing that isn't there yet, so it can be polled before the thing exists. One
    // that still moves doesn't count either, even if it is among those that answer.
    bool Answers(const std::string& thing) const
    {
        std::vector<Ref<Object>> answering = WhatAnswers();
        Ref<Object> wanted = Finds<Object>(thing);
        return wanted && !wanted->IsMoving() &&
               std::find(answering.begin(), answering.end(), wanted) != answering.end();
    }
    void TapsWhenReady(const std::string& thing, float atMost = 15)
    {
        WaitsFor(
            "a tap on the " + thing, [&] { return Answers(thing); }, atMost);
        // After the wait, so the delay comes on top of whatever time the game itself takes.
        Waits(dawdles);
        Taps(thing);
    }
    // Out of a list that may scroll by itself.
    void Chooses(const std::string& list, const std::string& entry)
    {
        // "SauceCups" and "Choice1" become "SauceCups/View/Entries/Choice1".
        std::string path = list + "/View/Entries/" + entry;
        WaitsFor(
            path,
            [&]
            {
                // Seeing the entry comes first, because its position is read below without another
                // check.
                if (!Sees(path) || !Finds<Fade>(list)->answers)
                    return false;
                // An entry can exist and still be scrolled out of the view. Its position has to
                // lie inside, or the tap would land beside the list.
                return FindObject(list + "/View")->Get<Widget>()->WorldRect().Contains(FindObject(path)->Position());
            },
            60);
        Waits(dawdles);
        Taps(path);
    }
    // Needs a pizza in the scene, which there is once a shape has been chosen; before that use
    // FindAny and test it.
    Pizza& Made() const { return *FindAny<Pizza>(); }

    void TakesTheOrder() { TapsWhenReady("PizzaButton"); }
    void RollsDough(bool byThePin = true) // or rubs the dough
    {
        WaitsFor(
            "the rolling pin", [&] { return Sees("RollingPin") && Answers("RollingPin"); }, 15);
        Waits(dawdles);
        // Even strokes go 4.5 up and odd ones 4.5 down, each from where the pin or the dough is by
        // then. The pin no longer answering ends the rolling.
        for (int stroke = 0; Answers("RollingPin"); ++stroke)
        {
            ASSERT_LT(stroke, 10) << "the dough never grows large";
            Vec2 pin = FindObject(byThePin ? "RollingPin" : "Dough")->Position();
            Swipes(pin, pin + Vec2(0, stroke % 2 ? -4.5f : 4.5f), 0.6f);
        }
    }
    void Traces(const std::string& shape)
    {
        Waits(dawdles);
        Vec2 middle = Made().object.Position();
        // Points relative to the middle of the pizza. The modulo below closes the ring: of 20
        // points, the last swipe runs from point 19 back to point 0. It stops sooner if the
        // outline has gone.
        std::vector<Vec2> way = PointsAround(Sprite::Named("pizza/dough-" + shape), 0.6f);
        for (size_t i = 0; i < way.size() && Sees("Outline"); ++i)
            Swipes(middle + way[i], middle + way[(i + 1) % way.size()], 0.1f);
    }
    void SpreadsSauce(const std::string& cup, bool byTheSpoon = true) // or rubs the dough, and that comes along
    {
        Chooses("SauceCups", cup);
        WaitsFor("the spoon", [&] { return Sees("Spoon") && Answers("Spoon"); });
        Waits(dawdles);
        for (int stroke = 0; Answers("Spoon"); ++stroke)
        {
            ASSERT_LT(stroke, 40) << "the sauce is never spread";
            // Zigzags downwards: stroke 0 ends at (2.8, 2.6), stroke 1 at (-2.8, 2), stroke 9 at
            // (-2.8, -2.8), and stroke 10 starts from the top again.
            Vec2 pizza = Made().object.Position(), to(stroke % 2 ? -2.8f : 2.8f, 2.6f - 0.6f * float(stroke % 10));
            // Without the spoon a stroke begins on the opposite side, the first one at (-2.24,
            // 1.3), so that it crosses the pizza.
            Swipes(byTheSpoon ? Vec2(FindObject("Spoon")->Position()) : pizza + Vec2(-0.8f * to.x, to.y / 2),
                   pizza + to, 0.3f);
        }
    }
    void AddsToppings(const std::string& list, const std::string& entry)
    {
        Chooses(list, entry);
        Waits(dawdles);
        Vec2 pizza = Made().object.Position();
        for (Vec2 place : {Vec2(0.2f, 1), {-0.9f, -0.4f}, {0.9f, -0.4f}})
        {
            TapsAt(pizza + place);
            Waits(0.2f);
        }
        TapsWhenReady("Next");
    }
    void MakesPizza(const std::string& shape, int entry)
    {
        TakesTheOrder();
        RollsDough();
        Chooses("Shapes", "Choice" + std::to_string(entry));
        Traces(shape);
        // Keeps the cup within 1 to 3: entry 2 takes Choice3, entry 3 Choice1 and entry 4 Choice2.
        SpreadsSauce("Choice" + std::to_string(entry % 3 + 1));
        AddsToppings("MixedList", "Entry2");
        AddsToppings("ThemedList", "Entry3");
        AddsToppings("AnimatedList", "ToppingEntry" + std::to_string(entry));
    }
    void WaitsForPizzaAt(float station)
    {
        // Being near isn't enough, as that is already true while the pizza slides in.
        WaitsFor(
            "the pizza at its next station",
            [&] { return std::abs(Made().object.Position().x - station) < 1 && !Made().object.IsMoving(); }, 15);
    }
    void Bakes()
    {
        WaitsForPizzaAt(24);
        Waits(0.1f + dawdles);
        Taps("OvenButton");
        WaitsForPizzaAt(48);
    }
    void Cuts()
    {
        WaitsFor(
            "the cutter", [&] { return Sees("Cutter"); }, 10);
        for (int line = 0; Sees("Cutter"); ++line)
        {
            ASSERT_LT(line, 20) << "it is never cut through";
            Waits(0.5f + dawdles);
            // The stroke passes through the middle and 1.2 times as far beyond it: from 3 to the
            // left it ends 3.6 to the right. Both places are read again for each cut.
            Vec2 cutter = FindObject("Cutter")->Position(), middle = Made().object.Position();
            Swipes(cutter, middle + (middle - cutter) * 1.2f, 0.8f);
        }
    }
    void Packs()
    {
        Chooses("Sachets", "Choice");
        // The box is tapped only after the sachet has come to rest.
        WaitsFor("the sachet in the box", [&] { return Rests("Sachet"); });
        Waits(0.1f);
        TapsWhenReady("Box");
        Chooses("Boxes", "Entry2");
        TapsWhenReady("Next");
        TapsWhenReady("Tape");
    }
    void Sells()
    {
        TapsWhenReady("Stamp");
        Chooses("Stamps", "Choice2");
        WaitsFor(
            "the till", [&] { return Rests("Till"); }, 15);
        for (const char* key : {"Key1", "Key4", "Key10", "Key2", "Key3"})
        {
            Taps(key);
            Waits(0.7f);
        }
        TapsWhenReady("Paid/Next");
    }
    void Serves()
    {
        // FindAny goes first because Made() can't be called without a pizza.
        WaitsFor(
            "the open box", [&] { return FindAny<Pizza>() && Answers(Made().object.Name()); }, 15);
        Taps("Bell");
        // While somebody eats, the bell moves but doesn't play its ring; in AsksWhoeverLeaves it
        // does.
        EXPECT_FALSE(Finds<Animation>("Bell")->IsPlaying("play")) << "somebody eats";
        EXPECT_TRUE(FindObject("Bell")->IsMoving());
        // Kept by name, since the loop runs until the pizza is no longer seen.
        std::string pizza = Made().object.Name();
        int bites = 0;
        for (; Sees(pizza); ++bites)
            Taps(pizza);
        EXPECT_EQ(bites, 10) << "each press takes one";
    }
};
