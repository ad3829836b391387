// The hint hand's gestures, as most games show them. Given things, it finds them wherever they are by then.
//
//     Hint::Drag(knife, bread);        // a tap on the knife takes it there, too
//     Hint::Tap({button, {0, -0.3f}}); // beside its middle
//     Hint::Tap(MiddleOf(mixer));      // which stands on its feet
//     Hint::Follow([this] { return trace.Left(); }); // what is left of an outline by then
//     Hint::Next(button);              // for a child who may also stay: the hand doesn't insist
//
// A hint stands until the next one, or until the step is done and nothing else is to be shown: Hint::Off(). Leave it on
// when a finger comes: a touch sends the hand away, and it returns when the hands have rested for some seconds, or when
// nothing comes of their touches.
#pragma once

#include "toolkit/hints/hand-tutorial-manager.h"

namespace Common
{
using Pomerix::GameUtilities::HintPoint;

HintPoint MiddleOf(Ref<Object> thing); // of its collider
bool IsInReach(const Object& thing);   // of what flies by: it has come, and isn't about to leave

// FirstOf(plants, &Plant::IsRipe): none when there is none.
template <class T, class Is> Ref<T> FirstOf(const std::vector<Ref<T>>& things, Is is)
{
    for (const Ref<T>& thing : things)
        if (std::invoke(is, *thing))
            return thing;
    return {};
}

// Of several that want the same, the one that a finger has touched last; none when that has enough. Who taps the star
// wants the dough there, though the hand points to the heart:
//
//     Hint::Drag(list, [this] { return MeantOf(doughs, &Dough::IsEmpty); });
const std::vector<Ref<Object>>& Touched(); // in the world, the last one first
template <class T, class Is> Ref<T> TouchedOf(const std::vector<Ref<T>>& things, Is is)
{
    for (const Ref<Object>& touched : Touched())
        for (const Ref<T>& thing : things)
            if (touched && touched->IsWithin(thing->object))
                return std::invoke(is, *thing) ? thing : nullptr;
    return {};
}
template <class T, class Is> Ref<T> MeantOf(const std::vector<Ref<T>>& things, Is is) // or else the first
{
    Ref<T> touched = TouchedOf(things, is);
    return touched ? touched : FirstOf(things, is);
}

struct Hint
{
    using Hand = Pomerix::GameUtilities::HandTutorialManager;

    static void Tap(HintPoint at, float seconds = 0.45f)
    {
        Hand::instance->Tap(at, seconds, 0.8f, 0, LoopType::BackAndForth);
    }
    static void Next(HintPoint button)
    {
        Tap(button);
        Hand::instance->Insist(false);
    }
    static void Drag(HintPoint from, HintPoint to, float seconds = 1)
    {
        Hand::instance->Drag(from, to, seconds, 0, LoopType::Restart);
    }
    // Again and again from its start.
    static void Follow(std::function<std::vector<Vec2>()> way, float seconds = 2, Ease ease = Ease::OutQuad);
    static void Off();
    static bool IsSeen(); // it gives way to touches: when one comes it still is
};
} // namespace Common
