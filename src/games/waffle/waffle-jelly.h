// The jam pot. Its ladle spreads jam on the waffle: where the tip comes, the plain front is rubbed off.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Waffle
{
class WaffleScratch;

class WaffleJelly : public Common::Carried
{
public:
    void Movement(ENUM::Sequence seq, float duration); // First: into view, Second: out of it
    void AssignColor(Color color);
    Color GetColor() const { return liquidJelly->color; }
    Vec2 FromTip() const { return object.Position() - root->ToWorld(-offsetLadle); } // to where it is taken
    void Finish(float duration); // enough: the ladle goes home and the pot leaves

private:
    Vec3 offsetLadle{0.87f, 3.25f, 0}; // from the tip to where the ladle is held
    Ref<Picture> liquidJelly, ladleJelly;
    Vec3 defPos{0};

    void FirstFrame() override;
    void Taken() override { PlayCommonSound(Clip::Pressed); }
    void Dragged() override;
    bool Used() override { return false; }
    void Missed() override;
    WaffleScratch& Plain() const;

    SCENE(WaffleJelly, FROM(Carried), FIELDS(offsetLadle, liquidJelly, ladleJelly))
};
} // namespace Yumvale::Waffle
