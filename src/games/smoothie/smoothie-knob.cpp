/*
 * Each press raises TouchReceive and turns the knob by reducerate; its collider stays off until
 * the turn ends.
 */
#include "games/smoothie/smoothie-knob.h"

namespace Yumvale::Smoothie
{
void SmoothieKnob::Pressed()
{
    PlayCommonSound(Clip::KnobPressed, true);
    TouchReceive();
    coll->SwitchOff();
    object.TurnTo({0, 0, object.Angles().z - reducerate}, 0.5f).Then([this] { coll->SwitchOn(); });
}

SCENE_TYPE(SmoothieKnob)
} // namespace Yumvale::Smoothie
