// The monster's eyes go after the child's finger. Also lends its face the colour of a drink.
#pragma once

#include "toolkit/looks/eyes.h"

namespace Yumvale::RadararEdiziz
{
class EyeController : public Common::Eyes
{
public:
    void SetColorOnJuice(Color color);
    void SetColorOnSoup(Color color);

private:
    std::vector<Ref<Renderer>> juiceSpriteList, soupSpriteList;

    SCENE(EyeController, FROM(Eyes), FIELDS(juiceSpriteList, soupSpriteList))
};
} // namespace Yumvale::RadararEdiziz
