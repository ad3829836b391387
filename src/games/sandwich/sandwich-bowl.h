// Gathers the slices of the chopped foods.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Sandwich
{
class SandwichBowl : public Component
{
public:
    void Move(ENUM::Direction dir, float time); // Up onto the table, Down out of sight
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }
    void SliceIemsShow(Sprite sp);

private:
    std::vector<Ref<Picture>> items; // places for slices; what is more than they hold isn't shown
    Vec3 defLocalpos{0};
    Ref<Collider> coll;
    int itemIndex = 0;

    void Created() override;
    void FirstFrame() override;

    SCENE(SandwichBowl, FIELDS(items))
};
} // namespace Yumvale::Sandwich
