// The lower half of a bun, with all that the child piles up on it. The whole goes into the monster.
#pragma once

#include "toolkit/fingers/carrying.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::RadararEdiziz
{
class MonsterController;

class BaseBurger : public Common::Carried
{
public:
    static constexpr int mostLayers = 15;
    static constexpr float layerHeight = 0.5f;

    Event<> Eaten;
    Ref<MonsterController> monster; // that waits for it
    int layerCounter = 0;
    Common::Ladder notes;                                                  // higher with each layer
    float BurgerPosY() const { return float(layerCounter) * layerHeight; } // above the placeholder
    bool IsFull() const { return layerCounter >= mostLayers; }
    Tween Stack(Object& food); // from where it is onto the top
    Object& Top();             // the uppermost layer, or the bun

private:
    Ref<Object> placeHolder; // where the first layer lies, less its height
    Ref<BoxCollider> selfCol;
    Area bunBox;

    void Created() override;
    void Taken() override;
    bool Used() override;
    void Missed() override;
    std::optional<Vec2> WantedAt() const override;
    void Unwanted() override;

    SCENE(BaseBurger, FROM(Carried), FIELDS(placeHolder, selfCol))
};
} // namespace Yumvale::RadararEdiziz
