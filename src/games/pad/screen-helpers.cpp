/*
 * Small helpers for the screens: one shows a hint after a delay, one lets a panel drop in from
 * above, and two open an address that is looked up in the settings.
 */
#include "games/pad/screen-helpers.h"

#include "stage/device.h"
#include "stage/widgets.h"
#include "toolkit/hints/hand-drag.h"
#include "toolkit/hints/patient-hand.h"
#include "toolkit/looks/sprite-animation.h"

namespace Yumvale::Pad
{
void AnimController::Enabled()
{
    // A wait left from an earlier showing would bring the hint too soon.
    StopRoutines();
    EnableObject(false);
    ComeLater();
}

Routine AnimController::ComeLater()
{
    co_await Seconds(delayTimeToActive);
    EnableObject();
}

void AnimController::EnableObject(bool on)
{
    Get<Picture>()->SwitchOn(on);
    Get<Common::PatientHand>()->SwitchOn(on); // gives way to fingers
    if (animationType == AnimationType::DRAG)
        Get<Common::HandDrag>()->SwitchOn(on);
    else
        Get<Common::SpriteAnimation>()->SwitchOn(on);
}

// Kept once, before any movement. Read in Enabled, it could be a spot halfway down, and the panel
// would settle there.
void ScrollElement::Created() { place = Get<Widget>()->Anchored().y; }

void ScrollElement::Enabled()
{
    constexpr float above = 600;
    Widget& panel = *Get<Widget>();
    object.StopTweens();
    panel.SetAnchored({panel.Anchored().x, place + above});
    panel.MoveYTo(place, 1);
}

void AcceptButtonClicked::AcceptButtonClick() { Device::OpenAddress(Device::Setting(webAddress)); }

void GetFeatureButtonBehaviour::AcceptButtonClick()
{
    Device::OpenAddress(Device::Setting(instagramLink));
    popUp->Hide();
}

SCENE_TYPE(AnimController)
SCENE_TYPE(ScrollElement)
SCENE_TYPE(AcceptButtonClicked)
SCENE_TYPE(GetFeatureButtonBehaviour)
} // namespace Yumvale::Pad
