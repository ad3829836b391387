/*
 * Plays the hopping game that is reached from a coloured character: up the cakes, into quick
 * drawings and back, and on to the goal. Progress is seen by the player's height and by how many
 * icons and treats are left. Those counts are compared with ones taken earlier in the same test,
 * so the order of the steps matters.
 */
#include "games/colouring/food-hopper-play.h"
#include "games/colouring/player.h"
#include "round.h"

TEST_P(Round, LeadsUpWithAQuickDrawingOnTheWay)
{
    ColouringPlayer child(screen);
    child.ColoursCharacter("Cupcake");
    child.Taps("DrawableCharacter");
    child.WaitsFor("the hand on the play button", [&] { return child.Finds<Picture>("GameButton/TapHand")->IsOn(); });
    child.Taps("GameButton");
    child.WaitsForScene("FoodHopper");
    child.HopsUp();

    // One icon less afterwards shows that the finished drawing is no longer offered.
    int open = child.Count("DrawIcon");
    child.QuicklyColours("QuickDrawItem");
    EXPECT_LT(child.Count("DrawIcon"), open);

    child.HopsToTheGoal();
    child.WaitsFor("the hand on the tick", [&] { return child.Finds<Picture>("ExitButton/TapHand")->IsOn(); });
    child.Taps("ExitButton");
    child.WaitsForScene("MainMenu");
    EXPECT_TRUE(child.IsColoured("Cupcake"));
    EXPECT_FALSE(child.IsColoured("Strawberry")) << "a quick drawing was kept";
}

TEST(FoodHopper, AnUnfinishedQuickDrawingCanBeBegunAgain)
{
    ColouringPlayer child;
    child.Plays();
    child.HopsUp();
    int open = child.Count("DrawIcon");
    // Going back leaves the drawing open, and the second time shows that it can really be entered
    // again.
    for (int time = 0; time < 2; ++time)
    {
        child.Taps("QuickDrawItem");
        child.WaitsForScene("DrawingScene");
        child.PressesBack();
        child.WaitsForScene("FoodHopper");
        EXPECT_EQ(child.Count("DrawIcon"), open);
        child.WaitsFor("the hand on the next cake", [] { return Common::Hint::IsSeen(); });
    }
    child.PressesBack();
    child.WaitsForScene("MainMenu");
}

TEST(FoodHopper, APhotoOfAFriendWaitsForItsAnswer)
{
    ColouringPlayer child;
    child.Plays();
    child.HopsUp();
    // Read before the scene changes, while the item is at hand; it tells how many parts have to be
    // coloured before the photo.
    const size_t parts = child.Finds<QuickDrawItem>("QuickDrawItem")->GetCharacter()->figure.Original().Parts().size();
    child.Taps("QuickDrawItem");
    child.WaitsForScene("DrawingScene");
    for (size_t part = 0; part < parts; ++part)
        child.ColoursPart();
    child.Taps("CameraBtn");
    // Long enough to show that the photo does not go away by itself; only the button leads back.
    child.Waits(8);
    child.Taps("SaveButton");
    child.WaitsForScene("FoodHopper");
}

TEST(FoodHopper, HopsWithEachTapWhereverItFalls)
{
    ColouringPlayer child;
    child.Plays();
    Ref<Object> player = child.Finds<Object>("Player");
    for (Vec2 aside : {Vec2(-4, 2), Vec2(5, -1), Vec2(0, 1)})
    {
        Vec2 before = player->Position();
        child.TapsAt(before + aside);
        child.TapsAt(before + aside); // during the hop
        child.Waits(1.2f);
        // One hop rises by about 2.8. If the second tap counted as well, it would be about 5.6.
        EXPECT_NEAR(player->Position().y, before.y + 2.8f, 0.3f);
    }
    Vec2 before = player->Position();
    child.Taps("BackButton");
    // A tap on the button must not also count as a tap for hopping.
    EXPECT_EQ(Vec2(player->Position()), before);
}

TEST(FoodHopper, TreatsAreEatenOrFall)
{
    ColouringPlayer child;
    child.Plays();
    child.HopsUp();
    Vec2 cake = child.Finds<Object>("Player")->Position();
    const Vec2 treat = child.Finds<Object>("Treat")->Position();
    // A slip of 0.1 is still a tap and not a drag, so the character hops.
    child.Swipes(treat, treat + Vec2(0.1f, 0), 0.1f); // a tap that slips
    child.Waits(1);
    EXPECT_GT(child.Finds<Object>("Player")->Position().y, cake.y + 2) << "it lies on the next cake";
    cake = child.Finds<Object>("Player")->Position();
    // Counted anew after the hop. From here on a treat goes by a tap, one by being dragged to the
    // character and one by being dropped aside, which makes one, two and three less.
    int treats = child.Count("Treat");
    child.Taps("Treat");
    child.Waits(1);
    EXPECT_EQ(Vec2(child.Finds<Object>("Player")->Position()), cake) << "it lies beside the character";
    EXPECT_EQ(child.Count("Treat"), treats - 1);
    EXPECT_TRUE(child.Finds<Animation>("Cupcake")->IsPlaying("Dance")) << "it tastes good";
    child.HopsUp();
    child.HopsUp();
    child.HopsUp();
    child.Drags("Treat", "Player");
    child.Waits(1);
    EXPECT_EQ(child.Count("Treat"), treats - 2);
    child.HopsUp();
    child.HopsUp();
    child.DragsTo("Treat", child.Finds<Object>("Player")->Position() + Vec3(4, 2, 0));
    child.Waits(2);
    EXPECT_EQ(child.Count("Treat"), treats - 3);
    child.HopsToTheGoal();
}
