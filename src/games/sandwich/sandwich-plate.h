// The plate with the growing sandwich: catches what falls, then is served and eaten in three bites.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Sandwich
{
class SandwichCharacter;
class SandwichPlateMover;

class SandwichPlate : public Component
{
public:
    Event<> PlateComplete, GameEnd;

    void SetSprite(Sprite sp, bool isInitial); // a slice of bread: the bottom one, or one more
    void FinalSandwich(Ref<Object> t);         // serves it there
    Vec3 NextBite() const { return mask.at(size_t(eatCount))->object.Position(); }
    Routine Eat(); // one bite
    int Layers() const { return index; }
    void IsActive(bool isActive) { object.Show(isActive); }
    void IsCollider(bool isEnabled);

private:
    Ref<SandwichPlateMover> mover;
    Ref<SandwichCharacter> character;
    std::vector<Ref<Picture>> items; // the layers, bottom first
    std::vector<Ref<Mask>> mask;     // what each bite takes away
    Ref<BoxCollider> coll;
    Sprite sliceSprite;
    Common::Ladder catches;
    bool isComplete = false;
    float yColl = 0.2f, yCollOffset = 0.1f; // how the catching part grows with each layer
    int index = 0, eatCount = 0;
    bool IsYucky = false;

    void Touched(const Contact& contact) override;

    void Catch(Object& food);
    void Lay(Sprite sprite);
    void Close();

    SCENE(SandwichPlate, FIELDS(mover, character, items, mask, yColl, yCollOffset))
};
} // namespace Yumvale::Sandwich
