#include "stage/drawing.h"
#include "stage/pointer.h"
#include "stage/touch/fingers.h"
#include "stage/touch/input.h"
#include "stage/widgets.h"
#include "toolkit/hints/patient-hand.h"
#include "toolkit/hints/shown-way.h"

namespace Common
{
// The hand leads from the oil to the pan, and a small child taps the pan: that is as good as a tap on the oil. It
// stands on the hint that shows such a way, above its hand.
class TapAtTheEnd : public Component
{
private:
    bool feedsAtOnce = true; // a child that touches a hungry face wants to feed it: else only where the hand is now

    bool isSeen = false, wasSeen = false; // the hand: just now, and at all since the hint came, or would have been
    std::optional<Vec2> start;            // of the way at whose end a finger has come down
    Patience::Moment begun;

    void Enabled() override { begun = Patience::Now(); }
    void Frame() override;
    void Disabled() override;
    std::optional<Vec2> Start() const;
    std::optional<Vec2> StartFor(const Touch& finger) const;
    static bool IsCovered(Vec2 screen);

    LOCAL_SCENE(TapAtTheEnd, FIELDS(feedsAtOnce))
};

void TapAtTheEnd::Frame()
{
    const Touch& finger = Pointer::First();
    wasSeen |= Patience::IsLostSince(begun); // quick taps keep the hand away
    if (finger.pressed)
        start = StartFor(finger);
    Ref<PatientHand> hand = object.GetInChildren<PatientHand>();
    isSeen = hand && hand->IsSeen();
    wasSeen |= isSeen;
    if (ShownWay::shownBy == &object)
        ShownWay::wasSeen = wasSeen;
    if (!finger.released)
        return;

    constexpr float near = 0.5f; // else it has come by itself
    std::optional<Vec2> before = std::exchange(start, std::nullopt), now = Start();
    if (!before || !now || glm::distance(*before, *now) > near || !finger.mayBeTap || finger.gaveWay)
        return;
    Input::Down(Input::unseen, Camera::Main()->ToScreen(Vec3(*now, 0)));
    Input::Up(Input::unseen);
}

// None while there is nothing to be taken, or another hint shows something.
std::optional<Vec2> TapAtTheEnd::Start() const
{
    bool isShowing = ShownWay::shownBy == &object && object.GetInChildren<PatientHand>();
    return isShowing ? ShownWay::Start() : std::nullopt;
}

std::optional<Vec2> TapAtTheEnd::StartFor(const Touch& finger) const
{
    bool isMeant = ShownWay::LeadsToSomebody() ? feedsAtOnce || isSeen : wasSeen;
    if (!isMeant || finger.finger == Input::unseen || IsCovered(finger.screen))
        return {};
    return ShownWay::EndsAt(finger.World()) ? Start() : std::nullopt;
}

// By anything on a canvas but the end of the way itself, and also there a button is a button.
bool TapAtTheEnd::IsCovered(Vec2 screen)
{
    if (!Pointer::IsOverWidget(screen))
        return false;
    Ref<Object> front = WidgetAt(screen);
    return !front || !ShownWay::EndsAt(*front) || Fingers::WidgetMeant(screen);
}

void TapAtTheEnd::Disabled()
{
    isSeen = wasSeen = ShownWay::wasSeen = false;
    start.reset();
}
} // namespace Common
