#include "games/baking/cake-dragger-and-eater.h"
#include "games/baking/eatting-tobble.h"
#include "games/baking/player.h"
#include "round.h"
#include "toolkit/feast.h"

using namespace Yumvale::CupCake;

class CupcakePlayer : public BakingPlayer
{
public:
    explicit CupcakePlayer(Options options = {}, const std::string& scene = "CupCake")
        : BakingPlayer(scene, std::move(options))
    {
    }

    void ComesToTheKitchen()
    {
        WaitsFor("the customer's wish", [&] { return Sees("Bake"); });
        Taps("Bake");
    }
    void Decorates()
    {
        Chooses("Covers", 2, "mouldCover");
        GoesOn();
        Chooses("Creams", 2, "mouldCover");
        GoesOn();
        Chooses("Toppings", 1, "cream");
        Chooses("Toppings", 3, "cream");
        GoesOn();
        Chooses("Stickers", 1, "mouldCover");
    }
    void FeedsCustomer()
    {
        Ref<CakeDraggerAndEater> cupcake = Finds<CakeDraggerAndEater>("CakeMain");
        WaitsFor("the customer", [&] { return cupcake->Get<Collider>()->IsOn(); });
        Ref<EattingTobble> customer = FindAny<EattingTobble>();
        while (cupcake->object.IsVisible())
        {
            WaitsFor("an empty mouth", [&] { return !customer->IsEating() && !cupcake->object.IsMoving(); });
            Drags("CakeMain", customer->object.Name());
            Waits(0.5f);
        }
    }
};

TEST_P(Round, EndsWithTheNextCustomer)
{
    CupcakePlayer child(screen);
    child.ComesToTheKitchen();
    child.Bakes();
    child.Decorates();
    child.FeedsCustomer();
    child.WaitsFor("the feast", [&] { return bool(FindAny<Common::FeastShow>()); });
    Ref<EattingTobble> first = FindAny<EattingTobble>();
    child.WaitsFor(
        "the next customer", [&] { return !first && FindAny<EattingTobble>(); }, 20);
}

INSTANTIATE_TEST_SUITE_P(Cupcake, Round, everyScreen, ScreenName);
