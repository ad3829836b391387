/*
 * Decides where a food from the fridge goes when the finger lets go, and how it looks from then
 * on. Used is the way in: it asks IsTaken, which tries the utensils while the cooking panel is
 * shown, and otherwise the burger and then the monster. Constant::isHot is shared with other code
 * and changes only if the food is taken. Whatever keeps the food calls LieAt, directly or through
 * LieOn, to get it out of the hand.
 */
#include "games/monster/drag-food-controller.h"

#include "games/monster/base-burger.h"
#include "games/monster/call-back.h"
#include "games/monster/constant.h"
#include "games/monster/monster-controller.h"
#include "games/monster/utensil.h"
#include "stage/drawing.h"
#include "stage/widgets.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::RadararEdiziz
{
void DragFoodController::Set(const FridgeFood& newFood)
{
    food = newFood;
    originalFood->sprite = food.original;
    readyFood->sprite = food.ready;
}

// The hand soon shows the mouth, but there is room for more on the burger.
std::optional<Vec2> DragFoodController::WantedAt() const
{
    if (CallBack::RequestIsActiveCookPanel())
        return Common::PlaceOfNearest<Utensil>(object.Position(), &Utensil::TakesFood);
    Ref<BaseBurger> burger = Constant::baseBurger;
    return burger && !burger->IsFull() ? Common::MiddleInView(burger->object) : std::nullopt;
}

void DragFoodController::Taken() { Play(SoundClip::tapAudio); }

bool DragFoodController::Used()
{
    // Set before IsTaken, so that whoever takes the food already finds the new value. If it was
    // false and a hot food is dropped beside everything, it is true during the call and false
    // again after it.
    bool isHotBefore = std::exchange(Constant::isHot, food.isHot); // the next meal burns, or no longer does
    if (IsTaken())
        return true;
    Constant::isHot = isHotBefore;
    return false;
}

bool DragFoodController::IsTaken()
{
    if (CallBack::RequestIsActiveCookPanel())
    {
        // With the panel shown only utensils count; a miss ends here and doesn't go on to the
        // burger or the monster.
        auto utensil = Common::DroppedOn<Utensil>(object, &Utensil::TakesFood);
        if (utensil)
            utensil->Take(*this);
        return bool(utensil);
    }
    if (auto burger = BurgerBelow())
    {
        // A full burger refuses the food, and the monster isn't tried in its place.
        if (burger->IsFull())
            return false;
        StackOnBurger(*burger);
        return true;
    }
    Ref<MonsterController> monster = Common::DroppedOn<MonsterController>(object);
    if (!monster || monster->CheckAnimationIsPlaying())
        return false;
    // Drawn at the order of the highest layer while it goes to the mouth.
    LieAt(BaseBurger::mostLayers);
    monster->MovedFoodToMouth(object);
    return true;
}

// Let go a little above it, it falls there.
Ref<BaseBurger> DragFoodController::BurgerBelow() const
{
    constexpr float fall = 2.5f;
    Vec2 place = object.Position();
    auto burger = Common::DroppedNear<BaseBurger>(object);
    // Let go at (3, 4), it finds a burger between x 2 and 4 and y 1.5 and 4.
    return burger ? burger : Common::FoundIn<BaseBurger>({place.x - 1, place.y - fall, 2, fall});
}

void DragFoodController::Missed()
{
    CallBack::RequestLidOfMixer(false);
    Held::Missed();
}

// Another one was quicker: back into the fridge.
void DragFoodController::Forgotten()
{
    CallBack::RequestLidOfMixer(false);
    IsOutOfList() ? Unwanted() : Missed();
}

Tween DragFoodController::LieOn(BaseBurger& burger)
{
    // On a burger whose counter is 2 it gets order 3, in front of the layers below.
    LieAt(burger.layerCounter + 1);
    return burger.Stack(object);
}

void DragFoodController::StackOnBurger(BaseBurger& burger)
{
    LieOn(burger).Then([this] { object.Parent()->PunchScale({0.05f, -0.08f, 0}, 0.3f); });
    burger.notes.Climb();
    burger.monster->Beg();
}

void DragFoodController::FallAway()
{
    object.SetParent(nullptr); // its utensil leaves the view
    Held::Missed();
}

void DragFoodController::LieAt(int order)
{
    PutDown();
    Get<Collider>()->SwitchOff();
    for (const auto& picture : object.GetAllInChildren<Picture>(true)) // with the sauce on it
    {
        picture->sortingLayer = SortingLayer("UI");
        picture->order = order;
    }
}

void DragFoodController::Fry()
{
    // The fried picture is full after 1.2 seconds, while the raw one fades from 0.8 to 1.8. They
    // overlap, so the food never looks see-through in between.
    readyFood->FadeTo(1, 1).Delay(0.2f);
    originalFood->FadeTo(0, 1).Delay(0.8f);
}

void DragFoodController::FadeAway(float seconds)
{
    Get<Fade>()->FadeTo(0, seconds).Then([this] { Destroy(object); });
}

SCENE_TYPE(DragFoodController)
} // namespace Yumvale::RadararEdiziz
