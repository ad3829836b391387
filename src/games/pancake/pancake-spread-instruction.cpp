/*
 * Leads the hint hand to the second point, around a circle twice, and into a short wait.
 */
#include "games/pancake/pancake-spread-instruction.h"

namespace Yumvale::Pancake
{
// Two circles to the right, which begin and end at the second point.
Sequence PancakeSpreadInstruction::Gesture(const std::vector<Vec3>& points)
{
    Vec3 start = points.at(1), middle = start - Vec3(spreadingRadius, 0, 0);
    auto circle = [this, middle](float turned)
    {
        // The minus turns it clockwise: at 0 the hand is at start, at 90 right below the middle,
        // at 720 at start again.
        float angle = -turned / degrees;
        handGesture->SetPosition(middle + spreadingRadius * Vec3(std::cos(angle), std::sin(angle), 0));
    };
    Sequence sequence(handGesture);
    sequence.Add(handGesture->MoveTo(start, std::max(aToBDuration, 0.f)).Ease(aToBEase));
    sequence.Add(TweenValue(handGesture, 0, 720, 2 * spreadingDuration, circle).Ease(Ease::Linear));
    return sequence.Wait(std::max(interval, 0.f));
}

SCENE_TYPE(PancakeSpreadInstruction)
} // namespace Yumvale::Pancake
