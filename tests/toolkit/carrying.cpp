#include "toolkit/carrying.h"
#include "child.h"
#include "stage/drawing.h"
#include "stage/scene.h"
#include "stage/touch/input.h"

#include <gtest/gtest.h>

namespace
{
class Fruit : public Common::Carried
{
public:
    std::string heard;

private:
    void Taken() override { heard += "taken "; }
    bool Used() override
    {
        Hit under = FirstHitAt(object.Position());
        bool used = under && under.Owner().Name() == "Bowl";
        heard += used ? "used " : "missed ";
        return used;
    }
    LOCAL_SCENE(Fruit, FROM(Carried))
};

Vec2 OnScreen(Vec2 world) { return Camera::Main()->ToScreen(Vec3(world, 0)); }
} // namespace

class CarryingTest : public testing::Test
{
protected:
    void Holds(Vec2 from, Vec2 to)
    {
        Input::Down(1, OnScreen(from));
        child.Waits(0.1f);
        Input::Move(1, OnScreen(to));
        child.Waits(0.1f);
    }
    void LetsGo()
    {
        Input::Up(1);
        child.Waits(0.05f);
    }
    // The collider that a finger would find there.
    static std::string Under(Vec2 place)
    {
        Hit hit = FirstHitAt(place);
        return hit ? hit.collider->object.Name() : "";
    }

    Child child{"Carrying", {.services = false}};
    Object& apple = *FindObject("Apple");
    Ref<Fruit> fruit = apple.Get<Fruit>();
};

TEST_F(CarryingTest, AMissedThingGoesHomeAndCanBeTakenAgainOnlyThere)
{
    const Vec2 home(apple.Position());
    for (int times = 0; times < 2; ++times)
    {
        Holds(home + Vec2(0.5f, 0), {0.5f, 2});
        EXPECT_NEAR(glm::distance(Vec2(apple.Position()), Vec2(0, 2)), 0, 1e-3) << "held where it was touched";
        EXPECT_EQ(Under({0, 2}), "") << "nothing of it lies under itself";
        EXPECT_EQ(apple.GetAll<SortingGroup>().back()->sortingLayer, SortingLayer("TopLayer"));
        LetsGo();
        child.TapsAt(apple.Position()); // on the way
        child.Waits(1);
        EXPECT_NEAR(glm::distance(Vec2(apple.Position()), home), 0, 1e-3);
    }
    EXPECT_EQ(fruit->heard, "taken missed taken missed ");
    EXPECT_EQ(Under(home + Vec2(0, 0.8f)), "Leaf");
    EXPECT_FALSE(child.Finds<Collider>("Stalk")->IsOn()) << "as it was before";
    EXPECT_EQ(apple.GetAll<SortingGroup>().size(), 1u);
    EXPECT_EQ(apple.Get<SortingGroup>()->order, 7);
}

TEST_F(CarryingTest, WhatIsUsedIsTheGamesUntilItIsPutDownOrSentHome)
{
    const Vec2 home(apple.Position()), bowl(3, 0);
    Holds(home, bowl);
    LetsGo();
    child.Waits(1);
    EXPECT_EQ(Under(bowl), "Bowl") << "it can't be taken";
    EXPECT_NEAR(glm::distance(Vec2(apple.Position()), bowl), 0, 1e-3);
    fruit->GoHome();
    child.Waits(1);
    EXPECT_NEAR(glm::distance(Vec2(apple.Position()), home), 0, 1e-3);

    Holds(home, bowl);
    LetsGo();
    fruit->PutDown();
    Holds(bowl, {0, 0});
    LetsGo();
    child.Waits(1);
    EXPECT_NEAR(glm::distance(Vec2(apple.Position()), bowl), 0, 1e-3) << "its place is where it was put down";
    EXPECT_EQ(fruit->heard, "taken used taken used taken missed ");
}

TEST_F(CarryingTest, StaysInTheViewAndIsLostByTheFingerWhenHidden)
{
    const Vec2 home(apple.Position());
    Holds(home, {0, 4.8f});
    EXPECT_NEAR(apple.Position().y, 4, 1e-3);
    apple.Hide();
    child.Waits(0.1f);
    apple.Show();
    LetsGo();
    EXPECT_NEAR(glm::distance(Vec2(apple.Position()), home), 0, 1e-3);
    EXPECT_EQ(fruit->heard, "taken ");
    EXPECT_EQ(Under(home), "Apple");
}
