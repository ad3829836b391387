#include "games/park/clock.h"

#include "services/sound-manager.h"

#include <ctime>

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
    std::time_t now = std::time(nullptr);
    std::tm local{};
    localtime_r(&now, &local);
    float minutes = float(local.tm_min), hours = float(local.tm_hour % 12) + minutes / 60;
    hoursHandle->SetAngle(hours * -30);
    minutesHandle->SetAngle(minutes * -6);
}

void Clock::Tapped()
{
    Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(alarmSound);
    object.CompleteTweens();
    object.PunchScale({0.2f, 0.2f, 0}, 0.5f, 2);
}
} // namespace Yumvale::Park
