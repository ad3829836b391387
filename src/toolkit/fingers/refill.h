// A place where things stand that are carried away: when the last one has gone, another grows there.
//
//     { "name": "Bottles", "at": [6, -2], "Refill": { "things": ["donut/Ketchup", "donut/Chocolate"] } }
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Common
{
class Refill : public Component
{
public:
    void Exchange(); // for another one, unless it is in use

private:
    std::vector<Template<Held>> things; // one of them at random, and never twice the same where there are several
    Sound grows;
    Ref<Held> now;
    size_t last = size_t(-1);

    void Frame() override;

    SCENE(Refill, FIELDS(things, grows))
};
} // namespace Common
