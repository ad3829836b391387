// Grains, shreds or stars that fall onto the food one after the other as soon as it is shown, each time elsewhere. They
// are copies of its first child.
#pragma once

#include "stage/component.h"

namespace Yumvale::DodozedAzer
{
class ToppingSplash : public Component
{
private:
    int count = 25;
    Vec2 area{3, 1.6f};                  // an ellipse around the origin
    float seconds = 0.75f;               // until all have fallen
    std::vector<Color> colorForParticle; // one is drawn for each; else they stay as they are

    void FirstFrame() override { Fall(); }
    Routine Fall();

    SCENE(ToppingSplash, FIELDS(count, area, seconds, colorForParticle))
};
} // namespace Yumvale::DodozedAzer
