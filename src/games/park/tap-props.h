// Furniture that answers a tap.
#pragma once

#include "games/park/entity.h"

class Animation;

namespace Yumvale::Park
{
class BaseTapFunction : public Component
{
protected:
    Ref<Animation> objAnimation; // its own, where none is named
    float animationTime = 1;     // it answers no other tap meanwhile
    Sound tapSound;
    Responses onTapped;

    virtual void TapFunctionCall() {}
    void Pressed() override;
    void Released() override;
    void FirstFrame() override;

private:
    Vec2 mouseDownPosition{0, 0};
    bool isBusy = false;

    SCENE(BaseTapFunction, FIELDS(objAnimation, animationTime, tapSound, onTapped))
};

// Opens and closes, or is on and off: each tap plays the next of its states.
class TapToggleAnimation : public BaseTapFunction
{
    std::vector<std::string> states;

    size_t next = 0;

    void TapFunctionCall() override;

    SCENE(TapToggleAnimation, FROM(BaseTapFunction), FIELDS(states))
};

// Where there is nothing else to touch, some stars answer.
class TapSparkle : public BaseTapFunction
{
    Template<> effect;

    void TapFunctionCall() override;

    SCENE(TapSparkle, FROM(BaseTapFunction), FIELDS(effect))
};

// Hands out a new thing with each tap: any of them. It jumps out, or comes along with the finger that asks for it.
class GenerateItemOnTap : public BaseTapFunction
{
    bool canIntantDraged = false;
    std::vector<Template<Entity>> objects;
    Ref<Object> spawnPoint;
    std::string tapClip;

    const Template<Entity>& AnyObject() const { return objects.at(size_t(RandomInt(0, int(objects.size())))); }
    void Pressed() override;
    void TapFunctionCall() override;

    SCENE(GenerateItemOnTap, FROM(BaseTapFunction), FIELDS(canIntantDraged, objects, spawnPoint, tapClip))
};
} // namespace Yumvale::Park
