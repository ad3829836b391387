// Bakes the pancake in the colours of its flavour: one side, the flip, the other side, and out onto the plate.
#pragma once

#include "games/pancake/pancake-elements.h"

class Animation;
class Slider;

namespace Yumvale::Pancake
{
class PancakeCooker : public Component
{
public:
    void CookPancake(float progress); // of the side that is below: 0 to 1
    void StartFlip();
    void OnFlipHappen();
    void OnFlipCompleted();
    void OnCookingCompleted();

private:
    Ref<IngredientElementVariableSO> selectedBottle;
    Ref<CookingDataVariableSO> selectedCookingData;
    struct CookingDataMapper
    {
        Ref<IngredientElement> bottle;
        Ref<CookingData> cookingData;
        RECORD(CookingDataMapper, FIELDS(bottle, cookingData))
    };
    std::vector<CookingDataMapper> mappers;
    Color nonCookedPancakeColor, cookedPancakeColor; // where no bottle was chosen

    Ref<Picture> pancake, crust, spots;                // which it gets while it bakes
    Ref<Object> underside;                             // baked already: its rim is seen around the raw one
    std::vector<Ref<Picture>> pancakeFlipperRenderers; // flies in its place
    Ref<Picture> flyingSpots;
    Ref<Animation> pancakeFlipperAnimator;
    Ref<Object> tablePancake; // as large as it will be there
    Ref<Object> ovenAndPan, table;
    Ref<GameEvents> pancakeLaidOnTable;
    Sound fryingClip, pancakeFlipClip, pancakeLandClip;
    bool isFlipping = false;

    void Created() override;
    void FirstFrame() override;
    void ColorFlipper(Color color);

    SCENE(PancakeCooker,
          FIELDS(selectedBottle, selectedCookingData, mappers, nonCookedPancakeColor, cookedPancakeColor, pancake,
                 crust, spots, underside, pancakeFlipperRenderers, flyingSpots, pancakeFlipperAnimator, tablePancake,
                 ovenAndPan, table, pancakeLaidOnTable, fryingClip, pancakeFlipClip, pancakeLandClip),
          CALLS(CookPancake, StartFlip, OnFlipHappen, OnFlipCompleted, OnCookingCompleted))
};

// Counts the burst bubbles of one side.
class PancakeCookingProgressHandler : public Component
{
public:
    void OnBubblePopped();

private:
    int maxBubbleNeedToPopped = 20;
    int before = 0, inAll = 20; // of all sides: the bar goes on where the last one has left it
    Ref<Slider> progressSlider;
    Ref<PancakeCooker> cooker;
    Ref<GameEvents> progressCompletedEvent;
    int bubblePoppedCount = 0;

    void Created() override;

    SCENE(PancakeCookingProgressHandler,
          FIELDS(maxBubbleNeedToPopped, before, inAll, progressSlider, cooker, progressCompletedEvent),
          CALLS(OnBubblePopped))
};
} // namespace Yumvale::Pancake
