#include "games/park/saved-park.h"

#include "games/park/character.h"
#include "park-trial.h"
#include "stage/device.h"

namespace
{
Vec2 PlaceOf(const Child& child, const std::string& thing)
{
    return Vec2(child.Finds<Entity>(thing)->object.Position());
}
} // namespace

TEST(SavedPark, IsAsTheChildLeftIt)
{
    Child child("FoodPark");
    child.Waits(1);
    child.DragsTo("Apple", {-7, -3.9f});
    child.Waits(1);
    child.Drags("Cookie", "Apple");
    child.Drags("Cheese", "Kip/Look/Figure/Trunk/Head/Mouth");
    child.DragsTo("Ball", Vec2(PlaceOf(child, "Nolla")) + Vec2(0.5f, -0.6f));
    child.Waits(4);
    ASSERT_TRUE(child.Finds<Entity>("Cookie")->downConnectedItem);
    ASSERT_TRUE(child.Finds<Character>("Nolla")->IsHolded());
    Vec2 apple = PlaceOf(child, "Apple"), brush = PlaceOf(child, "Brush");

    child.Opens("FoodPark");
    child.Waits(2);
    EXPECT_NEAR(glm::distance(PlaceOf(child, "Apple"), apple), 0, 0.2);
    EXPECT_EQ(child.Finds<Entity>("Cookie")->downConnectedItem, child.Finds<Entity>("Apple"));
    EXPECT_TRUE(child.Finds<Character>("Nolla")->IsHolded());
    EXPECT_TRUE(child.Sees("Cheese")) << "there is always something to eat";
    EXPECT_NEAR(glm::distance(PlaceOf(child, "Brush"), brush), 0, 0.2);
}

TEST(SavedPark, KeepsWhatWasShutIn)
{
    Child child("FoodPark");
    child.Waits(1);
    Vec2 drawer = Vec2(child.Finds<Object>("Cabinet")->Position()) + Vec2(0, 0.5f);
    child.TapsAt(drawer);
    child.Waits(1);
    child.Finds<Entity>("Ball")->LetGoAt(drawer + Vec2(0.1f, 1));
    ASSERT_TRUE(child.Finds<Entity>("Ball")->dropRef);
    child.TapsAt(drawer);
    child.Waits(4);
    ASSERT_FALSE(child.Sees("Ball"));

    child.Opens("FoodPark");
    child.Waits(2);
    EXPECT_FALSE(child.Sees("Ball"));
    child.TapsAt(drawer);
    child.Waits(1);
    EXPECT_TRUE(child.Finds<Entity>("Ball")->dropRef);
}

TEST(SavedPark, TakesNoHarmFromWhatItCantRead)
{
    Child child("ParkTrial");
    for (const char* state :
         {"", "[1, 2", "[3]", R"({"Teddy": 5, "Ball": ["a", 1], "Duck": [1], "Nobody": [1, 2], "Kip": [1e9, -1e9]})"})
    {
        Device::WriteFile(Device::WritableFolder() / "food-park.json", state);
        child.Opens("FoodPark");
        child.Waits(2);
        EXPECT_NEAR(PlaceOf(child, "Ball").x, -2.4f, 0.3) << state;
    }
    EXPECT_LE(PlaceOf(child, "Kip").x, 60);
    EXPECT_GE(PlaceOf(child, "Kip").y, -5);
}
