// Lanterns that a touch lights, and another one puts out.
#pragma once

#include "stage/component.h"

class Animation;

namespace Yumvale::DodozedAzer
{
class TooniLight : public Component
{
private:
    std::vector<Ref<Animation>> lightAnimator;
    bool isLightOn = false;

    void Pressed() override;

    SCENE(TooniLight, FIELDS(lightAnimator))
};
} // namespace Yumvale::DodozedAzer
