// A layer that is scratched off with the finger, texel by texel.
#pragma once

#include "stage/drawing.h"
#include "stage/physics.h"
#include "stage/texture.h"

namespace Yumvale::Waffle
{
class WaffleScratch : public Component
{
public:
    void IsCollider(bool isEnabled);
    void UpdateLayer(int layer) { spriteRenderer->order = layer; }
    void SetSprite(Sprite sprite) { spriteRenderer->sprite = sprite; }
    void IsShow(bool isEnabled) { spriteRenderer->SwitchOn(isEnabled); }
    void InitializeTexture(); // from now on it has a texture of its own
    void EraseAtWorldPosition(Vec2 worldPos);

private:
    Ref<Collider> coll;
    Ref<Picture> spriteRenderer;
    int eraseRadius = 15; // in texels
    std::shared_ptr<Texture> editableTexture;
    int clearTexels = 0;
    bool eraseCompletedTriggered = false;

    void Created() override;
    void Erase(int column, int row);
    void CheckEraseProgress();

    SCENE(WaffleScratch, FIELDS(coll, eraseRadius))
};
} // namespace Yumvale::Waffle
