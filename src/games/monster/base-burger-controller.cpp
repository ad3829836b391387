// Where the burger stands: a new bun falls there at the beginning, and whenever one has been eaten. The first one comes
// with some layers, so that the monster needn't wait.
#include "games/monster/base-burger.h"
#include "games/monster/constant.h"
#include "games/monster/fridge-food-list.h"
#include "games/monster/monster-controller.h"
#include "games/monster/salt-and-pepper.h"
#include "games/monster/sound-clips.h"
#include "stage/component.h"
#include "stage/drawing.h"

namespace Yumvale::RadararEdiziz
{
// Each bun's Eaten event starts the next one, so CreateBurger and DestroyBurger take turns. In
// between, Constant::baseBurger is empty, and whoever reads it has to check.
class BaseBurgerController : public Component
{
private:
    Template<BaseBurger> burgerPrefab;
    Ref<FridgeFoodListSO> foodListSO;
    int firstLayers = 9;
    Ref<MonsterController> monster;
    Ref<SaltPepperPanelController> saltPepper;
    // Set as soon as the first bun is made, not when it is eaten.
    bool isFirstBurgerAte = false;

    void Created() override { CreateBurger(); }
    Routine CreateBurger();
    void FirstBurgerSpawn(BaseBurger& burger);
    void DestroyBurger();

    LOCAL_SCENE(BaseBurgerController, FIELDS(burgerPrefab, foodListSO, firstLayers, monster, saltPepper))
};

Routine BaseBurgerController::CreateBurger()
{
    co_await Seconds(3);
    Vec3 place = object.Position();
    BaseBurger& burger = Create(burgerPrefab, place + Vec3(0, 10, 0));
    burger.monster = monster;
    burger.Eaten.Add(this, &BaseBurgerController::DestroyBurger);
    Constant::baseBurger = burger;
    // The exchange yields the old value: false once, for the bun that gets layers, then true for
    // each later one, which brings the panel up again after DestroyBurger lowered it.
    if (std::exchange(isFirstBurgerAte, true))
        saltPepper->MoveUp();
    else
        FirstBurgerSpawn(burger);
    burger.object.MoveTo(place, 0.2f).Ease(Ease::OutBounce);
    Play(SoundClip::dropAudio, 0.07f);
}

void BaseBurgerController::FirstBurgerSpawn(BaseBurger& burger)
{
    for (int layer = 0; layer < firstLayers; ++layer)
    {
        Object& food = CreateObject("Layer", burger.object);
        auto& picture = food.Add<Picture>();
        // The list needs at least firstLayers foods, as at() throws past its end.
        picture.sprite = foodListSO->foods.at(size_t(layer)).original;
        picture.sortingLayer = SortingLayer("UI");
        picture.order = layer + 1;
        // Completed at once, so the layer is in place before the bun falls and comes down with it
        // as its child. Stack counts first: layer one lies 0.5 above the placeholder, layer nine
        // 4.5.
        burger.Stack(food).Complete();
    }
}

void BaseBurgerController::DestroyBurger()
{
    // Emptied first, so that nothing more is stacked on a burger on its way into the mouth; the
    // local reference serves the tweens.
    Ref<BaseBurger> eaten = std::exchange(Constant::baseBurger, {});
    eaten->object.StopTweens();
    eaten->object.MoveTo(monster->Mouth()->Position(), 0.5f);
    eaten->object.ScaleTo(0.1f, 0.5f).Then([eaten] { Destroy(eaten->object); });
    saltPepper->MoveDown();
    // Waits three seconds before it makes a bun, long after the half second in which the old one
    // shrinks away.
    CreateBurger();
}
} // namespace Yumvale::RadararEdiziz
