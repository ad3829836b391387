/*
 * Tints the face parts for juice or for soup through one helper, which changes the colour but
 * keeps the alpha each part has at that moment.
 */
#include "games/monster/eye-controller.h"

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

void EyeController::SetColorOnJuice(Color color) { Tint(juiceSpriteList, color); }

void EyeController::SetColorOnSoup(Color color) { Tint(soupSpriteList, color); }

SCENE_TYPE(EyeController)
} // namespace Yumvale::RadararEdiziz
