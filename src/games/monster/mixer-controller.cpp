// Blends up to three foods: start, stop, and a glass comes; pour, and it is served.
#include "games/monster/call-back.h"
#include "games/monster/drag-food-controller.h"
#include "games/monster/fridge-controller.h"
#include "games/monster/juice.h"
#include "games/monster/salt-and-pepper.h"
#include "games/monster/sound-clips.h"
#include "games/monster/ui-button-controller.h"
#include "games/monster/utensil.h"
#include "stage/animation.h"
#include "stage/widgets.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::RadararEdiziz
{
// Slides in below the mixer's mouth and is filled there.
class JuiceGlassController : public Component
{
public:
    void EntryJuiceGlass();
    void ExitJuiceGlass();
    Tween ColorChangeOfJuice(Color color, float seconds); // fills it

private:
    Ref<Picture> colorSprite;
    float away = -700; // where it waits, in canvas units
    // The x at which the scene places the glass, read in Created before it is moved away.
    float standsAt = 0;

    void Created() override;

    LOCAL_SCENE(JuiceGlassController, FIELDS(colorSprite, away))
};

// The machine with its jar, its lid and its two buttons.
class MixerController : public Utensil
{
public:
    void MoveToRight() override;
    // While isTapMixer is set no food is accepted, even though Start has already emptied the list.
    bool HasRoom() const override { return !isTapMixer && foods.size() < places.size(); }
    void Take(DragFoodController& food) override;
    void MoveDown(float distance, float seconds) override;
    void Serve() override;
    void Lid(bool opens);
    void MixerTapAnimation();
    void MixerPourAnimation();
    void Flow(float seconds); // called by the clip: from now on the juice runs into the glass
    bool IsTapMixer() const { return isTapMixer; }

private:
    Ref<Button> onOffButton, pourButton;
    Ref<Animation> mixerAnimator;
    Ref<Picture> water, pourStream;
    Ref<JuiceGlassController> juiceGlass;
    Ref<Juice> juice; // brings it to the table
    Ref<FridgeFoodController> fridgeFood;
    Ref<SaltPepperPanelController> saltPepper;
    std::vector<Ref<Object>> places; // for the foods, from below

    Color color; // of the juice: that of the last food
    // isTapMixer lasts from the start of blending until the glass is full, not just while the
    // motor runs. isStopped notes the second press for Run. isCreateJuice tells Serve that
    // something was blended since the mixer came in.
    bool isTapMixer = false, isStopped = false, isCreateJuice = false;
    Routine startBtnDelay;

    void Created() override;
    Routine Run();
    void Start();
    Routine Off();
    void Poured();
    Routine DelayForMixerStartBtnPlay();

    LOCAL_SCENE(MixerController, FROM(Utensil),
                FIELDS(onOffButton, pourButton, mixerAnimator, water, pourStream, juiceGlass, juice, fridgeFood,
                       saltPepper, places),
                CALLS(MixerTapAnimation, MixerPourAnimation, Flow))
};

void MixerController::Created()
{
    CallBack::RequestLidOfMixer.Add(this, &MixerController::Lid);
    CallBack::RequestIsTapMixer.Add(this, &MixerController::IsTapMixer);
}

void MixerController::MoveToRight()
{
    Utensil::MoveToRight();
    // Both buttons stay dead at first: the first wakes up after a food has gone in, the second
    // after the blending.
    onOffButton->answers = pourButton->answers = false;
    isTapMixer = isCreateJuice = false;
    water->fill = 0;
    mixerAnimator->Play("empty");
}

void MixerController::Lid(bool opens)
{
    // Pulled foods ask for the lid whichever utensil is in use, or none, so a mixer out of view
    // ignores them. A busy one does too, or the lid clip would replace the one that is playing.
    if (!object.IsVisible() || isTapMixer)
        return;
    mixerAnimator->Play(opens ? "Mixer_Machine_Open" : "Mixer_Machine_Close");
    Play(opens ? SoundClip::mixerLidOpenAudio : SoundClip::mixerLidCloseAudio);
}

void MixerController::Take(DragFoodController& food)
{
    food.LieAt(foodOrder + int(foods.size()));
    // The list's size is the index of the next free place, so this has to come before push_back.
    // There must be room, which HasRoom tells.
    Vec3 place = places.at(foods.size())->Position();
    foods.push_back(food);
    Color itsColor = food.Food().foodColor;
    food.object.ScaleTo(0.8f, 0.5f);
    food.object.JumpTo(place, 2, 0.5f)
        .Then(
            [this, itsColor]
            {
                Lid(false);
                water->TintTo(itsColor, 1);
                // The count is read when the jump ends, not when the food is dropped. With three
                // places, the second food raises the water to two thirds.
                water->FillTo(float(foods.size()) / float(places.size()), 1);
            });
    juiceGlass->ExitJuiceGlass(); // that of the last juice: the salt stands there
    saltPepper->MoveBesideUtensil(0.5f);
    buttons->ExitReturnButton();
    buttons->UiButtonActiveStatus(true, UiButton::crossBtn);
    // Each food starts the wait again. With one at 0 seconds and another at 1.5, the button
    // answers at 3.5, when the last one has long landed.
    onOffButton->answers = false;
    startBtnDelay.Stop();
    startBtnDelay = DelayForMixerStartBtnPlay();
}

Routine MixerController::DelayForMixerStartBtnPlay()
{
    co_await Seconds(2);
    onOffButton->answers = true;
    Common::Hint::Tap(onOffButton);
}

// ---- Its buttons ----

void MixerController::MixerTapAnimation()
{
    // The same button starts and stops. The second press only leaves a note, and Run acts on it
    // when its shortest time is over.
    if (isTapMixer)
        isStopped = true;
    else
        Run();
}

// Until it is pressed again; long enough to be seen, however hasty that is.
Routine MixerController::Run()
{
    Start();
    co_await Seconds(1.2f);
    // Stopped after 0.5 seconds, it still runs for 1.2; stopped after 3, it ends at 3.
    co_await Until([this] { return isStopped; });
    Off();
}

void MixerController::Start()
{
    isTapMixer = true;
    // Cleared for each run, or the stop of the last one would end this one after 1.2 seconds.
    isStopped = false;
    mixerAnimator->Play(foods.size() == places.size() ? "Mixer_Machine_Start_ful" : "Mixer_Machine_Start_empty");
    Loop(SoundClip::mixerOnAudio);
    // Read before the list is emptied below. It needs at least one food, which holds because the
    // button answers only some time after Take.
    color = foods.back()->Food().foodColor;
    isCreateJuice = true;
    // The list is empty at once, while the foods take half a second to fade and then destroy
    // themselves. Serve therefore won't touch them again.
    for (const auto& food : std::exchange(foods, {}))
        food->FadeAway(0.5f);
    fridgeFood->InteractStatusOfFridgeFood(false);
    saltPepper->MoveDown();
    buttons->UiButtonActiveStatus(false, UiButton::crossBtn);
    Common::Hint::Tap(onOffButton);
}

Routine MixerController::Off()
{
    mixerAnimator->Play("Mixer_Machine_Off");
    Stop(SoundClip::mixerOnAudio);
    // The start button stays off until another food goes in, and pouring has to wait two seconds,
    // by which time the glass has long arrived.
    onOffButton->answers = false;
    juiceGlass->EntryJuiceGlass();
    co_await Seconds(2);
    pourButton->answers = true;
    Common::Hint::Tap(pourButton);
}

void MixerController::MixerPourAnimation()
{
    Common::Hint::Off();
    // Off at once, so that one glass is poured only once.
    pourButton->answers = false;
    pourStream->color = color;
    mixerAnimator->Play("Mixer_Machine_pour");
}

void MixerController::Flow(float seconds)
{
    constexpr float untilItSplashes = 0.2f;
    Loop(SoundClip::mixerPourAudio, untilItSplashes);
    water->FillTo(0, seconds).Ease(Ease::Linear);
    // Jar and glass change evenly over the same time, so one sinks as the other rises. Poured
    // follows when the glass is full.
    juiceGlass->ColorChangeOfJuice(color, seconds).Then([this] { Poured(); });
}

void MixerController::Poured()
{
    Stop(SoundClip::mixerPourAudio);
    // Only now does the mixer accept foods again, and the fridge lets them be pulled out.
    isTapMixer = false;
    fridgeFood->InteractStatusOfFridgeFood(true);
    saltPepper->MoveBesideUtensil(0.2f);
    buttons->EntryReturnButton();
}

// Started on its way out it would run for ever, and the fridge would give nothing.
void MixerController::MoveDown(float distance, float seconds)
{
    // Ends a wait that Take may have begun less than two seconds ago, which would otherwise switch
    // the button on again.
    startBtnDelay.Stop();
    onOffButton->answers = false;
    Utensil::MoveDown(distance, seconds);
}

void MixerController::Serve()
{
    juiceGlass->ExitJuiceGlass();
    // Foods that were put in but never blended are thrown away with the visit.
    for (const auto& food : std::exchange(foods, {}))
        Destroy(food->object);
    // Without a run since MoveToRight there is no colour to serve, and the table stays as it is.
    if (isCreateJuice)
        juice->NewJuiceBottleCreate(color);
}

// ---- The glass ----

void JuiceGlassController::Created()
{
    // The place from the scene has to be read before the glass is moved to its waiting position;
    // the height stays the same.
    Vec2 place = Get<Widget>()->Anchored();
    standsAt = place.x;
    Get<Widget>()->SetAnchored({away, place.y});
}

void JuiceGlassController::EntryJuiceGlass()
{
    // Emptied before it slides in, since it may still be full from the last juice.
    colorSprite->fill = 0;
    Get<Widget>()->MoveXTo(standsAt, 0.5f);
}

void JuiceGlassController::ExitJuiceGlass() { Get<Widget>()->MoveXTo(away, 0.5f); }

Tween JuiceGlassController::ColorChangeOfJuice(Color color, float seconds)
{
    colorSprite->color = color;
    // Hands back the tween so that the mixer can go on when the glass is full.
    return colorSprite->FillTo(1, seconds).Ease(Ease::Linear);
}
} // namespace Yumvale::RadararEdiziz
