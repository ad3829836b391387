/*
 * Lets a treat be dragged to a character, which eats it. Pressing stores the place and the
 * distance to the finger, contacts keep playerFound up to date, and letting go decides between
 * putting it back, feeding and dropping. A treat takes no more presses once it is fed or dropped.
 */
#include "games/colouring/food-drag.h"

#include "games/colouring/characters.h"
#include "games/colouring/presentation.h"
#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/physics.h"
#include "stage/pointer.h"

using Pomerix::GameUtilities::SoundManager;

namespace ColouringGame
{
Vec2 MouthOf(const Object& figure)
{
    Vec2 eyes{0, 0};
    auto all = figure.GetAllInChildren<Eye>();
    // Without eyes there is no middle to work out and no front() to measure, so the figure's own
    // place has to do.
    if (all.empty())
        return figure.Position();
    for (const Ref<Eye>& eye : all)
        eyes += Vec2(eye->object.Position()) / float(all.size());
    // Eyes at (1, 5) and (3, 5) with a scale of 1 put the mouth at (2, 4.3). The scale keeps it in
    // place on larger and smaller figures.
    return eyes - Vec2(0, 0.7f * all.front()->object.WorldScale().y);
}

void CharacterTag::Eat()
{
    SoundManager::instance->PlaySfxSound(eating);
    crumbs->object.SetPosition(MouthOf(object));
    crumbs->Play();
    object.GetInChildren<CharacterFigure>()->Get<Animation>()->Trigger("Happy");
}

// ---- The treat ----

void FoodDrag::Created()
{
    CommonCallbacks::OnQuickDrawItemInteracted.Add(this, &FoodDrag::OnItemInteracted);
    CommonCallbacks::OnQuickDrawRequested.Add(this, &FoodDrag::OnQuickDrawRequested);
}

void FoodDrag::EnableInteraction(bool on) { Get<Collider>()->SwitchOn(on); }

void FoodDrag::Pressed()
{
    SoundManager::instance->PlaySfxSound(tap);
    lastPosition = object.Position();
    offset = lastPosition - Vec2(Pointer::World());
}

void FoodDrag::Dragged() { object.SetPosition(Vec2(Pointer::World()) + offset); }

void FoodDrag::Released()
{
    // Asked first, so a tap cancels even while the treat touches a character. The listener may
    // still feed it then.
    if (Pointer::Current().mayBeTap)
    {
        object.SetPosition(lastPosition);
        OnDragCancel();
    }
    else if (playerFound)
        Feed(playerFound);
    else
        Drop();
}

void FoodDrag::Feed(Ref<CharacterTag> player)
{
    object.MoveTo(Vec3(MouthOf(player->object), 0), 0.15f);
    // Shrinking outlasts the way to the mouth by 0.1 seconds, and only then does the character
    // react.
    object.ScaleTo(0, 0.25f).Then(
        [this, player]
        {
            player->Eat();
            object.Hide();
        });
    EnableInteraction(false);
}

void FoodDrag::Drop()
{
    EnableInteraction(false);
    SoundManager::instance->PlaySfxSound(wrong);
    // A jump to its own place is a hop on the spot.
    object.JumpTo(object.Position(), 1, 0.5f)
        .Then(
            [this] {
                object.MoveBy({0, -10, 0}, 1).Ease(Ease::InQuad).Then([this] { object.Hide(); });
            });
}

void FoodDrag::Touched(const Contact& contact)
{
    if (auto player = contact.object.Get<CharacterTag>())
        playerFound = player;
}

void FoodDrag::Parted(const Contact& contact)
{
    if (contact.object.Get<CharacterTag>())
        playerFound = {};
}

SCENE_TYPE(CharacterTag)
SCENE_TYPE(FoodDrag)
} // namespace ColouringGame
