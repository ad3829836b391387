#include "games/park/saved-park.h"

#include "games/park/car-movement.h"
#include "games/park/character.h"
#include "games/park/watering.h"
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

// What was made here, who sits where, somebody's hat, and what lies behind them.
TEST(SavedPark, KnowsEveryThingByItsPlace)
{
    Child child("FoodPark");
    child.Waits(1);
    Ref<Character> kip = child.Finds<Character>("Kip"), taz = child.Finds<Character>("Taz"),
                   zib = child.Finds<Character>("Zib");
    child.Finds<CarMovement>("Car")->RestoreState(38);
    child.Finds<Seed>("PlainSeed")->RestoreState(2);
    taz->LetGoAt(Vec2(child.Finds<Object>("Car")->Position()) + Vec2(0, 1.6f));
    zib->LetGoAt(Vec2(child.Finds<Object>("BoatSeat")->Position()) + Vec2(0, 0.5f));
    child.Finds<Entity>("PartyHatPink")->LetGoAt(Vec2(kip->object.Position()) + Vec2(0, 0.6f));
    CopyShown(OriginalNamed("park/Pizza")).Get<Entity>()->LetGoAt({-2, -3});
    child.Finds<Entity>("Duck")->LetGoAt({57, -1});
    child.Finds<Entity>("Apple")->StandAt(Vec2(kip->object.Position()) + Vec2(0, 0.5f));
    child.Waits(3);
    Vec2 pizza = PlaceOf(child, "Pizza"), apple = PlaceOf(child, "Apple");

    child.Opens("FoodPark");
    child.Waits(1.5f);
    EXPECT_EQ(child.Finds<Character>("Taz")->State(), CharcterStateType::sit);
    EXPECT_TRUE(child.Finds<Object>("Taz")->GetInParents<CarMovement>());
    EXPECT_NEAR(PlaceOf(child, "Taz").x, 38, 0.5);
    EXPECT_EQ(child.Count("Plant"), 1);
    EXPECT_EQ(child.Finds<Object>("Zib")->Parent()->Name(), "BoatSeat");
    EXPECT_TRUE(child.Finds<Object>("Duck")->Child("Swimming")->IsShown());
    EXPECT_TRUE(child.Finds<Entity>("PartyHatPink")->isItemHold);
    ASSERT_EQ(child.Count("Pizza"), 1);
    EXPECT_NEAR(glm::distance(PlaceOf(child, "Pizza"), pizza), 0, 0.1);
    EXPECT_NEAR(glm::distance(PlaceOf(child, "Apple"), apple), 0, 0.1);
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
         {"", "[1, 2", "[3]", R"({"collection": 5, "components": [1]})",
          R"({"collection": [], "components": {"Seed": "x", "Car": 1e99}})",
          R"({"collection": [1, null, {"prefabID": 3}, {"prefabID": "../Kip"}, {"prefabID": "Nobody"},
              {"prefabID": "Seat"}, {"prefabID": "Teddy", "localPosition": "far"},
              {"prefabID": "Kip", "sceneParentObjectID": "Kip", "localPosition": {"x": 1e99, "y": -1e9}}]})"})
    {
        Device::WriteFile(Device::WritableFolder() / "food-park.json", state);
        child.Opens("FoodPark");
        child.Waits(2);
        EXPECT_NEAR(PlaceOf(child, "Ball").x, -2.4f, 0.3) << state;
    }
    EXPECT_LE(PlaceOf(child, "Kip").x, 60);
    EXPECT_GE(PlaceOf(child, "Kip").y, -5);
}
