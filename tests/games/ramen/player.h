// A child that knows how to cook ramen, station by station.
#pragma once

#include "child.h"
#include "games/ramen/customer-entrance.h"
#include "games/ramen/pot-and-oven-tween.h"
#include "games/ramen/ramen-elements.h"
#include "stage/drawing.h"
#include "stage/objects/scene-file.h"
#include "stage/physics.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"
#include "toolkit/rounds/station.h"

using namespace Yumvale::Ramen;

// Plays the cooking game one station at a time. Methods wait until a thing can be seen or touched,
// move a simulated finger over it and let frames pass, so a missing thing shows up as a failed
// wait with its name. A full round calls MakesNoodles, BoilsNoodles, FillsBowl, CatchesVegetables,
// SeasonsSoup, LadlesSoup, DressesBowl, a topping and Feeds in this order, because each waits for
// what the station before it brings. BeginsAt jumps straight to one station instead.
class RamenPlayer : public Child
{
public:
    explicit RamenPlayer(Options options = {}, const std::string& scene = "RamenMaking")
        : Child(scene, std::move(options))
    {
    }

    // With pot and bowl, as if all before it had been done.
    void BeginsAt(const std::string& station)
    {
        // Shows the one station with this name and hides the others. A misspelt name would hide
        // them all.
        for (const auto& any : FindAll<Common::Station>(true))
            any->object.Show(any->object.Name() == station);
        FindObject("Bowl")->SetPosition({0, -2.65f});
        FindAny<PotAndOvenTween>(true)->object.SetPosition({0, -2.3f});
        Waits(1);
    }
    void WaitsToTouch(const std::string& thing, float atMost = 15)
    {
        // The parent must rest too, as a thing can be still within a parent that glides. The
        // centre of the collider must be in view, because that is where CarriesBy puts the finger.
        auto rests = [](const Ref<Object>& object)
        {
            auto collider = object->Get<Collider>();
            return collider && collider->IsActive() && !object->IsMoving() && !object->Parent()->IsMoving() &&
                   Camera::Main()->View().Contains(collider->Bounds().Centre());
        };
        // Several objects may bear the same name, and one of them at rest is enough.
        auto answers = [&]
        {
            auto all = All(thing);
            return std::any_of(all.begin(), all.end(), rests);
        };
        WaitsFor("a way to touch " + thing, answers, atMost);
    }

    // ---- The stations ----

    void PutsDoughIntoMachine(const std::string& dough)
    {
        WaitsFor("the doughs", [&] { return Sees(dough); });
        Drags(dough + "/Thing", "Inlet");
    }
    // The point is fixed on the crank and converted at each call, so it goes round with the crank.
    // Keep the result to remember where the grip was.
    Vec2 GripOfCrank() const { return Finds<Object>("Axle/Crank")->ToWorld(Vec3(-0.7f, 1.16f, 0)); }
    // Positive turns go clockwise, negative ones the other way. The finger has to pass through the
    // points between: after one whole turn it is back where it began, and a single move there
    // would be no move at all.
    void TurnsCrank(float turns)
    {
        // Both are read once, before the finger goes down, since the grip moves along while the
        // crank turns.
        Vec2 axle = Finds<Object>("Axle")->Position(), grip = GripOfCrank() - axle;
        auto place = [&](float turned)
        {
            float angle = -360 * turned / degrees;
            return axle + Vec2(grip.x * std::cos(angle) - grip.y * std::sin(angle),
                               grip.x * std::sin(angle) + grip.y * std::cos(angle));
        };
        Input::Down(0, OnScreen(place(0)));
        // One step is 0.03 of a turn, or 10.8 degrees, and takes one frame.
        float step = turns > 0 ? 0.03f : -0.03f;
        for (float turned = 0; std::abs(turned) < std::abs(turns); turned += step)
        {
            Input::Move(0, OnScreen(place(turned)));
            Waits(frame);
        }
        // The loop ends at the last step before the goal, for one turn at 0.99, so this goes the
        // rest of the way.
        Input::Move(0, OnScreen(place(turns)));
        Waits(frame);
        Input::Up(0);
        Waits(frame);
    }
    void MakesNoodles(const std::string& dough = "Dough2")
    {
        PutsDoughIntoMachine(dough);
        Waits(0.6f);
        // A little more than is needed: 3.5 turns are too few, as the test of the crank shows.
        TurnsCrank(4.1f);
        WaitsFor("the pot", [&] { return Sees("PotForNoodles"); });
    }
    void PutsNoodlesIntoPot()
    {
        WaitsToTouch("PotForNoodles");
        WaitsToTouch("PotForNoodles");
        Drags("FreshNoodles", "Pot/Middle");
        WaitsFor("the first bubble", [&] { return Sees("FireBubble"); });
    }
    void BurstsBubble()
    {
        // Ask this only after a bubble has been seen, as in the wait below: HighestBubble needs at
        // least one.
        auto isInView = [&] { return Camera::Main()->View().Contains(Vec2(HighestBubble()->Position())); };
        WaitsFor("a bubble", [&] { return Sees("FireBubble") && isInView(); });
        TapsAt(HighestBubble()->Position());
    }
    void BoilsNoodles()
    {
        PutsNoodlesIntoPot();
        // The limit ends the loop even if the tongs stay away. FillsBowl then fails while it waits
        // for them.
        for (int i = 0; i < 40 && !Sees("Tongs"); ++i)
            BurstsBubble();
    }
    void FillsBowl(int portions = 3) { FillsBowlWith("Tongs", "Tongs/Tips", portions); }
    void CatchesVegetables()
    {
        WaitsFor("falling vegetables", [&] { return Sees("BrothBar"); });
        // Goes on until the bar is gone, also through moments when nothing falls. The 0.3 at both
        // ends cancels out, so the pot is asked to go exactly as far sideways as the vegetable is
        // away: with the pot at 0 and the vegetable at 2, the finger goes from 0.3 to 2.3.
        for (; Sees("BrothBar"); Waits(0.2f))
            if (auto next = LowestVegetable())
                Swipes(Vec2(0.3f, 0) + Vec2(Finds<Object>("PotAndOven")->Position()) + Vec2(0, 1.6f),
                       {next->Position().x + 0.3f, -0.7f}, 0.2f);
    }
    void SeasonsSoup()
    {
        // How many things have to be shaken is not known here, so it repeats until the button
        // appears.
        while (!Sees("SeasonNext"))
        {
            WaitsToTouch("Grip");
            Drags("Grip", "Pot/Middle");
            Waits(2.5f);
        }
        Taps("SeasonNext/Next");
    }
    void LadlesSoup(int scoops = 3) { FillsBowlWith("Ladle", "Ladle/Cup", scoops); }
    void FillsBowlWith(const std::string& tool, const std::string& tip, int times)
    {
        WaitsFor("the " + tool, [&] { return Sees(tool); });
        Waits(1.5f);
        // Each portion takes two trips, one to the pot to fill the tool and one to the bowl to
        // empty it. The tool has to rest before each, because CarriesBy measures from where it is.
        for (int time = 0; time < times; ++time)
        {
            WaitsToTouch(tool);
            CarriesBy(tool, tip, "Pot/Middle");
            WaitsToTouch(tool);
            CarriesBy(tool, tip, "Bowl/Pile");
        }
    }
    void DressesBowl()
    {
        WaitsFor("the looks", [&] { return Sees("LookList"); });
        Waits(1);
        Taps("Look2/Thing");
        Taps("LookNext/Next");
        ShakesSauce("Sauce2");
        Taps("SauceNext/Next");
    }
    void ShakesSauce(const std::string& sauce)
    {
        Vec2 from = Finds<Object>(sauce + "/Thing")->Position(), bowl = Finds<Object>("Bowl")->Position();
        Input::Down(0, OnScreen(from));
        Waits(frame);
        for (float part = 0; part < 1; part += 0.05f)
        {
            Input::Move(0, OnScreen(from + (bowl + Vec2(0, 1) - from) * part));
            Waits(frame);
        }
        // The finger stays down and swings between 0.4 and 1.6 above the bowl. At 0.35 radians a
        // frame a swing takes about 18 frames, which makes nearly eight swings in 2.3 seconds.
        for (int i = 0; i < 140; ++i)
        {
            Input::Move(0, OnScreen(bowl + Vec2(0, 1 + 0.6f * std::sin(float(i) * 0.35f))));
            Waits(frame);
        }
        Input::Up(0);
        Waits(frame);
    }
    void AddsTopping(const std::string& topping, Vec2 place = {0, -0.85f})
    {
        WaitsFor("the toppings", [&] { return Sees(topping); });
        DragsTo(topping + "/Thing", place);
    }
    // The list brings whatever the customer thinks of.
    void GrantsAWish()
    {
        auto wish = [] { return DataAssetNamed("ramen/wished-topping").As<ToppingElementVariableSO>()->value; };
        WaitsFor("a wish", [&] { return bool(wish()); });
        Waits(0.8f); // until the list rests
        // The wish is matched by its picture, and the first entry that shows it is dragged into
        // the bowl. Without a match no topping is laid.
        for (int i = 1; i <= 8; ++i)
            if (auto entry = "Topping" + std::to_string(i); Finds<Picture>(entry + "/Thing")->sprite == wish()->sprite)
                return AddsTopping(entry);
    }
    void Feeds()
    {
        WaitsFor("the chopsticks", [&] { return Sees("Chopsticks"); });
        Waits(1.5f);
        for (int bite = 0; bite < 3; ++bite)
        {
            WaitsToTouch("Chopsticks");
            CarriesBy("Chopsticks", "Chopsticks/Tips", "Bowl/Pile");
            WaitsToTouch("Chopsticks");
            CarriesBy("Chopsticks", "Chopsticks/Tips", "Mouth");
        }
    }

    // Takes a tool where a finger can, and brings one of its parts over something.
    void CarriesBy(const std::string& tool, const std::string& part, const std::string& over)
    {
        // The finger holds the tool by the middle of its collider, but the part is what must
        // arrive, so the grip moves by the way the part has to go. With the part at (1, 0) and the
        // goal at (0, -2), a grip at (2, 1) is dragged to (1, -1).
        Vec2 way = Finds<Object>(over)->Position() - Finds<Object>(part)->Position();
        Vec2 grip = Finds<Collider>(tool)->Bounds().Centre();
        Swipes(grip, grip + way, 0.5f);
        Waits(0.1f);
    }

private:
    static constexpr float frame = 1 / 60.f;

    static Vec2 OnScreen(Vec2 world) { return Camera::Main()->ToScreen(Vec3(world, 0)); }
    // With IsLower as the order, the greatest is the highest one. There must be a bubble, or the
    // end of an empty list would be read.
    Ref<Object> HighestBubble() const
    {
        auto bubbles = All("FireBubble");
        return *std::max_element(bubbles.begin(), bubbles.end(), IsLower);
    }
    // Gives an empty Ref while nothing falls, which CatchesVegetables checks for.
    Ref<Object> LowestVegetable() const
    {
        auto falling = FindObject("Sky/Vegetables")->Children();
        return falling.empty() ? Ref<Object>() : *std::min_element(falling.begin(), falling.end(), IsLower);
    }
    static bool IsLower(const Ref<Object>& one, const Ref<Object>& other)
    {
        return one->Position().y < other->Position().y;
    }
};
