// What the finger has taken out of a panel. Let go over the right thing it is used there, else it falls away.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Waffle
{
class WaffleDragObj : public Component
{
public:
    Color MainColor; // of a bottle
    Sprite Body, Cap;

    void StoreData(Sprite mainSp, ENUM::Number id, Color color, Sprite sp1, Sprite sp2);
    void Tap(); // it hangs on the finger from now on
    void LayerUpdate(int layer);
    void IsCollider(bool isEnabled);
    Vec3 GetMouseWorldPosition() const;

private:
    Ref<Picture> sr;
    Ref<BoxCollider> coll;
    ENUM::Number id = ENUM::Number::One; // of its panel
    Vec3 offSet{0};
    bool isBeingDragged = false;

    void Frame() override;
    void MouseRelease();
    bool IsUsed();

    SCENE(WaffleDragObj)
};
} // namespace Yumvale::Waffle
