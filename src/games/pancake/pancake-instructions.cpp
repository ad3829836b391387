#include "games/pancake/pancake-instructions.h"

namespace Yumvale::Pancake
{
// Two circles to the right, which begin and end at the second point.
Sequence PancakeSpreadInstruction::Gesture(const std::vector<Vec3>& points)
{
    Vec3 start = points.at(1), middle = start - Vec3(spreadingRadius, 0, 0);
    auto circle = [this, middle](float turned)
    {
        float angle = -turned / degrees;
        handGesture->SetPosition(middle + spreadingRadius * Vec3(std::cos(angle), std::sin(angle), 0));
    };
    Sequence sequence(handGesture);
    sequence.Add(handGesture->MoveTo(start, std::max(aToBDuration, 0.f)).Ease(aToBEase));
    sequence.Add(TweenValue(handGesture, 0, 720, 2 * spreadingDuration, circle).Ease(Ease::Linear));
    return sequence.Wait(std::max(interval, 0.f));
}

std::vector<Ref<Object>> AddSauceOverPancakeInstruction::Points() const
{
    std::vector<Ref<Object>> points{pointA, pointB};
    points.insert(points.end(), drawPoints.begin(), drawPoints.end());
    return points;
}

Sequence AddSauceOverPancakeInstruction::Gesture(const std::vector<Vec3>& points)
{
    float length = 0;
    for (size_t i = 2; i < points.size(); ++i)
        length += glm::distance(points[i - 1], points[i]);
    Sequence sequence(handGesture);
    sequence.Add(handGesture->MoveTo(points.at(1), std::max(aToBDuration, 0.f)).Ease(aToBEase));
    for (size_t i = 2; i < points.size() && length > 0; ++i)
    {
        float part = glm::distance(points[i - 1], points[i]) / length;
        sequence.Add(handGesture->MoveTo(points[i], drawingDuration * part).Ease(Ease::Linear));
    }
    return sequence.Wait(std::max(interval, 0.f));
}

SCENE_TYPE(PancakeSpreadInstruction)
SCENE_TYPE(AddSauceOverPancakeInstruction)
} // namespace Yumvale::Pancake
