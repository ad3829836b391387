// A child that knows how to make pancakes, station by station.
#pragma once

#include "child.h"
#include "games/pancake/ingredient-slot.h"
#include "games/pancake/tray-item.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"
#include "toolkit/lists/list-entry.h"

#include <numbers>

using namespace Yumvale::Pancake;

// Each station has a method that waits for its tools, looks for the hand and does the work with
// touches; they have to be called in the order of the game. Stations that take several moves run
// through WhileAt, which repeats one small step until the station is gone.
class PancakePlayer : public Child
{
public:
    explicit PancakePlayer(Options options = {}, const std::string& scene = "PancakeMaking")
        : Child(scene, std::move(options))
    {
    }

    bool knowsNothing = false; // then it waits for a hand that shows what to do

    void CollectsIngredients()
    {
        LooksForHand();
        WhileAt("CollectIngredients",
                [&]
                {
                    // Moves one item per pass and looks again, since the tray has changed by then.
                    // With nothing ready to be moved the pass does nothing.
                    if (auto [item, slot] = NextOnTray(); item)
                        Swipes(GripOf(*item), slot->Middle(), 0.3f);
                });
    }
    void ChoosesBowl(const std::string& look = "Entry1")
    {
        WaitsFor("the bowls", [&] { return Sees("LookList"); });
        LooksForHand();
        Drags(look, "Floating");
        WaitsFor("the ingredients", [&] { return Sees("IngredientList"); });
    }
    void FillsOne()
    {
        if (auto entry = NextInList())
            Swipes(entry->Position(), Finds<Object>("Floating")->Position(), 0.3f);
    }
    void FillsBowl()
    {
        LooksForHand();
        WhileAt("FillBowl", [&] { FillsOne(); });
    }
    void WhisksBatter(int taps = 4)
    {
        WaitsFor("the whisks", [&] { return Sees("WhiskList"); });
        LooksForHand();
        Drags("Entry1", "Floating");
        // A second look, because after the whisk has been brought the bowl wants to be tapped.
        LooksForHand();
        for (int tap = 0; tap < taps; ++tap)
        {
            Taps("Bowl");
            Waits(1);
        }
    }
    void OilsPan()
    {
        WaitsFor("the pan", [&] { return Sees("PourBatter"); });
        WaitsToTake("OilJug");
        LooksForHand();
        Drags("OilJug", "Pan");
        WaitsToTake("Brush");
        LooksForHand();
        Drags("Brush", "Pan");
    }
    void PoursBatter()
    {
        // The ladle makes two trips: it is filled in the bowl, then emptied over the pan. What is
        // left is poured by PoursRest.
        for (const char* goal : {"BatterBowl", "Pan"})
        {
            WaitsToTake("Ladle");
            LooksForHand();
            Carries("Ladle", "Cup", goal);
            Waits(0.9f);
            EXPECT_FALSE(SeesHand()) << "the ladle is at work";
        }
        PoursRest();
    }
    void PoursRest()
    {
        WaitsToTake("Ladle");
        LooksForHand();
        WhileAt("PourBatter",
                [&]
                {
                    WaitsToTake("Ladle");
                    Carries("Ladle", "Cup", "Pan");
                });
    }
    void BakesPancake()
    {
        WhileAt("BakePancake", [&] { BurstsFlame(); });
    }
    void BurstsFlame()
    {
        if (auto bubble = BubbleInView())
            TapsAt(bubble->Position());
    }

    void ChoosesShape(const std::string& shape = "Entry1")
    {
        WaitsFor("the shapes", [&] { return Sees("ShapeList"); });
        LooksForHand();
        Drags(shape, "Surface");
        GoesOn();
    }
    void ChoosesFace(const std::string& face = "Entry2")
    {
        WaitsFor("the faces", [&] { return Sees("FaceList"); });
        LooksForHand();
        Taps(face);
        GoesOn();
    }
    // In waves from top to bottom.
    void PoursSauce(const std::string& bottle = "Entry1")
    {
        WaitsFor("the sauces", [&] { return Sees("SauceList"); });
        LooksForHand();
        // Both places are read before the bottle moves, as the whole way is planned in advance.
        Vec2 from = Finds<Object>(bottle)->Position(), pancake = Finds<Object>("Sauce")->Position();
        std::vector<Vec2> way{from, from - Vec2(2, 0)};
        Vec2 grip{0.92f, 0.92f}; // of the tilted bottle, from its mouth
        // The cosine's angle grows to 16, about two and a half swings of 1.7 to either side, while
        // the height sinks from 1.1 above the middle to 0.8 below it.
        for (float part = 0; part <= 1; part += 0.02f)
            way.push_back(pancake + grip + Vec2(1.7f * std::cos(part * 16), 1.1f - 1.9f * part));
        Draws(way, 4);
    }
    // Around the face, from the right over its head to the left.
    void LaysToppings(int toppings = 5)
    {
        WaitsFor("the toppings", [&] { return Sees("ToppingList"); });
        LooksForHand();
        Vec2 pancake = Finds<Object>("Surface")->Position();
        for (int i = 0; i < toppings; ++i)
        {
            // Spreads the toppings over half a circle and needs at least two of them, because of
            // the divisor. Five lie 45 degrees apart: the first at (1.7, 0.2) from the middle, the
            // third at (0, 1.4).
            float angle = std::numbers::pi_v<float> * float(i) / float(toppings - 1);
            DragsTo("Entry" + std::to_string(i % 3 + 1),
                    pancake + Vec2(1.7f * std::cos(angle), 0.2f + 1.2f * std::sin(angle)));
            Waits(0.5f);
        }
    }
    // Along the lower rim and up over the pancake, with a colour pulled out of the list if one is named.
    void PaintsPlate(const std::string& colour = "")
    {
        WaitsFor("the icing", [&] { return Sees("IcingList"); });
        LooksForHand();
        Vec2 plate = Finds<Object>("Icing")->Position();
        std::vector<Vec2> way;
        if (!colour.empty())
            way.push_back(Finds<Object>(colour)->Position());
        // These angles have a negative sine, so the finger follows the lower half from right to
        // left.
        for (float angle = 6.2f; angle >= 3.2f; angle -= 0.1f)
            way.push_back(plate + Vec2(2.8f * std::cos(angle), 2.1f * std::sin(angle)));
        // Five equal points in a row make the finger linger at each turn, since Draws spends the
        // same time on every leg.
        for (Vec2 turn : {Vec2(-1, 1), Vec2(0, -1), Vec2(1, 1)})
            way.insert(way.end(), 5, plate + turn);
        Draws(way, 1.5f);
    }
    void FeedsGuest()
    {
        WaitsFor("the guest", [&] { return Rests("Guest"); });
        LooksForHand();
        WhileAt("Pancake",
                [&]
                {
                    // The grip may be missing or out of use between two bites, so a pass without
                    // it just waits for the next.
                    auto grip = Finds<Collider>("Grip");
                    if (grip && grip->IsActive() && !Finds<Object>("Pancake")->IsMoving())
                        Drags("Grip", "Guest");
                });
    }
    void LooksForHand()
    {
        if (!knowsNothing)
            return Waits(0.5f);
        WaitsFor("a hand that shows what to do", [&] { return SeesHand(); });
    }
    static bool SeesHand()
    {
        // A hand still fading in or lying outside the view doesn't count as shown.
        auto isShown = [](const Ref<Picture>& picture)
        {
            return picture->sprite == Sprite::Named("common/hand") && picture->IsActive() && picture->color.a > 0.9f &&
                   Camera::Main()->View().Contains(picture->object.Position());
        };
        return std::ranges::any_of(FindAll<Picture>(), isShown);
    }
    void GoesOn() // with the button that a station shows when something is done
    {
        WaitsFor("the button that leads on", [&] { return Sees("Next"); });
        Waits(0.5f);
        Taps("Next");
    }
    // Moves the finger by the index of the points, not by their distance: close points slow it
    // down. Needs at least two points; 4 seconds make 240 steps.
    void Draws(const std::vector<Vec2>& way, float seconds)
    {
        auto OnScreen = [](Vec2 world) { return Camera::Main()->ToScreen(Vec3(world, 0)); };
        Input::Down(0, OnScreen(way.front()));
        int frames = int(seconds * 60);
        for (int frame = 0; frame <= frames; ++frame)
        {
            float along = float(frame) / float(frames) * float(way.size() - 1);
            // On the last frame "along" is size - 1. Capping the leg at size - 2 keeps its end
            // within the way, and the mix then gives exactly the last point.
            size_t leg = std::min(size_t(along), way.size() - 2);
            Input::Move(0, OnScreen(glm::mix(way[leg], way[leg + 1], along - float(leg))));
            Waits(1 / 60.f);
        }
        Input::Up(0);
        Waits(0.1f);
    }

    // The step is done inside the condition, before the look at the station, so it must cope with
    // finding nothing to do.
    void WhileAt(const std::string& station, const std::function<void()>& doesSomething)
    {
        WaitsFor(
            "the end of " + station,
            [&]
            {
                doesSomething();
                return !Sees(station);
            },
            90);
    }
    void WaitsToTake(const std::string& tool)
    {
        auto rests = [&]
        {
            // The collider may not exist yet, so it is checked before it is asked for anything.
            auto collider = Finds<Collider>(tool);
            auto carried = collider ? collider->Get<Common::Carried>() : nullptr;
            return carried && carried->canBeCarried && collider->IsActive() && !collider->object.IsMoving();
        };
        WaitsFor("a way to take the " + tool, rests);
    }
    // Takes a tool in its middle, and brings one of its parts over something.
    void Carries(const std::string& tool, const std::string& part, const std::string& over)
    {
        Vec2 grip = Finds<Object>(tool)->Position();
        // The tool moves as a whole, so the way from its part to the goal is also the way for the
        // finger. With the part at (1, 2) and the goal at (4, 0), the grip moves by (3, -2).
        Vec2 way = Finds<Object>(over)->Position() - Finds<Object>(tool + "/" + part)->Position();
        Swipes(grip, grip + way, 0.5f);
        Waits(0.1f);
    }

    // Gives the first item at rest that some slot takes, or two empty references if there is none.
    std::pair<Ref<TrayItem>, Ref<IngredientSlot>> NextOnTray() const
    {
        for (const auto& slot : FindAll<IngredientSlot>())
            for (const auto& item : FindAll<TrayItem>())
                if (slot->Takes(item->SubElement()) && !item->object.IsMoving())
                    return {item, slot};
        return {};
    }
    // A place where it isn't covered by another one.
    static Vec2 GripOf(const TrayItem& item)
    {
        // Tries places in the item's own coordinates, a tenth apart, until the topmost hit there
        // belongs to the item. If it is covered everywhere, its middle has to do.
        for (float x = -0.5f; x <= 0.5f; x += 0.1f)
            for (float y = -0.6f; y <= 0.6f; y += 0.1f)
                if (Vec2 place = item.object.ToWorld({x, y, 0}); &FirstHitAt(place).Owner() == &item.object)
                    return place;
        return item.object.Position();
    }
    Ref<Object> NextInList() const
    {
        for (const Ref<Object>& entry : All("Ingredient"))
            if (entry->Get<Common::ListEntry>()->IsTouchable)
                return entry;
        return {};
    }

private:
    Ref<Object> BubbleInView() const
    {
        // Looks half a unit below the bubble's middle, so one that is just coming in over the
        // lower edge is left until it is higher.
        for (const Ref<Object>& bubble : All("FireBubble"))
            if (Camera::Main()->View().Contains(Vec2(bubble->Position()) - Vec2(0, 0.5f)))
                return bubble;
        return {};
    }
};
