// A customer of the café: walks in, wishes for a dish, eats and goes.
#pragma once

#include "stage/drawing.h"
#include "toolkit/customers/customer.h"

namespace Yumvale::DodozedAzer
{
class Character : public Component
{
public:
    Event<Character&> Chosen; // touched while it waits in front of the café

    Routine Walk(float toX); // looks where it goes
    Routine JumpTo(Vec3 place);
    void SetSpriteOnThoughtBubble(Sprite dish);
    void OffThoughtBubbleWithDelay();
    void Say(Common::Voice voice) { who->Say(voice); }
    void PlayAnimation(const std::string& state, Common::Voice voice); // unless it is busy
    void PlayCorrectAnimation();
    void Eat(const std::string& state = "Eating"); // and is happy about it
    Routine Feast();                               // when nothing is left
    bool IsPlayingAnimation() const;               // busy
    Vec3 Mouth() const { return mouth->Position(); }
    void OpenMouth(bool open); // for something good that comes near
    void WipeFace();
    void StopWiping();

private:
    Ref<Common::Customer> who;
    Ref<Object> mouth, thoughtBubble;
    Ref<Picture> thoughtSprite;
    Routine happy;

    void Pressed() override;
    Routine BeHappy();

    SCENE(Character, FIELDS(who, mouth, thoughtBubble, thoughtSprite))
};
} // namespace Yumvale::DodozedAzer
