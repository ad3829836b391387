// A child that serves animals in the canteen.
#pragma once

#include "round.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/touch/input.h"

class CanteenPlayer : public Child
{
public:
    explicit CanteenPlayer(Options options = {}) : Child("AnimalCanteen", std::move(options)) {}

    void Serves(bool right)
    {
        WaitsFor(
            "the tray", [&] { return Offers(); }, 20);
        Taps(Choice(right));
        WaitsFor("the food and the tools", [&]
                 { return Sees("Plate/Food") && Sees("Slots/Left1") && FindObject("Slots/Left1")->ChildCount() > 0; });
    }
    void Feeds() { DragsTo("Plate/Food", FindObject("Mouth")->Position()); }
    void Shakes(const std::string& bottle)
    {
        Vec2 over(FindObject("Plate/Food")->Position() + Vec3(0, 2.5f, 0));
        auto finger = [](Vec2 place) { return Camera::Main()->ToScreen(Vec3(place, 0)); };
        Input::Down(0, finger(FindObject(bottle)->Position()));
        Waits(0.1f);
        for (int move = 0; move < 60; ++move)
        {
            Input::Move(0, finger(over + Vec2(0, move / 5 % 2 ? 0.6f : -0.2f)));
            Waits(0.03f);
        }
        Input::Up(0);
        Waits(1.8f);
    }
    bool Offers()
    {
        Ref<Collider> choice = Finds<Collider>("Tray/Choice1");
        return choice && choice->IsActive();
    }
    std::string Choice(bool right)
    {
        Sprite wished = Finds<Picture>("Wished")->sprite;
        for (const char* choice : {"Tray/Choice1", "Tray/Choice2", "Tray/Choice3"})
            if ((Finds<Picture>(choice)->sprite == wished) == right)
                return choice;
        return "the wish on the tray";
    }
};
