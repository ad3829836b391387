// Sauce over the pancake: out of a bottle that the child carries, onto the layer that lies on the pancake.
#pragma once

#include "games/pancake/pancake-choice.h"
#include "toolkit/pouring/poured-layer.h"

namespace Yumvale::Pancake
{
class ScratchCake : public Component
{
public:
    void Pour(Vec2 from, Color tintColor); // from the bottle's mouth, every frame
    void Stop() { sauce.Stop(); }
    float CoverNormalizedPercent() const { return sauce.Covered(); }

private:
    Ref<PancakeShapeElementVariableSO> selectedPancakeShape;
    float erSize = 0.2f; // half as wide as what it paints
    float enough = 0.08f;
    Ref<GameEvents> sauceAddedEvent;
    Sound saucePouringClip;

    PouredLayer sauce;
    bool isSauceAddingStarted = false;

    void Created() override;

    SCENE(ScratchCake, FIELDS(selectedPancakeShape, erSize, enough, sauceAddedEvent, saucePouringClip))
};

class SaucePaintingDragHandler : public Held
{
private:
    Color tintColor;
    Ref<Object> sauceMouthPivot;
    Ref<ScratchCake> saucePainter; // as long as it pours

    void Taken() override;
    void Dragged() override;
    bool Used() override;

    SCENE(SaucePaintingDragHandler, FROM(Held), FIELDS(tintColor, sauceMouthPivot))
};
} // namespace Yumvale::Pancake
