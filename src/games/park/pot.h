// A pot cooks soup while it stands on the stove: of the colour of what was put in last. People like it straight from
// the pot.
#pragma once

#include "games/park/drop-holder.h"
#include "games/park/food-controller.h"

class Animation;

namespace Yumvale::Park
{
class PotHandler : public Component, public CookingDropObject
{
public:
    void AnimatiomStateChange(); // on the stove
    void IdleStatePlay();        // taken from it
    bool HasSoup() const { return !(whiteSprite->color == water); }
    void Empty();
    bool HasUseFor(const Entity& item) const override { return bool(item.Get<FoodController>()); }
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;

private:
    std::vector<std::string> animClip;    // any of them while it cooks
    Ref<Object> _foodUpPos, _foodDropPos; // where food falls in, and how deep it sinks
    Ref<Picture> whiteSprite;             // the soup
    Sound boilSound, slurpSound;

    Color water;
    bool isOnOven = false;

    void Created() override { water = whiteSprite->color; }

    SCENE(PotHandler, FIELDS(animClip, _foodUpPos, _foodDropPos, whiteSprite, boilSound, slurpSound))
};

class DropOnOven : public DropHolder // the stove, for a pot
{
public:
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;

private:
    bool Accepts(const Entity& item) const override { return bool(item.Get<PotHandler>()); }
    void Captured(Entity& pot) override { pot.Get<PotHandler>()->AnimatiomStateChange(); }
    void Left(Entity& item) override;

    SCENE(DropOnOven, FROM(DropHolder))
};
} // namespace Yumvale::Park
