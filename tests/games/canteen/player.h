// A child that serves animals in the canteen.
#pragma once

#include "round.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/touch/input.h"
#include "toolkit/fingers/carrying.h"

// Plays the canteen as a child would, on top of the general gestures and waits of Child. Serving
// comes first: it returns once the food and a tool on either side are there, and the shaking and
// feeding build on that.
class CanteenPlayer : public Child
{
public:
    explicit CanteenPlayer(Options options = {}) : Child("AnimalCanteen", std::move(options)) {}

    void Serves(bool right)
    {
        WaitsFor(
            "the tray", [&] { return Offers(); }, 20);
        Taps(Choice(right));
        WaitsFor("the food and the tools", [&] { return Sees("Plate/Food") && ToolIn("Left1") && ToolIn("Right1"); });
        Waits(0.6f); // they grow
    }
    bool Offers()
    {
        Ref<Collider> choice = Finds<Collider>("Tray/Choice1");
        return choice && choice->IsActive();
    }
    // The wish and the tray are matched by their sprites: true gives the first choice with the
    // wished sprite, false the first with another. If none fits, a phrase comes back instead of a
    // path.
    std::string Choice(bool right)
    {
        Sprite wished = Finds<Picture>("Wished")->sprite;
        for (const char* choice : {"Tray/Choice1", "Tray/Choice2", "Tray/Choice3"})
            if ((Finds<Picture>(choice)->sprite == wished) == right)
                return choice;
        return "the wish on the tray";
    }
    // Null while the slot is empty; the slot itself has to exist.
    Ref<Object> ToolIn(const std::string& slot)
    {
        Ref<Common::Held> tool = FindObject("Slots/" + slot)->GetInChildren<Common::Held>();
        return tool ? Ref<Object>(tool->object) : nullptr;
    }
    void Shakes(const std::string& slot, float seconds = 2)
    {
        auto finger = [](Vec2 place) { return Camera::Main()->ToScreen(Vec3(place, 0)); };
        Input::Down(0, finger(ToolIn(slot)->Position()));
        Waits(0.1f);
        // Two seconds make seven rounds of two moves, as 1.8 is still below 2: about 2.1 seconds
        // of shaking.
        for (float shaken = 0; shaken < seconds; shaken += 0.3f)
            for (float height : {2, 1})
            {
                Input::Move(0, finger({0.2f, height}));
                Waits(0.15f);
            }
        Input::Up(0);
        WaitsFor("another bottle", [&] { return ToolIn(slot) && !ToolIn(slot)->IsMoving(); });
    }
    void Feeds() { DragsTo("Plate/Food", FindObject("Mouth")->Position()); }
    int Stars() { return std::stoi(Finds<Label>("Total/Number")->text); }
};
