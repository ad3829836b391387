// Brings the camera to the stations of the kitchen.
#pragma once

#include "stage/drawing.h"
#include "toolkit/customers/enum.h"

namespace Yumvale::Sandwich
{
using Common::ENUM;

class CameraController : public Component
{
public:
    // Glides to the breads (First) and the chopping board (Second); jumps to the fridge (Third, after the delay) and
    // to the chopping board (Fourth).
    void Move(ENUM::Sequence seq, float delay);

private:
    Ref<Camera> cam;

    void FirstFrame() override;

    SCENE(CameraController)
};
} // namespace Yumvale::Sandwich
