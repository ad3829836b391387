#include "games/ramen/sauce-drag-handler.h"

#include "games/ramen/sauce-into-bowl.h"
#include "stage/pointer.h"
#include "stage/scene.h"

namespace Yumvale::Ramen
{
void SauceDragHandler::OnDragBegin()
{
    isDraging = true;
    canSpawnDropEffect = false;
    lastMousePos = Pointer::First().screen;
    selectionOffset =
        ShowGhost(*ghostSauceRenderer, selectedSauce->value->sprite, sauceUIPositionWS->value, sauceUISizeWS->value);
    Object& bottle = ghostSauceRenderer->object;
    bottle.SetAngles(Vec3(0));
    bottle.TurnTo({0, 0, 135}, 0.5f).Ease(Ease::OutSine).Then([this] { canSpawnDropEffect = true; });
    Raise(sauceDragBeginEvent);
}

void SauceDragHandler::Frame()
{
    if (Pointer::Released())
    {
        ghostSauceRenderer->object.Hide();
        isDraging = false;
        Raise(sauceDragEndEvent);
    }
    if (isDraging)
    {
        FollowFinger();
        CountShakes();
    }
    timer += FrameTime();
    if (timer < directionInterval)
        return;
    if (directionChangeCount >= directionChangeCountThreshold)
        Sprinkle();
    directionChangeCount = 0;
    timer = 0;
}

void SauceDragHandler::FollowFinger()
{
    Object& bottle = ghostSauceRenderer->object;
    bottle.SetPosition(Vec3(Vec2(Pointer::World() + selectionOffset), 0));
    auto hits = HitsInBox(Vec2(bottle.Position()), Vec2(bottle.WorldScale()), bottle.WorldAngle());
    hasEntered = !hits.empty() && On<SauceIntoBowl>(hits.front());
}

void SauceDragHandler::CountShakes()
{
    Vec2 finger = Pointer::First().screen, moved = finger - lastMousePos;
    lastMousePos = finger;
    if (glm::length(moved) <= shakeThreshold)
        return;
    if (glm::dot(moved, lastMouseDelta) > 0)
        ++directionChangeCount;
    lastMouseDelta = moved;
}

void SauceDragHandler::Sprinkle()
{
    if (canSpawnDropEffect)
        LetDropsFall();
    if (hasEntered)
        Raise(sprinkleIntoBowlEvent);
}

void SauceDragHandler::LetDropsFall()
{
    Particles& drops = Create(Template(sauceDropEffect), sauceDropEffect->object.Position(), object);
    for (const auto& kind : drops.object.GetAllInChildren<Particles>())
        Tint(*kind, selectedSauce), kind->Play();
    Destroy(drops.object, 2);
    PlayVaried(sauceDropClip);
}

SCENE_TYPE(SauceDragHandler)
} // namespace Yumvale::Ramen
