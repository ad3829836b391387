/*
 * Slides the cupboard, the soup bowls and the cooking panel in and out. A press in the cupboard
 * goes through ClickedButton to CookingIngredientStatus, which remembers the chosen utensil in
 * inUse and shows it alone; the fridge, the buttons and the salt then follow. ExitCookPanel runs
 * the way back and uses inUse, so a utensil has to be chosen before it is called. Other code
 * learns through CallBack whether the panel is shown.
 */
#include "games/monster/cooking-controller.h"

#include "games/monster/call-back.h"
#include "games/monster/fridge-controller.h"
#include "games/monster/monster-controller.h"
#include "games/monster/salt-and-pepper.h"
#include "games/monster/ui-button-controller.h"
#include "games/monster/utensil.h"
#include "stage/widgets.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::RadararEdiziz
{
// ---- The cupboard ----

void UtensilController::EntryToScreen()
{
    // A slide out may still be under way; it must not pull against the new one.
    utensil->object.StopTweens();
    utensil->object.Show();
    utensil->SetAnchored({-utensil->Size().x, 0});
    utensil->MoveXTo(0, 1);
}

void UtensilController::ExitOnScreen()
{
    utensil->MoveXTo(-utensil->Size().x, 1).Then([this] { utensil->object.Hide(); });
}

void UtensilController::ClickedButton(CookingIngredients cookingIngredients)
{
    // A press is dropped while the cupboard slides or the monster is in an animation.
    if (utensil->object.IsMoving() || monster->CheckAnimationIsPlaying())
        return;
    Get<CookingController>()->CookingIngredientStatus(cookingIngredients);
    buttons->UiButtonActiveStatus(true, UiButton::crossBtn);
    Get<FridgeController>()->EntryToScreenFromDown();
    buttons->ClickedUtensilButton();
    Get<SaltPepperPanelController>()->MoveBesideUtensil(0.5f);
}

// ---- The soup bowls ----

void SoupPanelController::MoveRightToLeft()
{
    constexpr float untilFridgeHasCome = 1;
    // Kept in a field so that MoveLeftToRight can still call it off during this second.
    entry = After(untilFridgeHasCome,
                  [this]
                  {
                      soupPanel->object.Show();
                      soupPanel->AnchorsTo({0.8f, 0}, {0.8f, 0}, 1);
                  });
}

void SoupPanelController::MoveLeftToRight()
{
    // Left after half a second, say, the bowls would otherwise still start their entry in the
    // middle of this exit.
    entry.Cancel();
    soupPanel->AnchorsTo({1, 0}, {1, 0}, 1).Then([this] { soupPanel->object.Hide(); });
}

// ---- The panel ----

void CookingController::Created()
{
    CallBack::RequestIsActiveCookPanel.Add(this, &CookingController::CheckCookPanelStatus);
}

void CookingController::CookingIngredientStatus(CookingIngredients cookingIngredients)
{
    // Whatever is neither pot nor pan counts as the mixer.
    inUse = cookingIngredients == CookingIngredients::pot   ? pot
            : cookingIngredients == CookingIngredients::pan ? pan
                                                            : mixer;
    // ExitCookPanel may have left the panel below the canvas or on its way there, so stop it and
    // put it back first.
    cookPanel->object.StopTweens();
    cookPanel->SetAnchored({0, 0});
    cookPanel->object.Show();
    for (const auto& utensil : {pot, pan, mixer})
        utensil->object.Show(utensil == inUse);
    inUse->MoveToRight();
    if (inUse == pot)
        Get<SoupPanelController>()->MoveRightToLeft();
    constexpr float behindSill = 190;
    // The guest starts 190 lower, waits 0.8 seconds and rises for another 0.8, so it is up after
    // 1.6 seconds.
    guest->SetLocalPosition(inUse->guestLooksFrom - Vec3(0, behindSill, 0));
    guest->MoveLocalTo(inUse->guestLooksFrom, 0.8f).Delay(0.8f).Ease(Ease::OutBack);
    Common::Hint::Drag(fridge, inUse);
}

void CookingController::ExitCookPanel()
{
    Get<FridgeController>()->ExitFromScreenToDown();
    Get<SoupPanelController>()->MoveLeftToRight();
    float distance = 2 * Camera::Main()->size;
    inUse->MoveDown(distance, 1);
    cookPanel->MoveYTo(-Canvas::height, 1)
        .Ease(Ease::InQuad)
        .Then(
            [this]
            {
                // Serving waits until the panel is down. The panel still counts as shown during
                // this call, since it is hidden only afterwards.
                inUse->Serve();
                cookPanel->object.Hide();
            });
}

SCENE_TYPE(UtensilController)
SCENE_TYPE(SoupPanelController)
SCENE_TYPE(CookingController)
} // namespace Yumvale::RadararEdiziz
