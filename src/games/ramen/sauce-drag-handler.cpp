// A sauce bottle out of the list: it sprinkles as long as it is shaken. One that was only let go over the bowl pours.
#include "games/ramen/ghost.h"
#include "games/ramen/sauce-into-bowl.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Ramen
{
class SauceDragHandler : public Ghost
{
    Ref<SauceElementVariableSO> selectedSauce;
    Ref<Particles> sauceDropEffect; // each burst of drops is a copy of it
    float shakeThreshold = 10;      // pixels
    int directionChangeCountThreshold = 4;
    float directionInterval = 1; // so many shakes in so many seconds make a burst
    Ref<GameEvents> sprinkleIntoBowlEvent;
    Sound sauceDropClip;

    bool hasEntered = false; // it is over the bowl
    int sprinkled = 0;       // bursts into the bowl
    Vec2 lastMousePos{0, 0}, lastMouseDelta{0, 0};
    int directionChangeCount = 0;
    float timer = 0;
    bool canSpawnDropEffect = false;

    Sprite Chosen() override { return Keep(selectedSauce); }
    std::optional<Vec2> WantedAt() const override { return PlaceOfNearest<SauceIntoBowl>(root->Position()); }
    void Frame() override;
    void Taken() override;
    void Dragged() override;
    bool Dropped() override;

    void CountShakes();
    void Sprinkle();
    void LetDropsFall();

    LOCAL_SCENE(SauceDragHandler, FROM(Ghost),
                FIELDS(selectedSauce, sauceDropEffect, shakeThreshold, directionChangeCountThreshold, directionInterval,
                       sprinkleIntoBowlEvent, sauceDropClip))
};

void SauceDragHandler::Taken()
{
    canSpawnDropEffect = false;
    sprinkled = 0;
    lastMousePos = Pointer::First().screen;
    root->SetAngles(Vec3(0));
    root->TurnTo({0, 0, 135}, 0.5f).Ease(Ease::OutSine).Then([this] { canSpawnDropEffect = true; });
}

void SauceDragHandler::Dragged()
{
    Ghost::Dragged();
    hasEntered = bool(FoundAt<SauceIntoBowl>(root->Position()));
    CountShakes();
}

void SauceDragHandler::Frame()
{
    Ghost::Frame();
    timer += FrameTime();
    if (timer < directionInterval)
        return;
    if (directionChangeCount >= directionChangeCountThreshold)
        Sprinkle();
    directionChangeCount = 0;
    timer = 0;
}

void SauceDragHandler::CountShakes()
{
    Vec2 finger = Pointer::First().screen, moved = finger - lastMousePos;
    if (glm::length(moved) <= shakeThreshold) // slow hands get there in a few frames
        return;
    lastMousePos = finger;
    if (glm::dot(moved, lastMouseDelta) > 0)
        ++directionChangeCount;
    lastMouseDelta = moved;
}

void SauceDragHandler::Sprinkle()
{
    if (canSpawnDropEffect)
        LetDropsFall();
    if (!hasEntered)
        return;
    ++sprinkled;
    Raise(sprinkleIntoBowlEvent);
}

// For children who can't shake.
bool SauceDragHandler::Dropped()
{
    Ref<SauceIntoBowl> bowl = DroppedOn<SauceIntoBowl>(*root);
    bool isShaken = sprinkled > 1; // the first burst comes from carrying it there
    if (bowl && !isShaken)
        bowl->OnDrop();
    return bool(bowl);
}

void SauceDragHandler::LetDropsFall()
{
    Particles& drops = Create(Template(sauceDropEffect), sauceDropEffect->object.Position(), object.Parent());
    for (const auto& kind : drops.object.GetAllInChildren<Particles>())
        Tint(*kind, selectedSauce), kind->Play();
    Destroy(drops.object, 2);
    PlayVaried(sauceDropClip);
}
} // namespace Yumvale::Ramen
