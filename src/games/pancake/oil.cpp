/*
 * Carries the oil from jug to pool to film. A tool dropped on the pan glides to its work position,
 * where Work plays its animation and has the pan pour or brush. The brush can also do its work
 * while it is dragged, after which letting go just sends it away.
 */
#include "games/pancake/oil.h"

#include "stage/animation.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Pancake
{
void OilIntoPan::FirstFrame()
{
    if (initSmallOilOnStart)
    {
        smallOil->color.a = 0;
        smallOil->object.SetScale(0);
    }
    if (initExpandedOilOnStart)
        expandedOil->color.a = 0;
}

void OilIntoPan::Pour()
{
    smallOil->object.Show();
    // Fading and growing share delay and length, so the pool is complete after about 1.78 seconds,
    // while the event below goes out at once.
    smallOil->FadeTo(1, 0.7167f).Ease(Ease::Linear).Delay(1.0666f);
    smallOil->object.ScaleTo(1, 0.7167f).Ease(Ease::Linear).Delay(1.0666f);
    Raise(oilPouringStartedEvent);
}

void OilIntoPan::Brush()
{
    // Pool and film cross over within the same second; the pool is hidden only when it can't be
    // seen any more.
    smallOil->FadeTo(0, 1).Ease(Ease::OutSine).Then([this] { smallOil->object.Hide(); });
    expandedOil->object.Show();
    expandedOil->FadeTo(1, 1).Ease(Ease::Linear).Then([this] { Raise(oilBrushingCompletedEvent); });
}

void PanTool::Frame() { ComeTo(pan->object); }

bool PanTool::Used()
{
    if (!DroppedOn<OilIntoPan>(object))
        return false;
    Whole()
        .MoveTo(workPosition, 0.5f)
        .Ease(Ease::OutSine)
        .Then(
            [this]
            {
                PlayVaried(workClip, 0.85f, true);
                Work();
            });
    return true;
}

void OilJug::Work()
{
    animator->Play("Pour");
    pan->Pour();
}

void OilingBrush::Dragged()
{
    // Read before the base class moves the tool, so that the difference is the step of this drag.
    Vec2 before = Whole().Position();
    PanTool::Dragged();
    Ref<OilIntoPan> below = DroppedOn<OilIntoPan>(object);
    if (hasBrushed || !below)
        return;
    // Only steps that end over the pan count: with enough at 2.5, five of 0.5 will do.
    scrubbed += glm::distance(before, Vec2(Whole().Position()));
    if (scrubbed < enough)
        return;
    hasBrushed = true;
    PlayVaried(workClip, 0.85f, true);
    below->Brush();
}

bool OilingBrush::Used()
{
    // After scrubbing, the usual way to the work position would end in Work() and brush a second
    // time.
    if (!hasBrushed)
        return PanTool::Used();
    Whole().MoveXTo(14, 0.6f).Ease(Ease::InSine).Then([this] { object.Hide(); });
    return true;
}

void OilingBrush::Work()
{
    animator->Play("Paint");
    pan->Brush();
}

void OilJug::FallDown()
{
    Silence(workClip);
    PlayVaried(fallDownClip, 0.85f, true);
    Raise(fallDownEvent);
    object.MoveYTo(-10, 0.7f).Ease(Ease::InQuad).Then([this] { object.Hide(); });
}

SCENE_TYPE(OilIntoPan)
SCENE_TYPE(PanTool)
SCENE_TYPE(OilJug)
SCENE_TYPE(OilingBrush)
} // namespace Yumvale::Pancake
