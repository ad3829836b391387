// A whole game, small enough to be read at once: a friend wishes for an ice with a certain fruit; the child finds the
// fruit, adds a topping and feeds it. Its scene is tests/data/example/scenes/IceCart.json.
#include "toolkit/customers/meal.h"
#include "toolkit/fingers/held-for.h"
#include "toolkit/hints/hint.h"
#include "toolkit/lists/pages.h"
#include "toolkit/rounds/rounds.h"
#include "toolkit/rounds/steps.h"

using Common::Hint;
using Common::Voice;

namespace Yumvale::IceCart
{
class IceToDecorate : public Component // takes toppings
{
    LOCAL_SCENE(IceToDecorate)
};

class IceTopping : public Common::HeldFor<IceToDecorate> // out of the list
{
    void DropOn(IceToDecorate& ice) override
    {
        CopyShown(object, object.Position(), ice.object).Get<Picture>()->masking =
            Masking::Outside; // it is bitten off as well
        FindAny<Common::Pages>()->Used();
    }
    LOCAL_SCENE(IceTopping, FROM(Held))
};

class IceCart : public Common::Steps
{
    Sound music;
    Ref<Common::Guest> guest;
    std::vector<Ref<Object>> fruits;
    Ref<Common::Meal> ice;
    Ref<Common::Pages> pages;
    enum Page
    {
        ToppingList
    };

    void FirstFrame() override
    {
        Common::OpenGame(music);
        Play();
    }

    Routine Play()
    {
        co_await guest->Walk(-4);
        co_await MakeIce();
        co_await Decorate();
        co_await Feed();
        Common::NextRound();
    }

    Routine MakeIce()
    {
        Shuffle(fruits); // the first one is wished for, and the hand points to it
        Sprite wished = fruits.front()->Get<Picture>()->sprite;
        co_await guest->Wish(wished);
        co_await TapOneOf(fruits);
        while (!(tapped == fruits.front()))
        {
            guest->PlayAnimation("Refuse", Voice::Dislikes);
            co_await TapOneOf(fruits);
        }
        ice->object.Child("Fruit")->Get<Picture>()->sprite = wished;
        co_await Enter(ice->object, Common::Edge::Above);
        guest->PlayAnimation("Happy1", Voice::Likes);
    }

    Routine Decorate()
    {
        co_await pages->Offer(ToppingList);
        Hint::Drag(pages->List(), ice);
        co_await pages->AwaitNext(); // which comes when a topping was used
        co_await pages->Leave();
    }

    Routine Feed()
    {
        guest->ForgetWish();
        ice->canBeCarried = true;
        Hint::Drag(ice, guest->mouth);
        co_await Until([this] { return !ice->object.IsShown(); });
        Hint::Off();
        co_await guest->Feast();
    }

    LOCAL_SCENE(IceCart, FIELDS(music, guest, fruits, ice, pages))
};
} // namespace Yumvale::IceCart
