#include "games/park/character.h"

#include "games/park/attachable.h"
#include "games/park/drag.h"
#include "games/park/foldable-object.h"
#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Park
{
SCENE_TYPE(Character)

namespace
{
constexpr float tapReach = 50; // on the screen
}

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
    reaction = size_t(pose) < audioClip.size() ? audioClip[size_t(pose)] : Sound();
    if (reaction)
        SoundManager::instance->PlaySfxSound(reaction);
}

// ---- At the finger ----

void Character::MouseDown()
{
    startPos = Get<Drag>()->touchPosStart;
    Entity::MouseDown();
    charEatingCoroutine.Stop();
    StandUp();
}

void Character::MouseUp()
{
    Entity::MouseUp();
    if (charcterState != CharcterStateType::idle || glm::distance(Get<Drag>()->touchPosMoveed, startPos) >= tapReach)
        return;
    BeGlad();
}

void Character::BeGlad()
{
    int pose = RandomInt(Pose::Happy, Pose::Idle + 1);
    React(pose == Pose::Idle ? int(Pose::Tap) : pose);
}

// ---- Eating and holding ----

void Character::OnDropComplete(Object& droppedObject, bool)
{
    ObjectTypes kind = TypesOf(droppedObject);
    Ref<Entity> item = droppedObject.Get<Entity>();
    if (!item)
        return;
    float away = glm::distance(Vec2(droppedObject.Position()), Vec2(mouthPos->Position()));
    if (kind.Has(OBJECTTYPE::FOOD) && away <= mouthReach && charcterState != CharcterStateType::dance)
        IsFoodItem(*item);
    else if (kind.Meet({OBJECTTYPE::SMALL, OBJECTTYPE::FOOD, OBJECTTYPE::STACKABLE}) && item->holdPos)
        TakeInHand(*item);
}

void Character::IsFoodItem(Entity& food)
{
    food.Capture();
    food.collider2d->SwitchOff();
    food.object.MoveTo(mouthPos->Position(), 0.2f);
    food.object.ScaleTo(0.5f, 0.2f).Then([eaten = Ref(food.object)] { Destroy(eaten); });
    SoundManager::instance->PlaySfxSound(eatingClip);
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
    bool isRight = distanceTo(rightHandHoldPos) < distanceTo(leftHandHoldPos);
    Ref<Object> hand = isRight ? rightHandHoldPos : leftHandHoldPos;
    Ref<Entity>& held = isRight ? rightHandDropItem : leftHandDropItem;
    RemovePreviousObjectFromSlide(held);
    held = item;

    item.Capture();
    item.isItemHold = true;
    item.dropRef = object;
    Vec2 grip = Vec2(item.object.Position() - item.holdPos->Position());
    item.object.SetParent(hand);
    item.object.SetPosition(hand->Position() + Vec3(grip, 0));
    item.GoToLayer({}, 300); // in front of its holder
    if (Ref<FoldableObject> umbrella = item.Get<FoldableObject>())
        umbrella->Fold(false);
    multiLayerAnimator.PlayHandAnimations(Pose::Holding);
}

void Character::OnHoldRelease(const Raised& raised)
{
    Ref<Entity> item = raised.sender.As<Entity>();
    if (!item || (leftHandDropItem != item && rightHandDropItem != item))
        return;
    item->isItemHold = false;
    (leftHandDropItem == item ? leftHandDropItem : rightHandDropItem) = nullptr;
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
    item->PushOut();
}
} // namespace Yumvale::Park
