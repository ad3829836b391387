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

    std::string becomes; // a state of the bowl
    float after = 0;     // seconds
    Sound sound;

private:
    std::vector<Ref<Picture>> sprites;
    Ref<Particles> grains; // what falls out, the last of the looks

    SCENE(CreamBiscuitSprite, FIELDS(becomes, after, sound, sprites, grains))
};

// On things out of the panel that go into the bowl.
class Ingredient : public Component
{
public:
    Template<CreamBiscuitSprite> work; // plays once

    SCENE(Ingredient, FIELDS(work))
};

class CreamBiscuitBowl : public Component, public IYumvaleObjectFind
{
public:
    void FindYumvaleObjects(const YumvaleItemDragfromUI& item) override;
    bool IsWorking() const { return work.IsRunning(); } // on what was put in
    Routine PourOut();

private:
    Ref<Animation> animator;
    Ref<Common::Pages> panel;
    Ref<CreamBiscuitSprite> next; // put in while something else is at work
    Routine work;

    Routine Work();
    Routine Take(Ref<CreamBiscuitSprite> ingredient);

    SCENE(CreamBiscuitBowl, FIELDS(animator, panel))
};
} // namespace Yumvale::CreamBiscuits
