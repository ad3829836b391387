// The feast: treats are thrown to both friends, and whoever feels a finger opens the mouth for them.
#pragma once

#include "stage/component.h"

class Animation;
class Picture;

namespace Common
{
class Guest;
}

namespace Yumvale::Popcorn
{
class FoodMovement : public Component // what is thrown
{
public:
    enum class Kind
    {
        Good,
        Bomb,
        Disliked
    } kind = Kind::Good;

    void FlyTo(Vec2 head); // from beyond the nearer edge of the view
    void FlyInto(const Object& mouth);
    void BounceOff();
    bool IsFlying() const { return isFlying; }

private:
    float seconds = 3, height = 5.8f;
    bool isFlying = false;

    SCENE(FoodMovement, FIELDS(kind, seconds, height))
};

class CharacterFeeder : public Component // where one of them stands
{
public:
    void Feed(Ref<Common::Guest> customer);
    bool IsFull() const { return eatFoodCountr > 5; }
    bool IsMouthOpen() const { return mouthOpen; }
    bool IsHeld() const; // by a finger, which needs no hint
    Ref<Object> Mouth() const;
    Vec2 Head() const;

private:
    Ref<Picture> progressBar;
    Template<Animation> explotion; // of a bomb
    float fillAmounts = 0.2f;      // full before the last one
    float staysOpen = 2.2f;        // after a tap: small hands tap where they should hold
    float locked = 0.45f;          // while it deals with what has come

    Ref<Common::Guest> cornCollector;
    int eatFoodCountr = 0;
    bool playFullAnimation = false; // the mouth may move: not before something has come
    bool mouthOpen = false;
    double openUntil = 0;

    void Frame() override;
    void Touched(const Contact& contact) override;
    void OpenMouth(Common::Guest&);
    void Eat(FoodMovement& food);
    void Blast();
    void GetFull();

    SCENE(CharacterFeeder, FIELDS(progressBar, explotion, fillAmounts, staysOpen, locked))
};

class FoodSpawner : public Component
{
public:
    void CharAtPosForPlaying(const std::vector<Ref<Common::Guest>>& customers);
    Routine StartFoodCreate(); // until they have had enough

private:
    std::vector<Ref<CharacterFeeder>> feeders;
    std::vector<Ref<FoodMovement>> foodPrefabs, foodVeg; // all of them, and those that they like
    Ref<Object> fillProgressBarParent;
    float spawnInterval = 2.5f;
    double lesson = 0; // since when the hand shows what to do

    void SpawnFood();
    const FoodMovement& GetWeightedRandomFood() const;
    Ref<Object> HungryMouth() const;

    SCENE(FoodSpawner, FIELDS(feeders, foodPrefabs, foodVeg, fillProgressBarParent, spawnInterval))
};
} // namespace Yumvale::Popcorn
