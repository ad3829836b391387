// The five stars that ask how the app is liked.
#pragma once

#include "stage/component.h"

class Button;
class Picture;

namespace RateUsByOrvane
{
// The pop-up itself, made from the template "menus/RateUsPopUp".
class RateUsController : public Component
{
public:
    static constexpr int ratingBound = 4; // so many stars lead to the store
    static constexpr auto USER_RATING_KEY = "UserRating";
    static constexpr auto NATIVE_RATING_KEY = "NativeRatingShow";
    static constexpr auto HOMESCREEN_RATING_KEY = "HomeRatingShow";
    static inline bool isInHomeScreenRating = false; // else at the end of a game

    void ClickOnStar(int ratingNumber); // 0 for the first
    void ClickOnSubmitButton();         // many stars lead to the store, so they need a grown-up
    void ClickOnCrossButton();
    void ClickOnFeedbackButton();

private:
    Ref<Button> submitButton;
    Ref<Object> writeToUs; // where there is an address for it
    std::vector<Ref<Picture>> allStar;
    std::string AndroidAppLink, feedbackSubject; // without them: the store page and the title of the settings
    Color yellowColor{1, 1, 1, 1}, greyColor{0, 0, 0, 30 / 255.f};
    int currentRatingNumber = 0;

    void Created() override;
    void FirstFrame() override;
    void AskGrownUp(void (RateUsController::*then)());
    void GoToTheStore();
    void AskTheStore();
    void WriteMail();

    SCENE(RateUsController,
          FIELDS(submitButton, writeToUs, allStar, AndroidAppLink, feedbackSubject, yellowColor, greyColor),
          CALLS(ClickOnStar, ClickOnSubmitButton, ClickOnCrossButton, ClickOnFeedbackButton))
};

// Shows the pop-up where it may be shown: once answered, it never asks again.
class RateUsSpawner
{
public:
    // What a game asks for waits until the child has left that: no round waits for an answer.
    static void LoadRateUsPopUp(bool isInHomeScreen, Ref<Component> owner);
    static void AskWhatWaits(Ref<Component> owner);
    static void SpawnRateUs(bool isInHomeScreenRating, Ref<Component> owner);

private:
    static void AskIfAllowed(bool isInHomeScreen, Ref<Component> owner);

    static inline std::optional<bool> waiting; // whether as in the home screen
};

// For scenes that ask by their data.
class RateUsManger : public Component
{
public:
    void HomeScreen() { Request(true); }
    void GameComplete() { Request(false); }

private:
    bool isInHomeScreenRating = false;

    void Request(bool isInHomeScreen);

    SCENE(RateUsManger, CALLS(HomeScreen, GameComplete))
};
} // namespace RateUsByOrvane

namespace Bazzaro
{
// A plain question with "rate" and "never ask again".
class RateUsPopUpHandler : public Component
{
public:
    void RateButtonClick();
    void RateUsNeverButtonClick();
    void HideRateUsCanvas();

private:
    void Disabled() override { CancelCalls(); } // whoever closes it after all wants no store
    void Remember();

    SCENE(RateUsPopUpHandler, CALLS(RateButtonClick, RateUsNeverButtonClick, HideRateUsCanvas))
};
} // namespace Bazzaro
