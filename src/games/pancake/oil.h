// Oil for the pan: out of the jug into a pool, and with the brush all over it.
#pragma once

#include "games/pancake/pancake-elements.h"

class Animation;

namespace Yumvale::Pancake
{
class OilIntoPan : public Component // on the pan
{
public:
    void Pour();
    void Brush();

private:
    Ref<Picture> smallOil, expandedOil;                             // the pool and the film
    bool initSmallOilOnStart = true, initExpandedOilOnStart = true; // else there is some already
    Ref<GameEvents> oilPouringStartedEvent, oilBrushingCompletedEvent;

    void FirstFrame() override;

    SCENE(OilIntoPan, FIELDS(smallOil, expandedOil, initSmallOilOnStart, initExpandedOilOnStart, oilPouringStartedEvent,
                             oilBrushingCompletedEvent))
};

// Does its work over the pan, once; dropped elsewhere it goes back.
class PanTool : public Carried
{
protected:
    Ref<OilIntoPan> pan; // a finger on it brings the tool
    Vec3 workPosition{0};
    Ref<Animation> animator;
    Sound tapClip, workClip;

    virtual void Work() = 0;
    void Frame() override;
    void Taken() override { PlayVaried(tapClip, 0.85f, true); }
    bool Used() override;

    SCENE(PanTool, FROM(Carried), FIELDS(pan, workPosition, animator, tapClip, workClip))
};

class OilJug : public PanTool
{
public:
    void FallDown();

private:
    Sound fallDownClip;
    Ref<GameEvents> fallDownEvent;

    void Work() override;

    SCENE(OilJug, FROM(PanTool), FIELDS(fallDownClip, fallDownEvent), CALLS(FallDown))
};

class OilingBrush : public PanTool // spreads it by itself, or under a scrubbing finger
{
public:
    void OnPaintAnimationCompleted() { object.Hide(); }

private:
    float enough = 2.5f; // units to scrub
    float scrubbed = 0;
    bool hasBrushed = false;

    void Dragged() override;
    bool Used() override;
    void Work() override;

    SCENE(OilingBrush, FROM(PanTool), FIELDS(enough), CALLS(OnPaintAnimationCompleted))
};
} // namespace Yumvale::Pancake
