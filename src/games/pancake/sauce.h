// Sauce over the pancake: out of a bottle that the child carries, onto the layer that lies on the pancake. A spoon
// takes it off again.
#pragma once

#include "games/pancake/pancake-choice.h"
#include "toolkit/painting/image-type.h"
#include "toolkit/pouring/poured-layer.h"

namespace Yumvale::Pancake
{
class ScratchCake : public Component
{
public:
    void Paint(Vec2 from, ImageType imageType, Color tintColor); // below the tool's mouth, every frame
    void Stop() { sauce.Stop(); }
    float CoverNormalizedPercent() const { return sauce.Covered(); }
    float NextRow(); // for what a tap pours: so high above the middle, beside the others

private:
    Ref<PancakeShapeElementVariableSO> selectedPancakeShape;
    float erSize = 0.2f;    // half as wide as what it paints
    float spoonSize = 0.4f; // and as what the spoon takes off
    float enough = 0.08f;
    Ref<GameEvents> sauceAddedEvent;
    Sound saucePouringClip;

    PouredLayer sauce;
    size_t rowsTaken = 0;
    bool isSauceAddingStarted = false;

    void Created() override;
    void Pour(Vec2 from, Color tintColor);

    SCENE(ScratchCake, FIELDS(selectedPancakeShape, erSize, spoonSize, enough, sauceAddedEvent, saucePouringClip))
};

class SaucePaintingDragHandler : public Held
{
    ImageType imageType = ImageType::colorImage;
    Color tintColor;
    float tilt = 135;
    Vec2 mouthFrom{0, 1.2f}; // when a tap has called it: from there its mouth is over the middle
    float row = 0;
    Ref<Object> sauceMouthPivot;
    Ref<ScratchCake> saucePainter; // as long as it pours

    void Taken() override;
    void Dragged() override;
    bool Used() override;
    std::optional<Vec2> WantedAt() const override;
    Common::Stroke StrokeThere() const override;

    SCENE(SaucePaintingDragHandler, FROM(Held), FIELDS(imageType, tintColor, tilt, mouthFrom, sauceMouthPivot))
};
} // namespace Yumvale::Pancake
