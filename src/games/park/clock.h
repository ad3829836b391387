// Shows what time it is; a tap rings it.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
class Clock : public Component
{
    Ref<Object> hoursHandle, minutesHandle;
    Sound alarmSound;

    void FirstFrame() override;
    void UpdateTimer();
    void Tapped() override;

    SCENE(Clock, FIELDS(hoursHandle, minutesHandle, alarmSound))
};
} // namespace Yumvale::Park
