// Lists that go up and down, or from side to side, by themselves, so that a child who touches nothing for ten seconds
// sees all there is. Else they stand still: slow hands would get the neighbour of what they mean.
#pragma once

#include "stage/widgets.h"

namespace Common
{
class DriftingList : public Component
{
public:
    virtual void LetDrift(bool drifts) = 0;            // else it stands still, as under a finger
    Routine Show(Ref<Widget> entry);                   // rolls there, and stands still until a finger has been on it
    const Ref<Widget>& Shown() const { return shown; } // the last one: a hint for the list means that
    bool KeepsInView(const Ref<Widget>& entry);        // for a hint, as long as it asks: false until it is there

protected:
    Ref<ScrollView> scrollRect;
    Ref<Widget> shown; // what it rolls to, or will when no finger is down

    void Enabled() override;
    void Drift(float part, bool& goesUp); // of the whole way; sideways: to the right

private:
    Ref<Widget> kept;
    Routine rolls; // to that, as soon as no finger is down
    double restsUntil = 0; // as it has just come, or a child touches something

    void Rest();
    int Axis() const { return scrollRect->horizontal ? 0 : 1; } // along which it scrolls

    SCENE(DriftingList)
};
} // namespace Common

namespace Pomerix::GameUtilities
{
class AutoScroll : public Common::DriftingList
{
public:
    bool ScrollPermission = true;
    float speed = 0.01f; // of the whole way, a second

    void LetDrift(bool drifts) override { ScrollPermission = drifts; }
    void IsScrollable(bool isScroll) { ScrollPermission = isScroll; }
    void UpdateScrollSpeed(float speeds) { speed = speeds; }

private:
    bool movingUp = true;

    void Frame() override;

    SCENE(AutoScroll, FROM(DriftingList), FIELDS(ScrollPermission, speed, movingUp),
          CALLS(IsScrollable, UpdateScrollSpeed))
};
} // namespace Pomerix::GameUtilities
