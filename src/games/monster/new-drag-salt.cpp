#include "games/monster/new-drag-salt.h"

#include "games/monster/base-burger.h"
#include "games/monster/call-back.h"
#include "games/monster/sound-clips.h"
#include "games/monster/utensil.h"
#include "stage/drawing.h"
#include "stage/scene.h"

namespace Yumvale::RadararEdiziz
{
namespace
{
Ref<Object> FoodOn(Object& thing)
{
    if (CallBack::RequestIsActiveCookPanel())
    {
        auto utensil = thing.Get<Utensil>();
        return utensil ? utensil->Top() : nullptr;
    }
    auto burger = thing.Get<BaseBurger>();
    return burger ? Ref<Object>(burger->Top()) : nullptr;
}
} // namespace

void NewDragSalt::Taken()
{
    Play(SoundClip::tapAudio);
    CallBack::RequestLidOfMixer(true);
    contact.reset();
    totalDrop = 0;
}

void NewDragSalt::Missed()
{
    CallBack::RequestLidOfMixer(false);
    Pourer::Missed();
}

bool NewDragSalt::Poured(Object& onto, Vec2)
{
    Ref<Object> food = FoodOn(onto);
    if (!food || totalDrop == mostDrops)
        return false;
    if (!contact)
        contact = GameTime();
    if (GameTime() - *contact < delayTime)
        return false;
    contact.reset();
    ++totalDrop;
    Object& splash = CreateSouceAtPosition(*food);
    if (auto utensil = onto.Get<Utensil>())
        utensil->Season(splash, Contents());
    return true;
}

Object& NewDragSalt::CreateSouceAtPosition(Object& food)
{
    constexpr float aside = 0.8f, onTop = 0.2f;
    Object& splash = Create(souceOnTopping, food);
    splash.SetLocalPosition(Vec2(RandomFloat(-aside, aside), onTop));
    if (Ref<Picture> look = splash.Get<Picture>(), below = food.GetInChildren<Picture>(); below != look)
    {
        look->sortingLayer = below->sortingLayer;
        look->order = below->order; // of two that are alike the later one is in front
    }
    splash.PunchScale({0.3f, -0.3f, 0}, 0.4f);
    return splash;
}

SCENE_TYPE(NewDragSalt)
} // namespace Yumvale::RadararEdiziz
