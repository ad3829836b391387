#include "games/waffle/waffle-scratch.h"

#include "games/waffle/waffle-ui-manager.h"
#include "toolkit/hint.h"

using Common::Hint;

namespace Yumvale::Waffle
{
void WaffleScratch::Created()
{
    spriteRenderer = Get<Picture>();
    IsCollider(false);
    IsShow(false);
}

void WaffleScratch::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void WaffleScratch::InitializeTexture()
{
    if (!spriteRenderer->sprite)
        return;
    IsCollider(true);
    std::shared_ptr<const Texture> shared = spriteRenderer->sprite.Texels2D();
    int width = shared->Width(), height = shared->Height();
    std::vector<Texel> texels = shared->Texels();
    clearTexels = int(std::count_if(texels.begin(), texels.end(), [](Texel texel) { return texel.a == 0; }));
    editableTexture = std::make_shared<Texture>(width, height);
    editableTexture->SetBlock(0, 0, width, height, texels);
    spriteRenderer->sprite = Sprite::From(editableTexture, spriteRenderer->sprite.Texels());
}

void WaffleScratch::EraseAtWorldPosition(Vec2 worldPos)
{
    Area bounds = spriteRenderer->Bounds();
    int width = editableTexture->Width(), height = editableTexture->Height();
    int column = std::clamp(int((worldPos.x - bounds.x) * float(width) / bounds.width), 0, width - 1);
    int row = std::clamp(int((worldPos.y - bounds.y) * float(height) / bounds.height), 0, height - 1);
    for (int j = -eraseRadius; j <= eraseRadius; ++j)
        for (int i = -eraseRadius; i <= eraseRadius; ++i)
            if (i * i + j * j <= eraseRadius * eraseRadius)
                Erase(column + i, row + j);
    CheckEraseProgress();
}

void WaffleScratch::Erase(int column, int row)
{
    if (column < 0 || row < 0 || column >= editableTexture->Width() || row >= editableTexture->Height())
        return;
    Texel texel = editableTexture->At(column, row);
    if (texel.a == 0)
        return;
    texel.a = 0;
    editableTexture->Set(column, row, texel);
    ++clearTexels;
}

void WaffleScratch::CheckEraseProgress()
{
    constexpr float enough = 0.7f;
    if (eraseCompletedTriggered ||
        float(clearTexels) < enough * float(editableTexture->Width() * editableTexture->Height()))
        return;
    eraseCompletedTriggered = true;
    Hint::Tap(WaffleUIManager::Instance->NextButtonActivation(true));
}

SCENE_TYPE(WaffleScratch)
} // namespace Yumvale::Waffle
