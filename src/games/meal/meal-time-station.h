// What stands on the wheel: three pieces of a food cook on it, and seasoning can be shaken over them.
#pragma once

#include "games/meal/meal-time-coocking-item.h"
#include "stage/drawing.h"

class Animation;

namespace Yumvale::MealTime
{
class MealTimeAddOn;

class MealTimeStation : public Component
{
public:
    virtual Routine Cook(Template<MealTimeCoockingItem> food) = 0;                 // until it can be taken
    virtual bool TakeAddOn(const MealTimeAddOn& bottle, Vec2 at) = 0;              // false when nothing comes of it
    virtual std::optional<Vec2> WantsAddOn() const;                                // there
    float Surface() const { return CoockedItemPos.at(0)->Position().y + surface; } // where what is shaken lands
    std::vector<Ref<MealTimeCoockingItem>> Items() const;                          // that are still there

protected:
    std::vector<Ref<Object>> CoockedItemPos;
    Sound foodDropSound;
    float surface = 0.2f; // above the places

    Ref<MealTimeCoockingItem> DropFrom(float height, const Template<MealTimeCoockingItem>& food, Object& place);
    Ref<Object> NearestPlace(Vec2 to) const;

    SCENE(MealTimeStation, FIELDS(CoockedItemPos, foodDropSound, surface))
};

// With a fire, which a tap turns off and on. Food that falls onto it lights it, too.
class MealTimeStove : public MealTimeStation
{
public:
    Routine Cook(Template<MealTimeCoockingItem> food) override;

protected:
    virtual Tween Fall(Object& item) = 0;
    virtual void Landed(Object& item) = 0;
    bool isTap = true; // it burns

    void FirstFrame() override { Switch(isTap); }
    void Pressed() override;

private:
    Ref<Object> regulator, fireParent;
    Ref<Animation> animator;
    std::string whileOn; // what the animation calls it
    float cookingTime = 1;
    Sound ovenOnOff;

    void Switch(bool on);

    SCENE(MealTimeStove, FROM(MealTimeStation),
          FIELDS(regulator, fireParent, animator, whileOn, cookingTime, ovenOnOff))
};
} // namespace Yumvale::MealTime
