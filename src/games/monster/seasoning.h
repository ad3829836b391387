// Sauce, salt and pepper lie where they fell, and are eaten along.
#pragma once

#include "games/monster/call-back.h"
#include "games/monster/sound-clips.h"
#include "stage/component.h"
#include "stage/pointer.h"
#include "stage/scene.h"

namespace Yumvale::RadararEdiziz
{
Ref<Object> FoodOn(Object& thing); // the uppermost on the burger, or in the utensil that is in use
Object& LeaveOn(Object& food, const Template<>& splash);
Vec2 AboveFood(Vec2 place); // the nearest from where a shaker reaches it, or the same when there is none

// A tap on a shaker or a bottle lifts it over the food. There it stays long enough to give some.
template <class Carried> class Seasoner : public Carried
{
protected:
    void Taken() override
    {
        Play(SoundClip::tapAudio);
        CallBack::RequestLidOfMixer(true);
        takenAt = GameTime();
        letGo.Stop();
    }
    void Released() override { letGo = LetGo(); }

private:
    double takenAt = 0;
    Routine letGo;

    Routine LetGo()
    {
        constexpr float atLeast = 0.9f;
        this->Dragged(); // it may not have come there yet
        Vec2 place(this->object.Position()), goal = Pointer::Current().mayBeTap ? AboveFood(place) : place;
        while (this->isHeld && GameTime() < takenAt + atLeast)
        {
            co_await NextFrame();
            place = glm::mix(place, goal, 1 - std::exp(-14 * FrameTime()));
            this->offset = place - Vec2(Pointer::World()); // wherever the finger is by now
            this->Dragged();
        }
        CallBack::RequestLidOfMixer(false);
        Carried::Released();
    }
};
} // namespace Yumvale::RadararEdiziz
