// Where the hint hand carries things, or has done so last: that is where a tap takes them.
#pragma once

#include "toolkit/hints/hint-point.h"

class Widget;

namespace Common
{
class ShownWay
{
public:
    using Point = Pomerix::GameUtilities::HintPoint;

    static void Show(Point from, Point to, Ref<Object> hint = {}); // until the next one
    static void Forget() { last.reset(); }
    static inline Ref<Object> shownBy;  // the hint whose hand shows it now, and nothing else
    static inline bool wasSeen = false; // since then

    static std::optional<Vec2> Start(), End();
    static bool EndsAt(Vec2 place); // there, or at what is there
    static bool EndsAt(const Object& thing);
    static bool IsMeantAt(Vec2 place) { return wasSeen && EndsAt(place); } // a tap there brings what the hand has shown
    static bool LeadsToSomebody();                                         // who eats it, most often

    // Of that thing, and of all that are like it or have come out of the same list.
    static std::optional<Vec2> EndFor(const Object& thing, const Ref<Widget>& list);
    static std::optional<Vec2> GripOn(const Object& thing); // there the hand takes it

private:
    struct Way
    {
        Point from, to;
    };
    static inline std::optional<Way> last;
};
} // namespace Common
