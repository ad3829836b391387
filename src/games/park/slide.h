// Whoever and whatever is put onto it slides down.
#pragma once

#include "games/park/drop.h"

namespace Yumvale::Park
{
class Slide : public Component, public CookingDropObject
{
public:
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;

private:
    std::vector<Vec2> way; // of the feet, from here
    float seconds = 1.3f;
    Sound slideSound;

    void Arrive(Entity& item) const;

    SCENE(Slide, FIELDS(way, seconds, slideSound))
};
} // namespace Yumvale::Park
