// Bursts when it is tapped, unless somebody holds it.
#pragma once

#include "games/park/auto-generate-item-click-checker.h"

namespace Yumvale::Park
{
class Balloon : public AutoGenerateItemClickChecker
{
    Template<> blastEffect;
    Sound blastSound;

    Vec2 startPos{0, 0}; // of the finger, on the screen
    bool wasHeld = false;

    void Pressed() override;
    void Released() override;

    SCENE(Balloon, FROM(AutoGenerateItemClickChecker), FIELDS(blastEffect, blastSound))
};
} // namespace Yumvale::Park
