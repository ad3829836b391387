#include "games/monster/eye-controller.h"

#include "games/monster/call-back.h"

namespace Yumvale::RadararEdiziz
{
namespace
{
void Tint(const std::vector<Ref<Renderer>>& parts, Color color)
{
    for (const auto& part : parts)
        part->color = color.WithAlpha(part->color.a); // the clips show and hide them
}
} // namespace

void EyeController::Created()
{
    CallBack::RequestSetJuiceColorOnMonsterAnime.Add(this, &EyeController::SetColorOnJuice);
    CallBack::RequestSetSoupColorOnMonsterAnime.Add(this, &EyeController::SetColorOnSoup);
}

void EyeController::SetColorOnJuice(Color color) { Tint(juiceSpriteList, color); }

void EyeController::SetColorOnSoup(Color color) { Tint(soupSpriteList, color); }

SCENE_TYPE(EyeController)
} // namespace Yumvale::RadararEdiziz
