#include "games/cafe/cleaning-car.h"

namespace Yumvale::DodozedAzer
{
Routine CleaningCar::PlayCleanningProcess(Ref<Object> dish)
{
    co_await Enter(car);
    co_await Carry(dish, cleaningCarPlate);
    dish->SetParent(cleaningCarPlate);
    dish->MoveLocalTo(Vec3(0), 0.2f);
    Play(Clip::plateDropAudio);
    co_await Leave(car);
}

SCENE_TYPE(CleaningCar)
} // namespace Yumvale::DodozedAzer
