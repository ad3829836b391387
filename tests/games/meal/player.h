// A child that knows how to feed a family.
#pragma once

#include "child.h"
#include "games/meal/meal-time-manager.h"

using namespace Yumvale::MealTime;

// Plays the meal by touch, choosing a food list and then swiping cooked items one by one into the
// mouths of the family. Ready is what the steps share: Chooses waits until it holds three items,
// and Feeds takes its first and waits until there are fewer. So Chooses comes before Feeds.
class MealTimePlayer : public Child
{
public:
    explicit MealTimePlayer(Options options = {}) : Child("MealTime", std::move(options)) {}

    Ref<MealTimeCharecter> Who(const std::string& name) const { return Finds<MealTimeCharecter>(name); }
    std::vector<Ref<MealTimeCoockingItem>> Ready() const // what can be taken now
    {
        std::vector<Ref<MealTimeCoockingItem>> ready;
        for (const Ref<MealTimeStation>& station : FindAll<MealTimeStation>())
            for (const Ref<MealTimeCoockingItem>& item : station->Items())
                if (item->isCoocked)
                    ready.push_back(item);
        return ready;
    }

    void Chooses(const std::string& list) // what is in its middle
    {
        WaitsFor(
            list, [&] { return Finds<Object>(list)->Position().y > -4 && !Finds<Object>(list)->IsMoving(); }, 20);
        std::string entries = list + "/View/Entries";
        auto aside = [&](const Ref<Object>& entry)
        { return std::abs(entry->Get<Widget>()->WorldCentre().x - Finds<Object>(list)->Position().x); };
        auto all = Finds<Object>(entries)->Children();
        // The entry nearest to the list's centre wins: of entries 3, 0.5 and 2 aside, the second
        // is tapped. There must be at least one, as the result is dereferenced.
        auto middle = *std::min_element(all.begin(), all.end(),
                                        [&](const auto& one, const auto& other) { return aside(one) < aside(other); });
        Taps(entries + "/" + middle->Name());
        WaitsFor("the food", [&] { return Ready().size() == 3; });
    }
    void Feeds(const std::string& name)
    {
        WaitsFor(name, [&] { return !Ready().empty() && !Who(name)->IsBusy(); });
        // Counted before the swipe, because a bite shows only as a smaller number, such as 3
        // falling to 2.
        size_t before = Ready().size();
        Vec2 food = Ready().front()->object.Position();
        Swipes(food, Who(name)->mouth->Position(), 0.6f);
        WaitsFor("a bite", [&] { return Ready().size() < before; });
    }
};
