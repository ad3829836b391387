/*
 * Checks what the park's machines do with the things let go at them: take, refuse, fill, cook,
 * give back and make room for the next. A thing goes in at the machine's DropPosition or at a
 * point on its body, then the test waits for the work and looks at what exists, where it lies and
 * which colour it has. While something is in a machine its dropRef is set, and Where tells the
 * same from outside. Many machines destroy what they get, so such things are held by Ref, and
 * colours are copied before they go in.
 */
#include "games/park/drink-machine.h"
#include "games/park/food-controller.h"
#include "games/park/layers.h"
#include "games/park/pot.h"
#include "park-trial.h"
#include "stage/speaker.h"

namespace
{
struct Work
{
    std::string machine, eats, makes; // nothing: it gives back what it got
    bool gives = true;                // else it refuses it
    // Found by the test framework through the type of its argument, so a failure names the machine
    // and the food instead of raw bytes.
    friend void PrintTo(const Work& work, std::ostream* out) { *out << work.machine << " with " << work.eats; }
};
} // namespace

// The fixture is a test class already, so the parameter comes in through the interface alone;
// TestWithParam would bring a second test base.
class Machines : public Park, public testing::WithParamInterface<Work>
{
};

TEST_P(Machines, MakeSomethingThatCanBeTaken)
{
    const Work& work = GetParam();
    Copy(OriginalNamed("park/" + work.machine), Vec3(0, -3, 0));
    child.Waits(0.2f);
    // A Ref and not a reference, since the machine may destroy the ingredient and the test has to
    // ask about that afterwards.
    Ref<Object> ingredient = Put(work.eats, {5, -3}).object;
    Vec2 slot(FindObject(work.machine + "/DropPosition")->Position());
    Moves(*ingredient->Get<Entity>(), slot);
    child.Waits(8);
    if (!work.gives)
    {
        EXPECT_TRUE(ingredient);
        // Refused things have to lie still in the park again, neither gone nor still falling.
        EXPECT_EQ(ingredient->Get<Entity>()->rigidbody2d->kind, BodyKind::Kinematic);
        return;
    }
    // Where nothing new is named, the ingredient itself comes back, such as the glass from a
    // juicer.
    Ref<Object> result = ingredient;
    if (!work.makes.empty())
    {
        EXPECT_FALSE(ingredient);
        ASSERT_EQ(child.Count(work.makes), 1);
        result = child.Finds<Object>(work.makes);
    }
    Entity& item = *result->Get<Entity>();
    // A finger finds things by their colliders, so one left off would make the result impossible
    // to take.
    EXPECT_TRUE(item.collider2d->IsActive());
    Moves(item, {-5, -3});
    EXPECT_NEAR(result->Position().x, -5, 0.5);
    EXPECT_NEAR(result->WorldScale().x, 1, 0.01);

    // And it takes the next one.
    Ref<Object> next = Put(work.eats, {5, -3}).object;
    Moves(*next->Get<Entity>(), slot);
    // Taken means either used up already or hanging on the machine; a refused one would exist
    // without a parent.
    EXPECT_TRUE(!next || next->Parent());
}

// The tests are named after machine and food, such as ToasterWithToast and ToasterWithApple. Names
// have to differ, so a pair can stand in the list once.
INSTANTIATE_TEST_SUITE_P(FoodPark, Machines,
                         testing::Values(Work{"LemonJuicer", "Glass", ""}, Work{"OrangeJuicer", "Glass", ""},
                                         Work{"WaterFilter", "Glass", ""}, Work{"IceCreamMachine", "Cone", "IceCream"},
                                         Work{"Mixer", "Strawberry", "FullGlass"}, Work{"Toaster", "Toast", ""},
                                         Work{"Stove", "Egg", "", false}, Work{"Toaster", "Apple", "", false},
                                         Work{"Mixer", "Pizza", "", false}, Work{"Oven", "Apple", ""},
                                         Work{"PopcornMachine", "CoinSmall", "SmallPopcorn"},
                                         Work{"PopcornMachine", "CoinBig", "BigPopcorn"},
                                         Work{"CandyFlossMachine", "Candy2", "CandyFloss2"},
                                         Work{"CandyFlossMachine", "Cheese", "CandyFloss6"},
                                         Work{"RainbowMachine", "Apple", "RainbowLolly"},
                                         Work{"RainbowMachine", "Record", "", false}),
                         [](const auto& info) { return info.param.machine + "With" + info.param.eats; });

TEST(FoodPark, TheGumballMachineGivesOnToQuickTapsAndACoin)
{
    Child child("FoodPark");
    child.Waits(1);
    Ref<Object> machine = child.Finds<Object>("GumballMachine");
    // Kept from the start, so that all 90 taps go to the same point even if the machine moves when
    // it is tapped.
    const Vec2 middle = machine->Get<Collider>()->Bounds().Centre();
    for (int tap = 0; tap < 90; ++tap)
    {
        // Half way through, between two quick taps, a coin goes into the hatch.
        if (tap == 45)
            CopyShown(OriginalNamed("park/CoinSmall"))
                .Get<Entity>()
                ->LetGoAt(Vec2(machine->Child("Hatch")->Position()));
        child.TapsAt(middle);
        child.Waits(0.1f);
        // What is hit first at the tapped point must not be a thing. One lying there would catch
        // the next tap in place of the machine.
        ASSERT_FALSE(FirstHitAt(middle).Owner().Get<Entity>()) << "caught on its way, it lies before it";
    }
    EXPECT_EQ(child.Count("CoinSmall"), 0);
}

// Toast lay on the strip of floor behind the worktop, as if it hung in the air.
TEST(FoodPark, WhatComesOutOfAMachineOnAWorktopLiesBeforeIt)
{
    Child child("FoodPark");
    child.TapsAt({-9, 4}); // no sweep
    Camera::Main()->object.SetPosition(Vec2(11, 0));
    child.Waits(0.5f);
    // The first entry is written out as std::pair, because the type of the list can't be deduced
    // from bare braces.
    for (auto [name, eats] : {std::pair("Toaster", "Toast"),
                              {"Oven", "Apple"},
                              {"Mixer", "Strawberry"},
                              {"Stove", "Pot"},
                              {"WaterFilter", "Glass"}})
    {
        // The full scene has many things lying about already. With this list they can be told from
        // what the machine gives out.
        const std::vector<Ref<Entity>> before = FindAll<Entity>();
        Ref<SetLayerOnStart> machine = child.Finds<SetLayerOnStart>(name);
        for (int time = 0; time < 2; ++time) // some keep the first one until the next comes
        {
            Entity& food = *CopyShown(OriginalNamed("park/" + std::string(eats))).Get<Entity>();
            food.LetGoAt(Vec2(machine->object.Child("DropPosition")->Position()));
            child.Waits(7);
        }
        std::vector<Ref<Entity>> out = FindAll<Entity>();
        // Keeps what lies free and is new. Things still inside a machine or in a hand don't count
        // as given out.
        std::erase_if(out, [&](const Ref<Entity>& item)
                      { return item->Where() != Whereabouts::Free || std::ranges::count(before, item) > 0; });
        // Without this a machine that gives nothing would pass, as the loop below would have
        // nothing to check.
        EXPECT_FALSE(out.empty()) << name;
        // A foot lower than the machine's own means nearer to the viewer, so the thing lies before
        // the worktop.
        for (const Ref<Entity>& item : out)
            EXPECT_LT(item->Foot().y, machine->FootY()) << item->object.Name() << " of " << name;
    }
}

TEST_F(Park, EachSmoothieIsSeen)
{
    Copy(OriginalNamed("park/Mixer"), Vec3(0, -3, 0));
    child.Waits(0.2f);
    Vec2 jar(FindObject("Mixer/DropPosition")->Position());
    for (int made = 0; made < 4; ++made) // more than it has sides
    {
        Moves(Put("Strawberry", {7, -4.5f}), jar);
        child.Waits(8);
    }
    std::vector<Ref<Entity>> glasses = FindAll<Entity>();
    // The strawberries are used up, so the four glasses are the only entities left.
    ASSERT_EQ(glasses.size(), 4);
    // Compares each pair once: four glasses make six pairs.
    for (size_t one = 0; one < glasses.size(); ++one)
        for (size_t other = 0; other < one; ++other)
            EXPECT_GT(glm::distance(Vec2(glasses[one]->object.Position()), Vec2(glasses[other]->object.Position())),
                      0.35f);
}

TEST_F(Park, CoffeeNeedsBeansAndTheJuicerTakesOtherJuice)
{
    Copy(OriginalNamed("park/CoffeeMachine"), Vec3(-3, -3, 0));
    Copy(OriginalNamed("park/OrangeJuicer"), Vec3(3, -3, 0));
    Entity &cup = Put("Cup", {7, -3}), &beans = Put("CoffeePacket", {-7, -3});
    // Without beans the machine doesn't take the cup, which shows in its empty dropRef.
    Moves(cup, {-3, -2.4f});
    EXPECT_FALSE(cup.dropRef);
    Moves(cup, {7, -3});
    Ref<Entity> used = beans;
    Moves(beans, {-3, -2.4f});
    child.Waits(2.5f);
    EXPECT_FALSE(used) << "an empty packet lies in the way";
    Moves(cup, {-3, -2.4f});
    EXPECT_FALSE(cup.dropRef) << "the beans are still being ground";
    // The grinding still went on 2.5 seconds after the beans went in; with this wait it is over
    // and the cup is taken.
    child.Waits(1.5f);
    Moves(cup, {-3, -2.4f});
    child.Waits(3);
    EXPECT_GT(cup.object.Child("Liquid")->Scale().y, 0.5f);

    Entity &packet = Put("JuicePacketBerry", {0, -3}), &glass = Put("Glass", {7, -4});
    // Copied before the packet goes into the juicer, as the packet may not be there any more when
    // the glass is full.
    Color berry = packet.Get<JuicePacket>()->juice;
    Moves(packet, {3, -2.4f});
    child.Waits(1);
    Moves(glass, {3, -2.4f});
    child.Waits(4);
    EXPECT_EQ(glass.object.Child("Liquid")->GetInChildren<Picture>()->color, berry);
    // Filling changes what the glass counts as: with juice in it, it is food as well.
    EXPECT_TRUE(TypesOf(glass.object).Has(OBJECTTYPE::FOOD));

    Ref<Entity> tomato = Put("Tomato", {0, -3});
    Moves(glass, {7, -4});
    Moves(*tomato, {3, -2.4f});
    child.Waits(1);
    EXPECT_TRUE(tomato) << "it wants packets";
}

TEST_F(Park, APotCooksSoupOnTheStoveOnly)
{
    Copy(OriginalNamed("park/Stove"), Vec3(0, -3, 0));
    Entity &pot = Put("Pot", {5, -3}), &tomato = Put("Tomato", {-5, -3}), &carrot = Put("Carrot", {-7, -3});
    auto soup = [&] { return pot.object.Child("Look/Soup")->Get<Picture>()->color; };
    Color water = soup(), red = tomato.Get<FoodController>()->FoodColor;
    // Away from the stove the pot is just something to stand on: the tomato is linked to it and
    // the water keeps its colour.
    Moves(tomato, {5, -3});
    child.Waits(1);
    EXPECT_EQ(soup(), water);
    ASSERT_TRUE(tomato.downConnectedItem);
    Moves(pot, {0, -2});
    child.Waits(2);
    // Putting the pot on the stove throws off what stood on it, so nothing is cooked that wasn't
    // put in afterwards.
    EXPECT_FALSE(tomato.downConnectedItem);
    EXPECT_EQ(soup(), water) << "what stood in it is thrown off";
    Moves(tomato, Vec2(pot.object.Position()));
    child.Waits(2);
    EXPECT_EQ(soup(), red);
    Entity& lemon = Put("Lemon", {-7, -4});
    Color yellow = lemon.Get<FoodController>()->FoodColor;
    // The stove is at x = 0. A drop 0.85 beside it still goes into the pot, and the soup takes the
    // colour of the latest food.
    Moves(lemon, {-0.85f, -2.5f}); // only just beside it
    child.Waits(2);
    EXPECT_EQ(soup(), yellow);
    // The soup stays yellow when the pot leaves the stove, and the carrot doesn't colour it there.
    Moves(pot, {5, -3});
    Moves(carrot, {5, -3});
    child.Waits(2);
    EXPECT_EQ(soup(), yellow);
}

TEST_F(Park, WhatSinksIntoAPotGoesAlongWithIt)
{
    Copy(OriginalNamed("park/Stove"), Vec3(0, -3, 0));
    Entity &pot = Put("Pot", {5, -3}), &apple = Put("Apple", {-5, -3});
    Moves(pot, {0, -2});
    // Let go directly and without a wait, so that the finger takes the pot while the apple is
    // still sinking.
    apple.LetGoAt(Vec2(pot.object.Position()));
    Vec2 from(pot.object.Position());
    Presses(1, from);
    Carries(1, from, {-4, 2});
    child.Waits(0.3f);
    EXPECT_LT(glm::distance(Vec2(apple.object.Position()), Vec2(pot.object.Position())), 1);
    Lifts(1);
}

TEST_F(Park, TheOvensDoorOpensAgainAfterBaking)
{
    Object& oven = Copy(OriginalNamed("park/Oven"), Vec3(0, -3, 0));
    Ref<Object> door = oven.Child("Look/Door");
    // The door is opened by turning its height negative, which folds it downwards.
    auto isOpen = [&] { return door->Scale().y < 0; };
    // Three taps open, close and open it, so it is open when the apple comes and the baking has to
    // close it by itself.
    for (bool opens : {true, false, true})
    {
        child.TapsAt({0.7f, -2.8f});
        child.Waits(0.5f);
        EXPECT_EQ(isOpen(), opens);
    }
    Put("Apple", {5, -3}).LetGoAt({0, -2.3f});
    child.Waits(4);
    EXPECT_FALSE(isOpen());
    child.TapsAt({0.7f, -2.8f});
    child.Waits(0.5f);
    EXPECT_TRUE(isOpen());
}

TEST_F(Park, ATapOnAFullGlassPoursNothing)
{
    Copy(OriginalNamed("park/LemonJuicer"), Vec3(0, -3, 0));
    Entity& glass = Put("Glass", {5, -3});
    Moves(glass, {0, -2.4f});
    child.Waits(3);
    child.TapsAt(Vec2(glass.object.Position()));
    child.Waits(0.2f);
    // The tap must leave the glass in the machine, full and with its collider on, so that a drag
    // can still take it out.
    EXPECT_TRUE(glass.dropRef);
    EXPECT_TRUE(glass.collider2d->IsOn()) << "it can be taken";
}

TEST_F(Park, DispensersGiveThingsWithEachTap)
{
    constexpr int taps = 3; // quick ones
    // Three quick taps get one thing from the vending and the gumball machine, which are still
    // busy with the first, but three coins from the piggy bank.
    for (auto [dispenser, gives] : {std::pair("VendingMachine", 1), {"GumballMachine", 1}, {"PiggyBankSmall", taps}})
    {
        Object& machine = Copy(OriginalNamed("park/" + std::string(dispenser)), Vec3(0, -3, 0));
        child.Waits(0.1f);
        size_t before = FindAll<Entity>().size();
        for (int tap = 0; tap < taps; ++tap)
            child.TapsAt(machine.Get<Collider>()->Bounds().Centre());
        child.Waits(3);
        EXPECT_EQ(FindAll<Entity>().size(), before + size_t(gives)) << dispenser;
        // Clears the place, since the next dispenser stands at the same spot and things left over
        // would spoil its count.
        Destroy(machine);
        for (const Ref<Entity>& item : FindAll<Entity>())
            Destroy(item->object);
    }
}

TEST(FoodPark, SixQuickTapsOnAPiggyBankShowSixCoins)
{
    Child child("FoodPark");
    child.TapsAt({-9, 4}); // no sweep
    Camera::Main()->object.SetPosition(Vec2(27, 0));
    child.Waits(0.5f);
    for (auto [bank, coin] : {std::pair("PiggyBankSmall", "CoinSmall"), {"PiggyBankBig", "CoinBig"}})
    {
        for (int tap = 0; tap < 6; ++tap)
        {
            child.TapsAt(child.Finds<Collider>(bank)->Bounds().Centre());
            child.Waits(0.15f);
        }
        child.Waits(2);
        std::vector<Ref<Object>> coins = child.All(coin);
        // Exactly six: quick taps are neither lost nor answered twice.
        EXPECT_EQ(coins.size(), 6u) << bank;
        for (const Ref<Object>& one : coins)
            for (const Ref<Object>& other : coins)
                EXPECT_TRUE(one == other || glm::distance(Vec2(one->Position()), Vec2(other->Position())) > 0.35f);
    }
}

TEST_F(Park, TheGrillBrownsAndTheDustbinSwallows)
{
    Copy(OriginalNamed("park/Grill"), Vec3(0, -3, 0));
    Copy(OriginalNamed("park/Dustbin"), Vec3(4, -3, 0));
    Entity& cheese = Put("Cheese", {-5, -3});
    Moves(cheese, {0.2f, -1.6f});
    child.Waits(1.5f);
    // Browning takes away the blue of the picture's tint, so a value below 0.7 shows that the
    // grill has worked.
    EXPECT_LT(cheese.object.Child("Picture")->Get<Picture>()->color.b, 0.7f);
    Ref<Object> gone = cheese.object;
    Moves(cheese, {4, -2});
    child.Waits(1);
    EXPECT_FALSE(gone);
}

TEST(FoodPark, APizzaComesAlongWithTheFingerThatAsksTheBeeForIt)
{
    Child child("FoodPark");
    Camera::Main()->object.SetPosition(Vec2(24, 0));
    child.Waits(0.5f);
    // One movement from the bee to the ground: the finger is already on its way when the pizza
    // comes, and the pizza has to end where the finger does.
    child.Swipes(child.Finds<Collider>("PizzaBee")->Bounds().Centre(), {22.9f, -2.4f}, 0.5f);
    child.Waits(2);
    ASSERT_EQ(child.Count("BeePizza"), 1);
    Ref<Entity> pizza = child.Finds<Entity>("BeePizza");
    EXPECT_NEAR(pizza->object.Position().x, 22.9f, 1);
    EXPECT_LT(pizza->object.Position().y, -2);
    EXPECT_EQ(pizza->rigidbody2d->kind, BodyKind::Kinematic) << "it lies on the ground";

    child.Waits(5);
    child.DragsTo("BeePizza", {24, -4});
    child.Waits(8);
    // About 15 seconds after it came it is still there, yet 11 seconds after the drag it is gone.
    // So the drag must have started its time anew.
    EXPECT_TRUE(pizza) << "it was taken again";
    child.Waits(3);
    EXPECT_FALSE(pizza) << "nobody wants it";
}

TEST_F(Park, AMachineGivesOutWhatItHasForTheNext)
{
    Copy(OriginalNamed("park/LemonJuicer"), Vec3(-3, -3, 0));
    Copy(OriginalNamed("park/Stove"), Vec3(3, -3, 0));
    for (auto [kind, next, place] : {std::tuple("Glass", "Glass", Vec2(-3, -2.2f)), {"Pot", "Pot", Vec2(3, -1.5f)}})
    {
        Entity &first = Put(kind, {0, -3}), &second = Put(next, {0, -4});
        Moves(first, place);
        // Stops here if the first one wasn't taken, as nothing could then make room for the
        // second.
        ASSERT_TRUE(first.dropRef) << kind;
        child.Waits(4);
        Moves(second, place);
        child.Waits(0.5f);
        // Both were let go at the same place, so one pair of checks shows the exchange: the second
        // is in, the first lies free and not far off.
        EXPECT_EQ(second.Where(), Whereabouts::InSomething) << next << " on " << kind;
        EXPECT_EQ(first.Where(), Whereabouts::Free) << kind;
        EXPECT_LT(std::abs(first.object.Position().x - place.x), 2.5f) << kind;
    }
}

TEST_F(Park, FoodSizzlesUntilItIsTaken)
{
    Copy(OriginalNamed("park/Grill"), Vec3(3, -3, 0));
    // Asks all speakers for one that is playing the frying sound, whichever object it belongs to.
    auto sizzles = []
    {
        return std::ranges::any_of(FindAll<Speaker>(), [](const Ref<Speaker>& one)
                                   { return one->IsPlaying() && one->sound.Name() == "fry"; });
    };
    Entity& egg = Put("Egg", {0, -4});
    Moves(egg, {3, -1.6f});
    EXPECT_TRUE(sizzles());
    // A tap picks the egg up and puts it back without taking it from the grill, so the sound has
    // to go on.
    child.TapsAt(Vec2(egg.object.Position()));
    EXPECT_TRUE(sizzles());
    Moves(egg, {0, -4});
    EXPECT_FALSE(sizzles());
}

TEST_F(Park, TheMixersJarHasTheColourOfTheFood)
{
    Copy(OriginalNamed("park/Mixer"), Vec3(0, -3, 0));
    child.Waits(0.2f);
    Entity& carrot = Put("Carrot", {5, -3});
    Color orange = carrot.Get<FoodController>()->FoodColor;
    Moves(carrot, Vec2(FindObject("Mixer/DropPosition")->Position()));
    // Looks while the mixer is still at work, before the juice has gone into a glass.
    child.Waits(2);
    EXPECT_EQ(child.Finds<Picture>("Juice")->color, orange);
}

TEST_F(Park, MachinesTakeTheirTime)
{
    struct
    {
        std::string machine, eats, makes;
        float seconds;
    } const works[] = {
        {"PopcornMachine", "CoinSmall", "SmallPopcorn", 4.75f},
        {"PopcornMachine", "CoinBig", "BigPopcorn", 5.95f},
        {"CandyFlossMachine", "Candy1", "CandyFloss1", 2.55f},
        {"IceCreamMachine", "Cone", "IceCream", 2.38f},
        {"Mixer", "Apple", "FullGlass", 5.1f},
    };
    for (const auto& work : works)
    {
        Ref<Object> machine = Copy(OriginalNamed("park/" + work.machine), Vec3(0, -3, 0));
        child.Waits(0.1f);
        // Lets go directly instead of using a finger, whose movement would take time of its own
        // and shift the measurement.
        Put(work.eats, {0, 0}).LetGoAt(Vec2(machine->Child("DropPosition")->Position()));
        // Nothing may be there 0.15 seconds early and one has to be there 0.15 late. For the small
        // popcorn with 4.75 that means none at 4.6 and one at 4.9.
        child.Waits(work.seconds - 0.15f);
        EXPECT_EQ(child.Count(work.makes), 0) << work.makes;
        child.Waits(0.3f);
        EXPECT_EQ(child.Count(work.makes), 1) << work.makes;
        Destroy(machine);
        for (const Ref<Entity>& item : FindAll<Entity>())
            Destroy(item->object);
    }
}
