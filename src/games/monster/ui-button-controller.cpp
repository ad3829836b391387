/*
 * Switches the fridge and utensil panels and ends the cooking. Opening one panel hides the other's
 * button and moves the camera and the salt along; closing undoes this. The two open flags decide
 * which way a click goes, so they must agree with where the buttons stand. Arrows listen for
 * clicks on either button and stop blinking.
 */
#include "games/monster/ui-button-controller.h"

#include "games/monster/call-back.h"
#include "games/monster/camera-controller.h"
#include "games/monster/cooking-controller.h"
#include "games/monster/fridge-controller.h"
#include "games/monster/monster-controller.h"
#include "games/monster/salt-and-pepper.h"
#include "games/monster/sound-clips.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/widgets.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::RadararEdiziz
{
void UiButtonController::UiButtonActiveStatus(bool status, UiButton uiBtnName)
{
    switch (uiBtnName)
    {
    case UiButton::Fridge: fridgeToggle->object.Show(status); break;
    case UiButton::Utensil: utensilToggle->object.Show(status); break;
    case UiButton::crossBtn:
        crossButton->Show(status);
        // Showing or hiding the cross resets its picture, so OfferDish has to come afterwards.
        crossButton->Get<Picture>()->sprite = nothingDone;
        break;
    case UiButton::defBtn: fridgeToggle->object.Show(status); utensilToggle->object.Show(status);
    }
}

void UiButtonController::ClickedFridgeButton()
{
    // A click during the one-second slide is dropped; otherwise the panel would turn round
    // halfway.
    if (fridgeToggle->object.IsMoving())
        return;
    isAlreadyTapFridgeBtn = !isAlreadyTapFridgeBtn;
    CallBack::RequestTapAnyArrow();
    Play(SoundClip::tapAudio);
    Play(SoundClip::slidingDoorAudio);
    // The flag has been flipped by now: open means that the other button goes, closed that it
    // returns.
    UiButtonActiveStatus(!isAlreadyTapFridgeBtn, UiButton::Utensil);
    if (isAlreadyTapFridgeBtn)
    {
        fridgeToggle->MoveXTo(-panelWidth, 1);
        fridge->EntryToScreenFromRight();
        cam->CameraMoveToRightSide();
        saltPepper->MoveRightToLeft(1);
    }
    else
    {
        fridgeToggle->MoveXTo(0, 1);
        fridge->ExitFromScreenToRight();
        cam->CameraMoveToLeftSide();
        saltPepper->EntryToScreenFromDown(1);
    }
}

void UiButtonController::ClickedUtensilButton()
{
    if (utensilToggle->object.IsMoving())
        return;
    Play(SoundClip::tapAudio);
    // Only opening is refused while the monster is busy, with a shake of the button; an open panel
    // can always be closed.
    if (!isAlreadyTapUtensilBtn && monster->CheckAnimationIsPlaying())
    {
        utensilToggle->object.PunchAngles({0, 0, 8}, 0.4f);
        return;
    }
    isAlreadyTapUtensilBtn = !isAlreadyTapUtensilBtn;
    CallBack::RequestTapAnyArrow();
    // Asked before ExitOnScreen below, while the answer still tells why the panel closes.
    if (!CallBack::RequestIsActiveCookPanel()) // else a utensil was chosen
        Play(SoundClip::slidingDoorAudio);
    UiButtonActiveStatus(!isAlreadyTapUtensilBtn, UiButton::Fridge);
    if (isAlreadyTapUtensilBtn)
    {
        utensilToggle->MoveXTo(panelWidth, 1);
        utensils->EntryToScreen();
        cam->CameraMoveToLeftSide();
        saltPepper->MoveLeftToRight(1);
    }
    else
    {
        utensilToggle->MoveXTo(0, 1);
        utensils->ExitOnScreen();
        cam->CameraMoveToRightSide();
        saltPepper->EntryToScreenFromDown(1);
    }
}

// ---- The end of the cooking ----

void UiButtonController::ClickedCrossButton()
{
    Play(SoundClip::completeCook);
    Common::Hint::Off();
    crossButton->Hide();
    // Runs whichever of the two buttons was pressed, so the return button stops answering in both
    // cases.
    ExitReturnButton();
    cooking->ExitCookPanel();
    saltPepper->EntryToScreenFromDown(0.5f);
}

void UiButtonController::OfferDish() { crossButton->Get<Picture>()->sprite = dishDone; }

void UiButtonController::EntryReturnButton()
{
    crossButton->Hide();
    returnMonsterBtn->Show();
    // ExitReturnButton switched this off the last time, and showing the button alone would not
    // bring it back.
    Fade::Of(*returnMonsterBtn).answers = true;
    returnMonsterBtn->Get<Animation>()->Play("Enter", 0);
    Common::Hint::Tap(returnMonsterBtn);
}

void UiButtonController::ExitReturnButton()
{
    // It is not hidden here, so without this it could be pressed again while it leaves.
    Fade::Of(*returnMonsterBtn).answers = false; // one soup is enough
    returnMonsterBtn->Get<Animation>()->Play("Leave");
}

// ---- The arrows ----

void Arrow::Created() { CallBack::RequestTapAnyArrow.Add(this, &Arrow::PlayArrowIdleAnime); }

void Arrow::Enabled()
{
    // Coming on again starts the three seconds afresh, with no second timer beside the first.
    blinks.Cancel();
    blinks = AfterReal(3, [this] { Get<Animation>()->Play("ArrowBlink"); });
}

void Arrow::PlayArrowIdleAnime()
{
    // A click may come before the three seconds are over; the waiting timer would then start the
    // blinking after all.
    blinks.Cancel();
    Get<Animation>()->Play("ArrowIdle");
}

SCENE_TYPE(UiButtonController)
SCENE_TYPE(Arrow)
} // namespace Yumvale::RadararEdiziz
