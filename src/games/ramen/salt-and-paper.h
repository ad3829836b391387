// A shaker: it sprinkles while it is held, and falls when it is let go.
#pragma once

#include "games/ramen/seasoning-item.h"

namespace Yumvale::Ramen
{
class SaltAndPaper : public SeasoningItem
{
public:
    Color color; // of its grains on the soup

private:
    Ref<GameEvents> sprinkleIntoBowlEvent, fallingDownEvent;
    Ref<Particles> sprinkleEffect;
    Sound sprinkleClip;

    void FirstFrame() override { sprinkleEffect->object.Hide(); }
    void Taken() override;
    void Dragged() override;
    Common::Stroke StrokeThere() const override { return Common::Stroke::Shaken(1.5f, {0, 1}); }
    bool Used() override { return false; }
    void Missed() override;
    void ComeOver(Ref<SprinkleCollector> pot);

    SCENE(SaltAndPaper, FROM(SeasoningItem),
          FIELDS(color, sprinkleIntoBowlEvent, fallingDownEvent, sprinkleEffect, sprinkleClip))
};
} // namespace Yumvale::Ramen
