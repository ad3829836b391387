// A customer who comes, wishes for something and eats: around a figure of the cast, with its touch, its bubble and its
// mouth (template common/Guest).
//
//     { "template": "common/Guest", "name": "Kip", "at": [-16, -3], "parts": { "Look": { "like": "cast/Kip" } } }
//
//     co_await guest->Walk(-3.5f);
//     co_await guest->Wish(thoughtOf);
//     co_await guest->Feast(); // when nothing is left
#pragma once

#include "toolkit/customers/customer.h"
#include "toolkit/customers/eater.h"

class Picture;

namespace Common
{
class Guest : public Component, public Eater
{
public:
    Event<Guest&> Chosen; // touched, while somebody wants to know; else it giggles

    // Looks where it goes, at its own pace unless it has so many seconds.
    Routine Walk(float toX, std::string state = "Walk", float seconds = 0);
    Routine JumpTo(Vec3 place);
    Routine Wish(Sprite food);    // thinks, and a bubble with it grows
    Routine ThinkOf(Sprite food); // the bubble alone, whatever it does
    void ForgetWish();
    bool ShowsWish() const; // where it can be seen
    void Say(Voice voice) { who->Say(voice); }
    void PlayAnimation(const std::string& state, Voice voice); // unless it is busy
    void Eat(const std::string& state = "Eating");             // and is glad when it has chewed
    Routine Feast(bool wasYucky = false);                      // when nothing is left
    void OpenMouth(bool open) override;
    bool IsBusy() const override; // walks, eats, drinks or refuses
    // So that no food hides the face that eats it: it is held at its side, and gets small.
    Vec3 BesideMouth() const;
    float SizeAtMouth(const Object& food) const; // a part of its own one

    // What is offered now. Where several share, each has its part: more than that it refuses.
    bool TakesBite() { return Takes(appetite); }
    bool TakesDrink() { return Takes(thirst); }
    bool IsFull() const { return appetite <= 0; }
    bool HasDrunk() const { return thirst <= 0; }

    Ref<Customer> who;
    Ref<Object> mouth;

protected:
    void Pressed() override;

private:
    Ref<Object> thoughtBubble;
    Ref<Picture> thoughtSprite;
    Sound steps, thought, landing;
    float pace = 5;                     // units a second
    int appetite = 1000, thirst = 1000; // bites and glasses that it still takes
    Routine happy;

    Routine BeHappy();
    bool Takes(int& part);

    SCENE(Guest, FIELDS(who, mouth, thoughtBubble, thoughtSprite, steps, thought, landing, pace, appetite, thirst),
          CALLS(ForgetWish))
};

// Food that a finger carries: the mouth under it is open, until that is another one or it has been eaten.
class OfferedFood
{
public:
    void To(Ref<Guest> guest);
    void Eaten() { opened = nullptr; }

private:
    Ref<Guest> opened;
};
} // namespace Common
