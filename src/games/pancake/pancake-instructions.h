// Hint hands that take a tool to its place and show what to do there.
#pragma once

#include "toolkit/hints/instructions.h"

namespace Yumvale::Pancake
{
// Goes in circles with the ladle.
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

// Draws with the sauce bottle.
class AddSauceOverPancakeInstruction : public Ramen::HandInstruction
{
private:
    float aToBDuration = 1;
    Ease aToBEase = Ease::InOutSine;
    float drawingDuration = 2; // of the whole way from B on, at an even speed
    float interval = 0.2f;
    Ref<Object> pointA, pointB;
    std::vector<Ref<Object>> drawPoints;

    std::vector<Ref<Object>> Points() const override;
    Sequence Gesture(const std::vector<Vec3>& points) override;

    SCENE(AddSauceOverPancakeInstruction, FROM(HandInstruction),
          FIELDS(aToBDuration, aToBEase, drawingDuration, interval, pointA, pointB, drawPoints))
};
} // namespace Yumvale::Pancake
