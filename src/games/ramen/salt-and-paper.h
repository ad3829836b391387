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
    Ref<GameEvents> sprinkleIntoBowlEvent, fallingDownEvent, mouseDownOnSaltEvent, mouseUpFromSaltEvent;
    Ref<Particles> sprinkleEffect;
    Sound sprinkleClip;
    bool isDragging = false;
    bool isAdded = false; // the soup shows its grains

    void Enabled() override { SlideIn(); }
    void FirstFrame() override { sprinkleEffect->object.Hide(); }
    void Pressed() override;
    void Released() override;
    void Touched(const Contact& contact) override;
    void Parted(const Contact& contact) override;

    void LetGrainsFall(float seconds, SortingLayer layer);
    void TakeGrainsAway();

    SCENE(SaltAndPaper, FROM(SeasoningItem),
          FIELDS(color, sprinkleIntoBowlEvent, fallingDownEvent, mouseDownOnSaltEvent, mouseUpFromSaltEvent,
                 sprinkleEffect, sprinkleClip))
};
} // namespace Yumvale::Ramen
