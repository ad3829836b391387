// The customer: dreams of a sandwich, bumps the fridge open, and runs after falling food with a plate on the head.
#pragma once

#include "toolkit/customers/guest.h"

class Picture;

namespace Yumvale::Sandwich
{
class SandwichFridge;
class SandwichPlate;

// In the customer's bubble: a whole sandwich.
class SandwichThought : public Component
{
public:
    void SetItemsOnBreadScene(const std::vector<Sprite>& sandwich);

private:
    std::vector<Ref<Picture>> items; // from the lower bread to the upper one

    SCENE(SandwichThought, FIELDS(items))
};

class SandwichCharacter : public Common::Guest
{
public:
    Ref<Object> rHand;
    Ref<SandwichThought> dream;
    Ref<SandwichPlate> plate;
    std::optional<Vec2> runs; // from where to where, while a finger can move it

    void Move(Ref<Object> place); // stands there, as large as that
    Routine PushToFridge(Ref<SandwichFridge> fridge);
    void RunTo(float x);
    void StandAt(float x); // as far as it may run

private:
    float offset = 0; // from the finger

    void Pressed() override;
    void Dragged() override;
    void Released() override;

    SCENE(SandwichCharacter, FROM(Guest), FIELDS(rHand, dream, plate))
};
} // namespace Yumvale::Sandwich
