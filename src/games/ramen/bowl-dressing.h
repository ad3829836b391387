// The serving bowl in its last stations: its place, its look, and the colours of what is in it.
#pragma once

#include "games/ramen/ramen-elements.h"

// Declared outside the namespace so that it names the global Animation; inside, it would declare a
// different type.
class Animation;

namespace Yumvale::Ramen
{
// Works once, from FirstFrame, on the bowl and the camera that the scene gives it.
class SectionETween : public Component
{
private:
    Ref<Object> bowl;
    Ref<Camera> cam;

    void FirstFrame() override;

    SCENE(SectionETween, FIELDS(bowl, cam))
};

// Listens for a change of bowl: OnLookChanged reads selectedBowl afresh at each call and keeps no
// copy of the choice.
class BowlLooksChanger : public Component
{
public:
    void OnLookChanged();

private:
    Ref<BowlElementVariableSO> selectedBowl;
    Ref<Picture> bowlTopRenderer, bowlBottomRenderer, outerBowlTopRenderer, outerBowlBottomRenderer;

    SCENE(BowlLooksChanger,
          FIELDS(selectedBowl, bowlTopRenderer, bowlBottomRenderer, outerBowlTopRenderer, outerBowlBottomRenderer),
          CALLS(OnLookChanged))
};

// Takes the noodles' colour from selectedNoodleBase in FirstFrame, so the dough has to be chosen
// before this station starts.
class BowlOfSauce : public Component
{
private:
    Ref<Animation> animator;
    std::vector<Ref<Picture>> spriteRenderers; // the noodles
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;

    void FirstFrame() override;

    SCENE(BowlOfSauce, FIELDS(animator, spriteRenderers, selectedNoodleBase))
};

// Colours two groups of pictures from two separate choices: the noodles by dough, the liquid by
// sauce.
class BowlOfToppingAndSauceInitializer : public Component
{
private:
    Ref<Animation> animator;
    std::vector<Ref<Picture>> noodleSpriteRenderers, waterSpriteRenderers;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;
    // Read in FirstFrame, so it too must be chosen by then.
    Ref<SauceElementVariableSO> selectedSauce;

    void FirstFrame() override;

    SCENE(BowlOfToppingAndSauceInitializer,
          FIELDS(animator, noodleSpriteRenderers, waterSpriteRenderers, selectedNoodleBase, selectedSauce))
};
} // namespace Yumvale::Ramen
