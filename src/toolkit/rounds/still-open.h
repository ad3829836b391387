// A child can't know how many are enough, and stops too early. What is still open shows itself then: once the hands
// have rested for two seconds, it wobbles and glitters now and then, until the next touch.
//
//     { "name": "Bowl", "StillOpen": {} } // until "Bowl:StillOpen.SwitchOff"
//
// In code `Steps` have Fill and FillAll.
#pragma once

#include "stage/component.h"

namespace Common
{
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
