// What the shakers and the sauce bottles share: they slide in beside the pot, and fall out of the view when they have
// done their work, or nothing takes them.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Ramen
{
class SprinkleCollector;

class SeasoningItem : public Held
{
protected:
    Ref<SprinkleCollector> collector; // the pot that it is over

    SeasoningItem() { fallTime = 0.7f; }
    Ref<SprinkleCollector> PotBelow() const;
    void Enabled() override { Whole().MoveLocalXTo(0, 1).Ease(Ease::OutSine); }
    void Frame() override;
    std::optional<Vec2> WantedAt() const override;
    void Missed() override;
    void Forgotten() override { Missed(); } // the next one comes

    SCENE(SeasoningItem, FROM(Held))
};
} // namespace Yumvale::Ramen
