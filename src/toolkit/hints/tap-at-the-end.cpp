#include "stage/drawing.h"
#include "stage/pointer.h"
#include "stage/touch/input.h"
#include "toolkit/hints/hint.h"
#include "toolkit/hints/shown-way.h"

namespace Common
{
// The hand leads from the oil to the pan, and a small child taps the pan: that is as good as a tap on the oil.
class TapAtTheEnd : public Component
{
private:
    bool wasSeen = false;      // the hand, since the hint began
    std::optional<Vec2> start; // of the way at whose end a finger has come down

    void Frame() override;
    void Disabled() override;
    std::optional<Vec2> StartFor(const Touch& finger) const;

    LOCAL_SCENE(TapAtTheEnd)
};

void TapAtTheEnd::Frame()
{
    const Touch& finger = Pointer::First();
    if (finger.pressed)
        start = StartFor(finger);
    wasSeen |= ShownWay::isCurrent && Hint::IsSeen();
    if (!finger.released)
        return;

    constexpr float near = 0.5f; // else it has come by itself
    std::optional<Vec2> before = std::exchange(start, std::nullopt), now = ShownWay::Start();
    if (!before || !now || glm::distance(*before, *now) > near || !finger.mayBeTap || finger.gaveWay)
        return;
    Input::Down(Input::unseen, Camera::Main()->ToScreen(Vec3(*now, 0)));
    Input::Up(Input::unseen);
}

std::optional<Vec2> TapAtTheEnd::StartFor(const Touch& finger) const
{
    bool isMeant = wasSeen && finger.finger != Input::unseen && !Pointer::IsOverWidget(finger.screen);
    return isMeant && ShownWay::EndsAt(finger.World()) ? ShownWay::Start() : std::nullopt;
}

void TapAtTheEnd::Disabled()
{
    wasSeen = false;
    start.reset();
}
} // namespace Common
