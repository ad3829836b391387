// The shop, where a customer comes, and eats in the end. For what happens in the kitchen see pizza-phases.cpp.
#include "games/pizza/scene-manager-pizza-making.h"
#include "games/pizza/pizza-box.h"

#include "menus/rate-us.h"
#include "services/sound-manager.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "toolkit/customers/bites.h"
#include "toolkit/customers/guest.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/rounds.h"

using Common::PlayCommonSoundSpecific;
using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::PizzaMaking
{
void SceneManagerPizzaMaking::FirstFrame()
{
    Common::OpenGame(commonSounds[Clip::Music]);
    ServeCustomer();
}

Routine SceneManagerPizzaMaking::ServeCustomer()
{
    co_await CharecterComes();
    co_await Wipe([this] { TransitGameToPizzaMakingPart(); });
    co_await AppearPhase1();
    co_await AppearPhase2();
    co_await AppearPhase3();
    co_await AppearPhase4();
    co_await AppearPhase5();
    co_await AppearPhase6();
    co_await Wipe([this] { ServePizza(); });
    co_await CharecterComeToEatPizza();
    RateUsByOrvane::RateUsSpawner::LoadRateUsPopUp(false, this);
    Common::NextRound();
}

Routine SceneManagerPizzaMaking::CharecterComes()
{
    selectCharecter = Create(allCharecter.at(size_t(RandomInt(0, int(allCharecter.size())))), pzzaShopPart);
    co_await selectCharecter->Walk(charMovePos->Position().x);
    selectCharecter->Say(Common::Voice::Arrives);
    co_await selectCharecter->Wish(wish);
    co_await Tap(pizzaButton);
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
    Camera::Main()->object.SetPosition(Vec2(pzzaShopPart->Position()));
    pizzaButton->Hide();
    mainPizaPos->Show();
    pizza->object.SetParent(mainPizaPos, false);
    pizza->object.SetLocalPosition(Vec3(0));
    pizza->object.SetScale(1);
    pizza->object.Show();
    pizza->Get<Collider>()->SwitchOn();
    pizza->AllToppingAnimationOff(true);
    pizzaBox->object.SetParent(boxPlace, false);
    pizzaBox->object.SetLocalPosition(Vec3(0));
}

Routine SceneManagerPizzaMaking::CharecterComeToEatPizza()
{
    Ref<Common::Bites> bites = pizza->Get<Common::Bites>();
    while (bites->Left() > 0)
    {
        Routine tap = Tap(pizza->object);
        Common::Hint::Tap({pizza->object, {-1.5f, 0.5f}}); // where its last piece lies
        co_await tap;
        bites->Bite();
        PlayCommonSoundSpecific(Clip::Bite, true);
        selectCharecter->Eat();
    }
    pizza->object.Hide();
    co_await selectCharecter->Feast();
}

SCENE_TYPE(SceneManagerPizzaMaking)
} // namespace Yumvale::PizzaMaking
