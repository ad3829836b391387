// The third stage: the burrito is baked while the child bursts the balls of fire.
#pragma once

#include "toolkit/rounds/steps.h"

namespace Common
{
class FireWave;
}

namespace Yumvale::Burrito
{
class BurritoUI;
class OvenTapBurrito;
class TortilaDecorable;

class WarmProcessWithOven : public Common::Steps
{
public:
    Ref<Object> burritoReplace; // where it lies on its plate

    Routine MicroOvenSet(); // a style is chosen
    Routine FoodFryAndBar(Ref<TortilaDecorable> burritoTemp);

private:
    Ref<BurritoUI> ui;
    Ref<Object> plate;
    Ref<OvenTapBurrito> ovenTapable;
    Ref<Common::FireWave> fire;

    SCENE(WarmProcessWithOven, FIELDS(burritoReplace, ui, plate, ovenTapable, fire))
};
} // namespace Yumvale::Burrito
