// The park ends here: what is thrown against it stops for a moment and is pushed back.
#pragma once

#include "games/park/entity.h"

namespace Yumvale::Park
{
class WallBoundary : public Component
{
    bool isUpperBound = false;

    void Touched(const Contact& contact) override;
    Routine PushBack(Ref<Entity> item);

    SCENE(WallBoundary, FIELDS(isUpperBound))
};
} // namespace Yumvale::Park
