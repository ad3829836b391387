// The grill. A touch lights it; further ones feed the fire while the skewers roast.
#pragma once

#include "games/barbecue/skewer.h"
#include "toolkit/rounds/steps.h"

class Speaker;

namespace Yumvale::BBQ
{
class TapOnOvenBBQ : public Common::Steps
{
public:
    Routine Roast(); // what lies on it, once the child has lit it
    void GoOut();

private:
    Ref<Object> onButton;
    Ref<Object> butterTray; // with the oil brush
    Ref<Collider> bbqCol;
    Ref<Speaker> playOven;
    Template<> smokeParticle;
    bool isLaden = false, isLit = false;
    int counterTap = 0; // since it was lit

    void Pressed() override;
    void OvenOn();
    void FeedFire();
    void CreatePatticle(const Object& below);

    SCENE(TapOnOvenBBQ, FIELDS(onButton, butterTray, bbqCol, playOven, smokeParticle))
};

// Glazes what it passes.
class OilingBrushDrag : public Common::Carried
{
    void Taken() override;
    void Touched(const Contact& contact) override;
    std::optional<Vec2> WantedAt() const override;
    Common::Stroke StrokeThere() const override { return Common::Stroke::Rubbed(1.2f, {0.3f, 2}, 1.5f); } // along it
    bool Used() override { return false; }

    SCENE(OilingBrushDrag, FROM(Carried))
};
} // namespace Yumvale::BBQ
