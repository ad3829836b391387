/*
 * Sets both hands from the local time at once and then every second, and answers a tap that wasn't
 * a slide with a sound and a punch in size.
 */
#include "games/park/clock.h"

#include "games/park/tap-props.h"
#include "services/sound-manager.h"
#include "stage/device.h"

namespace Yumvale::Park
{
SCENE_TYPE(Clock)

void Clock::FirstFrame()
{
    UpdateTimer();
    Every(1, [this] { UpdateTimer(); });
}

void Clock::UpdateTimer()
{
    std::tm now = Device::LocalTime();
    // The minutes move the hour hand, too: 15:30 gives 3.5 hours, so -105 degrees, negative being
    // clockwise.
    float minutes = float(now.tm_min), hours = float(now.tm_hour % 12) + minutes / 60;
    hoursHandle->SetAngle(hours * -30);
    minutesHandle->SetAngle(minutes * -6);
}

void Clock::Tapped()
{
    if (HasSlid())
        return;
    Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(alarmSound);
    object.CompleteTweens();
    object.PunchScale({0.2f, 0.2f, 0}, 0.5f, 2);
}
} // namespace Yumvale::Park
