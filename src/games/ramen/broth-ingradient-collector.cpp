// The pot as it catches the falling vegetables: each one splashes, and one more floats in the broth.
#include "games/ramen/broth-ingradient-generator.h"
#include "games/ramen/ramen-elements.h"
#include "stage/animation.h"
#include "stage/widgets.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Ramen
{
// Counts the vegetables that touch the pot. Touched does the work for each catch: it removes the
// vegetable, splashes, moves the progress on and floats a slice, and it raises the completion
// event once when the count is reached.
class BrothIngradientCollector : public Component
{
public:
    void TurnOnOven();

private:
    // Must be above zero, since ShowProgress divides by it.
    int brothItemRequiredCount = 10;
    Ref<Slider> brothProgressSlider;
    Ref<Picture> brothProgressImage;
    Ref<GameEvents> brothItemsCollectionCompleteEvent;
    Ref<Object> baseWaterOverlay;
    std::vector<Ref<Picture>> ghostIngradients; // those that float
    Ref<Animation> ovenAnimator;
    Template<> waterSplashEffect;
    Sound veggieCollectClip;

    int collectedCount = 0;
    Common::Ladder catches;
    bool hasReachedTarget = false;
    std::vector<Ref<Picture>> availableGhostIngradients; // those not seen yet

    void FirstFrame() override;
    void Disabled() override;
    void Touched(const Contact& contact) override;
    void Splash(float x);
    void ShowProgress();

    LOCAL_SCENE(BrothIngradientCollector,
                FIELDS(brothItemRequiredCount, brothProgressSlider, brothProgressImage,
                       brothItemsCollectionCompleteEvent, baseWaterOverlay, ghostIngradients, ovenAnimator,
                       waterSplashEffect, veggieCollectClip),
                CALLS(TurnOnOven))
};

void BrothIngradientCollector::FirstFrame()
{
    brothProgressSlider->Set(0);
    if (brothProgressImage)
        brothProgressImage->fill = 0;
    // Deal draws from this copy, so the list set in the scene stays whole.
    availableGhostIngradients = ghostIngradients;
    ovenAnimator->Play("Oven_Off");
}

// Disabling the collector lights the oven, as long as the animator is still there.
void BrothIngradientCollector::Disabled()
{
    if (ovenAnimator)
        TurnOnOven();
}

void BrothIngradientCollector::TurnOnOven() { ovenAnimator->Play("Oven_On"); }

void BrothIngradientCollector::Touched(const Contact& contact)
{
    Ref<FallingIngradient> vegetable = contact.object.Get<FallingIngradient>();
    if (!vegetable)
        return;
    // The slice and the touching point are read before the vegetable is destroyed, because both
    // come from it.
    Sprite slice = vegetable->slice;
    Vec2 place = contact.other.NearestPoint(Vec2(contact.object.Position()));
    Destroy(contact.object);
    PlayVaried(veggieCollectClip, 0.8f, true);
    catches.Climb();
    Splash(object.ToLocal(Vec3(place, 0)).x);

    ++collectedCount;
    ShowProgress();
    // The flag is still false at the catch that reaches the target, so that one floats too. Later
    // ones only splash and count.
    if (!hasReachedTarget && !availableGhostIngradients.empty())
    {
        baseWaterOverlay->Show();
        Ref<Picture> floating = Deal(availableGhostIngradients);
        floating->sprite = slice;
        floating->object.Show();
    }
    // The exchange runs only once the count is high enough. With 10 required, the 9th catch stops
    // at the comparison, the 10th finds false and raises the event, and the 11th finds true and
    // doesn't.
    if (collectedCount >= brothItemRequiredCount && !std::exchange(hasReachedTarget, true))
        Raise(brothItemsCollectionCompleteEvent);
}

void BrothIngradientCollector::Splash(float x)
{
    Object& splash = Create(waterSplashEffect, object);
    // The splash is a child of the pot, so x is local to it. Clamping keeps it over the pot: a
    // touch at 1.7 splashes at 1.
    splash.SetLocalPosition(Vec3(std::clamp(x, -1.f, 1.f), 2.4f, 0));
    Destroy(splash, 2);
}

void BrothIngradientCollector::ShowProgress()
{
    // Both counts become floats first, since 3 / 10 in whole numbers would be 0 and not 0.3.
    float part = float(collectedCount) / float(brothItemRequiredCount);
    brothProgressSlider->Set(part);
    if (brothProgressImage)
        brothProgressImage->FillTo(part, 0.2f).Ease(Ease::OutSine);
}
} // namespace Yumvale::Ramen
