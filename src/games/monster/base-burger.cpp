#include "games/monster/base-burger.h"

#include "games/monster/monster-controller.h"
#include "games/monster/sound-clips.h"
#include "stage/drawing.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/shown-way.h"

namespace Yumvale::RadararEdiziz
{
void BaseBurger::Created() { bunBox = {selfCol->offset.x, selfCol->offset.y, selfCol->size.x, selfCol->size.y}; }

Tween BaseBurger::Stack(Object& food)
{
    food.SetParent(object);
    ++layerCounter;
    Vec3 place = placeHolder->LocalPosition() + Vec3(0, BurgerPosY(), 0);
    // A hand takes it wherever it sees it.
    selfCol->size.y = bunBox.height + BurgerPosY();
    selfCol->offset.y = bunBox.y + BurgerPosY() / 2;
    return food.MoveLocalTo(place, 0.3f).Ease(Ease::OutBounce);
}

Object& BaseBurger::Top() { return layerCounter ? *object.Children().back() : object; }

// ---- In the child's hand ----

void BaseBurger::Taken()
{
    Play(SoundClip::tapAudio);
    object.ScaleTo(1.3f, 0.15f).Ease(Ease::OutBack);
    monster->StopBegging();
}

bool BaseBurger::Used()
{
    if (!Common::DroppedOn<MonsterController>(object) || monster->CheckAnimationIsPlaying())
        return false;
    PutDown();
    monster->CloseMouthWithDelay(true, 5);
    Eaten();
    return true;
}

void BaseBurger::Missed()
{
    object.ScaleTo(1, 0.3f);
    GoHome(0.3f, [] { Play(SoundClip::dropAudio); });
}

// As soon as something lies on it, also while there is a drink. Where the hand brings more, a tap means that.
std::optional<Vec2> BaseBurger::WantedAt() const
{
    bool getsMore = Common::ShownWay::IsMeantAt(object.Position());
    bool isWanted = layerCounter > 0 && !getsMore && !monster->CheckAnimationIsPlaying();
    return isWanted ? std::optional(Vec2(monster->Mouth()->Position())) : std::nullopt;
}

void BaseBurger::Unwanted()
{
    object.CompleteTweens();
    object.SetScale(1); // which it comes back to
    Carried::Unwanted();
}

SCENE_TYPE(BaseBurger)
} // namespace Yumvale::RadararEdiziz
