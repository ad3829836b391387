// The ways back, the gate for grown-ups and the question for stars.
#include "grown-up.h"
#include "menus/double-tap-to-back.h"
#include "menus/rate-us.h"
#include "menus/submenu.h"
#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "stage/device.h"
#include "stage/scene.h"
#include "toolkit/rounds/rounds.h"

#include <gtest/gtest.h>

using Pomerix::GameUtilities::CommonCallbacks;
using Pomerix::GameUtilities::GameManager;
using RateUsByOrvane::RateUsSpawner;

namespace
{
// A child with an empty web counts as offline. One entry is enough to be online, and nothing here
// depends on its address.
const std::map<std::string, std::string> online = {{"https://somewhere.test", ""}};

// How often something was asked for on the hub.
struct Counter : Thing
{
    // Listens from its creation on, so it has to be made before the step whose requests it should
    // count. The count is public so that a test can start it anew.
    explicit Counter(Event<>& event)
    {
        event.Add(this, [this] { ++count; });
    }
    int count = 0;
};
} // namespace

TEST(BackKey, ClosesTheNewestWindowThenAsksWhetherToLeave)
{
    // This counter outlives the scenes and tests of the program. It is set to zero before the
    // child opens the menu, so that the welcome appears as on a first visit.
    GameManager::gameLoadTimes = 0;
    Child child("1_Mainmenu", {.web = online});
    child.Waits(0.5f);
    child.PressesBack();
    EXPECT_FALSE(child.Sees("Welcome"));

    child.Taps("SettingsButton");
    child.Waits(0.5f);
    PassesTheGate(child);
    // Opened on top of the settings, so the back key has two windows to choose from and must take
    // the newer one. The list of languages repeats this with a window that the settings open
    // themselves.
    RateUsSpawner::LoadRateUsPopUp(true, {});
    child.PressesBack();
    EXPECT_FALSE(child.Sees("RateUsPopUp"));
    EXPECT_TRUE(child.Sees("Settings"));
    child.Taps("Language");
    EXPECT_TRUE(child.Sees("Languages"));
    child.PressesBack();
    EXPECT_FALSE(child.Sees("Languages"));
    EXPECT_TRUE(child.Sees("Settings"));
    child.PressesBack();
    EXPECT_FALSE(child.Sees("Settings"));

    // With no window left, the key asks whether to leave. Pressed again it takes the question back
    // and doesn't count as a yes; "Leave" has to be tapped for that.
    child.PressesBack();
    EXPECT_TRUE(child.Sees("Quit"));
    child.PressesBack();
    EXPECT_FALSE(child.Sees("Quit"));
    EXPECT_FALSE(child.hasQuit);
    child.PressesBack();
    child.Waits(0.5f);
    child.Taps("Leave");
    child.Waits(0.1f);
    EXPECT_TRUE(child.hasQuit);
}

TEST(BackKey, LeadsOutOfTheLastWipeWithoutANewRound)
{
    Child child("PopCorn");
    child.Waits(1);
    // The chooser itself then asks for no advertisement on arrival, so any that is counted comes
    // from a round that began after the child had left.
    Yumvale::Submenu::showAdValue = false;
    Counter advertisements(CommonCallbacks::OnInterstitialAdsRequested);
    // Starts the change to another round. The back key is pressed half a second later, in the
    // midst of it, when two ways on compete.
    Common::NextRound();
    child.Waits(0.5f);
    child.PressesBack();
    child.WaitsFor("the village", [] { return ActiveScene() == "2_Submenu"; });
    child.Waits(0.1f);
    EXPECT_EQ(advertisements.count, 0) << "the game has begun once more behind the loading screen";
}

TEST(Welcome, LeadsOnWithoutReading)
{
    GameManager::gameLoadTimes = 0;
    Child child("1_Mainmenu");
    auto showsHand = [&] { return child.Finds<Picture>("TapHand")->IsOn(); };
    // Asked right after the start, before any time has passed; the wait below then needs the hand
    // to appear by itself.
    EXPECT_FALSE(showsHand()) << "quick fingers may know it already";
    child.WaitsFor("the hand", showsHand);
    // A tap on the food behind the text is enough to go on, without the start button.
    child.Taps("Food2");
    child.WaitsFor("the chooser", [] { return ActiveScene() == "2_Submenu"; });
}

TEST(Welcome, ATapOnItsTextLeadsOn)
{
    GameManager::gameLoadTimes = 0;
    Child child("1_Mainmenu");
    child.Waits(1);
    // Stops here if there is no welcome, since the wait at the end would then succeed without the
    // tap having done anything.
    ASSERT_TRUE(child.Sees("Welcome"));
    child.Taps("Welcome/Panel/Text");
    child.WaitsFor("the menu", [&] { return !child.Sees("Welcome"); });
}

// The second tap comes 3.4 seconds after the first, too late to leave, so it counts as a first
// one. The third follows it after 2.7 seconds and leaves. This also shows that a late tap starts
// the time anew.
TEST(HomeButton, LeavesAtTheSecondTapWithinThreeSeconds)
{
    Child child("2_Submenu");
    // Set to true beforehand, so that the silence after the home button has to come from the
    // button. The second opening shows that the silence lasts for one visit.
    Yumvale::Submenu::showAdValue = true;
    Counter advertisements(CommonCallbacks::OnInterstitialAdsRequested);

    child.Taps("BackButton");
    child.Waits(3.4f);
    child.Taps("BackButton");
    child.Waits(2.7f);
    EXPECT_EQ(ActiveScene(), "2_Submenu");
    child.Taps("BackButton");
    child.WaitsFor("the menu", [] { return ActiveScene() == "1_Mainmenu"; });

    child.Opens("2_Submenu"); // straight after the home button: without an advertisement
    child.Waits(0.1f);
    EXPECT_EQ(advertisements.count, 0);
    child.Opens("2_Submenu");
    child.Waits(0.1f);
    EXPECT_EQ(advertisements.count, 1);
}

TEST(Gate, OpensForTheRightSumOnly)
{
    GameManager::gameLoadTimes = 0;
    Child child("1_Mainmenu");
    child.Waits(0.5f);
    child.Taps("Start");
    auto typed = [&] { return child.Finds<Label>("Input")->text; };

    // The sums change from round to round, so twelve of them are tried to meet both lengths of
    // answer.
    for (int round = 0; round < 12; ++round) // sums of one digit and of two
    {
        child.Taps("SettingsButton");
        child.Waits(0.5f);
        int sum = SumOfTheGate(child);
        // The wrong answer keeps the length of the right one, so that it is judged at its last
        // digit: 12 gives 13, but 9 gives 8, since 10 would have a digit more.
        TypesAtTheGate(child, sum == 18 ? 17 : sum == 9 ? 8 : sum + 1);
        // The digits stay for a moment after a wrong answer, and must be gone 0.3 seconds later.
        EXPECT_FALSE(typed().empty()) << "the wrong answer is shaken first";
        child.Waits(0.3f);
        EXPECT_EQ(typed(), "");
        EXPECT_FALSE(child.Sees("Settings"));
        // A single 1 is half of a two-digit answer. If it were kept, the right sum typed after
        // reopening would come out wrong. With a sum of one digit it would be a whole answer, so
        // it is left out.
        if (sum > 9) // half an answer is forgotten when the gate closes
            child.Taps("Number1");
        child.Taps("KeyPanel/Panel/Close");
        EXPECT_FALSE(child.Sees("Settings"));

        child.Taps("SettingsButton");
        child.Waits(0.5f);
        PassesTheGate(child);
        EXPECT_TRUE(child.Sees("Settings"));
        // Closes the settings, so the next round finds their button free again.
        child.PressesBack();
    }
}

// Goes through the answers one after the other, with the stored preferences carried along. Two
// questions are told apart, the one as at home and the other one, and each remembers by itself
// that it was answered.
TEST(Stars, LeadToTheStoreOrAreRememberedForEver)
{
    Device::SetSetting("storePage", "https://store.test");
    Device::SetSetting("feedbackMail", "cooks@kitchen.test");
    Child child("2_Submenu", {.web = online});
    Counter reviews(CommonCallbacks::OnIngameReviewRequested);
    // Asks in the midst of a game, where nothing may appear, then goes to the chooser, where the
    // question must come up if it is still due. Returns how many windows are there, so 0 means
    // that an earlier answer is remembered.
    auto asks = [&](bool asAtHome)
    {
        child.Opens("Playground");
        RateUsSpawner::LoadRateUsPopUp(asAtHome, {});
        EXPECT_FALSE(child.Sees("RateUsPopUp")) << "no game is interrupted";
        child.Opens("2_Submenu");
        child.Waits(0.5f);
        return child.Count("RateUsPopUp");
    };
    // Waits after sending, since a high rating opens the gate, which needs its time before it can
    // be answered.
    auto gives = [&](const std::string& star)
    {
        child.Taps(star);
        child.Taps("Send");
        child.Waits(0.5f);
    };

    EXPECT_EQ(asks(true), 1);
    child.Taps("Send"); // pale before a star is chosen
    EXPECT_TRUE(child.Sees("RateUsPopUp"));
    gives("Star5");
    EXPECT_TRUE(child.links.empty()) << "a child alone must not get there";
    PassesTheGate(child);
    EXPECT_EQ(child.links, std::vector<std::string>{"https://store.test"});
    // Five stars settle the question as at home; the next line shows that the other one is still
    // open.
    EXPECT_EQ(asks(true), 0);

    EXPECT_EQ(asks(false), 1);
    gives("Star4");
    // Here a high rating asks for a review inside the app in place of a store page, and again not
    // before the gate is passed.
    EXPECT_EQ(reviews.count, 0);
    PassesTheGate(child);
    EXPECT_EQ(reviews.count, 1);
    EXPECT_EQ(asks(false), 0);

    // Makes the first question due again, to answer it with few stars. Such a rating leads
    // nowhere: no gate is passed and the number of links stays at one.
    Device::SetPreference("HomeRatingShow", 0);
    EXPECT_EQ(asks(true), 1);
    gives("Star3");
    // Both questions would be due again by their own preferences, but the low rating silences them
    // together. Setting "UserRating" back below brings the question up again, which shows where
    // that is kept.
    Device::SetPreference("NativeRatingShow", 0);
    EXPECT_EQ(asks(true) + asks(false), 0);
    EXPECT_EQ(child.links.size(), 1u);

    Device::SetPreference("UserRating", 0);
    EXPECT_EQ(asks(true), 1);
    child.Taps("WriteToUs");
    child.Waits(0.5f);
    PassesTheGate(child);
    // The link is compared as a whole, because the spaces of subject and text have to be encoded.
    // Writing is no rating, so the window stays open.
    EXPECT_EQ(child.links.back(),
              "mailto:cooks@kitchen.test?subject=Yumvale%20Kitchen&body=Write%20your%20feedback%20here...");
    EXPECT_TRUE(child.Sees("RateUsPopUp"));
    Device::SetSetting("storePage", {});
    Device::SetSetting("feedbackMail", {});
}

TEST(MainMenu, AsksAFavourFromTheSecondVisitOn)
{
    GameManager::gameLoadTimes = 0;
    Child child("1_Mainmenu", {.web = online});
    Counter promotions(CommonCallbacks::OnInhouseAdsRequested);
    int stars = 0;
    // Opens the menu several times and counts what each visit asks for. Both counts start anew, so
    // the checks after a call speak of that call alone.
    auto visits = [&](int times)
    {
        promotions.count = stars = 0;
        for (int i = 0; i < times; ++i)
        {
            child.Opens("1_Mainmenu");
            child.Waits(0.1f);
            stars += child.Count("RateUsPopUp");
        }
    };
    child.Waits(0.1f);
    EXPECT_TRUE(child.Sees("Welcome"));
    // On the first visit the welcome is enough; neither favour is asked for beside it.
    EXPECT_EQ(child.Count("RateUsPopUp") + promotions.count, 0);

    visits(20);
    EXPECT_FALSE(child.Sees("Welcome"));
    // Each visit asks for exactly one favour, a promotion or stars. Which one can vary, so the
    // next two checks demand no more than that both come up several times in 20.
    EXPECT_EQ(promotions.count + stars, 20);
    EXPECT_GT(promotions.count, 3);
    EXPECT_GT(stars, 3);

    // Once the promotion has been followed, its share of the visits goes to the stars: 10 of 10.
    GameManager::instance->gameData.isInHouseAdClicked = true;
    visits(10);
    EXPECT_EQ(stars, 10);
    GameManager::instance->gameData.isRateUs = true; // "don't ask again", said in the village
    visits(10);
    EXPECT_EQ(stars, 0);
    // Allows the question again, as the refusal set above would keep the window from appearing.
    GameManager::instance->gameData.isRateUs = false;
    RateUsSpawner::LoadRateUsPopUp(true, {});
    EXPECT_EQ(child.Count("RateUsPopUp"), 1) << "one question at a time";
    EXPECT_FALSE(child.Sees("WriteToUs")) << "there is no address for it yet";
}

TEST(Parents, FindAPageBehindEachButton)
{
    GameManager::gameLoadTimes = 0;
    Child child("1_Mainmenu");
    auto leadsToAPage = [&](const std::string& button)
    {
        SCOPED_TRACE(button);
        child.Taps(button);
        child.Waits(0.5f);
        if (child.Sees("Equation"))
            PassesTheGate(child);
        if (child.Sees("Rate"))
            child.Taps("Rate");
        child.Waits(1);
        ASSERT_EQ(child.links.size(), 1u);
        std::string page = child.links[0].substr(child.links[0].find("://") + 3);
        EXPECT_TRUE(std::filesystem::is_regular_file(page)) << page;
        // Emptied after each button, so the next one is again measured by a single link.
        child.links.clear();
    };
    child.Waits(0.5f);
    child.Taps("Start");
    for (const char* button : {"RateButton", "ShareButton", "VideoButton"})
        leadsToAPage(button);
    child.Taps("SettingsButton");
    child.Waits(0.5f);
    PassesTheGate(child);
    child.Waits(0.5f);
    leadsToAPage("Privacy");

    // The chooser has buttons of its own, which must lead to a page in the same way.
    child.Opens("2_Submenu");
    for (const char* button : {"MoreApps", "RateButton"})
        leadsToAPage(button);
}

TEST(PlainQuestion, LeadsToTheStoreOrNeverComesAgain)
{
    Device::SetSetting("storePage", "https://store.test");
    Child child("2_Submenu");
    for (const char* answer : {"Rate", "Never"})
    {
        // Both answers set this flag for good, so it is cleared before each, or the second
        // question would not be asked.
        GameManager::instance->gameData.isRateUs = false;
        child.Taps("RateButton");
        child.Waits(0.5f);
        PassesTheGate(child);
        child.Waits(0.5f);
        child.Taps(answer);
        if (child.Sees(answer)) // the store takes a moment
            child.Taps(answer);
        child.Waits(0.7f);
        EXPECT_TRUE(GameManager::instance->gameData.isRateUs);
        EXPECT_FALSE(child.Sees("RateUsPanel"));
    }
    // One link for both passes: the answer "Never" opens nothing, and a second tap on "Rate"
    // doesn't open the store twice.
    EXPECT_EQ(child.links, std::vector<std::string>{"https://store.test"});
    Device::SetSetting("storePage", {});
}

TEST(Promotion, OpensTheStoreForGrownUpsOnly)
{
    GameManager::gameLoadTimes = 0;
    Child child("1_Mainmenu");
    child.Waits(0.5f);
    child.Taps("Start");
    // The promotion is filled in and shown by hand, so the test needs no server for it.
    GameManager::instance->gameData.inHouseAdURL = "https://cake.test";
    GameManager::instance->object.Child("InHouseAds")->Show();
    child.Waits(0.5f);
    child.Taps("InHouseAds/Panel/Picture");
    child.Waits(0.5f);
    // The tap on the picture has to stop at the gate. After the right sum the store opens once and
    // the promotion closes.
    EXPECT_TRUE(child.links.empty());
    PassesTheGate(child);
    EXPECT_EQ(child.links.size(), 1u);
    EXPECT_FALSE(child.Sees("InHouseAds"));
}
