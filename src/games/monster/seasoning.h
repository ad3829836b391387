// Sauce, salt and pepper lie where they fell, and are eaten along.
#pragma once

#include "games/monster/call-back.h"
#include "games/monster/sound-clips.h"
#include "stage/component.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/fingers/stroke.h"

namespace Yumvale::RadararEdiziz
{
Ref<Object> FoodOn(Object& thing); // the uppermost on the burger, or in the utensil that is in use
Object& LeaveOn(Object& food, const Template<>& splash);
Vec2 AboveFood(Vec2 place); // the nearest from where a shaker reaches it, or the empty pan

// However quickly a shaker or a bottle is let go over the food, it stays there long enough to give some.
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
    std::optional<Vec2> WantedAt() const override { return AboveFood(this->object.Position()); }
    Common::Stroke StrokeThere() const override { return Common::Stroke::Shaken(atLeast, {0, 0}); }
    void Released() override
    {
        if (Pointer::Current().mayBeTap)
            Carried::Released();
        else
            letGo = LetGo();
    }
    void Finished() override
    {
        CallBack::RequestLidOfMixer(false);
        Carried::Finished();
    }

private:
    static constexpr float atLeast = 0.9f;
    double takenAt = 0;
    Routine letGo;

    Routine LetGo()
    {
        this->Dragged(); // it may not have come there yet
        Vec2 place(this->object.Position());
        while (this->isHeld && GameTime() < takenAt + atLeast)
        {
            co_await NextFrame();
            this->offset = place - Vec2(Pointer::World()); // wherever the finger is by now
            this->Dragged();
        }
        Carried::Released();
    }
};
} // namespace Yumvale::RadararEdiziz
