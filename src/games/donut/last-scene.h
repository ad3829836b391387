// The pan: oil comes into it, the dough fries while fire balls rise, and the donut is flipped out.
#pragma once

#include "toolkit/rounds/steps.h"

class Picture;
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
    Ref<Object> oilMug, fryPan, skimmer;
    Ref<Object> pourPlace; // of the mug
    Ref<Object> plate;     // for the donut
    Ref<Picture> dough;    // in the pan
    Ref<Common::FireWave> fire;
    Sound frying;

    void FirstFrame() override;

    SCENE(LastScene, FIELDS(oilMug, fryPan, skimmer, pourPlace, plate, dough, fire, frying))
};
} // namespace Yumvale::DonutMaking
