/*
 * Turns the wheel by one icon for each tap or swipe and tells its listeners the page it has
 * reached. Turn locks the wheel and leaves it locked when the movement ends: whoever handles
 * OnWheelMoveCompleted has to call Unlock, or further touches do nothing.
 */
#include "games/colouring/category-wheel.h"

#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace ColouringGame
{
void WheelButton::SetPages(const std::vector<Ref<CharacterPageDataSO>>& pages)
{
    for (size_t i = 0; i < icons.size(); ++i)
        icons[i]->sprite = pages.at(i)->icon;
}

void WheelButton::WidgetClicked(PointerEvent& event)
{
    Vec2 finger = event.camera->ToWorld(event.screen);
    Turn(finger.x > object.Position().x ? 1 : -1);
}

void WheelButton::WidgetDragEnd(PointerEvent& event) { Turn(event.screen.x < event.pressedAt.x ? 1 : -1); }

void WheelButton::Turn(int steps)
{
    if (std::exchange(isLocked, true))
        return;
    // Adding the count keeps the index from going negative: with 6 icons, one step back from 0
    // gives 5.
    currentIndex = (currentIndex + steps + PageCount()) % PageCount();
    SoundManager::instance->PlaySfxSound(turnSound);
    OnWheelMoveStarted();
    float degreesPerStep = 360.f / float(icons.size());
    object.TurnBy({0, 0, degreesPerStep * float(steps)}, ROTATE_ANIM_DURATION)
        .Then([this] { OnWheelMoveCompleted(currentIndex); });
}

void WheelButton::Leave(float seconds) { stand->MoveYTo(Home() - stand->Size().y, seconds).Ease(Ease::InBack, 0.8f); }

void WheelButton::Return(float seconds) { stand->MoveYTo(Home(), seconds).Ease(Ease::OutBack, 0.8f); }

// The first call takes the stand's present height as its place in view, so it has to come before
// anything moves the stand.
float WheelButton::Home()
{
    if (!home)
        home = stand->Anchored().y;
    return *home;
}

SCENE_TYPE(WheelButton)
} // namespace ColouringGame
