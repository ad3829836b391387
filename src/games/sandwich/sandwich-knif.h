// The knife. Dropped onto bread or food it stays above it, and every tap there is a cut; elsewhere it goes back.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Sandwich
{
class SandwichBread;
class SandwichItem;

class SandwichKnif : public Common::Carried
{
public:
    int Count = 0; // what it cuts: 0 bread, 1 food

    void Move(ENUM::Direction dir); // Up onto the table, Down out of sight
    void Cutting();                 // one stroke
    void ResetToDefault();
    void Exchange(bool isExchange); // its look: in the hand, or lying there
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }
    void IsActive(bool isActive) { object.Show(isActive); }

private:
    Vec3 defLocalPos{4, 4.5f, 0};
    Ref<Collider> coll;
    Ref<Picture> sr, knifSR; // in the hand, lying there

    void FirstFrame() override;
    void Taken() override;
    bool Used() override;
    void Missed() override;

    void Rest();
    void HoverOver(Ref<SandwichBread> bread);
    void HoverOver(Ref<SandwichItem> item);

    SCENE(SandwichKnif, FROM(Carried))
};
} // namespace Yumvale::Sandwich
