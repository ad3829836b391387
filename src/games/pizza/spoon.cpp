#include "games/pizza/spoon.h"

#include "games/pizza/pizza-sounds.h"
#include "stage/animation.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::PizzaMaking
{
Routine Spoon::Spread(Ref<Common::RubbedCover> newSauce)
{
    sauce = newSauce;
    sauce->Cleared.Add(this, std::function([this] { isSpread = true; }));
    Get<Collider>()->SwitchOn();
    Wait();
    co_await Until([this] { return isSpread; });
    PutDown();
    Get<Collider>()->SwitchOff();
    Get<Animation>()->Play("Idle");
    Common::Hint::Off();
}

// It wobbles, and the hand shows how to stir.
void Spoon::Wait()
{
    Get<Animation>()->Play("Waiting");
    std::vector<Vec2> way{object.Position()};
    for (Vec2 stroke : {Vec2(-1.9f, 1.3f), {1.9f, 1.3f}, {-2, 0}, {2, 0}, {-1.6f, -1.4f}, {1.6f, -1.4f}})
        way.emplace_back(sauce->object.ToWorld(Vec3(stroke, 0)));
    Common::Hint::Follow(way, 3);
}

void Spoon::Clink() { Common::PlayCommonSoundSpecific(Clip::Spoon); }

void Spoon::Taken() { Get<Animation>()->Play("Idle"); }

void Spoon::Dragged()
{
    Carrying::Dragged();
    if (isHeld && !isSpread)
        sauce->Rub(object.Position());
}

bool Spoon::Used()
{
    PutDown();
    sauce->Rest();
    if (!isSpread)
        Wait();
    return true;
}

SCENE_TYPE(Spoon)
} // namespace Yumvale::PizzaMaking
