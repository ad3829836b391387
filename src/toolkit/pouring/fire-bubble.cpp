/*
 * Moves a bubble up along a sine until it leaves the view or bursts. A touch on one bursts the
 * nearest of them all, and Pop adds the sound and the events to what Burst does.
 */
#include "toolkit/pouring/fire-bubble.h"

#include "stage/drawing.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/fingers/found-at.h"

using Common::PlayVaried;

namespace Yumvale::Ramen
{
void FireBubble::FirstFrame()
{
    initialPos = object.Position();
    worldCamera = Camera::Main();
}

void FireBubble::Frame()
{
    float swing = amplitude * std::sin(frequency * time);
    time += FrameTime();
    object.SetPosition({initialPos.x + swing, initialPos.y + time * speed, object.Position().z});
    if (HasLeftView())
        Destroy(object);
}

bool FireBubble::HasLeftView() const
{
    float top = worldCamera->object.Position().y + worldCamera->size;
    // Counted with the collider's radius and 0.3 more, so it isn't destroyed as soon as its middle
    // passes the upper edge.
    return object.Position().y > top + circleCollider->radius * object.Scale().y + 0.3f;
}

void FireBubble::Pressed() { BurstNearest(); }

// One that rests there, or has just burst another one, doesn't mean those that come by.
void FireBubble::PointerOver()
{
    if (Pointer::Held() && !Pointer::Current().mayBeTap)
        BurstNearest();
}

void FireBubble::BurstNearest() const
{
    if (Ref<FireBubble> meant = Common::NearestOf(FindAll<FireBubble>(), Pointer::World()))
        meant->Pop();
}

void FireBubble::Pop()
{
    // Burst leaves the object for another second, so isPopped keeps it from being counted twice.
    if (!isInteractable || isPopped)
        return;
    Burst();
    PlayVaried(bubblePopClip, 0.75f, true);
    Raise(bubblePopEvent);
    Popped();
}

void FireBubble::PopBubbleForcefullyWithoutNotifying()
{
    // Ignores isInteractable and raises no event, so FireWave doesn't count it.
    if (!isPopped)
        Burst();
}

void FireBubble::Burst()
{
    isPopped = true;
    Destroy(Create(bubblePopEffectPrefab, object.Position()), 2);
    object.Hide();
    Destroy(object, 1);
}

SCENE_TYPE(FireBubble)
} // namespace Yumvale::Ramen
