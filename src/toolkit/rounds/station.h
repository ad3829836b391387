// A step of a game without a manager: an object with all that only this step needs below it. The scene lists them in
// the order in which they are played; all but the first are hidden.
//
//     { "name": "BoilNoodles", "hidden": true,
//       "Station": { "uses": ["PotAndOven", "PotForNoodles"], "next": "FillBowl" },
//       "when": { "ramen/noodles-boiled": ["BoilNoodles.End"] } }
#pragma once

#include "stage/component.h"

namespace Common
{
class Station : public Component
{
public:
    void End(); // hides what it used, unless the next one goes on with it

private:
    std::vector<Ref<Object>> uses; // things and targets elsewhere in the scene, shown as long as it lasts
    bool keeps = false;            // and all that the station before it used
    Responses begins;
    Ref<Station> next;
    float farewell = 0; // seconds in which its own things leave the view, while the next one begins
    bool hasEnded = false;

    void Enabled() override;
    Routine Begin();
    bool Uses(const Ref<Object>& thing) const;

    SCENE(Station, FIELDS(uses, keeps, begins, next, farewell), CALLS(End))
};
} // namespace Common
