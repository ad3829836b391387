// The shop, where a customer comes, and eats in the end. For what happens in the kitchen see pizza-phases.cpp.
#include "games/pizza/scene-manager-pizza-making.h"
#include "games/pizza/pizza-box.h"
#include "games/pizza/pizza-slices.h"

#include "menus/rate-us.h"
#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "toolkit/customers/guest.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/rounds.h"

using Common::PlayCommonSoundSpecific;
using Pomerix::GameUtilities::CommonCallbacks;
using Pomerix::GameUtilities::GameManager;
using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::PizzaMaking
{
// Clicks are allowed again here, as BackToMainMenu switched them off in the round before.
void SceneManagerPizzaMaking::FirstFrame()
{
    GameManager::instance->disableClickOnScreen = false;
    Common::OpenGame(commonSounds[Clip::Music]);
    ServeCustomer();
}

void SceneManagerPizzaMaking::OnClickYesOnQuitPanel()
{
    CommonCallbacks::RaiseBannerAdsHide();
    quitPanel->Hide();
    GameManager::instance->LoadScene("2_Submenu", false);
}

// One whole round, each part awaited before the next, since later parts use what earlier ones
// made: the customer, the pizza, the packed box.
Routine SceneManagerPizzaMaking::ServeCustomer()
{
    co_await CharecterComes();
    co_await Wipe([this] { TransitGameToPizzaMakingPart(); }, 1, 0.5f);
    co_await AppearPhase1();
    co_await AppearPhase2();
    co_await AppearPhase3();
    co_await AppearPhase4();
    co_await AppearPhase5();
    co_await AppearPhase6();
    RateUsByOrvane::RateUsSpawner::LoadRateUsPopUp(true, this);
    co_await Wipe([this] { ServePizza(); });
    co_await CharecterComeToEatPizza();
    co_await Until([this] { return !quitPanel->IsShown(); }); // its question would go with this round
    CommonCallbacks::RaiseBannerAdsHide();
    Common::NextRound();
}

Routine SceneManagerPizzaMaking::CharecterComes()
{
    selectCharecter = Create(allCharecter.at(size_t(RandomInt(0, int(allCharecter.size())))), pzzaShopPart);
    co_await selectCharecter->Walk(charMovePos->Position().x, "Walk", 1);
    selectCharecter->Say(Common::Voice::Arrives);
    co_await selectCharecter->Wish(wish);
    // Looked up after the wish has been awaited; a tap on the button or on the thought itself
    // takes the order.
    std::vector<Ref<Object>> pizzas{pizzaButton, selectCharecter->object.Child("Wish/ThoughtBubble/Cloud")};
    co_await TapOneOf(pizzas);
    SoundManager::instance->PlayButtonSound(0);
    selectCharecter->ForgetWish();
}

void SceneManagerPizzaMaking::TransitGameToPizzaMakingPart()
{
    pzzaShopPart->Hide();
    pizzaMakingPart->Show();
}

void SceneManagerPizzaMaking::ServePizza()
{
    pizzaMakingPart->Hide();
    pzzaShopPart->Show();
    // MovePizza has taken the camera along the stations, so it has to be brought back to the shop.
    Camera::Main()->object.SetPosition(Vec2(pzzaShopPart->Position()));
    pizzaButton->Hide();
    pizzaBox->object.SetParent(mainPizaPos, false);
    pizzaBox->object.SetLocalPosition(Vec3(0));
    pizza->object.SetParent(pizzaMovePos, false);
    // Set after the change of parent, so that the pizza lies right on its new place wherever it
    // was before. Its size is set as well, because the jumps in the kitchen changed it.
    pizza->object.SetLocalPosition(Vec3(0));
    pizza->object.SetScale(1.25f);
    // Hidden since the box was closed, like the sachets.
    pizza->object.Show();
    sachets->Show();
}

Routine SceneManagerPizzaMaking::CharecterComeToEatPizza()
{
    co_await pizzaBox->Open();
    // FinishToppings switched this off; without it no tap would reach the pizza.
    pizza->Get<Collider>()->SwitchOn();
    pizza->AllToppingAnimationOff(true);
    selectCharecter->PlayAnimation("Reaction", Common::Voice::Surprised);

    Routine bite; // nobody has to wait for the one before
    while (pizza->slices->Next())
    {
        Routine tap = Tap(pizza->object);
        // Asks for the place each time, so the hand points at a slice that is still there.
        Common::Hint::Tap([this] { return pizza->slices->Next(); });
        co_await tap;
        // Next has just given a place, so Take has a mask to choose. The finger picks the slice,
        // whichever one the hand showed.
        bite = CharecterEatingAnimationPLay(pizza->slices->Take(Pointer::World()));
    }
    // The last slice is an object of its own and flies on while the emptied pizza is hidden. The
    // wait below is for that bite, so the feast starts after it.
    pizza->object.Hide();
    co_await bite;
    co_await selectCharecter->Feast();
}

// Its tip comes first.
Routine SceneManagerPizzaMaking::CharecterEatingAnimationPLay(Ref<Object> slice)
{
    constexpr float flight = 0.4f;
    PlayCommonSoundSpecific(Clip::Topping, true);
    slice->Get<SortingGroup>()->order = 30;
    Vec2 out = slice->Position() - pizza->object.Position();
    // Turns the outer side down and the tip up, by the shorter way: a slice on the right, at 0
    // degrees, gets -90, one on the left, at 180, gets 90 and not -270.
    slice->TurnTo({0, 0, std::remainder(-90 - AngleOf(out), 360.f)}, flight);
    slice->ScaleTo(0.8f, flight);
    selectCharecter->OpenMouth(true);
    co_await slice->JumpTo(selectCharecter->BesideMouth(), 1, flight);
    selectCharecter->Eat();
    PlayCommonSoundSpecific(Clip::Bite, true);
    // Runs on after this routine has ended, so the slice is destroyed by the tween and not here.
    slice->ScaleTo(0, 0.3f).Ease(Ease::InBack).Then([slice] { Destroy(slice); });
}

SCENE_TYPE(SceneManagerPizzaMaking)
} // namespace Yumvale::PizzaMaking
