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
    const Touch& finger = Pointer::First();
    if (Common::Hint::IsSeen())
        handSeenAt = RealTime();
    if (finger.pressed)
        asked.reset();
    if (finger.released && finger.mayBeTap && !finger.gaveWay && !Pointer::IsOverWidget(finger.screen))
        Count(finger);
    areMany = onSpot >= (isDrawnOn ? 12 : 6); // who draws also dabs a little
    if (!asked || !(areMany || (followHand && Pointer::RestedFor() >= pause)))
        return {};
    onSpot = 0;
    return std::exchange(asked, std::nullopt);
}

void TapsOnPart::Count(const Touch& tap)
{
    constexpr float justNow = 2;
    const bool isElsewhere = onSpot == 0 || glm::distance(tap.screen, spot) >= fingerWidth;
    if (isElsewhere)
        onSpot = 0, ++spots;
    ++onSpot;
    spot = isElsewhere ? tap.screen : glm::mix(spot, tap.screen, 1.f / float(onSpot)); // their middle
    const bool isAtHand = RealTime() - std::exchange(handSeenAt, -100) < justNow;
    followHand = isAtHand || (followHand && !isElsewhere);
    asked = tap.World();
}

bool TapsOnPart::AreInDrawing() const
{
    constexpr int eyes = 2; // and a nose
    return isDrawnOn || spots > eyes;
}

void TapsOnPart::MindPaint()
{
    const Touch& finger = Pointer::First();
    if (!finger.held || glm::distance(finger.screen, finger.pressedAt) < fingerWidth)
        return;
    isDrawnOn = true;
    onSpot = 0;
    handSeenAt = -100;
}
} // namespace ColouringGame
