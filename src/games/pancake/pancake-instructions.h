// Hint hands that take a tool to its place and show what to do there.
#pragma once

#include "toolkit/hints/instructions.h"

namespace Yumvale::Pancake
{
class ToolInstruction : public Ramen::HandInstruction
{
protected:
    Ref<Object> pointA, pointB; // where the tool is, and where its work begins

    std::vector<Ref<Object>> Points() const override { return {pointA, pointB}; }
    Sequence Gesture(const std::vector<Vec3>& points) final;
    virtual void Work(Sequence& sequence, const std::vector<Vec3>& points) = 0;

private:
    float aToBDuration = 1;
    bool isDurationTreatedAsSpeed = false; // units a second
    Ease aToBEase = Ease::InOutSine;
    float interval = 0.2f;

    SCENE(ToolInstruction, FROM(HandInstruction),
          FIELDS(pointA, pointB, aToBDuration, isDurationTreatedAsSpeed, aToBEase, interval))
};

// Goes in circles with the ladle.
class PancakeSpreadInstruction : public ToolInstruction
{
private:
    float spreadingDuration = 1; // of a circle
    float spreadingRadius = 0.5f;

    void Work(Sequence& sequence, const std::vector<Vec3>& points) override;

    SCENE(PancakeSpreadInstruction, FROM(ToolInstruction), FIELDS(spreadingDuration, spreadingRadius))
};

// Draws with the sauce bottle.
class AddSauceOverPancakeInstruction : public ToolInstruction
{
private:
    float drawingDuration = 2; // of the whole way from B on, at an even speed
    std::vector<Ref<Object>> drawPoints;

    std::vector<Ref<Object>> Points() const override;
    void Work(Sequence& sequence, const std::vector<Vec3>& points) override;

    SCENE(AddSauceOverPancakeInstruction, FROM(ToolInstruction), FIELDS(drawingDuration, drawPoints))
};
} // namespace Yumvale::Pancake
