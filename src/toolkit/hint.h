// The hint hand's gestures, as the customer games show them.
//
//     Hint::Drag(fruits, board->object.Position());
#pragma once

#include "toolkit/hand-tutorial-manager.h"

namespace Common
{
struct Hint
{
    using Hand = Pomerix::GameUtilities::HandTutorialManager;

    static void Off() { Hand::instance->HandActive(false); }
    static void Tap(Vec3 place, float seconds = 0.5f)
    {
        Hand::instance->Tap(place, seconds, 1.2f, 0, LoopType::Restart);
    }
    static void Drag(Vec3 from, Vec3 to, float seconds = 1)
    {
        Hand::instance->Drag(Vec3(Vec2(from), 0), Vec3(Vec2(to), 0), seconds, 0, LoopType::Restart);
    }
};
} // namespace Common
