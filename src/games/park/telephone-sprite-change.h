// A telephone box: a coin in its slot calls a friend, who comes from the sky.
#pragma once

#include "games/park/drop-holder.h"

namespace Yumvale::Park
{
class TelephoneSpriteChange : public DropHolder
{
    Ref<Object> firstSprite, secondSprite; // with a coin in the slot; without one
    Sound ringing;

    void Captured(Entity& coin) override { Call(coin); }
    Routine Call(Ref<Entity> coin);

    SCENE(TelephoneSpriteChange, FROM(DropHolder), FIELDS(firstSprite, secondSprite, ringing))
};
} // namespace Yumvale::Park
