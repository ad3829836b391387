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
    Ref<Picture> smallOil, expandedOil; // the pool and the film
    Ref<GameEvents> oilPouringStartedEvent, oilBrushingCompletedEvent;

    void FirstFrame() override;

    SCENE(OilIntoPan, FIELDS(smallOil, expandedOil, oilPouringStartedEvent, oilBrushingCompletedEvent))
};

// Does its work over the pan, once; dropped elsewhere it goes back.
class PanTool : public Carried
{
protected:
    Vec3 workPosition{0};
    Ref<Animation> animator;
    Sound tapClip, workClip;

    virtual void Work(OilIntoPan& pan) = 0;
    void Taken() override { PlayVaried(tapClip, 0.85f, true); }
    bool Used() override;

    SCENE(PanTool, FROM(Carried), FIELDS(workPosition, animator, tapClip, workClip))
};

class OilJug : public PanTool
{
public:
    void FallDown();

private:
    Sound fallDownClip;
    Ref<GameEvents> fallDownEvent;

    void Work(OilIntoPan& pan) override;

    SCENE(OilJug, FROM(PanTool), FIELDS(fallDownClip, fallDownEvent), CALLS(FallDown))
};

class OilingBrush : public PanTool // spreads it by itself, or under a scrubbing finger
{
public:
    void OnPaintAnimationCompleted() { object.Hide(); }

private:
    Ref<Object> pan;     // a finger on it brings the brush
    float enough = 2.5f; // units to scrub
    float scrubbed = 0;
    bool hasBrushed = false;

    void Frame() override;
    void Dragged() override;
    bool Used() override;
    void Work(OilIntoPan& pan) override;

    SCENE(OilingBrush, FROM(PanTool), FIELDS(pan, enough), CALLS(OnPaintAnimationCompleted))
};
} // namespace Yumvale::Pancake
