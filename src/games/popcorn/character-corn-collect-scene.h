// The stand at the fair: a coin goes into the machine, and a tub comes out for the customer who has paid.
#pragma once

#include "toolkit/fingers/carrying.h"

class Animation;
class Picture;

namespace Common
{
class Guest;
}

namespace Yumvale::Popcorn
{
class TubDragable;

// Rides on a customer's head until it is carried to the machine.
class CharCoinDragForMachine : public Common::Carried
{
public:
    Ref<TubDragable> tub; // that it buys

    void PutOnHead(const Common::Guest& customer);

private:
    Ref<Object> parentTransform; // the head

    std::optional<Vec2> WantedAt() const override;
    void Taken() override { object.SetParent({}); }
    bool Used() override;
    void Missed() override;

    SCENE(CharCoinDragForMachine, FROM(Carried), FIELDS(tub))
};

// Comes out to where it stands in the scene. Only the customer who has paid takes it, and carries it on the head.
class TubDragable : public Common::Carried
{
public:
    Ref<Common::Guest> customer;

    void Fill(const Object& look); // looks like the one that the child has made
    Routine ComeOut(Vec3 from);    // rests before the machine, and jumps aside
    bool IsSold() const { return isSold; }

private:
    Sprite front;     // where it is another one
    Ref<Object> wish; // that it fulfils
    float headHeight = 0.8f;
    bool isSold = false;

    bool Used() override;
    Routine HandOver();

    SCENE(TubDragable, FROM(Carried), FIELDS(front, wish, headHeight))
};

class CharacterCornCollectScene : public Component
{
public:
    Routine Sell(std::vector<Ref<Common::Guest>> customers, Ref<Object> tubLook);
    Routine CoinEnter(Ref<CharCoinDragForMachine> coin);
    bool IsServing() const { return isServing; }
    Vec2 CoinSlot() const { return coinEnterPos->Position(); }

private:
    std::vector<Ref<Object>> charDesPos; // where the customers stand
    std::vector<Ref<Object>> wishes;
    std::vector<Ref<CharCoinDragForMachine>> coins;
    Ref<Animation> machineAnimator;
    Ref<Picture> machineCoin;
    Ref<Object> coinArrow, coinEnterPos, cornTubCreatePos;
    bool isServing = false;

    // For the hand.
    Ref<TubDragable> TubInSight() const;
    Ref<Object> NextThing() const;
    Ref<Object> ItsGoal() const;

    SCENE(CharacterCornCollectScene,
          FIELDS(charDesPos, wishes, coins, machineAnimator, machineCoin, coinArrow, coinEnterPos, cornTubCreatePos))
};
} // namespace Yumvale::Popcorn
