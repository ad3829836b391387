#include "games/waffle/waffle-scratch.h"

#include "games/waffle/waffle-ui-manager.h"
#include "toolkit/hints/hint.h"

using Common::Hint;
using Common::PaintSpot;

namespace Yumvale::Waffle
{
namespace
{
Texel Shaded(Texel texel)
{
    auto darker = [](unsigned char part) { return (unsigned char)(part * 3 / 4); };
    return {darker(texel.r), darker(texel.g), darker(texel.b), texel.a};
}
} // namespace

void WaffleScratch::Created()
{
    spriteRenderer = Get<Picture>();
    IsShow(false);
}

void WaffleScratch::InitializeTexture()
{
    if (spriteRenderer->sprite)
        editableTexture.Begin(*spriteRenderer);
}

bool WaffleScratch::EraseAtWorldPosition(Vec2 worldPos)
{
    constexpr float rim = 5; // the jam lies deeper than the waffle around it
    glm::ivec2 now = editableTexture.TexelAt(worldPos), from = last.value_or(now);
    last = now;
    bool hasErased = false;
    editableTexture.Retouch(from, now, eraseRadius + rim,
                            [&](const PaintSpot& spot)
                            {
                                if (spot.now.a > 0 && spot.distance > eraseRadius)
                                    spot.now = Shaded(spot.original);
                            });
    editableTexture.Stroke(from, now, eraseRadius,
                           [&](const PaintSpot& spot)
                           {
                               hasErased |= spot.now.a > 0;
                               spot.now.a = 0;
                           });
    CheckEraseProgress();
    return hasErased;
}

void WaffleScratch::CheckEraseProgress()
{
    constexpr float enough = 0.7f;
    if (editableTexture.Covered() < enough || std::exchange(eraseCompletedTriggered, true))
        return;
    Hint::Tap(WaffleUIManager::Instance->NextButtonActivation(true));
}

void WaffleScratch::EraseRest()
{
    spriteRenderer->FadeTo(0, 0.8f).Then([this] { IsShow(false); });
}

SCENE_TYPE(WaffleScratch)
} // namespace Yumvale::Waffle
