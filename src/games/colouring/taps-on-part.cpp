/*
 * Finds out from taps whether a child wants a whole part coloured. AskFrom runs in each frame,
 * lets Count sort a finished tap into old or new places, and hands out the world position of the
 * last tap when there were enough repeats, or a rest after following the hint hand. MindPaint
 * drops both signs once a finger really draws.
 */
#include "games/colouring/taps-on-part.h"

#include "stage/scene.h"
#include "toolkit/hints/hint.h"

namespace ColouringGame
{
namespace
{
constexpr float fingerWidth = 70; // pixels of the screen
} // namespace

std::optional<Vec2> TapsOnPart::AskFrom()
{
    constexpr float pause = 0.8f; // something may still come of it
    const bool haveRested = Pointer::RestedFor() >= pause;
    const Touch& finger = Pointer::First();
    if (Common::Hint::IsSeen())
        handSeenAt = RealTime();
    if (finger.pressed)
        asked.reset();
    if (finger.pressed && Pointer::IsOverWidget(finger.screen))
        handSeenAt = -100; // who takes a colour wants to draw
    if (haveRested)
        again = 0;
    if (finger.released && finger.mayBeTap && !finger.gaveWay && !Pointer::IsOverWidget(finger.screen))
        Count(finger);
    // The first tap on a spot only sets the dot, so the sixth in a row asks, or the thirteenth in
    // a drawing. As the count then starts anew, Insist holds only until the next call.
    areMany = again >= (AreInDrawing() ? 12 : 5); // who draws also dabs a little
    if (!asked || !(areMany || (followHand && haveRested)))
        return {};
    again = 0;
    return std::exchange(asked, std::nullopt);
}

void TapsOnPart::Count(const Touch& tap)
{
    constexpr float justNow = 2;
    auto isThere = [&](Vec2 dot) { return glm::distance(tap.screen, dot) < fingerWidth; };
    const bool isNew = std::ranges::none_of(dots, isThere);
    again = isNew ? std::max(again - 2, 0) : again + 1; // a few go astray
    if (isNew)
        dots.push_back(tap.screen);
    // The exchange uses up the sight of the hand, so it counts for one tap only.
    const bool isAtHand = RealTime() - std::exchange(handSeenAt, -100) < justNow;
    followHand = isAtHand || (followHand && !isNew);
    asked = tap.World();
}

void TapsOnPart::MindPaint()
{
    const Touch& finger = Pointer::First();
    if (!finger.held || glm::distance(finger.screen, finger.pressedAt) < fingerWidth)
        return;
    isDrawnOn = true;
    again = 0;
    handSeenAt = -100;
}
} // namespace ColouringGame
