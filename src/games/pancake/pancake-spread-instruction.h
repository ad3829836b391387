// A hand that takes the ladle to the batter and goes in circles there.
#pragma once

#include "toolkit/instructions.h"

namespace Yumvale::Pancake
{
class PancakeSpreadInstruction : public Ramen::HandInstruction
{
private:
    float aToBDuration = 1;
    Ease aToBEase = Ease::InOutSine;
    float spreadingDuration = 1; // of a circle
    float spreadingRadius = 0.5f;
    float interval = 0.2f;
    Ref<Object> pointA, pointB;

    std::vector<Ref<Object>> Points() const override { return {pointA, pointB}; }
    Sequence Gesture(const std::vector<Vec3>& points) override;

    SCENE(PancakeSpreadInstruction, FROM(HandInstruction),
          FIELDS(aToBDuration, aToBEase, spreadingDuration, spreadingRadius, interval, pointA, pointB))
};
} // namespace Yumvale::Pancake
