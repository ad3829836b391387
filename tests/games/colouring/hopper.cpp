#include "games/colouring/food-hopper-play.h"
#include "games/colouring/player.h"
#include "round.h"

TEST(FoodHopper, LeadsUpWithAQuickDrawingOnTheWay)
{
    ColouringPlayer child;
    child.ColoursCharacter("Cupcake");
    child.Taps("GameButton");
    child.WaitsForScene("FoodHopper");
    child.HopsUp();

    int open = child.Count("DrawIcon");
    child.Taps("QuickDrawItem");
    child.WaitsForScene("DrawingScene");
    while (ActiveScene() == "DrawingScene" && child.Sees("Dot"))
    {
        child.ColoursPart();
        child.Waits(2.8f);
    }
    child.WaitsForScene("FoodHopper");
    EXPECT_LT(child.Count("DrawIcon"), open);

    child.HopsToTheGoal();
    child.Taps("ExitButton");
    child.WaitsForScene("MainMenu");
    EXPECT_TRUE(child.IsColoured("Cupcake"));
    EXPECT_FALSE(child.IsColoured("Strawberry")) << "a quick drawing was kept";
}

TEST(FoodHopper, AnUnfinishedQuickDrawingCanBeBegunAgain)
{
    ColouringPlayer child;
    UICallback::OnGameModeRequested();
    child.WaitsForScene("FoodHopper");
    child.HopsUp();
    int open = child.Count("DrawIcon");
    for (int time = 0; time < 2; ++time)
    {
        child.Taps("QuickDrawItem");
        child.WaitsForScene("DrawingScene");
        child.PressesBack();
        child.WaitsForScene("FoodHopper");
        EXPECT_EQ(child.Count("DrawIcon"), open);
    }
    child.PressesBack();
    child.WaitsForScene("MainMenu");
}
