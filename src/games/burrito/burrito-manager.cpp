/*
 * Leads one round from the customer's arrival to the meal, in one coroutine that awaits each stage
 * before the next. CharGotoScene has to come first, since it creates the guest that the later
 * steps and callbacks use. The tortilla is handed from stage to stage, and ShowOnlySceneAt swaps
 * stage, background and the burrito's place in one go.
 */
#include "games/burrito/burrito-manager.h"

#include "games/burrito/burrito-for-sale.h"
#include "games/burrito/cooking-scene.h"
#include "games/burrito/decoration-scene.h"
#include "games/burrito/oil-scene-burrito.h"
#include "games/burrito/packing-burrito.h"
#include "games/burrito/tortila-decorable.h"
#include "games/burrito/warm-process-with-oven.h"
#include "services/common-callbacks.h"
#include "toolkit/customers/meal.h"
#include "toolkit/hints/hint.h"
#include "toolkit/lists/wish-card.h"
#include "toolkit/rounds/rounds.h"

using Common::Hint;
using Common::Voice;
using Pomerix::GameUtilities::CommonCallbacks;

namespace Yumvale::Burrito
{
void BurritoManager::FirstFrame()
{
    Common::OpenGame(bgMusic);
    StartBurrito();
}

Routine BurritoManager::StartBurrito()
{
    co_await CharGotoScene();
    // The card is looked up only after the guest has made its wish. Both handlers are added before
    // the first stage offers a tortilla, so the first one laid already gets its reaction.
    FindAny<Common::WishCard>()->Fulfilled.Add(this, [this] { characterSelected->Say(Voice::Likes); });
    dish->Laid.Add(this, &BurritoManager::AddTrotilaOnPlate);
    co_await oilSceneBurrito->FirstScene();
    characterSelected->ForgetWish();
    co_await oilSceneBurrito->EnterBurritoScene();
    characterSelected->PlayAnimation("Happy1", Voice::Likes);
    // Read only now, because each tortilla laid on the dish overwrites the colour and the last one
    // counts.
    tortilaDecorable->ColorAllFoldItem(dish->ClrTortila());

    co_await ShowOnlySceneAt(cookingScene->object);
    co_await cookingScene->FillPan();
    co_await cookingScene->LadleEnterScene();
    co_await cookingScene->ScoopIn(tortilaDecorable);
    co_await decorationBurrito->Decorate(tortilaDecorable);

    co_await ShowOnlySceneAt(microOven->object, microOven->burritoReplace);
    co_await microOven->MicroOvenSet();
    co_await microOven->FoodFryAndBar(tortilaDecorable);

    co_await ShowOnlySceneAt(packingBurrito->object, packingBurrito->burritoPos);
    co_await packingBurrito->Pack(tortilaDecorable->Get<BurritoForSale>());
    co_await packingBurrito->BillTap();

    // As a child of the eating stage, the guest appears together with it.
    characterSelected->object.SetParent(eatingScene);
    characterSelected->object.SetPosition(charEatPos->Position());
    co_await ShowOnlySceneAt(eatingScene, finalBurrito);
    co_await EatingScene();
    Common::NextRound();
}

Routine BurritoManager::CharGotoScene()
{
    Shuffle(allChar);
    characterSelected = Create(allChar.at(0), charInsPos);
    co_await Seconds(1);
    co_await characterSelected->Walk(charMovePos->Position().x, "Walk", 1);
    characterSelected->Say(Voice::Arrives);
    co_await Seconds(1);
    co_await characterSelected->Wish(wish);
    co_await Seconds(3.6f); // to look at it
}

void BurritoManager::AddTrotilaOnPlate() { characterSelected->PlayAnimation("Reaction", Voice::Likes); }

// ---- From stage to stage ----

Seconds BurritoManager::ShowOnlySceneAt(Ref<Object> scene, Ref<Object> burritoPlace)
{
    // Both places are captured by value, as this function's parameters may be gone when the wipe
    // runs the change.
    return Wipe(
        [this, scene, burritoPlace]
        {
            if (burritoPlace)
                tortilaDecorable->RestOn(burritoPlace);
            for (const Ref<Object>& one : allScene)
                one->Show(one == scene);
            ToggleBG();
            // Asked after the loop, so that it sees the new stage and not the one just left.
            if (microOven->object.IsShown())
                CommonCallbacks::RaiseInterstitialAdsRequest();
        });
}

void BurritoManager::ToggleBG()
{
    // Each is flipped, so one must be shown and the other hidden at the start. The four changes of
    // stage in a round end on the background it began with.
    for (const Ref<Object>& place : bg)
        place->Show(!place->IsShown());
}

// ---- The feast ----

Routine BurritoManager::EatingScene()
{
    Ref<Object> burrito = tortilaDecorable->object;
    Ref<BurritoForSale> packed = burrito->Get<BurritoForSale>();
    burrito->Add<Common::Meal>().Eaten.Add(packed.Get(), &BurritoForSale::DropWrapper);
    Hint::Drag(Common::MiddleOf(burrito), characterSelected->mouth);
    // Two waits, because the burrito is gone before its paper is: first the burrito hides, then
    // IsWrapped turns false when the paper has fallen.
    co_await Until([&] { return !burrito->IsShown(); });
    Hint::Off();
    co_await Until([&] { return !packed->IsWrapped(); });
    co_await characterSelected->Feast();
    constexpr float home = 15;
    co_await characterSelected->Walk(home, "Walk", 2);
}

SCENE_TYPE(BurritoManager)
} // namespace Yumvale::Burrito
