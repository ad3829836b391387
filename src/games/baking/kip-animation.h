// Kip laughs when he is touched, as soon as the cake is his.
#pragma once

#include "stage/physics.h"

namespace Yumvale::CakeMaking
{
class KipAnimation : public Component
{
public:
    void ColTrue() { col->SwitchOn(); }

private:
    Ref<BoxCollider> col;

    void FirstFrame() override { col->SwitchOff(); }
    void Pressed() override;

    SCENE(KipAnimation, FIELDS(col))
};
} // namespace Yumvale::CakeMaking
