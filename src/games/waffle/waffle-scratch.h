// The plain front of the waffle, rubbed off the jam by the ladle.
#pragma once

#include "stage/drawing.h"
#include "toolkit/painting/painted-picture.h"

namespace Yumvale::Waffle
{
class WaffleScratch : public Component
{
public:
    void SetSprite(Sprite sprite) { spriteRenderer->sprite = sprite; }
    void IsShow(bool isEnabled) { spriteRenderer->SwitchOn(isEnabled); }
    void InitializeTexture(); // from now on it has a texture of its own
    // On from where it was rubbed last; true where there was something to rub off.
    bool EraseAtWorldPosition(Vec2 worldPos);
    void Lift() { last.reset(); }
    void EraseRest(); // the jam runs over what is left

private:
    Ref<Picture> spriteRenderer;
    float eraseRadius = 45; // in texels
    Common::PaintedPicture editableTexture;
    std::optional<glm::ivec2> last;
    bool eraseCompletedTriggered = false;

    void Created() override;
    void CheckEraseProgress();

    SCENE(WaffleScratch, FIELDS(eraseRadius))
};
} // namespace Yumvale::Waffle
