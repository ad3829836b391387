// Furniture that answers a tap.
#pragma once

#include "games/park/entity.h"

class Animation;

namespace Yumvale::Park
{
bool HasSlid(); // the finger that the present callback is about. What it has pressed comes along when it pulls the view

class BaseTapFunction : public Component
{
protected:
    Ref<Animation> objAnimation; // its own, where none is named
    float animationTime = 1;     // it answers no other tap meanwhile
    bool answersEachTap = false; // it does
    Sound tapSound;
    Responses onTapped;

    virtual void PlayTapSound();
    virtual void TapFunctionCall() {}
    void Released() override;
    void FirstFrame() override;
    virtual float BusyFor() const { return animationTime; }

private:
    bool isBusy = false;

    SCENE(BaseTapFunction, FIELDS(objAnimation, animationTime, answersEachTap, tapSound, onTapped))
};

// Opens and closes, or is on and off.
class TapToggleAnimation : public BaseTapFunction
{
public:
    bool IsOn() const { return isTap; }
    void TurnOn()
    {
        if (!isTap)
            TapFunctionCall();
    }

protected:
    bool isTap = false; // on

    void PlayTapSound() override;
    void TapFunctionCall() override;
    void Frame() override;
    void Disabled() override;

private:
    std::vector<std::string> firstAnim; // any of them
    std::string secondAnim;             // none: each tap is a first one
    Sound secSound;                     // for closing; else the first one again
    bool isLoop = false;                // the sound goes on for as long as the thing is on

    SCENE(TapToggleAnimation, FROM(BaseTapFunction), FIELDS(firstAnim, secondAnim, secSound, isLoop))
};

// Foams when it is closed with dishes in its rack.
class TapOnDishWasher : public TapToggleAnimation
{
    Ref<Object> dropCollider; // the rack
    Ref<Particles> particle;

    void TapFunctionCall() override;

    SCENE(TapOnDishWasher, FROM(TapToggleAnimation), FIELDS(dropCollider, particle))
};

// Soaps whoever stands beside it.
class ShampooBottleHandler : public TapToggleAnimation
{
    float reach = 2;

    void TapFunctionCall() override;

    SCENE(ShampooBottleHandler, FROM(TapToggleAnimation), FIELDS(reach))
};

// Flies a round, or finds something to peck.
class TapOnBird : public BaseTapFunction
{
    std::string flyAnim, feedAnim;
    Sound secSound; // while it pecks

    void PlayTapSound() override {} // each has its own
    void TapFunctionCall() override;

    SCENE(TapOnBird, FROM(BaseTapFunction), FIELDS(flyAnim, feedAnim, secSound))
};

// Sweeps for as long as a finger holds it.
class BroomHandler : public BaseTapFunction
{
    std::string play, stop;

    void Pressed() override;
    void Released() override;

    SCENE(BroomHandler, FROM(BaseTapFunction), FIELDS(play, stop))
};

// Where there is nothing else to touch, some stars answer.
class TapSparkle : public BaseTapFunction
{
    Template<> effect;

    void TapFunctionCall() override;

    SCENE(TapSparkle, FROM(BaseTapFunction), FIELDS(effect))
};

// Hands out a new thing with each tap: any of them, which can be seen before. It jumps out, or comes along with the
// finger that asks for it.
class GenerateItemOnTap : public BaseTapFunction
{
    bool canIntantDraged = false;
    std::vector<Template<Entity>> objects;
    Ref<Object> spawnPoint;
    Vec2 push{8, 10};   // to any side, and up
    bool rests = false; // as long again before it answers the next tap
    std::string tapClip;
    Ref<Picture> animSprite; // shows what will come out

    const Template<Entity>& AnyObject() const { return OneOf(objects); }
    float BusyFor() const override { return rests ? 2 * animationTime : animationTime; }
    void Pressed() override;
    void Released() override;
    void TapFunctionCall() override;

    SCENE(GenerateItemOnTap, FROM(BaseTapFunction),
          FIELDS(canIntantDraged, objects, spawnPoint, push, rests, tapClip, animSprite))
};

// Lets food fall from the sky, somewhere between two marks.
class ButtonTap : public Component
{
    std::vector<Template<Entity>> foodList;
    Ref<Object> leftPos, rightPos;
    Sound tapSound;

    void Pressed() override;

    SCENE(ButtonTap, FIELDS(foodList, leftPos, rightPos, tapSound))
};
} // namespace Yumvale::Park
