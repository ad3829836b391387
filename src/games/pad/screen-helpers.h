// Small things that the pad's scene puts on its hands, panels and buttons.
#pragma once

#include "stage/component.h"

namespace Yumvale::Pad
{
// On a hand that shows what to do: it comes some time after the panel that it belongs to.
class AnimController : public Component
{
    enum class AnimationType
    {
        DRAG, // goes its way
        SCALE // taps
    } animationType = AnimationType::DRAG;
    float delayTimeToActive = 2;

    void Enabled() override;
    Routine ComeLater();
    void EnableObject(bool on = true);

    SCENE(AnimController, FIELDS(delayTimeToActive, animationType))
};

// A panel that slides in from above whenever it is shown.
class ScrollElement : public Component
{
    float place = 0;

    void Created() override;
    void Enabled() override;

    SCENE(ScrollElement)
};

// Buttons for parents. Their addresses stand in the settings, under the names that are given here.
class AcceptButtonClicked : public Component
{
    std::string webAddress;

    void AcceptButtonClick();

    SCENE(AcceptButtonClicked, FIELDS(webAddress), CALLS(AcceptButtonClick))
};

// This one asks first.
class GetFeatureButtonBehaviour : public Component
{
    Ref<Object> popUp;
    std::string instagramLink;

    void OnClick() { popUp->Show(); }
    void AcceptButtonClick();

    SCENE(GetFeatureButtonBehaviour, FIELDS(popUp, instagramLink), CALLS(OnClick, AcceptButtonClick))
};
} // namespace Yumvale::Pad
