/*
 * Turns what a finger or a dropped item does to a figure into poses, sounds and held things. The
 * state picks the poses, and full hands override the hand pose. OnDropComplete sends an item to
 * the mouth, a hand or the head; Attach fixes held ones in place, and OnHoldRelease frees the slot
 * when an item is let go. Eating runs as one routine, which picking the figure up stops.
 */
#include "games/park/character.h"

#include "games/park/attachable.h"
#include "games/park/auto-generate-item-click-checker.h"
#include "games/park/drag.h"
#include "games/park/foldable-object.h"
#include "games/park/food-cooking-manager.h"
#include "games/park/pot.h"
#include "games/park/tools.h"
#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(Character)

namespace
{
constexpr float tapReach = 50; // on the screen
constexpr float aboveView = 7; // still below what closes the park at the top

bool IsEdible(const Entity& item)
{
    // An item without a Food component is edible by its type alone; the flag can only rule food
    // out.
    Ref<Food> food = item.Get<Food>();
    return TypesOf(item.object).Has(OBJECTTYPE::FOOD) && !(food && food->isNonEdible);
}
} // namespace

bool IsSomebody(const Hit& hit) { return bool(hit.collider->Get<Character>()); }

void Character::Created()
{
    Entity::Created();
    multiLayerAnimator = MultiLayerAnimator(object.GetInChildren<Animation>());
}

// They don't all blink at once.
void Character::FirstFrame() { object.GetInChildren<Animation>()->Play("Body_Idle", RandomFloat(0, 1)); }

// ---- Poses ----

void Character::Take(CharcterStateType state, int bodyPose, int handPose, int legPose)
{
    charcterState = state;
    multiLayerAnimator.PlayBodyAnimations(bodyPose);
    multiLayerAnimator.PlayHandAnimations(IsHolded() ? int(Pose::Holding) : handPose);
    multiLayerAnimator.PlayLegAnimations(legPose);
}

void Character::StandUp() { Take(CharcterStateType::idle, Pose::Idle, Pose::Idle, Pose::Idle); }

void Character::SitDown() { Take(CharcterStateType::sit, Pose::Sitting, Pose::Sitting, Pose::Sitting); }

void Character::Dance() { Take(CharcterStateType::dance, Pose::BodySinging, Pose::Singing, Pose::Singing); }

void Character::CharacterStateChangeAfterStack()
{
    if (!IsAnimal() && (charcterState == CharcterStateType::idle || charcterState == CharcterStateType::stack))
        charcterState = upConnectedItem || downConnectedItem ? CharcterStateType::stack : CharcterStateType::idle;
}

void Character::PlayAll(int pose)
{
    multiLayerAnimator.PlayBodyAnimations(pose);
    if (!IsHolded())
        multiLayerAnimator.PlayHandAnimations(pose);
    multiLayerAnimator.PlayLegAnimations(pose);
}

void Character::React(int pose)
{
    PlayAll(pose);
    SoundManager::instance->StopSfx(reaction);
    // A pose without a clip gives an empty Sound, so the figure stays silent; a negative one
    // becomes huge as size_t and ends up the same way.
    reaction = size_t(pose) < audioClip.size() ? audioClip[size_t(pose)] : Sound();
    if (reaction)
        SoundManager::instance->PlaySfxSound(reaction);
}

// ---- At the finger ----

void Character::MouseDown()
{
    startPos = Get<Drag>()->touchPosStart;
    Entity::MouseDown();
    // Otherwise the face that ends a meal would replace the dangling pose in mid-air.
    charEatingCoroutine.Stop();
    StandUp();
    // Has to follow StandUp, which sets the legs to Idle.
    multiLayerAnimator.PlayLegAnimations(Pose::Dangling);
}

void Character::MouseUp()
{
    multiLayerAnimator.PlayLegAnimations(Pose::Idle);
    Entity::MouseUp();
    // HitOnGround reads this later and clears it, so that a tap isn't answered a second time on
    // landing.
    isTapped = glm::distance(Get<Drag>()->touchPosMoveed, startPos) < tapReach;
    if (isTapped && charcterState == CharcterStateType::idle)
        BeGlad();
}

void Character::HitOnGround()
{
    Entity::HitOnGround();
    if (!std::exchange(isTapped, false) && charcterState != CharcterStateType::dance) // and glad already
        BeGlad();
}

void Character::ResetPosition()
{
    // Passes by the MouseDown of this class, which would take a finger's start from Drag; no
    // finger is involved here.
    Entity::MouseDown();
    isClick = false;
    object.SetPosition(Vec2(Camera::Main()->object.Position()) + Vec2(0, aboveView));
    StandUp();
    ThrowOut({0, 0});
}

void Character::BeGlad()
{
    int pose = RandomInt(Pose::Happy, Pose::Idle + 1);
    React(pose == Pose::Idle ? int(Pose::Tap) : pose);
}

// ---- Eating and holding ----

bool Character::HasUseFor(const Entity& item) const
{
    if (Ref<PotHandler> pot = item.Get<PotHandler>())
        return pot->HasSoup();
    // holdPos is required because Attach reads it without asking.
    return item.holdPos && TypesOf(item.object).Meet({OBJECTTYPE::SMALL, OBJECTTYPE::FOOD, OBJECTTYPE::STACKABLE});
}

bool Character::IsAtMouth(const Entity& item) const
{
    Vec2 away(item.object.Position() - mouthPos->Position());
    // Food 3 below and 0.3 beside the mouth is out of the 1.8 reach but within 0.35 of the middle,
    // so it counts; the tummy has no lower limit.
    return IsAnimal() || glm::length(away) <= mouthReach || std::abs(away.x) <= tummyWidth / 2;
}

void Character::OnDropComplete(Object& droppedObject, bool)
{
    Ref<Entity> item = droppedObject.Get<Entity>();
    if (!item || !HasUseFor(*item))
        return;
    // The pot comes first: it is emptied, not taken in hand. Food let go away from the mouth, or
    // during a dance, is held instead of eaten.
    if (Ref<PotHandler> pot = item->Get<PotHandler>())
    {
        pot->Empty();
        Eat();
    }
    else if (IsEdible(*item) && IsAtMouth(*item) && charcterState != CharcterStateType::dance)
        IsFoodItem(*item);
    else
        TakeBack(*item);
}

void Character::TakeBack(Entity& item)
{
    if (!item.holdPos) // nobody can hold it any more: it stays on the ground
        return;
    if (item.Get<Tools>())
        HoldObject(item);
    else
        TakeInHand(item);
}

void Character::IsFoodItem(Entity& food)
{
    food.Capture({});
    // Done before the flight, so the shrinking food can't be hit on its way.
    food.collider2d->SwitchOff();
    food.object.MoveTo(mouthPos->Position(), 0.2f);
    food.object.ScaleTo(0.5f, 0.2f).Then([eaten = Ref(food.object)] { Destroy(eaten); });
    SoundManager::instance->PlaySfxSound(eatingClip);
    Eat();
}

void Character::Eat()
{
    // A second bite restarts the three seconds rather than running beside the first.
    charEatingCoroutine.Stop();
    charEatingCoroutine = EatingDelay();
}

Routine Character::EatingDelay()
{
    if (charcterState != CharcterStateType::idle)
    {
        if (charcterState == CharcterStateType::sit)
        {
            multiLayerAnimator.PlayBodyAnimations(Pose::BodySittingEating);
            if (!IsHolded())
                multiLayerAnimator.PlayHandAnimations(Pose::Eating);
        }
        // Whoever isn't idle gets no closing reaction, and a stacked or dancing one no eating pose
        // either.
        co_return;
    }
    PlayAll(Pose::Eating);
    co_await Seconds(3);
    React(RandomInt(Pose::Eating + 1, Pose::Idle)); // a face, or a happy pose
}

void Character::TakeInHand(Entity& item)
{
    auto distanceTo = [&](const Ref<Object>& hand)
    { return glm::distance(Vec2(item.object.Position()), Vec2(hand->Position())); };
    // The nearer hand is taken even if it is full and the other free; at equal distance it is the
    // left.
    bool isRight = distanceTo(rightHandHoldPos) < distanceTo(leftHandHoldPos);
    Ref<Object> hand = isRight ? rightHandHoldPos : leftHandHoldPos;
    Ref<Entity>& held = isRight ? rightHandDropItem : leftHandDropItem;
    RemovePreviousObjectFromSlide(held);
    held = item;

    Attach(item, *hand);
    if (Ref<FoldableObject> umbrella = item.Get<FoldableObject>())
        umbrella->Fold(false);
    multiLayerAnimator.PlayHandAnimations(Pose::Holding);
}

void Character::HoldObject(Entity& hat)
{
    RemovePreviousObjectFromSlide(holderItem);
    holderItem = hat;
    Attach(hat, *toolStackPos);
    hat.object.SetAngles({0, 0, 0});
}

void Character::Attach(Entity& item, Object& place)
{
    item.Capture(place);
    item.isItemHold = true;
    // From holdPos to the item's origin: origin (5, 5) and holdPos (5, 4) give (0, 1), so with the
    // hand at (2, 3) the origin goes to (2, 4) and holdPos meets the hand.
    Vec2 grip = Vec2(item.object.Position() - item.holdPos->Position());
    item.object.SetPosition(Vec2(place.Position()) + grip);
    item.GoToLayer({}, 300); // in front of its holder
}

void Character::OnHoldRelease(const Raised& raised)
{
    Ref<Entity> item = raised.sender.As<Entity>();
    if (item && holderItem == item)
    {
        item->isItemHold = false;
        holderItem = nullptr;
    }
    // An item from other hands, or a hat handled above, ends here.
    if (!item || (leftHandDropItem != item && rightHandDropItem != item))
        return;
    item->isItemHold = false;
    (leftHandDropItem == item ? leftHandDropItem : rightHandDropItem) = nullptr;
    // Asked after the slot is cleared, so an item in the other hand still keeps the holding pose.
    if (!IsHolded())
        multiLayerAnimator.PlayHandAnimations(charcterState == CharcterStateType::sit     ? Pose::Sitting
                                              : charcterState == CharcterStateType::dance ? Pose::Singing
                                                                                          : Pose::Idle);
}

void Character::RemovePreviousObjectFromSlide(Ref<Entity> item)
{
    if (!item)
        return;
    item->isItemHold = false;
    item->PushOut({16, 16});
    if (Ref<FoldableObject> umbrella = item->Get<FoldableObject>())
        umbrella->ResetToLastFoldState();
}

// ---- Soap and water ----

void Character::Foam() { foam->Show(); }

void Character::Rinse()
{
    // During a spray further calls are ignored, so one timer ends it.
    if (!foam->IsShown() || waterSpray->IsShown())
        return;
    waterSpray->Show();
    After(1.2f, [this] { FireExtinguisher_FadeOut(); });
}

void Character::FireExtinguisher_FadeOut()
{
    foam->Hide();
    waterSpray->Hide();
}
} // namespace Yumvale::Park
