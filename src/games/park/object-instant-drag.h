// Came under a finger by itself, as the bee's pizza. When nobody has used it some time after it was let go, it is gone
// with a puff.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
class ObjectInstantDrag : public Component
{
    float vanishesAfter = 10;
    Template<> puffPartical;

    float leftAlone = 0; // seconds

    void Frame() override;

    SCENE(ObjectInstantDrag, FIELDS(vanishesAfter, puffPartical))
};
} // namespace Yumvale::Park
