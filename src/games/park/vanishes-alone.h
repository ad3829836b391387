// What machines give out without end: lying about alone for a while, it is gone with a puff.
#pragma once

#include "games/park/entity.h"

namespace Yumvale::Park
{
class VanishesAlone : public Component
{
    float after = 40; // seconds
    Template<> puffPartical;

    float aloneFor = 0;

    void Frame() override;

    SCENE(VanishesAlone, FIELDS(after, puffPartical))
};
} // namespace Yumvale::Park
