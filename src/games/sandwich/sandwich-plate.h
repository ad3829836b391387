// The plate with the growing sandwich: catches what falls, then is served and eaten in three bites.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/physics.h"
#include "toolkit/customers/meal.h"

namespace Yumvale::Sandwich
{
// The sandwich on the served plate: a finger brings it to the customer's mouth.
class SandwichPlateMover : public Common::Meal
{
    void Taken() override { PlayCommonSound(Clip::Tap); }
    void Missed() override { PlayCommonSound(Clip::Miss), Meal::Missed(); }

    SCENE(SandwichPlateMover, FROM(Meal))
};

class SandwichPlate : public Component
{
public:
    Ref<SandwichPlateMover> mover;
    bool IsYucky = false; // something in it is

    void SetSprite(Sprite sp); // the bottom slice; the same closes it, unless another one is caught
    void Close(Sprite slice);
    int Layers() const { return index; }
    bool IsComplete() const { return isComplete; }
    void FinalSandwich(Ref<Object> t); // serves it there
    bool IsEaten() const { return !mover->object.IsShown(); }

private:
    std::vector<Ref<Picture>> items; // the layers, bottom first
    Sprite sliceSprite;
    Common::Ladder catches;
    bool isComplete = false;
    float yColl = 0.2f, yCollOffset = 0.1f; // how the catching part grows with each layer
    int index = 0;

    void Touched(const Contact& contact) override;
    void Catch(Object& food);
    void Lay(Sprite sprite);

    SCENE(SandwichPlate, FIELDS(mover, items, yColl, yCollOffset))
};
} // namespace Yumvale::Sandwich
