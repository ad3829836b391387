/*
 * Decides whether to ask for a rating, shows the stars and leads the answer to the store, to the
 * in-app review or into a preference. Requests enter at LoadRateUsPopUp, which goes on at once in
 * the main menu and elsewhere keeps them until AskWhatWaits. AskIfAllowed reads the preferences
 * that RateUsController writes, so an answer keeps later pop-ups away. RateUsPopUpHandler is a
 * separate question; its answer, gameData.isRateUs, stops the stars as well.
 */
#include "menus/rate-us.h"

#include "menus/grown-up-popup.h"
#include "menus/mainmenu-manager.h"
#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/device.h"
#include "stage/objects/scene-file.h"
#include "stage/widgets.h"

using namespace Pomerix::GameUtilities;

namespace RateUsByOrvane
{
void RateUsController::Created() { writeToUs->Show(!Device::Setting("feedbackMail").empty()); }

// Before a star is chosen the rating is 0, which submitting would treat as a low one.
void RateUsController::FirstFrame() { submitButton->SetAnswers(false); }

void RateUsController::ClickOnStar(int ratingNumber)
{
    submitButton->SetAnswers(true);
    // Stars count from 0, ratings from 1: a tap on the third passes 2, stores 3 and colours stars
    // 0 to 2.
    currentRatingNumber = ratingNumber + 1;
    for (int i = 0; i < int(allStar.size()); ++i)
        allStar.at(size_t(i))->color = i <= ratingNumber ? yellowColor : greyColor;
}

void RateUsController::ClickOnSubmitButton()
{
    // Ratings 1 to 3 are saved and close the pop-up; 4 and 5 go on to the gate.
    if (currentRatingNumber < ratingBound)
    {
        Device::SetPreference(USER_RATING_KEY, currentRatingNumber);
        LogInfo(" Saved low rating: " + std::to_string(currentRatingNumber));
        ClickOnCrossButton();
        return;
    }
    AskGrownUp(&RateUsController::GoToTheStore);
}

void RateUsController::AskGrownUp(void (RateUsController::*then)())
{
    // The pop-up can be closed before the gate is answered, so the step runs only if it still
    // exists.
    Menus::GrownUpPopup::instance->AddOnParentAccessListener(
        [self = Ref(*this), then]
        {
            if (self)
                ((*self).*then)();
        });
}

void RateUsController::GoToTheStore()
{
    if (isInHomeScreenRating)
    {
        Device::SetPreference(HOMESCREEN_RATING_KEY, 1);
        Device::OpenAddress(AndroidAppLink.empty() ? Device::Setting("storePage") : AndroidAppLink);
    }
    else
        AskTheStore();
    ClickOnCrossButton();
}

void RateUsController::AskTheStore()
{
    // The in-app review is requested once; the preference is set before the request and stays set
    // whatever comes of it.
    if (Device::Preference(NATIVE_RATING_KEY, 0) == 1)
    {
        LogInfo("Already Native PopUp shown.");
        return;
    }
    LogInfo("Native PopUp shown.");
    Device::SetPreference(NATIVE_RATING_KEY, 1);
    CommonCallbacks::RaiseIngameReviewRequest();
}

void RateUsController::ClickOnCrossButton() { Destroy(object); }

void RateUsController::ClickOnFeedbackButton() { AskGrownUp(&RateUsController::WriteMail); }

void RateUsController::WriteMail()
{
    // Subject and body go through InLink because spaces and signs such as "&" would break the
    // link.
    std::string subject = feedbackSubject.empty() ? Device::Setting("title") : feedbackSubject;
    Device::OpenLink("mailto:" + Device::Setting("feedbackMail") + "?subject=" + Device::InLink(subject) +
                     "&body=" + Device::InLink("Write your feedback here..."));
}

void RateUsSpawner::LoadRateUsPopUp(bool isInHomeScreen, Ref<Component> owner)
{
    // Only one request can wait: a later one replaces it.
    if (FindAny<Yumvale::MainmenuManager>())
        AskIfAllowed(isInHomeScreen, owner);
    else
        waiting = isInHomeScreen;
}

void RateUsSpawner::AskWhatWaits(Ref<Component> owner)
{
    // Emptied before asking, so a request that AskIfAllowed turns down does not come back at the
    // next call.
    if (auto isInHomeScreen = std::exchange(waiting, std::nullopt))
        AskIfAllowed(*isInHomeScreen, owner);
}

void RateUsSpawner::AskIfAllowed(bool isInHomeScreen, Ref<Component> owner)
{
    // 0 means that no low rating was saved, which is why the test below starts at 1.
    int lowRating = Device::Preference(RateUsController::USER_RATING_KEY, 0);
    // The two places are remembered apart: a visit to the store from the home screen does not stop
    // the question after a game.
    const char* answered =
        isInHomeScreen ? RateUsController::HOMESCREEN_RATING_KEY : RateUsController::NATIVE_RATING_KEY;

    if (!Device::IsOnline())
        LogInfo("No internet connection. RateUs popup not shown.");
    else if (GameManager::instance->gameData.isRateUs)
        LogInfo("Asked not to ask again. RateUs popup not shown.");
    else if (lowRating >= 1 && lowRating < RateUsController::ratingBound)
        LogInfo(" User already rated < 4 (" + std::to_string(lowRating) + "), popup not shown.");
    else if (Device::Preference(answered, 0) == 1)
        LogInfo(isInHomeScreen ? "Already home screen rating submitted." : "Already native popup shown.");
    else if (FindAny<RateUsController>())
        LogInfo("RateUs popup already open.");
    else
    {
        SpawnRateUs(isInHomeScreen, owner);
        LogInfo("RateUs popup shown.");
    }
}

void RateUsSpawner::SpawnRateUs(bool isInHomeScreenRating, Ref<Component>)
{
    const std::string popUp = "menus/RateUsPopUp";
    // Looked for first, so a missing template ends in a log entry and no copy is attempted.
    if (DataFile(popUp, "templates", ".json").empty())
    {
        LogError("The template \"RateUsPopUp\" was not found among the loadable assets.");
        return;
    }
    // Static, and read only when the store step runs; AskIfAllowed lets no second pop-up open that
    // could change it meanwhile.
    RateUsController::isInHomeScreenRating = isInHomeScreenRating;
    CopyShown(OriginalNamed(popUp));
}

void RateUsManger::Request(bool isInHomeScreen)
{
    isInHomeScreenRating = isInHomeScreen;
    RateUsSpawner::LoadRateUsPopUp(isInHomeScreen, this);
}

SCENE_TYPE(RateUsController)
SCENE_TYPE(RateUsManger)
} // namespace RateUsByOrvane

namespace Bazzaro
{
void RateUsPopUpHandler::RateButtonClick()
{
    SoundManager::instance->PlayButtonSound(0);
    // The wait starts anew: taps at 0 and 0.4 seconds open the page once, at 1.0.
    CancelCalls(); // a second tap opens no second page
    After(0.6f,
          [this]
          {
              Device::OpenAddress(Device::Setting("storePage"));
              Remember();
              object.Hide();
          });
}

void RateUsPopUpHandler::RateUsNeverButtonClick()
{
    Remember();
    HideRateUsCanvas();
}

void RateUsPopUpHandler::HideRateUsCanvas()
{
    SoundManager::instance->PlayButtonSound(0);
    object.Hide();
}

void RateUsPopUpHandler::Remember()
{
    // Set by rating and by refusing alike, and saved at once so that it holds after a restart.
    GameManager::instance->gameData.isRateUs = true;
    GameManager::instance->SaveGameData();
}

SCENE_TYPE(RateUsPopUpHandler)
} // namespace Bazzaro
