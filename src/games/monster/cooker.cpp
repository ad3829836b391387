// The pan and the pot, each on a fire that burns high or low, and can be switched off. It burns again as soon as
// something is to be cooked.
#include "games/monster/base-burger.h"
#include "games/monster/call-back.h"
#include "games/monster/constant.h"
#include "games/monster/drag-food-controller.h"
#include "games/monster/juice.h"
#include "games/monster/sound-clips.h"
#include "games/monster/ui-button-controller.h"
#include "games/monster/utensil.h"
#include "stage/drawing.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::RadararEdiziz
{
class Cooker : public Utensil
{
public:
    void MoveToRight() override;
    void MoveDown(float distance, float seconds) override;
    void SpeedUpDownKnob();
    void FireOnOffKnob();
    void FireOnOff(bool status);

protected:
    virtual SoundClip Simmering() const = 0;
    virtual bool IsCooking() const { return isTap && !foods.empty(); }
    void Simmer(); // it smokes and sounds as long as it cooks

    bool isTap = false; // the fire burns

private:
    std::vector<Ref<Particles>> fireParticleList, smokeParticleList;
    Ref<Object> speedKnob, onOffKnob;
    bool isSlow = false;

    void FireSpeed(float speed);

    LOCAL_SCENE(Cooker, FROM(Utensil), FIELDS(fireParticleList, smokeParticleList, speedKnob, onOffKnob),
                CALLS(SpeedUpDownKnob, FireOnOffKnob))
};

// Fries a pile, which goes onto the burger.
class PanController : public Cooker
{
public:
    bool HasRoom() const override { return int(foods.size()) < mostFoods; }
    void Take(DragFoodController& food) override;
    void Serve() override;

private:
    Ref<Object> originalFood; // where the first food lies
    int mostFoods = 6;
    Ref<Object> crossButton; // ends the frying before the pan is full
    Tween wobble;

    static constexpr float frying = 2; // seconds

    void Land(DragFoodController& food);
    void ShowWayBack(size_t count);
    SoundClip Simmering() const override { return SoundClip::panAudio; }

    LOCAL_SCENE(PanController, FROM(Cooker), FIELDS(originalFood, mostFoods, crossButton))
};

// Boils one food after the other until there is nothing left of it but the colour of the soup.
class PotController : public Cooker
{
public:
    void MoveToRight() override;
    bool HasRoom() const override { return foods.empty(); }
    void Take(DragFoodController& food) override;
    void Serve() override;
    bool IsEmpty() const override { return !hasFood; }
    Ref<Object> Top() const override { return surface; }
    void Season(Object& splash, std::optional<Color> sauce) override;

private:
    Ref<Object> boilFood; // where a food floats
    Ref<Object> surface;  // on which sauce swims until it has melted
    Ref<Picture> boiledSoup;
    std::vector<Ref<Particles>> bubbles;
    Color water;
    bool isCreateSoup = false;
    bool hasFood = false; // had some since it came
    Ref<Soup> soup;

    SoundClip Simmering() const override { return SoundClip::potAudio; }
    bool IsCooking() const override { return isTap && hasFood; }
    Routine StartFloating(Ref<DragFoodController> food);

    LOCAL_SCENE(PotController, FROM(Cooker), FIELDS(boilFood, surface, boiledSoup, bubbles, water, soup))
};

namespace
{
constexpr float high = 2, low = 1; // speed of the flames
}

void Cooker::MoveToRight()
{
    Utensil::MoveToRight();
    FireOnOff(true);
}

void Cooker::MoveDown(float distance, float seconds)
{
    FireOnOff(false);
    Utensil::MoveDown(distance, seconds);
}

void Cooker::FireOnOffKnob()
{
    Play(SoundClip::tapAudio);
    if (!isLeaving)
        FireOnOff(!isTap);
}

void Cooker::FireOnOff(bool status)
{
    isTap = status;
    onOffKnob->TurnTo({0, 0, status ? -60.f : 60.f}, 0.5f);
    for (const auto& fire : fireParticleList)
        status ? fire->Play() : fire->Stop();
    Stop(SoundClip::fireHighAudio);
    Stop(SoundClip::fireLowAudio);
    if (status)
        Play(isSlow ? SoundClip::fireLowAudio : SoundClip::fireHighAudio);
    Simmer();
}

void Cooker::Simmer()
{
    for (const auto& smoke : smokeParticleList)
        IsCooking() ? smoke->Play() : smoke->Stop();
    IsCooking() ? Loop(Simmering()) : Stop(Simmering());
}

void Cooker::SpeedUpDownKnob()
{
    isSlow = !isSlow;
    speedKnob->TurnTo({0, 0, isSlow ? 60.f : -60.f}, 0.5f);
    Play(SoundClip::tapAudio);
    Stop(isSlow ? SoundClip::fireHighAudio : SoundClip::fireLowAudio);
    if (isTap)
        Play(isSlow ? SoundClip::fireLowAudio : SoundClip::fireHighAudio);
    if (isSlow)
        TweenValue(this, high, low, 0.5f, [this](float speed) { FireSpeed(speed); }).Ease(Ease::Linear);
    else
        FireSpeed(high);
}

void Cooker::FireSpeed(float speed)
{
    for (const auto& fire : fireParticleList)
        fire->speed = {speed, speed * 1.3f};
}

// ---- The pan ----

void PanController::Take(DragFoodController& food)
{
    float height = float(foods.size()) * BaseBurger::layerHeight;
    foods.push_back(food);
    food.LieAt(foodOrder + int(foods.size()));
    food.object.MoveTo(originalFood->Position() + Vec3(0, height, 0), 0.3f)
        .Ease(Ease::OutBounce)
        .Then([this, landed = Ref(food)] { Land(*landed); });
    food.Fry();
    if (!isTap)
        FireOnOff(true);
    Simmer();
    if (int(foods.size()) == mostFoods)
        return buttons->EntryReturnButton();
    buttons->OfferDish();
    After(frying, [this, count = foods.size()] { ShowWayBack(count); });
}

// From now on it is a part of the pile, which wobbles and leaves the pan as one thing.
void PanController::Land(DragFoodController& food)
{
    Object& lowest = foods.front()->object;
    wobble.Complete();
    if (&food.object != &lowest)
        food.object.SetParent(lowest);
    wobble = lowest.ShakeScale({0.2f, 0.2f, 0}, 0.3f);
}

// Unless more has come into it.
void PanController::ShowWayBack(size_t count)
{
    if (foods.size() == count && CallBack::RequestIsActiveCookPanel())
        Common::Hint::Tap(crossButton);
}

void PanController::Serve()
{
    Ref<BaseBurger> burger = Constant::baseBurger;
    bool fits = burger && !burger->IsFull();
    auto pile = std::exchange(foods, {});
    if (burger && !pile.empty())
    {
        Object& lowest = pile.front()->object;
        lowest.SetPosition(Vec2(burger->object.Position()) + Vec2(0, 10));
        lowest.SetScale(fits ? 1.2f : 1);
    }
    for (const auto& food : pile)
        if (!fits)
            food->FallAway();
        else if (food == pile.back())
            food->StackOnBurger(*burger);
        else
            food->LieOn(*burger);
}

// ---- The pot ----

void PotController::MoveToRight()
{
    isCreateSoup = hasFood = false;
    boiledSoup->color = water;
    Cooker::MoveToRight();
}

void PotController::Take(DragFoodController& food)
{
    foods.push_back(food);
    food.LieAt(foodOrder);
    hasFood = true;
    isTap ? Simmer() : FireOnOff(true);
    buttons->ExitReturnButton();
    buttons->UiButtonActiveStatus(false, UiButton::crossBtn); // until it is soup
    StartFloating(food);
}

Routine PotController::StartFloating(Ref<DragFoodController> food)
{
    Vec3 place = boilFood->Position();
    Color color = food->Food().foodColor;
    food->object.ScaleTo(boilFood->Scale(), 0.3f);
    co_await food->object.MoveTo(place, 0.3f);
    food->object.ShakeAngles({0, 0, 10}, 1, 3);
    co_await food->object.MoveTo(place + Vec3(0, 0.2f, 0), 0.25f).Ease(Ease::InOutSine);
    food->object.MoveTo(place - Vec3(0, 0.5f, 0), 0.5f).Ease(Ease::InOutSine);
    food->FadeAway(0.5f);
    for (const auto& bubble : bubbles)
        bubble->TintTo(Lerp(color, {1, 1, 1, 1}, 0.5f), 0.5f);
    co_await boiledSoup->TintTo(color, 0.5f).Ease(Ease::InOutSine);
    isCreateSoup = true;
    foods.clear();
    buttons->EntryReturnButton();
}

void PotController::Season(Object& splash, std::optional<Color> sauce)
{
    Destroy(splash, 2.5f);
    splash.Get<Picture>()->FadeTo(0, 1.5f).Delay(1);
    if (sauce && foods.empty()) // else it takes the colour of the food
        boiledSoup->TintTo(Lerp(boiledSoup->color, *sauce, 0.7f), 1.5f);
}

void PotController::Serve()
{
    if (isCreateSoup)
        soup->CreateNewSoup(boiledSoup->color);
}
} // namespace Yumvale::RadararEdiziz
