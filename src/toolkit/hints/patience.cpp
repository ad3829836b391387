/*
 * Keeps one record of touches, stillness and last success for all hands, which ask it how long to
 * wait. Touches are heard at the start of a frame, while a hand that they will send away is still
 * seen.
 */
#include "toolkit/hints/patience.h"

#include "stage/pointer.h"
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "toolkit/hints/patient-hand.h"

namespace Common
{
namespace
{
int touchesHeard = 0;
Patience::Moment wentWell;
int awaited = 0;     // times in a row that a hand has returned before the child touched anything
float stillness = 0; // seconds

void MindWaiting()
{
    bool isAnySeen = false, hasReturned = false;
    for (const Ref<PatientHand>& hand : FindAll<PatientHand>())
    {
        isAnySeen |= hand->IsSeen();
        hasReturned |= hand->IsSeen() && hand->HasReturned();
    }
    // A touch while a returned hand is seen adds one, and a touch with no hand in sight starts
    // over. If only new hands are seen, the count stays.
    if (hasReturned)
        ++awaited;
    else if (!isAnySeen)
        awaited = 0;
}

void HearTouches()
{
    constexpr float trembling = 4; // pixels a frame
    stillness += RealFrameTime();
    bool isAnyNew = false;
    for (const Touch& touch : Pointer::All())
    {
        touchesHeard += touch.pressed;
        isAnyNew |= touch.pressed;
        if (touch.pressed || touch.released || glm::length(touch.moved) > trembling)
            stillness = 0;
    }
    if (isAnyNew)
        MindWaiting();
}

FrameStep hearTouches(Phase::Start, &HearTouches); // before anything answers them
} // namespace

void GoesWell() { wentWell = Patience::Now(); }

Patience::Moment Patience::Now() { return {RealTime(), touchesHeard}; }

bool Patience::IsLostSince(Moment begun)
{
    constexpr int enough = 4;
    constexpr float tooLong = 12;
    // The later of the two counts: for a hint begun at 0 seconds and a success at 10, time runs
    // out after 22, or patience ends with the fourth touch since that success.
    Moment since = wentWell.time > begun.time ? wentWell : begun;
    return touchesHeard - since.touches >= enough || RealTime() - since.time > tooLong;
}

bool Patience::WaitsForHands() { return awaited > 1; }

bool Patience::HoldsStill() { return stillness > 2; }
} // namespace Common
