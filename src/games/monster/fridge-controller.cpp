/*
 * Fills the fridge with one button for each food in the list, turns a pulled button into a food on
 * the finger, and slides the panel in and out. The four public moves differ only in side and
 * timing; Enter and Leave do the work.
 */
#include "games/monster/fridge-controller.h"

#include "games/monster/base-burger.h"
#include "games/monster/call-back.h"
#include "games/monster/constant.h"

namespace Yumvale::RadararEdiziz
{
// ---- One food ----

void CustomButton::Set(const FridgeFood& newFood)
{
    food = newFood;
    image->sprite = food.original;
}

void CustomButton::WidgetDown(PointerEvent& event)
{
    // Worked out anew at each touch, before the base class handles it: there must be a burger, and
    // the mixer must not be busy.
    IsTouchable = Constant::baseBurger && !CallBack::RequestIsTapMixer();
    ListEntry::WidgetDown(event);
}

void CustomButton::PulledOut(Vec3 centre, Vec3)
{
    DragFoodController& pulled = Create(foodPrefab, centre);
    pulled.Set(food);
    // The new food takes over the finger that pulled the button, so the drag goes on without
    // letting go.
    Pointer::HandTo(pulled.object);
    CallBack::RequestLidOfMixer(true);
}

// ---- All of them ----

void FridgeFoodController::Created()
{
    for (const FridgeFood& food : foodListSO->foods)
        Create(button, object).Set(food);
}

void FridgeFoodController::InteractStatusOfFridgeFood(bool status)
{
    constexpr float step = 0.4f, darkest = 0.2f;
    // Repeated calls with false darken it further, from 1 to 0.6 to 0.2 and no lower; a single
    // true brings back full brightness.
    brightness->alpha = status ? 1 : std::max(brightness->alpha - step, darkest);
}

// ---- The panel ----

void FridgeController::EntryToScreenFromRight() { Enter({fridge->Size().x, 0}, 1, 0); }

void FridgeController::ExitFromScreenToRight() { Leave({fridge->Size().x, 0}, 1); }

void FridgeController::EntryToScreenFromDown() { Enter({0, -Canvas::height}, 0.5f, 0.5f); }

void FridgeController::ExitFromScreenToDown() { Leave({0, -Canvas::height}, 0.5f); }

void FridgeController::Enter(Vec2 from, float seconds, float delay)
{
    // A Leave still running would work against the new entry.
    fridge->object.StopTweens();
    fridge->object.Show();
    fridge->SetAnchored(from);
    fridge->MoveTo({0, 0}, seconds).Delay(delay);
    content->SetVerticalPlace(1);
}

void FridgeController::Leave(Vec2 to, float seconds)
{
    fridge->MoveTo(to, seconds).Then([this] { fridge->object.Hide(); });
}

SCENE_TYPE(FridgeFoodListSO)
SCENE_TYPE(CustomButton)
SCENE_TYPE(FridgeFoodController)
SCENE_TYPE(FridgeController)
} // namespace Yumvale::RadararEdiziz
