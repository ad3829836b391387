/*
 * Builds the hand's gesture for a tool: from the first point to the second, then whatever Work of
 * the subclass adds, then a pause. Spreading adds circles, and sauce adds a line through its
 * drawPoints, which follow the two points of the way. Both ends of the way must exist, or at()
 * throws.
 */
#include "games/pancake/pancake-instructions.h"

#include "toolkit/hints/shown-way.h"

namespace Yumvale::Pancake
{
Sequence ToolInstruction::Gesture(const std::vector<Vec3>& points)
{
    Common::ShownWay::Show(way.at(0), way.at(1), object);
    float duration = std::max(aToBDuration, 0.f);
    // As a speed, 3 over a distance of 6 gives 2 seconds. Zero is left alone, since it can't
    // divide.
    if (isDurationTreatedAsSpeed && duration > 0)
        duration = glm::distance(points.at(0), points.at(1)) / duration;
    Sequence sequence(handGesture);
    sequence.Add(handGesture->MoveTo(points.at(1), duration).Ease(aToBEase));
    Work(sequence, points);
    return sequence.Wait(std::max(interval, 0.f));
}

// Two circles to the right, which begin and end at the second point.
void PancakeSpreadInstruction::Work(Sequence& sequence, const std::vector<Vec3>& points)
{
    // One radius to the left, so that angle 0 is the second point and the hand doesn't jump.
    Vec3 middle = points.at(1) - Vec3(spreadingRadius, 0, 0);
    auto circle = [this, middle](float turned)
    {
        // The minus sends the hand towards lower y first; 720 degrees make the two circles.
        float angle = -turned / degrees;
        handGesture->SetPosition(middle + spreadingRadius * Vec3(std::cos(angle), std::sin(angle), 0));
    };
    sequence.Add(TweenValue(handGesture, 0, 720, 2 * spreadingDuration, circle).Ease(Ease::Linear));
}

std::vector<Ref<Object>> AddSauceOverPancakeInstruction::Points() const
{
    std::vector<Ref<Object>> points = ToolInstruction::Points();
    points.insert(points.end(), drawPoints.begin(), drawPoints.end());
    return points;
}

void AddSauceOverPancakeInstruction::Work(Sequence& sequence, const std::vector<Vec3>& points)
{
    float length = 0;
    for (size_t i = 2; i < points.size(); ++i)
        length += glm::distance(points[i - 1], points[i]);
    // Points that all coincide have no length to divide by, so nothing is drawn.
    for (size_t i = 2; i < points.size() && length > 0; ++i)
    {
        // Each stretch gets time by its length, which keeps the speed even: stretches of 1 and 3
        // share 2 seconds as 0.5 and 1.5.
        float part = glm::distance(points[i - 1], points[i]) / length;
        sequence.Add(handGesture->MoveTo(points[i], drawingDuration * part).Ease(Ease::Linear));
    }
}

SCENE_TYPE(ToolInstruction)
SCENE_TYPE(PancakeSpreadInstruction)
SCENE_TYPE(AddSauceOverPancakeInstruction)
} // namespace Yumvale::Pancake
