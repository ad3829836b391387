// A place where things stand that are carried away: when the last one has gone, another grows there.
//
//     { "name": "Bottles", "at": [6, -2], "Refill": { "things": ["donut/Ketchup", "donut/Chocolate"] } }
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Common
{
class Refill : public Component
{
    std::vector<Template<Held>> things; // at random, but none that was here last or in another such place
    Sound grows;
    float pause = 0; // seconds that the place stays empty
    float emptyFor = 1000;
    Ref<Held> now;
    Template<Held> last;

    void Frame() override;

    SCENE(Refill, FIELDS(things, grows, pause))
};
} // namespace Common
