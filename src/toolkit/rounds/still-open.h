// A child can't know how many are enough, and stops too early. What is still open shows itself then: once the hands
// have rested for two seconds, a bowl wobbles now and then, and free places glitter, until the next touch.
//
//     { "name": "Bowl", "StillOpen": {} } // until "Bowl:StillOpen.SwitchOff"
//
// In code `Steps` have Fill and FillAll.
#pragma once

#include "stage/component.h"

namespace Common
{
// PlacesOf(plants, &Plant::IsDry)
template <class T, class Is> std::vector<Vec2> PlacesOf(const std::vector<Ref<T>>& things, Is is)
{
    std::vector<Vec2> places;
    for (const Ref<T>& thing : things)
        if (std::invoke(is, *thing))
            places.emplace_back(thing->object.Position());
    return places;
}

class StillOpen : public Component
{
public:
    std::function<std::vector<Vec2>()> places; // in the world; else the thing itself beckons

private:
    float pause = 0; // before they show themselves again

    void Frame() override;
    Routine Beckon();

    SCENE(StillOpen)
};
} // namespace Common
