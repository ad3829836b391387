// The chopping board. Slices gather on it, and the child carries it to the bowl.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Sandwich
{
class SandwichBowl;

class SandwichChopboard : public Common::Carried
{
public:
    Event<ENUM::Item, Ref<Object>> ThrowRespone; // its slices are in the bowl
    bool IsToucable = false;                     // can be carried

    int Layer() const { return sr->order; }
    void Move(ENUM::Direction dir); // Up onto the table, Down out of sight
    void SliceShow(Sprite sp);      // one more slice
    void SliceActivation(bool isActive);
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }
    void IsActive(bool isActive) { object.Show(isActive); }

private:
    std::vector<Ref<Picture>> srChilds; // the places of the slices
    Vec3 defLocalPos{0, 4.5f, 0};
    Ref<Picture> sr;
    Ref<Collider> coll;
    int sliceIndex = 0;
    float xIncrement = 1.5f; // how far the next slice slides aside
    Vec3 srChildPos{0};
    bool forOneTime = false; // srChildPos is known

    void FirstFrame() override;
    void Pressed() override;
    void Taken() override;
    bool Used() override;
    void Missed() override;

    Routine SliceToBowl(Ref<SandwichBowl> bowl);
    void ResetToDefault(bool isBack, Vec3 pos);

    SCENE(SandwichChopboard, FROM(Carried), FIELDS(srChilds))
};
} // namespace Yumvale::Sandwich
