#include "round.h"

#include "games/park/character.h"

using namespace Yumvale::Park;

namespace
{
class Visitor : public Child
{
public:
    explicit Visitor(ChildOptions options) : Child("FoodPark", options) {}

    // Carries a thing there, also past the side of the view.
    void Brings(const std::string& thing, Vec2 to) { DragsTo(thing, to), Waits(1); }
    Ref<Character> Somebody(const std::string& name) { return Finds<Character>(name); }
};
} // namespace

TEST_P(Round, HasManyThingsToDo)
{
    Visitor child(screen);
    child.Waits(1);
    child.Taps("Kip");
    child.Waits(1);
    child.Drags("Apple", "Kip/Look/Figure/Trunk/Head/Mouth");
    child.WaitsFor("the apple eaten", [&] { return !child.Sees("Apple"); });
    child.Waits(5);
    child.Drags("Cheese", "Cookie");
    child.Waits(1);
    child.Brings("Cookie", {-5.5f, -3});
    child.Brings("Carrot", Vec2(child.Somebody("Nolla")->object.Position()) + Vec2(0.5f, -0.6f));
    EXPECT_TRUE(child.Somebody("Nolla")->IsHolded());
    child.Waits(1);
}

INSTANTIATE_TEST_SUITE_P(Park, Round, everyScreen, ScreenName);
