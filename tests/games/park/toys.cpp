/*
 * Tries the toys one by one. What depends on the real park, its chest, stalls and scrolling, opens
 * FoodPark; the rest sets up a few copies in an almost empty scene, where places are known and
 * everything found belongs to the test. Taps and drags go through the child, while Presses,
 * Carries and Lifts keep one finger down over several steps, for toys that work only while they
 * are held.
 */
#include "games/park/balloon.h"
#include "games/park/drag.h"
#include "games/park/painting.h"
#include "games/park/tap-props.h"
#include "park-trial.h"
#include "toolkit/looks/looks.h"

TEST(FoodPark, AToyComesOutOfTheChestAndGoesBackIntoIt)
{
    Child child("FoodPark");
    child.Waits(0.5f);
    // Kept as a place on the screen and turned into one in the park only when something is dragged
    // there.
    Vec2 shelf = MiddleOnScreen(*child.Finds<Object>("Chest"));
    child.Taps("Chest");
    child.Waits(0.5f);
    child.Taps("Label3");
    child.Waits(0.5f);
    // Dragging an entry out of the chest must not scroll the park along with it.
    float eye = Camera::Main()->object.Position().x;
    child.DragsTo("Animals/View/Entries/Entry1", {-2, -3.2f});
    child.Waits(1);
    ASSERT_TRUE(child.Sees("Cat"));
    EXPECT_NEAR(child.Finds<Object>("Cat")->Position().x, -2, 0.5);
    EXPECT_EQ(Camera::Main()->object.Position().x, eye);
    EXPECT_FALSE(child.Sees("Labels")) << "it closes when anything is taken up";

    // Kip goes to the same place as the cat, so that only the difference between friend and toy
    // decides who vanishes.
    child.DragsTo("Kip", Vec2(Camera::Main()->ToWorld(shelf)));
    child.DragsTo("Cat", Vec2(Camera::Main()->ToWorld(shelf)));
    child.Waits(1);
    EXPECT_FALSE(child.Sees("Cat"));
    EXPECT_TRUE(child.Sees("Kip")) << "friends aren't put away";
}

TEST(FoodPark, ACakeFromTheChestDoesntLandInTheMud)
{
    Child child("FoodPark");
    child.Waits(0.5f);
    child.TapsAt({-9, 4}); // no sweep
    Camera::Main()->object.SetPosition(Vec2(52, 0));
    child.Waits(0.1f);
    child.Taps("Chest");
    child.Waits(0.5f);
    child.Taps("Label2");
    child.Waits(0.5f);
    // A tap, not a drag: the cake has to find its own place to land, here with the camera at 52.
    child.Taps("Party/View/Entries/Entry3");
    child.Waits(2);
    EXPECT_TRUE(child.Sees("CakeStrawberry"));
}

TEST_F(Park, FlowersNeedOneWateringAndPlantsStay)
{
    Copy(OriginalNamed("park/FlowerSeed"), Vec3(-2, -3.5f, 0));
    Copy(OriginalNamed("park/PlainSeed"), Vec3(3, -3.5f, 0));
    Entity& can = Put("WateringCan", {6, -2});
    // Takes the can from wherever it stands now, holds it 1.1 to the right of the seed and puts it
    // back. For the seed at -2 the can goes to -0.9, for the one at 3 to 4.1.
    auto waters = [&](float x, float seconds)
    {
        Vec2 from(can.object.Position());
        Presses(1, from);
        Carries(1, from, {x + 1.1f, -1.5f}, 0.2f);
        child.Waits(seconds);
        Carries(1, {x + 1.1f, -1.5f}, {6.5f, -2}, 0.1f);
        Lifts(1);
    };
    // The flower has to come after 0.4 seconds, while the plant is given 2.
    waters(-2, 0.4f);
    EXPECT_TRUE(child.Sees("Flower"));
    waters(3, 2);
    EXPECT_TRUE(child.Sees("Plant"));
    child.Waits(2);
    EXPECT_TRUE(child.Sees("Plant"));
}

TEST_F(Park, ACakeStaysInItsOvenWhoseDoorMustBeOpen)
{
    Copy(OriginalNamed("park/CakeOven"), Vec3(0, -3, 0));
    // A Ref, because it turns false once the apple is destroyed, which is how the test sees that
    // the apple has become a cake.
    Ref<Object> apple = Put("Apple", {5, -3}).object;
    // The oven starts open, so this tap shuts it. Four seconds would be enough to bake, yet the
    // apple must survive them; then it is taken away, the door opened and the same thing tried
    // again.
    child.TapsAt({0, -2.3f});
    child.Waits(0.5f);
    Moves(*apple->Get<Entity>(), {0, -2.3f});
    child.Waits(4);
    ASSERT_TRUE(apple) << "it is shut";
    Moves(*apple->Get<Entity>(), {5, -3});
    child.TapsAt({0, -2.3f});
    child.Waits(0.5f);
    Moves(*apple->Get<Entity>(), {0, -2.3f});
    child.Waits(4);
    EXPECT_FALSE(apple);
    std::vector<Ref<Entity>> cakes = FindAll<Entity>();
    ASSERT_EQ(cakes.size(), 1u);
    EXPECT_TRUE(cakes[0]->dropRef);
    // Shuts the door with a tap 0.7 beside the place where the apple went in, and the cake must go
    // out of sight with it.
    child.TapsAt({0.7f, -2.9f});
    child.Waits(1.2f);
    EXPECT_FALSE(cakes[0]->object.IsVisible());
}

TEST_F(Park, NobodyStandsWhereADoorShuts)
{
    for (auto [kind, toy] : {std::pair("Fridge", "Plate"), {"CakeOven", "Apple"}}) // which becomes a cake
    {
        Object& box = Copy(OriginalNamed(std::string("park/") + kind), Vec3(0, -3, 0));
        Entity &kip = Put("Kip", {5, -3}), &ball = Put("Ball", {-5, -3});
        Put(toy, {3, -4}).LetGoAt({0, -2.3f});
        child.Waits(4.5f);
        Ref<Entity> inside = box.GetInChildren<Entity>();
        ASSERT_TRUE(inside) << kind;
        ball.ConnectObject(kip);
        for (Entity* one : {&ball, &kip}) // with somebody on it, and alone
        {
            one->LetGoAt(Vec2(inside->object.Position()));
            child.Waits(1);
            // Bottom serves both rounds: first it is whoever carries the pair, then Kip himself.
            // Neither may have found a place in the box.
            EXPECT_FALSE(kip.Bottom().dropRef) << kind;
        }
        // The next box stands at the same place and must start empty, without the things of this
        // round.
        Destroy(box);
        for (const Ref<Entity>& item : FindAll<Entity>())
            Destroy(item->object);
    }
}

TEST(FoodPark, ABalloonOnItsStandBurstsAtTheFirstTap)
{
    Child child("FoodPark");
    child.WaitsFor("a balloon", [&] { return bool(child.Finds<Balloon>("Balloon")); });
    child.Waits(1);
    child.TapsAt(Vec2(child.Finds<Balloon>("Balloon")->object.Position()));
    child.Waits(0.1f);
    EXPECT_FALSE(child.Finds<Balloon>("Balloon"));
}

TEST(FoodPark, ACoinCallsAFriendOnEveryScreen)
{
    // Counts how many of the six friends are in view at this moment.
    auto friendsInView = [](const Child& child)
    {
        int count = 0;
        for (const char* somebody : {"Kip", "Nolla", "Oru", "Taz", "Tobble", "Zib"})
            count += Camera::Main()->View().Contains(Vec2(child.Finds<Object>(somebody)->Position()));
        return count;
    };
    for (float aspect : {4 / 3.f, 16 / 9.f, 20 / 9.f})
    {
        Child child("FoodPark", {.aspect = aspect});
        child.TapsAt({-9, 4}); // no sweep
        CopyShown(OriginalNamed("park/CoinSmall")).Get<Entity>()->LetGoAt({-6, -3.5f});
        child.Waits(1);
        // A wider screen shows more of the park and perhaps more friends, so the test asks for one
        // more than before and not for a fixed number.
        int before = friendsInView(child);
        child.DragsTo("CoinSmall", {-9, -1.6f});
        child.Waits(0.5f);
        EXPECT_TRUE(child.Finds<Object>("Telephone")->Child("Light")->IsShown()) << aspect;
        child.Waits(4.5f);
        EXPECT_FALSE(child.Sees("CoinSmall"));
        EXPECT_EQ(friendsInView(child), before + 1) << aspect;
    }
}

TEST(FoodPark, ATelephoneLeftBehindFallsSilent)
{
    Child child("FoodPark");
    child.TapsAt({-9, 4});
    child.Taps("Telephone");
    Ref<TapToggleAnimation> telephone = child.Finds<TapToggleAnimation>("Telephone");
    child.Waits(3);
    // Three seconds don't silence it, so what ends it below is the camera going away.
    EXPECT_TRUE(telephone->IsOn());
    Camera::Main()->object.SetPosition(Vec2(24, 0));
    child.Waits(0.1f);
    EXPECT_FALSE(telephone->IsOn());
}

// Two taps and no drag: the machine gives an empty packet, then the coin that lies ready pays for
// the popcorn and is used up.
TEST(FoodPark, TheFirstPopcornNeedsOnlyATap)
{
    Child child("FoodPark");
    child.Waits(0.5f);
    child.TapsAt({-9, 4});
    Camera::Main()->object.SetPosition(Vec2(24, 0));
    child.Waits(0.5f);
    child.Taps("PopcornMachine");
    child.Waits(2);
    EXPECT_TRUE(child.Sees("EmptyPacket"));
    child.Taps("StarterCoin");
    child.Waits(6.5f);
    EXPECT_TRUE(child.Sees("BigPopcorn"));
    EXPECT_FALSE(child.Sees("StarterCoin"));
}

TEST_F(Park, TheDishWasherFoamsWithDishesOnly)
{
    Object& washer = Copy(OriginalNamed("park/DishWasher"), Vec3(0, -3, 0));
    Ref<Particles> foam = washer.Child("Foam")->Get<Particles>();
    auto taps = [&]
    {
        child.TapsAt({0.6f, -2.8f});
        child.Waits(0.5f);
    };
    // The washer starts shut. These two taps open and shut it empty, which must not foam; the
    // third opens it for the plate and the fourth shuts it in.
    taps();
    taps();
    EXPECT_FALSE(foam->IsPlaying());
    taps();
    Moves(Put("Plate", {5, -3}), {0, -2.2f});
    taps();
    EXPECT_TRUE(foam->IsPlaying());
}

TEST_F(Park, ASpongeCleansWhatACrayonHasPainted)
{
    Object& easel = Copy(OriginalNamed("park/Easel"), Vec3(0, -3, 0));
    Entity &crayon = Put("CrayonBlue", {6, -3}), &sponge = Put("Sponge", {-5, -3});
    std::vector<Texel> clean = easel.Child("Canvas")->Get<Picture>()->sprite.Texels2D()->Texels();
    // The crayon paints 0.58 above its own position, so to draw at a height of -2 it is carried at
    // -2.58.
    Vec2 tip(0, 0.58f), from(crayon.object.Position());
    Presses(1, from);
    Carries(1, from, Vec2(-0.3f, -2) - tip);
    Carries(1, Vec2(-0.3f, -2) - tip, Vec2(0.3f, -2) - tip);
    Carries(1, Vec2(0.3f, -2) - tip, {6, -3});
    Lifts(1);
    auto canvas = [&] { return easel.Child("Canvas")->Get<Picture>()->sprite.Texels2D()->Texels(); };
    EXPECT_GT(std::ranges::count(canvas(), Texel{0x63, 0xb7, 0xec, 255}), 500);
    Moves(sponge, {0, -2});
    // One wipe has to bring back the canvas texel for texel, not just nearly.
    EXPECT_TRUE(canvas() == clean);
}

TEST_F(Park, AStrokeThatLeavesTheFenceGoesOnWhereItComesBack)
{
    for (auto [kind, part, goesOn] : {std::tuple("Fence", "Paint", true), {"Easel", "Canvas", false}})
    {
        Object& board = Copy(OriginalNamed(std::string("park/") + kind), Vec3(0, -3, 0));
        Entity& crayon = Put("CrayonBlue", {6, -3});
        Vec2 tip(0, 0.58f), from(crayon.object.Position());
        Presses(1, from);
        // The tip goes down on to the board at x -0.5, leaves it at the top, and comes back at
        // 0.5. Whether the gap between is painted tells the two boards apart.
        for (Vec2 to : {Vec2(-0.5f, 2), Vec2(-0.5f, -2.2f), Vec2(-0.5f, 2), Vec2(0.5f, 2), Vec2(0.5f, -2.2f)})
        {
            Carries(1, from, to - tip);
            from = to - tip;
        }
        Lifts(1);
        Ref<Picture> picture = board.Child(part)->Get<Picture>();
        std::shared_ptr<Texture> texels = picture->sprite.Texels2D();
        bool isPainted = false; // anywhere between the two places
        // Looks down the one column of texels at x 0, halfway between the strokes, where paint can
        // only come from a line that joins them. Texels lie row by row, hence y times width plus
        // x.
        for (int x = Common::TexelAt(*picture, {0, 0}).x, y = 0; y < texels->Height(); ++y)
            isPainted |= texels->Texels().at(size_t(y * texels->Width() + x)) == Texel{0x63, 0xb7, 0xec, 255};
        EXPECT_EQ(isPainted, goesOn) << kind;
        Destroy(board);
        Destroy(crayon.object);
    }
}

TEST_F(Park, SoapIsRinsedOff)
{
    Character& kip = *Put("Kip", {0, -2}).Get<Character>();
    Copy(OriginalNamed("park/Shampoo"), Vec3(1.6f, -3, 0));
    Ref<Object> foam = kip.object.Child("Foam");
    child.Taps("Shampoo");
    child.Waits(0.2f);
    EXPECT_TRUE(foam->IsShown());
    // The cloud comes only after the foam has been seen, straight above Kip, and rains while the
    // finger holds it.
    Copy(OriginalNamed("park/RainCloud"), Vec3(0, 3, 0));
    Presses(1, {0, 3});
    child.Waits(2);
    Lifts(1);
    EXPECT_FALSE(foam->IsShown());
}

// The middle of each picture must lead a finger to something that can be dragged. Any such thing
// will do, as one may lie before another. Shadows, friends and pictures without a sprite are left
// out.
TEST(FoodPark, ThingsAreTakenWhereTheyAreSeen)
{
    Child child("FoodPark");
    child.Waits(1);
    for (const Ref<Drag>& thing : FindAll<Drag>())
        for (const Ref<Picture>& picture : thing->object.GetAllInChildren<Picture>())
            if (!thing->Get<Character>() && picture->object.Name() != "Shadow" && picture->sprite)
            {
                auto hits = HitsAt(Common::BoundsOf(picture->object).Centre());
                EXPECT_TRUE(!hits.empty() && hits.front().Owner().Get<Drag>()) << thing->object.Name();
            }
}

TEST(FoodPark, WhatIsPutOnAStallLiesBeforeItsFood)
{
    Child child("FoodPark");
    child.TapsAt({-9, 4}); // no sweep
    child.Waits(3);
    for (const char* food : {"Strawberry", "Pineapple"})
    {
        Object& fruit = child.Finds<Entity>(food)->object;
        child.DragsTo("PartyHatPink", Vec2(fruit.Position()) + Vec2(0.2f, 0.3f));
        child.Waits(1.5f);
        Ref<Object> stall = child.Finds<Entity>("PartyHatPink")->object.Parent();
        ASSERT_TRUE(stall) << food;
        // The hat now belongs to the stall, so it is the stall's order that must be above the
        // fruit's, or the hat would be drawn behind it.
        EXPECT_GT(stall->Get<SortingGroup>()->order, fruit.Get<SortingGroup>()->order) << food;
    }
}
