// A sauce bottle out of the list: it sprinkles as long as it is shaken. One that was only let go over the bowl pours.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/fingers/ghost.h"

namespace Yumvale::Ramen
{
class SauceDragHandler : public Ghost
{
public:
    void OnDragBegin();

private:
    Ref<SauceElementVariableSO> selectedSauce;
    Ref<Vector3VariableSO> sauceUIPositionWS, sauceUISizeWS;
    Ref<Picture> ghostSauceRenderer;
    Ref<Particles> sauceDropEffect; // each burst of drops is a copy of it
    float shakeThreshold = 10;      // pixels
    int directionChangeCountThreshold = 4;
    float directionInterval = 1; // so many shakes in so many seconds make a burst
    Ref<GameEvents> sprinkleIntoBowlEvent, sauceDragBeginEvent, sauceDragEndEvent;
    Sound sauceDropClip;

    bool hasEntered = false; // it is over the bowl
    int sprinkled = 0;       // bursts into the bowl
    Vec2 lastMousePos{0, 0}, lastMouseDelta{0, 0};
    int directionChangeCount = 0;
    float timer = 0;
    bool canSpawnDropEffect = false;

    void Frame() override;
    void Taken() override;
    void Dragged() override;
    bool Used() override;

    void CountShakes();
    void Sprinkle();
    void LetDropsFall();

    SCENE(SauceDragHandler, FROM(Ghost),
          FIELDS(selectedSauce, sauceUIPositionWS, sauceUISizeWS, ghostSauceRenderer, sauceDropEffect, shakeThreshold,
                 directionChangeCountThreshold, directionInterval, sprinkleIntoBowlEvent, sauceDragBeginEvent,
                 sauceDragEndEvent, sauceDropClip),
          CALLS(OnDragBegin))
};
} // namespace Yumvale::Ramen
