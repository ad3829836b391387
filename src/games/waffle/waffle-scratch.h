// The plain front of the waffle, rubbed off the jam by the ladle.
#pragma once

#include "toolkit/painting/rubbed-cover.h"

namespace Yumvale::Waffle
{
class WaffleScratch : public Common::RubbedCover
{
public:
    void SetSprite(Sprite sprite) { Get<Picture>()->sprite = sprite; }
    void IsShow(bool isEnabled) { Get<Picture>()->SwitchOn(isEnabled); }
    void InitializeTexture() { Begin(); }
    bool EraseAtWorldPosition(Vec2 worldPos) { return Rub(worldPos); }
    void EraseRest() { FadeRest(); } // the jam runs over what is left

private:
    void Created() override;

    SCENE(WaffleScratch, FROM(RubbedCover))
};
} // namespace Yumvale::Waffle
