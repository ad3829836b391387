#include "games/monster/base-burger-controller.h"

#include "games/monster/base-burger.h"
#include "games/monster/constant.h"
#include "games/monster/sound-clips.h"
#include "stage/drawing.h"

namespace Yumvale::RadararEdiziz
{
void BaseBurgerController::Created()
{
    CallBack::RequestDestroyBaseBurger.Add(this, &BaseBurgerController::DestroyBurger);
    CreateBurger();
}

Routine BaseBurgerController::CreateBurger()
{
    co_await Seconds(3);
    Vec3 place = object.Position();
    BaseBurger& burger = Create(burgerPrefab, place + Vec3(0, 10, 0));
    Constant::baseBurger = burger;
    if (std::exchange(isFirstBurgerAte, true))
        CallBack::RequestEntrySaltPepper(0.3f);
    else
        FirstBurgerSpawn(burger);
    burger.object.MoveTo(place, 0.35f).Ease(Ease::OutBounce);
    Play(SoundClip::dropAudio, 0.15f);
}

void BaseBurgerController::FirstBurgerSpawn(BaseBurger& burger)
{
    for (int layer = 0; layer < firstLayers; ++layer)
    {
        Object& food = CreateObject("Layer", burger.object);
        auto& picture = food.Add<Picture>();
        picture.sprite = foodListSO->foods.at(size_t(layer)).original;
        picture.sortingLayer = SortingLayer("UI");
        picture.order = layer + 1;
        burger.Stack(food).Complete();
    }
}

void BaseBurgerController::DestroyBurger()
{
    Ref<BaseBurger> eaten = std::exchange(Constant::baseBurger, {});
    eaten->object.StopTweens();
    eaten->object.MoveTo(monsterMouth->Position(), 0.5f);
    eaten->object.ScaleTo(0.1f, 0.5f).Then([eaten] { Destroy(eaten->object); });
    CreateBurger();
}

SCENE_TYPE(BaseBurgerController)
} // namespace Yumvale::RadararEdiziz
