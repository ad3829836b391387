// A list that scrolls up and down by itself, so that a child sees all there is.
#pragma once

#include "stage/widgets.h"

namespace Pomerix::GameUtilities
{
class AutoScroll : public Component
{
public:
    bool ScrollPermission = true;
    float speed = 0.01f; // of the whole way, a second

    void IsScrollable(bool isScroll) { ScrollPermission = isScroll; }
    void UpdateScrollSpeed(float speeds) { speed = speeds; }

private:
    Ref<ScrollView> scrollRect;
    bool movingUp = true;

    void Enabled() override { scrollRect = Get<ScrollView>(); }
    void Frame() override;

    SCENE(AutoScroll, FIELDS(ScrollPermission, speed, movingUp), CALLS(IsScrollable, UpdateScrollSpeed))
};
} // namespace Pomerix::GameUtilities
