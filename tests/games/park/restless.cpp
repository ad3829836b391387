// Whatever five fingers do at once in the whole park: nothing is lost, stuck at a finger or out of reach, and all is
// found again at the next visit. For an hour, with other hands:
//     KITCHEN_MINUTES=60 KITCHEN_SEED=2 build/check/tests-park --gtest_filter='*Restless*'
#include "games/park/auto-generate-item-click-checker.h"
#include "games/park/layers.h"
#include "park-trial.h"

namespace
{
// They carry, throw, tap and scroll, wherever there is something.
class RestlessChild : public Child
{
public:
    explicit RestlessChild(unsigned seed) : Child("FoodPark", {.seed = seed}) {}

    void PlaysFor(float seconds)
    {
        for (float played = 0; played < seconds; played += frame)
        {
            for (size_t finger = 0; finger < hands.size(); ++finger)
                Moves(int(finger), hands.at(finger));
            Waits(frame);
        }
    }

private:
    static constexpr float frame = 1 / 60.f;
    struct Hand
    {
        bool isDown = false;
        float since = 0, until = 0; // seconds
        Vec2 from{0, 0}, to{0, 0};
    };

    static void Moves(int finger, Hand& hand)
    {
        hand.since += frame;
        if (hand.isDown)
            Input::Move(finger, glm::mix(hand.from, hand.to, std::min(hand.since / hand.until * 1.5f, 1.f)));
        if (hand.since < hand.until)
            return;
        hand.isDown = !hand.isDown;
        hand.since = 0;
        hand.until = RandomFloat(0, hand.isDown ? 1.5f : 0.5f);
        if (!hand.isDown)
            return Input::Up(finger);
        hand.from = SomePlace();
        hand.to = RandomInt(0, 4) == 0 ? hand.from : SomePlace();
        Input::Down(finger, hand.from);
    }

    static Vec2 SomePlace() // mostly on something
    {
        std::vector<Ref<Entity>> items = FindAll<Entity>();
        std::erase_if(items, [](const Ref<Entity>& one)
                      { return !Camera::Main()->View().Contains(Vec2(one->object.Position())); });
        Vec2 place(RandomFloat(0, Screen::Width()), RandomFloat(0, Screen::height));
        if (!items.empty() && RandomInt(0, 3) > 0)
            place = Camera::Main()->ToScreen(OneOf(items)->object.Position());
        bool isHomeButton = place.x < 210 && place.y > 850;
        return isHomeButton ? Vec2(600, 300) : place;
    }

    std::array<Hand, 5> hands;
};

struct Known
{
    std::string name, below, in;
    Vec2 place;
    bool stays;    // in its place
    bool isUsedUp; // a machine turns it into something else, or it falls into the water
};

bool FallsIntoWater(const Entity& food)
{
    return food.Get<AutoGenerateItemClickChecker>() &&
           std::ranges::any_of(HitsAlong(food.Foot(), {0, -1}, 20),
                               [](const Hit& hit) { return bool(hit.collider->Get<SoftGround>()); });
}

Entity& Carrier(Entity& item) // with it the others come
{
    Ref<Object> parent = item.object.Parent();
    Ref<Entity> holder = parent ? parent->GetInParents<Entity>() : Ref<Entity>();
    return holder ? holder->Bottom() : item.Bottom();
}

std::vector<Known> EverythingInThePark()
{
    std::vector<Known> all;
    for (const Ref<Entity>& one : FindAll<Entity>(true))
    {
        Ref<Object> parent = one->object.Parent();
        bool moves = one->Bottom().IsComingDown() || Carrier(*one).IsComingDown();
        Vec2 place(one->Bottom().object.Position().x, one->object.Position().y); // a pile may still sway
        all.push_back({one->object.Name(), one->downConnectedItem ? one->downConnectedItem->object.Name() : "",
                       parent ? parent->Name() : "", place, !moves,
                       moves ? FallsIntoWater(*one) : one->dropRef && !one->isItemHold && !one->collider2d->IsOn()});
    }
    return all;
}

int Chosen(const char* variable, int otherwise)
{
    const char* chosen = std::getenv(variable);
    return chosen ? std::atoi(chosen) : otherwise;
}
} // namespace

TEST(FoodPark, FiveRestlessFingersFindEverythingAgain)
{
    RestlessChild child(unsigned(Chosen("KITCHEN_SEED", 7)));
    child.Waits(1);
    child.PlaysFor(60 * float(Chosen("KITCHEN_MINUTES", 1)));
    std::vector<Known> left = EverythingInThePark();
    child.Opens("FoodPark"); // with whatever is at the fingers
    Input::LoseFocus();
    child.Waits(5);

    std::vector<Known> found = EverythingInThePark();
    std::erase_if(left, &Known::isUsedUp);
    std::ranges::stable_partition(left, &Known::stays); // what came down may lie beside its like
    for (const Known& one : left)
    {
        auto way = [&](const Known& other) // much longer for what stands on another thing
        { return glm::distance(other.place, one.place) + (other.below == one.below ? 0 : 100); };
        auto its = std::ranges::partition(found, [&](const Known& other) { return other.name != one.name; });
        if (its.empty())
        {
            ADD_FAILURE() << one.name << " is lost";
            continue;
        }
        auto same = std::ranges::min_element(its, {}, way);
        constexpr float itRocks = 1.5f; // the swing, the boat
        EXPECT_TRUE(!one.stays || way(*same) < (one.in.empty() ? 0.3f : itRocks))
            << one.name << " in '" << one.in << "' on '" << one.below << "'";
        found.erase(same);
    }
    for (const Ref<Entity>& item : FindAll<Entity>())
    {
        Vec2 place(Carrier(*item).object.Position());
        EXPECT_TRUE(Area(-10, -5.1f, 70, 10).Contains(place))
            << item->object.Name() << " " << place.x << " " << place.y;
        EXPECT_TRUE(item->collider2d->IsActive()) << item->object.Name();
        EXPECT_FALSE(item->isClick) << item->object.Name();
        EXPECT_EQ(item->rigidbody2d->kind, BodyKind::Kinematic) << item->object.Name();
    }
}
