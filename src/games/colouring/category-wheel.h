#pragma once

#include "games/colouring/characters.h"
#include "stage/widgets.h"

namespace ColouringGame
{
// Turned by a swipe, or by a tap beside its middle.
class WheelButton : public Component
{
public:
    Event<> OnWheelMoveStarted;
    Event<int> OnWheelMoveCompleted;                                   // with the page that it points at
    void SetPages(const std::vector<Ref<CharacterPageDataSO>>& pages); // which it has icons for, from the first on
    int PageCount() const { return int(icons.size()); }
    int Page() const { return currentIndex; }
    void Unlock() { isLocked = false; }
    void Leave(float seconds); // down, out of view
    void Return(float seconds);

private:
    static constexpr float ROTATE_ANIM_DURATION = 0.5f;

    std::vector<Ref<Picture>> icons; // in the order in which they come up
    int currentIndex = 0;
    bool isLocked = false;
    Sound turnSound;
    Ref<Widget> stand;         // is what moves, with the wheel on it
    std::optional<float> home; // of the stand, in view

    void Turn(int steps);
    float Home();

    void WidgetClicked(PointerEvent& event) override;
    void WidgetDrag(PointerEvent&) override {}
    void WidgetDragEnd(PointerEvent& event) override;

    SCENE(WheelButton, FIELDS(icons, turnSound, stand))
};
} // namespace ColouringGame
