// Where a hint points to: a place in the world, or a thing, wherever that is by then. What changes can be asked for
// anew in each frame: HintPoint([this] { return fridge->WishedFood(); }), or a std::optional<Vec2>.
#pragma once

#include "stage/component.h"

namespace Pomerix::GameUtilities
{
class HintPoint
{
public:
    HintPoint(Vec2 place) : aside(place) {}
    HintPoint(Vec3 place) : aside(place) {}
    HintPoint(float x, float y, float /*z*/ = 0) : aside(x, y) {}
    HintPoint(Object& thing, Vec2 aside = {0, 0}) : HintPoint(Ref<Object>(thing), aside) {}
    template <class T> HintPoint(const Ref<T>& thing, Vec2 aside = {0, 0}) : HintPoint([thing] { return thing; }, aside)
    {
    }
    template <std::invocable Choice> HintPoint(Choice chosen, Vec2 aside = {0, 0}) : aside(aside)
    {
        if constexpr (std::is_same_v<std::invoke_result_t<Choice>, std::optional<Vec2>>)
            place = chosen;
        else
            choice = [chosen] { return ObjectOf(chosen()); };
    }

    std::optional<Vec2> Now(); // none while the thing can't be seen
    Ref<Object> Thing();       // that it means or, where there is none now, has meant; none for a mere place

private:
    static Ref<Object> ObjectOf(Ref<Object> thing) { return thing; }
    template <class Part> static Ref<Object> ObjectOf(const Ref<Part>& part)
    {
        return part ? Ref<Object>(part->object) : nullptr;
    }

    Ref<Object> Chosen();

    std::function<Ref<Object>()> choice;
    Ref<Object> chosen; // the last time
    Ref<Object> thing;
    std::function<std::optional<Vec2>()> place; // neither: it is `aside`
    Vec2 aside;
    Ref<Object> entry; // of a list: it stays the same while it can be seen
};
} // namespace Pomerix::GameUtilities
