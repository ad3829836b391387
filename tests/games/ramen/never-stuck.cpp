// Nobody manages this game, so nobody would notice a child that is stuck. This one fidgets with all that answers before
// and after every sensible step; still each station must lead to the next.
#include "games/ramen/player.h"
#include "stage/scene.h"

#include <gtest/gtest.h>
#include <map>
#include <random>

namespace
{
// What can be seen tells the station, and the map of steps tells what to do there. Fidgeting may
// have done half of a step already, so steps look at what is there before they act and may do
// nothing in a turn; the test simply calls again.
class FidgetyChild : public RamenPlayer
{
public:
    explicit FidgetyChild(unsigned seed)
        : RamenPlayer({.aspect = std::array{4 / 3.f, 16 / 9.f, 20 / 9.f}[seed % 3], .seed = seed}), random(seed)
    {
    }

    void Fidgets(int frames)
    {
        Vec2 finger{0, 0}, target{0, 0};
        // Goes on beyond the given frames until the finger is up, so the step that follows never
        // starts with one still down.
        for (bool isDown = false; frames > 0 || isDown; --frames)
        {
            // A new aim about every twelfth frame, whether or not the finger is down.
            if (random() % 12 == 0)
                target = AnyPlace();
            if (!isDown && random() % 6 == 0)
                Input::Down(0, finger = target), isDown = true;
            else if (isDown && random() % 25 == 0)
                Input::Up(0), isDown = false;
            else if (isDown)
                Input::Move(0, finger += (target - finger) * 0.25f);
            Waits(1 / 60.f);
        }
    }

    std::string Station() const
    {
        // The map is sorted by name, so if two stations can be seen at once, the first in the
        // alphabet is taken.
        for (const auto& [station, step] : steps)
            if (Sees(station))
                return station;
        // Not a key of steps, so TakesAStep finds nothing to do and just waits.
        return "between two stations";
    }
    void TakesAStep()
    {
        if (auto step = steps.find(Station()); step != steps.end())
            step->second();
        Waits(1);
    }

private:
    Vec2 AnyPlace()
    {
        auto things = WhatAnswers();
        // BackButton is no aim, as fidgeting is meant to stay within the game.
        std::erase_if(things, [](const auto& thing) { return thing->Name() == "BackButton"; });
        // A fixed place when nothing answers, which also avoids a remainder by zero.
        return things.empty() ? Vec2{700, 500} : MiddleOnScreen(*things[random() % things.size()]);
    }

    // It must exist, be active and have its middle in view; a tool that has left the view can't be
    // gripped.
    bool CanTake(const std::string& tool) const
    {
        auto collider = Finds<Collider>(tool);
        return collider && collider->IsActive() && Camera::Main()->View().Contains(collider->Bounds().Centre());
    }
    void Carries(const std::string& tool, const std::string& tip, const std::string& over)
    {
        if (CanTake(tool) && Sees(over))
            CarriesBy(tool, tip, over);
        // Waits even if nothing was carried, so two calls in a row leave the game time between
        // them.
        Waits(1.6f);
    }
    void TapsFirst(const std::vector<std::string>& things)
    {
        // The order is a preference: only the first thing that can be seen is tapped, so Next
        // comes before another look.
        for (const auto& thing : things)
            if (Sees(thing))
                return Taps(thing);
    }
    std::string DoughInReach() const // it may have scrolled
    {
        Area view = Finds<Widget>("DoughList/SideList/View")->WorldRect();
        for (int dough = 2; dough <= 5; ++dough)
            if (std::string name = "Dough" + std::to_string(dough);
                view.Contains(Vec2(Finds<Object>(name)->Position())))
                return name;
        // Reached when none of 2 to 5 lies in the view.
        return "Dough1";
    }
    void TakesToppingInReach()
    {
        auto entries = Finds<Object>("ToppingsOnOffer")->Children();
        std::erase_if(entries, [view = Finds<Widget>("ToppingList/SideList/View")->WorldRect()](const auto& entry)
                      { return !view.Contains(Vec2(entry->Position())); });
        Swipes(Vec2(entries.at(random() % entries.size())->Position()), {0, -0.9f}, 0.4f);
    }

    std::mt19937 random;
    const std::map<std::string, std::function<void()>> steps{
        {"MakeNoodles",
         [this]
         {
             if (!Sees("DoughList")) // the machine leaves
                 return;
             // The fidgeting may have put a dough in already; then only the crank is turned.
             if (!Sees("Look/Dough"))
                 PutsDoughIntoMachine(DoughInReach());
             TurnsCrank(2);
         }},
        {"BoilNoodles",
         [this]
         {
             // One thing a turn: the bubble first, and the noodles in a later turn once it is
             // gone.
             if (Sees("FireBubble"))
                 BurstsBubble();
             else if (CanTake("FreshNoodles") && CanTake("PotForNoodles"))
                 Drags("FreshNoodles", "Pot/Middle");
         }},
        {"FillBowl",
         [this]
         {
             // First into the pot, then over to the bowl. Either half is skipped if its tool or
             // its goal can't be seen.
             Carries("Tongs", "Tongs/Tips", "Pot/Middle");
             Carries("Tongs", "Tongs/Tips", "Bowl/Pile");
         }},
        {"CatchVegetables", [this] { CatchesVegetables(); }},
        {"SeasonSoup",
         [this]
         {
             Carries("Grip", "Grip", "Pot/Middle");
             TapsFirst({"SeasonNext/Next"});
         }},
        {"LadleSoup",
         [this]
         {
             Carries("Ladle", "Ladle/Cup", "Pot/Middle");
             Carries("Ladle", "Ladle/Cup", "Bowl/Pile");
         }},
        {"ChooseBowl",
         [this] {
             TapsFirst({"LookNext/Next", "Look2/Thing"});
         }},
        {"AddSauces", [this] { TapsFirst({"SauceNext/Next"}); }},
        {"AddToppings", [this] { Sees("ToppingNext") ? Taps("ToppingNext/Next") : TakesToppingInReach(); }},
        {"EatRamen",
         [this]
         {
             Carries("Chopsticks", "Chopsticks/Tips", "Bowl/Pile");
             Carries("Chopsticks", "Chopsticks/Tips", "Mouth");
         }},
    };
};
} // namespace

class Fidgety : public testing::TestWithParam<unsigned>
{
};

TEST_P(Fidgety, ChildIsNeverStuck)
{
    FidgetyChild child(GetParam());
    bool hasEaten = false;
    for (int step = 0; step < 200; ++step)
    {
        // Remembered, because MakeNoodles only counts as the next round once the ramen has been
        // eaten.
        hasEaten |= child.Station() == "EatRamen";
        if (hasEaten && child.Station() == "MakeNoodles")
            return;
        // About a second of fidgeting before each step, also where the step then finds nothing to
        // do.
        child.Fidgets(60);
        child.TakesAStep();
    }
    FAIL() << "stuck at " << child.Station();
}

// The end isn't included: seeds 1 to 6, so each of the three screens gets two.
INSTANTIATE_TEST_SUITE_P(Ramen, Fidgety, testing::Range(1u, 7u));
