/*
 * Leaves the park in many states and looks whether the next visit finds them again. A test
 * arranges things by finger or directly, asserts that the arrangement holds, and calls Opens,
 * which makes the park that is left write food-park.json and the new one read it. References and
 * places from before belong to the old park, so things are looked up again by name afterwards, and
 * only plain values such as places and colours are carried over. The last tests are about the file
 * itself: when it is written, and what happens if it can't be written or read.
 */
#include "games/park/spawnable-objects-manager.h"

#include "games/park/car-movement.h"
#include "games/park/character.h"
#include "games/park/drop-holder.h"
#include "games/park/food-controller.h"
#include "games/park/watering.h"
#include "park-trial.h"
#include "stage/device.h"
#include "stage/texture.h"

namespace
{
// The thing has to be there: what Finds returns is used without a look, so ask only for what is in
// sight.
Vec2 PlaceOf(const Child& child, const std::string& thing)
{
    return Vec2(child.Finds<Entity>(thing)->object.Position());
}
} // namespace

// The brush is never touched and shows that things left alone keep their place too. The places are
// noted only after four seconds, when nothing should be falling any more, as a thing still on its
// way would come to rest elsewhere.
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
    // These two are assertions because the comparison after Opens means nothing if the pile or the
    // held ball never came about.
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

// The cookie lies between the apple below and the cheese above, so one drag shows both sides: it
// must come off the apple and take the cheese along.
TEST(SavedPark, LeavesToAFingerWhatItHasAlready)
{
    Child child("FoodPark");
    child.Waits(1);
    child.Drags("Cookie", "Apple");
    child.Drags("Cheese", "Cookie");
    ASSERT_TRUE(child.Finds<Entity>("Cookie")->downConnectedItem);
    ASSERT_TRUE(child.Finds<Entity>("Cookie")->upConnectedItem);

    child.Opens("FoodPark");
    // The finger goes down before the first wait in the new park, so it takes the cookie as early
    // as a child could. Putting things back must not pull it out of the finger or join it to the
    // apple again.
    Input::Down(1, MiddleOnScreen(child.Finds<Entity>("Cookie")->object));
    child.Waits(0.5f);
    Input::Move(1, Camera::Main()->ToScreen(Vec3(-2, -3, 0)));
    child.Waits(0.5f);
    Input::Up(1);
    child.Waits(1);
    EXPECT_FALSE(child.Finds<Entity>("Cookie")->downConnectedItem);
    EXPECT_TRUE(child.Finds<Entity>("Cookie")->upConnectedItem) << "it brings what it carried";
    EXPECT_NEAR(PlaceOf(child, "Cookie").x, -2, 0.5);
}

// What was made here, who sits where, somebody's hat, and what lies behind them.
TEST(SavedPark, KnowsEveryThingByItsPlace)
{
    Child child("FoodPark");
    child.Waits(1);
    Ref<Character> kip = child.Finds<Character>("Kip"), taz = child.Finds<Character>("Taz"),
                   zib = child.Finds<Character>("Zib");
    // The car has to be at 38 before Taz is let go, as his place is reckoned from the car's. The
    // same number is expected of Taz after the next Opens.
    child.Finds<CarMovement>("Car")->RestoreState(38);
    child.Finds<Seed>("PlainSeed")->RestoreState(2);
    taz->LetGoAt(Vec2(child.Finds<Object>("Car")->Position()) + Vec2(0, 1.6f));
    zib->LetGoAt(Vec2(child.Finds<Object>("BoatSeat")->Position()) + Vec2(0, 0.5f));
    child.Finds<Entity>("PartyHatPink")->LetGoAt(Vec2(kip->object.Position()) + Vec2(0, 0.6f));
    // The pizza is a copy made during the visit, so the scene doesn't bring it by itself. Exactly
    // one afterwards means that it was neither forgotten nor made twice.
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

// The first tap opens the drawer, the second shuts it with the record inside, and the one after
// Opens must bring the record to light, still in its place.
TEST(SavedPark, KeepsWhatWasShutIn)
{
    Child child("FoodPark");
    child.Waits(1);
    Vec2 drawer = Vec2(child.Finds<Object>("Cabinet")->Position()) + Vec2(0, 0.5f);
    child.TapsAt(drawer);
    child.Waits(1);
    // Both are taken while the drawer is open, because the record is still needed after it has
    // been shut in and is out of sight.
    Ref<Entity> record = child.Finds<Entity>("Record"), nolla = child.Finds<Entity>("Nolla");
    record->LetGoAt(drawer + Vec2(0.1f, 1));
    ASSERT_TRUE(record->dropRef);
    child.TapsAt(drawer);
    child.Waits(1);
    ASSERT_FALSE(child.Sees("Record"));
    // Joins the shut-in record to somebody outside. Nolla must still be found afterwards and not
    // vanish into the drawer with it.
    record->ConnectObject(*nolla); // as it could be in older parks

    child.Opens("FoodPark");
    child.Waits(2);
    EXPECT_FALSE(child.Sees("Record"));
    EXPECT_TRUE(child.Finds<Entity>("Nolla"));
    child.TapsAt(drawer);
    child.Waits(1);
    EXPECT_TRUE(child.Finds<Entity>("Record")->dropRef);
}

// Unlike the record in its drawer, a friend must not stay behind a shut door: Kip can't be found
// when the park is left, yet is there at the next visit.
TEST(SavedPark, ShowsWhoWasShutIn)
{
    Child child("FoodPark");
    child.Waits(1);
    child.TapsAt({-9, 4}); // no sweep
    // The camera is set only after the tap, or a sweep could carry it off again.
    Camera::Main()->object.SetPosition(Vec2(43, 0));
    child.Waits(0.1f);
    child.Taps("Bathroom");
    child.Waits(1);
    Vec2 threshold(child.Finds<Object>("Bathroom")->Position());
    child.Finds<Character>("Kip")->LetGoAt(threshold + Vec2(0, 1.5f));
    ASSERT_EQ(child.Finds<Character>("Kip")->State(), CharcterStateType::sit);
    // This tap shuts the door. It goes 1.4 below the place where Kip was let go, to meet the
    // bathroom and not him.
    child.TapsAt(threshold + Vec2(0, 0.1f));
    child.Waits(1);
    ASSERT_FALSE(child.Finds<Character>("Kip"));
    child.Opens("FoodPark");
    child.Waits(2);
    EXPECT_TRUE(child.Finds<Character>("Kip"));
}

// Cat and fox are copies, so they have to be made again before their hats and the umbrella can
// find them. The fox also sits in the boat, which makes a chain of three: seat, fox, hat.
TEST(SavedPark, PetsKeepTheirHatsAndWhatTheyHold)
{
    Child child("FoodPark");
    child.Waits(1);
    Entity& cat = *CopyShown(OriginalNamed("park/Cat")).Get<Entity>();
    cat.StandAt({-6, -3});
    child.Finds<Entity>("PartyHatPink")->LetGoAt({-6, -2.2f});
    child.Finds<Entity>("Umbrella")->LetGoAt({-6.5f, -3.1f});
    Vec2 boat(child.Finds<Object>("BoatSeat")->Position());
    CopyShown(OriginalNamed("park/Fox")).Get<Entity>()->LetGoAt(boat + Vec2(0, 0.5f));
    child.Waits(1);
    // The fox's place is read only now, after a second in the drifting boat, for the hat has to
    // meet the head where it is at this moment.
    child.Finds<Entity>("PartyHatMint")->LetGoAt(Vec2(FindObject("Fox")->Position()) + Vec2(0, 1));
    child.Waits(5); // it drifts
    ASSERT_TRUE(child.Finds<Entity>("PartyHatMint")->isItemHold);
    child.Opens("FoodPark");
    child.Waits(2);
    EXPECT_TRUE(child.Finds<Entity>("PartyHatMint")->isItemHold);
    EXPECT_TRUE(child.Finds<Entity>("PartyHatPink")->isItemHold);
    EXPECT_TRUE(child.Finds<Entity>("Umbrella")->isItemHold);
}

// Who is in the air comes down; piles stay on fruit that still hangs on its plant, flowers in their bed.
TEST(SavedPark, BringsBackWhatHungOrFlewWhenItWasLeft)
{
    Child child("FoodPark");
    child.WaitsFor("a carrot", [&] { return child.Sees("Carrot"); });
    child.TapsAt({-9, 4});
    child.Waits(1);
    // The apple goes to the carrot's place and the cookie 0.6 above it, which gives a pile of
    // three. Bottom must lead from the cookie past the apple to the carrot, before and after.
    Vec2 basket = PlaceOf(child, "Carrot");
    child.Finds<Entity>("Carrot")->notEmpty = true;
    child.Finds<Entity>("Apple")->LetGoAt(basket);
    child.Finds<Entity>("Cookie")->LetGoAt(basket + Vec2(0, 0.6f));
    ASSERT_TRUE(child.Finds<Entity>("Cookie")->downConnectedItem);
    // One flower grows from the seed and the other is a copy set down elsewhere, hence the two
    // that are counted at the end.
    child.Finds<Seed>("FlowerSeed")->SeedGrowth();
    CopyShown(OriginalNamed("park/Flower")).Get<Entity>()->LetGoAt({-3, -3});
    child.Waits(2);
    Input::Down(1, MiddleOnScreen(child.Finds<Entity>("Kip")->object));
    child.Waits(0.1f);
    // The finger is never lifted, so Kip hangs in the air when the park is left. At the next visit
    // no finger has him, and he must be on the ground and at rest.
    Input::Move(1, {900, 900});
    child.Waits(0.5f);

    child.Opens("FoodPark");
    child.Waits(3);
    EXPECT_LT(child.Finds<Entity>("Kip")->Foot().y, 0.45f);
    EXPECT_EQ(child.Finds<Entity>("Kip")->rigidbody2d->kind, BodyKind::Kinematic);
    ASSERT_TRUE(child.Finds<Entity>("Cookie")->downConnectedItem);
    EXPECT_EQ(child.Finds<Entity>("Cookie")->Bottom().object.Name(), "Carrot");
    EXPECT_NEAR(glm::distance(Vec2(child.Finds<Entity>("Cookie")->Bottom().object.Position()), basket), 0, 0.1);
    EXPECT_EQ(child.Count("Flower"), 2);
}

// Three things are caught halfway: a cookie being eaten with a glass joined to it, an apple in the
// oven, and a ball in the air. None of them may stay halfway, and the glass must not go the way of
// the cookie.
TEST(SavedPark, EndsWhatWasUnderWayWhenItWasLeft)
{
    Child child("FoodPark");
    child.WaitsFor("a glass", [&] { return child.Count("Glass") > 1; });
    child.Waits(1);
    // The number is taken before anything happens to the cookie. More glasses may come later, so
    // the end asks for at least as many.
    int glasses = child.Count("Glass");
    Entity& cookie = *child.Finds<Entity>("Cookie");
    child.Finds<Entity>("Glass")->ConnectObject(cookie);
    cookie.Capture({}); // on its way to a mouth
    cookie.object.ScaleTo(0.5f, 9);
    child.Finds<Entity>("Apple")->LetGoAt(Vec2(child.Finds<Object>("CakeOven")->Position()) + Vec2(0, 0.7f));
    child.Waits(1.4f); // it is in the dough
    Entity& ball = *child.Finds<Entity>("Ball");
    ball.LetGoAt({-9, 4});
    ball.rigidbody2d->SetVelocity({-9, 0});
    child.Waits(0.3f); // the wall has stopped it

    child.Opens("FoodPark");
    child.Waits(4.5f);
    EXPECT_GE(child.Count("Glass"), glasses);
    // Which cake comes out isn't settled, so the three kinds are added up: one cake in all,
    // neither none nor two.
    EXPECT_EQ(child.Count("CakeStrawberry") + child.Count("CakeChocolate") + child.Count("CakeLemon"), 1);
    // The ball was let go at a height of 4, so anything below 3 means that it went on falling.
    EXPECT_LT(PlaceOf(child, "Ball").y, 3);
}

TEST(SavedPark, KeepsWhatWasCookedAndFilled)
{
    Child child("FoodPark");
    child.Waits(1);
    Color pink{0.9f, 0.3f, 0.5f, 1}, brown{0.8f, 0.6f, 0.4f, 1};
    // Makes a copy of an original and lets it go at the place. The reference is good only until
    // Opens, which is why the later checks look things up again.
    auto made = [&](const char* thing, Vec2 place) -> Entity&
    {
        Entity& item = *CopyShown(OriginalNamed(std::string("park/") + thing)).Get<Entity>();
        item.LetGoAt(place);
        return item;
    };
    made("Toast", {-3, -3}).Get<FoodController>()->SanitizeStateFire();
    made("FullGlass", {-5, -3}).object.Child("Liquid")->Get<Picture>()->color = pink;
    Entity& cup = made("Cup", {-7, -4});
    // The filling runs on while the test waits, and its end refers to the cup, which must
    // therefore outlive these 3.5 seconds.
    Fill(cup, brown, 1, 0.1f).Then([&] { FinishFilling(cup); });
    Entity& glass = made("Glass", Vec2(child.Finds<Object>("LemonJuicer")->Child("DropPosition")->Position()));
    child.Waits(3.5f);
    ASSERT_TRUE(glass.dropRef);
    glass.object.Child("Liquid")->GetInChildren<Picture>()->color = pink;
    Color toasted = child.Finds<Object>("Toast")->Child("Picture")->Get<Picture>()->color;

    child.Opens("FoodPark");
    child.Waits(2);
    // Compares colours as texels, so that the tiny differences of floats that went through a text
    // file don't count.
    auto colourOf = [&](const char* thing, const char* part)
    { return ToTexel(child.Finds<Object>(thing)->Child(part)->Get<Picture>()->color); };
    EXPECT_TRUE(colourOf("Toast", "Picture") == ToTexel(toasted));
    EXPECT_TRUE(colourOf("FullGlass", "Liquid") == ToTexel(pink));
    // This glass is reached through the machine, since the park may have others of the same name.
    Ref<Object> glassInMachine = child.Finds<Object>("LemonJuicer")->Child("DropPosition")->Child(0);
    ASSERT_TRUE(glassInMachine);
    EXPECT_TRUE(ToTexel(glassInMachine->Child("Liquid")->GetInChildren<Picture>()->color) == ToTexel(pink));
    std::vector<Ref<Object>> cups = child.All("Cup");
    // Other cups may stand about empty. The filled one is known by its type, which it must have
    // got back along with its colour.
    auto full = std::ranges::find_if(cups, [](const Ref<Object>& one) { return TypesOf(*one).Has(OBJECTTYPE::FOOD); });
    ASSERT_NE(full, cups.end()) << "it can be drunk";
    EXPECT_TRUE(ToTexel((*full)->Child("Liquid")->Get<Picture>()->color) == ToTexel(brown));
}

// An emptied file shows whether anything has been written since. With a hand at rest it is still
// empty after one second and filled after two and a half; going to the back writes at once.
TEST(SavedPark, IsWrittenWhenTheHandsRestAndWhenItIsLeft)
{
    Child child("FoodPark");
    child.TapsAt({-9, 4});
    // Long enough for the writing that the start brings about. If it came later, it would fill the
    // emptied file and spoil the check after one second.
    child.Waits(12);
    auto file = Device::WritableFolder() / "food-park.json";
    Device::WriteFile(file, "");
    child.DragsTo("Ball", {-3, -3});
    child.Waits(1);
    EXPECT_EQ(Device::ReadFile(file), "");
    child.Waits(1.5f);
    EXPECT_NE(Device::ReadFile(file), "");
    Device::WriteFile(file, "");
    child.DragsTo("Ball", {-2, -4});
    Device::WentToBack();
    EXPECT_NE(Device::ReadFile(file), "");
    child.DragsTo("Ball", {-1, -4});
    // One second is too short for the writing at rest, as seen above, and the file still has the
    // ball at -2. Its place near -1 can only come from the writing when the park is left.
    child.Waits(1);
    Vec2 ball = PlaceOf(child, "Ball");
    child.Opens("FoodPark");
    child.Waits(1);
    EXPECT_NEAR(glm::distance(PlaceOf(child, "Ball"), ball), 0, 0.1);
}

TEST(SavedPark, IsWrittenAsSoonAsThatIsPossibleAgain)
{
    Child child("FoodPark");
    child.Waits(2);
    auto file = Device::WritableFolder() / "food-park.json";
    std::filesystem::remove(file);
    // A folder with something in it stands where the file should be, so that it can be neither
    // opened nor simply replaced.
    std::filesystem::create_directories(file / "in-the-way");
    child.Expects("can't be written");
    child.DragsTo("Ball", {-2, -4});
    Device::WentToBack();
    std::filesystem::remove_all(file);
    // Nothing has moved since the first attempt. The park must remember that it failed and write
    // again, and not take itself for saved.
    Device::WentToBack();
    EXPECT_TRUE(Device::ReadFile(file));
}

// Each text is broken in another way: empty, cut off, of the wrong kinds, with unknown names, or
// with 1e99, which no float can hold. Afterwards the ball must lie where the scene has it, and
// there must be one Kip, even though the last text names him twice and once as his own parent.
TEST(SavedPark, TakesNoHarmFromWhatItCantRead)
{
    Child child("ParkTrial");
    for (const char* state :
         {"", "[1, 2", "[3]", R"({"collection": 5, "components": [1]})",
          R"({"collection": [], "components": {"Seed": "x", "Car": 1e99}})",
          R"({"collection": [{"prefabID": "Pot", "sceneParentObjectID": "Kip"}]})", // which hands don't take
          R"({"collection": [1, null, {"prefabID": 3}, {"prefabID": "../Kip"}, {"prefabID": "Nobody"},
              {"prefabID": "Seat"}, {"prefabID": "Teddy", "localPosition": "far", "look": {"colors": [[1, "x"], 3, [1, 2, 3, -4]], "drink": []}},
              {"prefabID": "Kip"}, {"prefabID": "Cup", "look": {"colors": {"a": 1}, "drink": 1e99}},
              {"prefabID": "Kip", "sceneParentObjectID": "Kip", "localPosition": {"x": 1e99, "y": -1e9}}]})"})
    {
        child.Opens("ParkTrial"); // the park that is left writes its own
        Device::WriteFile(Device::WritableFolder() / "food-park.json", state);
        child.Opens("FoodPark");
        child.Waits(2);
        EXPECT_NEAR(PlaceOf(child, "Ball").x, -2.4f, 0.3) << state;
        EXPECT_EQ(child.Count("Kip"), 1) << state;
    }
    // The last text puts Kip at x 1e99 and y -1e9, so he must have been brought back within the
    // park.
    EXPECT_LE(PlaceOf(child, "Kip").x, 60);
    EXPECT_GE(PlaceOf(child, "Kip").y, -5);
}
