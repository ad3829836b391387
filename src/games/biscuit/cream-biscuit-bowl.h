// The bowl in which the cream is made.
#pragma once

#include "games/biscuit/panel-items.h"

class Animation;

namespace Common
{
class Pages;
}

namespace Yumvale::CreamBiscuits
{
// What is seen over the bowl while something is put in: its pictures change with the choice.
class CreamBiscuitSprite : public Component
{
public:
    void Show(const std::vector<Sprite>& looks);

private:
    std::vector<Ref<Picture>> sprites;
    Ref<Particles> grains; // what falls out, the last of the looks

    SCENE(CreamBiscuitSprite, FIELDS(sprites, grains))
};

// On things out of the panel that go into the bowl.
class Ingredient : public Component
{
public:
    Template<CreamBiscuitSprite> work; // plays once
    std::string becomes;               // a state of the bowl
    float after = 0;                   // seconds
    Sound sound;

    SCENE(Ingredient, FIELDS(work, becomes, after, sound))
};

class CreamBiscuitBowl : public Component, public IYumvaleObjectFind
{
public:
    void FindYumvaleObjects(const YumvaleItemDragfromUI& item) override;
    bool IsWorking() const { return work.IsRunning(); } // on what was put in last
    Routine PourOut();

private:
    Ref<Animation> animator;
    Ref<Common::Pages> panel;
    Ref<Object> working;
    Routine work;

    Routine Work(float length, float after, std::string becomes);

    SCENE(CreamBiscuitBowl, FIELDS(animator, panel))
};
} // namespace Yumvale::CreamBiscuits
