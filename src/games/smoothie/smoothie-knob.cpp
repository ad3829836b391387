#include "games/smoothie/smoothie-knob.h"

#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::Smoothie
{
void SmoothieKnob::FirstFrame()
{
    coll = Get<Collider>();
    object.SetAngle(45);
    IsCollider(false);
}

void SmoothieKnob::Pressed()
{
    PlayCommonSound(Clip::KnobPressed, true);
    ++counter;
    TouchReceive();
    IsCollider(false);
    object.TurnTo({0, 0, object.Angles().z - reducerate}, 0.5f);
    if (counter <= 2)
        After(0.6f, [this] { HandTutorial(); });
}

void SmoothieKnob::HandTutorial()
{
    Hint::Tap(object);
    IsCollider(true);
}

SCENE_TYPE(SmoothieKnob)
} // namespace Yumvale::Smoothie
