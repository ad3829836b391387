// The pan: oil comes into it, the dough fries while fire balls rise, and the donut is flipped out.
#pragma once

#include "toolkit/rounds/steps.h"

namespace Common
{
class FireWave;
}

namespace Yumvale::DonutMaking
{
class LastScene : public Common::Steps
{
public:
    Routine Fry();

private:
    Ref<Object> oilMug, fryPan;
    Ref<Object> pourPlace; // of the mug
    Ref<Object> plate;     // for the donut
    Ref<Common::FireWave> fire;
    Sound frying;

    SCENE(LastScene, FIELDS(oilMug, fryPan, pourPlace, plate, fire, frying))
};
} // namespace Yumvale::DonutMaking
