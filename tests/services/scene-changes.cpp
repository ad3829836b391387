/*
 * Asks the game manager for scene changes and checks, through what a player would see, how they
 * go. The fixture opens Playground in a Child for each of its tests; requests then go straight to
 * the manager, and the child lets the frames pass that carry them out. Expectations ahead of a
 * wait therefore concern what holds as soon as the request is made, and those after it the
 * finished change. The frame rate test makes its own Child, because its setting has to be in place
 * before the child starts.
 */
#include "child.h"
#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "stage/device.h"
#include "stage/drawing.h"
#include "stage/pointer.h"
#include "stage/scene.h"

#include <gtest/gtest.h>
#include <set>

using namespace Pomerix::GameUtilities;

namespace
{
GameManager& Root() { return *GameManager::instance; }

class SceneChanges : public testing::Test
{
protected:
    Child child{"Playground"};
};
} // namespace

TEST_F(SceneChanges, HappenBehindTheLoadingScreen)
{
    SetTimeScale(0); // as a game does while it explains something
    Root().LoadScene("Garden", false);
    Root().LoadScene("Playground", false); // a second tap
    EXPECT_TRUE(child.Sees("LoadingScreen"));
    EXPECT_EQ(TimeScale(), 1);
    // LoadScene has put the scale back to 1; at 0 again, the change must still come to its end, so
    // it can't depend on scaled time.
    SetTimeScale(0); // the game behind it explains something else

    child.Waits(0.5f);
    EXPECT_TRUE(child.Sees("LoadingScreen") && child.Sees("Ball"));
    // Ball is still there behind the loading screen, but a widget must lie over it, or taps would
    // reach the old game.
    EXPECT_TRUE(Pointer::IsOverWidget(MiddleOnScreen(*child.Finds<Object>("Ball")))) << "out of reach";
    child.WaitsFor(
        "the garden", [&] { return child.Sees("Tree") && !child.Sees("LoadingScreen"); }, 1);
    // Time enough for the second request to show itself, had it been put in a queue.
    child.Waits(2);
    EXPECT_EQ(ActiveScene(), "Garden") << "the second tap is lost, not kept for later";
}

TEST_F(SceneChanges, ShowOnePictureAtATime)
{
    std::set<std::string> seen;
    for (int time = 0; time < 30; ++time)
    {
        Root().loadingCanvas->Show();
        ASSERT_TRUE(child.Sees("LoadingCamera"));
        auto pictures = Root().loadingCanvas->Child("Pictures")->Children();
        // All pictures are children of one object, so only the visible ones tell what is shown;
        // exactly one must remain.
        std::erase_if(pictures, [](const Ref<Object>& picture) { return !picture->IsVisible(); });
        ASSERT_EQ(pictures.size(), 1u);
        seen.insert(pictures.front()->Name());
        Root().loadingCanvas->Hide();
    }
    // Two different names in thirty showings are enough; a choice that never varies would leave
    // one.
    EXPECT_GT(seen.size(), 1u);
}

TEST_F(SceneChanges, StayWhereTheyAreWhenTheSceneIsUnknown)
{
    // Announces the error in advance, since the child makes a test fail over an error it wasn't
    // told to expect.
    child.Expects("Nowhere");
    Root().disableClickOnScreen = true; // by a game that was about to end
    Root().LoadScene("Nowhere", false);
    child.Waits(1);
    EXPECT_TRUE(child.Sees("Ball") && !child.Sees("LoadingScreen"));
    EXPECT_FALSE(Root().disableClickOnScreen);

    child.Expects("Nowhere");
    // This time the loading screen is up before the request, so the failed load has to take it
    // down as well.
    Root().loadingCanvas->Show();
    Root().LoadScene(
        "Nowhere", [] { ADD_FAILURE() << "nothing was loaded"; }, LoadMode::Single);
    EXPECT_TRUE(Root().disableClickOnScreen);
    child.Waits(1);
    EXPECT_FALSE(Root().disableClickOnScreen || Root().stopSceneLoading || child.Sees("LoadingScreen"));
    // A failed load must leave nothing behind that blocks the next one.
    Root().LoadScene("Garden", false);
    child.WaitsFor("the garden", [&] { return child.Sees("Tree"); });
}

TEST_F(SceneChanges, CanAddASceneAndTakeItAwayAgain)
{
    int loaded = 0, unloaded = 0;
    for (int tap = 0; tap < 2; ++tap)
        Root().LoadScene(
            "Garden", [&] { ++loaded; }, LoadMode::Additive);
    child.Waits(1);
    EXPECT_EQ(loaded, 1);
    // The added scene becomes the active one while Playground stays loaded, which is why
    // UnloadCurrentScene below removes Garden.
    EXPECT_EQ(ActiveScene(), "Garden");
    EXPECT_TRUE(child.Sees("Tree") && child.Sees("Ball"));

    Root().UnloadCurrentScene([&] { ++unloaded; });
    child.Waits(0.1f);
    EXPECT_EQ(unloaded, 1);
    EXPECT_TRUE(!child.Sees("Tree") && child.Sees("Ball"));
}

TEST_F(SceneChanges, TakeNothingAlongFromAGameThatGoesOnMeanwhile)
{
    struct Banner : Thing
    {
        Banner()
        {
            CommonCallbacks::OnBannerAdsRequested.Add(this, [this] { isShown = true; });
            CommonCallbacks::OnBannerAdsHidden.Add(this, [this] { isShown = false; });
        }
        bool isShown = false;
    } banner;
    Root().LoadScene("Garden", false);
    child.Waits(0.3f);
    // Comes from the old game in the middle of the change; neither this banner nor the additive
    // load after it may reach Garden.
    CommonCallbacks::RaiseBannerAdsRequest();
    Root().LoadScene("Playground", {}, LoadMode::Additive);
    child.Waits(2);
    EXPECT_EQ(LoadedScenes(), std::vector<std::string>{"Garden"});
    EXPECT_FALSE(banner.isShown);
}

TEST_F(SceneChanges, LeaveOneRootAlone)
{
    Root().gameData.language = 3;
    Ref<GameManager> first = GameManager::instance;
    // A second manager that registered itself and then gave way would show here as a listener too
    // many.
    size_t listeners = CommonCallbacks::OnBannerAdsHidden.Count();
    child.Opens("0_Start");
    EXPECT_EQ(GameManager::instance, first);
    EXPECT_EQ(FindAll<GameManager>(true).size(), 1u);
    EXPECT_EQ(Root().gameData.language, 3);
    EXPECT_EQ(CommonCallbacks::OnBannerAdsHidden.Count(), listeners);
}

TEST(FrameRate, IsShownInEveryScene)
{
    Device::SetSetting("showFrameRate", "true");
    Child child("Playground");
    Device::SetSetting("showFrameRate", {});
    Root().LoadScene("Garden", false);
    child.WaitsFor("the garden", [&] { return ActiveScene() == "Garden"; });
    child.Waits(2);
    // Skips the five characters before the number; 59 to 61 pass.
    EXPECT_NEAR(std::stoi(child.Finds<Label>("Rate")->text.substr(5)), 60, 1);
}
