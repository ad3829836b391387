// The jam pot. Its ladle spreads jam on the waffle: where the tip comes, the plain front is scratched off.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Waffle
{
class WaffleJelly : public Component
{
public:
    bool isFinal = false; // enough

    void Movement(ENUM::Sequence seq, float duration, bool isEnd); // First: into view, Second: out of it
    void AssignColor(Color color);
    Color GetColor() const { return liquidJelly->color; }

private:
    ObjectLayers waffleLayer;          // on which there is something to spread on
    Vec3 offsetLadle{0.87f, 3.25f, 0}; // from the tip to where the ladle is held
    Ref<BoxCollider> coll;
    Ref<Picture> liquidJelly, ladleJelly, ladle;
    Ref<Object> ladleMain;
    Vec3 defPos{0}, offSet{0}, defPosLadle{0};
    int defLayerLadle = 0, defLayerJelly = 0;

    void FirstFrame() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;

    void IsCollider(bool isEnabled);
    void Leave(float duration);
    void DrawLadle(int ladleLayer, int jellyLayer, Masking masking);

    SCENE(WaffleJelly, FIELDS(waffleLayer, offsetLadle, coll, liquidJelly, ladleJelly))
};
} // namespace Yumvale::Waffle
