/*
 * Walks through the menu: its books and pages, the hand that points to a character, the settings
 * behind their sum, the links to other apps and the curtain between scenes. Several tests touch
 * while something is still moving, since such touches must not turn a page or open a book.
 */
#include "games/colouring/player.h"
#include "games/colouring/settings.h"
#include "round.h"
#include "stage/scene.h"

TEST_P(Round, OpensABookAndTheOldOneAgain)
{
    ColouringPlayer child(screen);
    EXPECT_FALSE(child.Sees("OldBook"));
    child.Taps("SpookyBook");
    EXPECT_TRUE(child.Sees("Ghost")) << "a book opens at once";
    EXPECT_FALSE(child.Sees("SpookyBook")) << "it lies open";
    child.Taps("Bat");
    child.WaitsForScene("DrawingScene");
    child.PressesBack();
    child.WaitsForScene("MainMenu");
    EXPECT_TRUE(child.Sees("Ghost")) << "an open book survives a drawing";
    child.Taps("OldBook");
    child.WaitsFor("the first page of the wheel", [&] { return child.Sees("Cupcake"); });
    child.Waits(2);
    child.TurnsWheel();
}

TEST(ColouringMenu, TheCurtainOnlyOpensAfterTheSplash)
{
    Child child("CharacterColouring");
    Ref<Animation> curtain = child.Finds<Animation>("Curtain");
    child.WaitsFor("the menu", [&] { return !curtain->IsPlaying("Splash"); });
    EXPECT_TRUE(curtain->IsPlaying("Open"));
    child.WaitsFor("the characters", [&] { return child.Sees("Cupcake"); });
}

TEST(ColouringMenu, TheHandShowsSomebodyWhoIsPaperStill)
{
    ColouringPlayer child;
    Ref<Object> hand = child.Finds<Object>("MainMenu/Hand");
    // Only the distance to the side counts, as the hand may hover above or below the character.
    auto isOn = [&](const std::string& character)
    { return std::abs(hand->Position().x - child.Finds<Object>(character)->Position().x) < 2; };
    child.Waits(3);
    EXPECT_TRUE(isOn("Icecream")) << "in the middle";
    child.ColoursCharacter("Icecream");
    child.PressesBack();
    child.WaitsForScene("MainMenu");
    // Icecream is coloured now, so the hand has to look for somebody else.
    child.Waits(1);
    EXPECT_FALSE(isOn("Icecream"));
    child.TapsAt({2, -4.5f});
    child.Waits(1);
    EXPECT_FALSE(hand->IsVisible()) << "the page changes";
    // The book must still be there afterwards: a tap that comes during the change of pages is not
    // saved up for later.
    child.TapsAt({3.8f, -4.2f}); // on the book of ghosts
    child.Waits(4);
    EXPECT_TRUE(child.Sees("SpookyBook")) << "one page after the other";
}

TEST(ColouringMenu, SettingsAreForGrownUps)
{
    ColouringPlayer child;
    child.Taps("SettingsButton");
    child.Waits(0.5f);
    EXPECT_FALSE(child.Sees("DoorButton"));
    std::string sum = child.Finds<Label>("Equation")->text;
    // For "7+8" the first number ends at the plus sign and the second begins after it; their sum,
    // 15, is tapped as 1 and then 5.
    for (char digit : std::to_string(std::stoi(sum) + std::stoi(sum.substr(sum.find('+') + 1))))
        child.Taps(digit == '0' ? "Number0" : std::string("Number") + digit);
    child.Waits(0.5f);
    child.Taps("MusicOn");
    EXPECT_TRUE(child.Sees("MusicOff"));
    EXPECT_FALSE(child.Sees("MoreGames")) << "there are none";
    child.Taps("DoorButton");
    child.Waits(0.5f);
    // The game stands still while it asks whether to leave, and staying sets it going again.
    EXPECT_EQ(TimeScale(), 0);
    child.Taps("Stay");
    EXPECT_EQ(TimeScale(), 1);
    child.Taps("DoorButton");
    child.Taps("Leave");
    EXPECT_TRUE(child.hasQuit);
}

TEST(ColouringMenu, OtherAppsOpenWithATagOfThisGame)
{
    GameAppListSO& apps = *DataAssetNamed("menus/our-apps").As<GameAppListSO>();
    // The list belongs to a shared asset, so the real one is kept and put back at the end;
    // otherwise later tests would find this single app in it.
    auto before = std::exchange(apps.gameAppData, {{Sprite::Named("common/heart"), "https://example.org/app?id=1"}});
    ColouringPlayer child;
    UICallback::OnSettingsViewRequested();
    child.Waits(0.5f);
    child.Taps("AppButton");
    // The link that is opened is the one from the list with the tag of this game appended.
    EXPECT_EQ(child.links, std::vector<std::string>{"https://example.org/app?id=1" +
                                                    std::string(GameAppController::UTM_SOURCE_HOME)});
    apps.gameAppData = before;
}

TEST(ColouringMenu, AClosingCurtainKeepsFingersOffThePageBehind)
{
    ColouringPlayer child;
    child.Waits(1);
    child.Taps("Icecream");
    // The curtain is closing already after the tap on the character. If the wheel still turned,
    // the menu would come back on another page and the last step would start from there.
    child.TapsAt({1.5f, -4.5f}); // the wheel
    child.WaitsForScene("DrawingScene");
    child.PressesBack();
    child.WaitsForScene("MainMenu");
    child.Waits(2);
    child.TurnsWheel(); // to the next page, not past it
}
