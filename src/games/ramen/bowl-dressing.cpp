// The serving bowl in its last stations: its place, its look, and the colours of what is in it.
#include "games/ramen/ramen-elements.h"
#include "stage/animation.h"

namespace Yumvale::Ramen
{
// Settles the bowl and frames it with the camera as soon as the station starts; no call from
// outside is needed.
class SectionETween : public Component
{
private:
    Ref<Object> bowl;
    Ref<Camera> cam;

    void FirstFrame() override;

    LOCAL_SCENE(SectionETween, FIELDS(bowl, cam))
};

// Copies the chosen bowl's two sprites onto four pictures. It does so only when OnLookChanged is
// called, so a new choice doesn't show until then.
class BowlLooksChanger : public Component
{
public:
    void OnLookChanged();

private:
    Ref<BowlElementVariableSO> selectedBowl;
    Ref<Picture> bowlTopRenderer, bowlBottomRenderer, outerBowlTopRenderer, outerBowlBottomRenderer;

    LOCAL_SCENE(BowlLooksChanger,
                FIELDS(selectedBowl, bowlTopRenderer, bowlBottomRenderer, outerBowlTopRenderer,
                       outerBowlBottomRenderer),
                CALLS(OnLookChanged))
};

// Starts the idle soup animation and tints the noodles. Its fields are protected because the class
// below builds on them.
class BowlOfSauce : public Component
{
protected:
    Ref<Animation> animator;
    std::vector<Ref<Picture>> spriteRenderers; // the noodles
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;

    void FirstFrame() override;

    LOCAL_SCENE(BowlOfSauce, FIELDS(animator, spriteRenderers, selectedNoodleBase))
};

// Adds the tint of the liquid to what BowlOfSauce does, using the same animator and noodle
// pictures.
class BowlOfToppingAndSauceInitializer : public BowlOfSauce
{
private:
    std::vector<Ref<Picture>> waterSpriteRenderers;
    Ref<SauceElementVariableSO> selectedSauce;

    void FirstFrame() override;

    LOCAL_SCENE(BowlOfToppingAndSauceInitializer, FROM(BowlOfSauce), FIELDS(waterSpriteRenderers, selectedSauce))
};

void SectionETween::FirstFrame()
{
    // None of these four moves waits for another: they share 0.5 seconds and one ease, so bowl and
    // camera come to rest together.
    bowl->ScaleTo(0.95f, 0.5f).Ease(Ease::OutSine);
    bowl->MoveLocalTo({0, -1.4f, 0}, 0.5f).Ease(Ease::OutSine);
    cam->object.MoveLocalYTo(1.25f, 0.5f).Ease(Ease::OutSine);
    cam->SizeTo(4.25f, 0.5f).Ease(Ease::OutSine);
}

void BowlLooksChanger::OnLookChanged()
{
    // The inner and the outer bowl take the same sprite, so all the pictures must be set, as none
    // is checked here.
    for (const auto& top : {bowlTopRenderer, outerBowlTopRenderer})
        top->sprite = selectedBowl->value->top;
    for (const auto& bottom : {bowlBottomRenderer, outerBowlBottomRenderer})
        bottom->sprite = selectedBowl->value->bottom;
}

void BowlOfSauce::FirstFrame()
{
    animator->Play("Bowl_Soup_Idle");
    Tint(spriteRenderers, selectedNoodleBase);
}

void BowlOfToppingAndSauceInitializer::FirstFrame()
{
    // This override replaces the base one, so without this call the animation wouldn't start and
    // the noodles would keep their old colour.
    BowlOfSauce::FirstFrame();
    Tint(waterSpriteRenderers, selectedSauce);
}
} // namespace Yumvale::Ramen
