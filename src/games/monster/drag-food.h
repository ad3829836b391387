// A soup or a juice that stands on the table until the monster drinks it.
#pragma once

#include "games/monster/monster-controller.h"
#include "toolkit/fingers/carrying.h"

class Picture;

namespace Yumvale::RadararEdiziz
{
class DragFood : public Common::Carried
{
public:
    Ref<Picture> colorSprite;
    Ref<MonsterController> monster; // that waits for it

private:
    MonsterAnimation drunkAs = MonsterAnimation::GREEN_MONSTER_JUICE;
    float mouthOpensAfter = 7;

    void Taken() override;
    bool Used() override;

    SCENE(DragFood, FROM(Carried), FIELDS(colorSprite, drunkAs, mouthOpensAfter))
};
} // namespace Yumvale::RadararEdiziz
