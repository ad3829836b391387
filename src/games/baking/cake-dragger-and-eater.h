// The finished cupcake: it is brought to the customer for every bite.
#pragma once

#include "toolkit/fingers/carrying.h"

class Particles;
namespace Common
{
class Bites;
}

namespace Yumvale::CupCake
{
class EattingTobble;

class CakeDraggerAndEater : public Common::Carried
{
public:
    Routine CakeReadyForEat(); // when the last sticker lies there

private:
    Ref<Common::Bites> cutCakeMask;
    Ref<Particles> crumbs;
    float eatenAt = 0.72f; // its size then: the customer's face is to be seen over it

    void Created() override { Get<Collider>()->SwitchOff(); }
    void Taken() override;
    std::optional<Vec2> WantedAt() const override;
    bool Used() override;
    void Missed() override;
    Routine FeedTo(Ref<EattingTobble> customer);

    SCENE(CakeDraggerAndEater, FROM(Carried), FIELDS(cutCakeMask, crumbs, eatenAt))
};
} // namespace Yumvale::CupCake
