/*
 * Adds up frame times while the entity is left alone, then leaves a puff and destroys the object.
 */
#include "games/park/object-instant-drag.h"

#include "games/park/entity.h"
#include "stage/scene.h"

namespace Yumvale::Park
{
SCENE_TYPE(ObjectInstantDrag)

void ObjectInstantDrag::Frame()
{
    // Any use in between starts the count again from zero.
    leftAlone = Get<Entity>()->IsLeftAlone() ? leftAlone + FrameTime() : 0;
    if (leftAlone < vanishesAfter)
        return;
    CopyShown(puffPartical.Original(), object.Position());
    Destroy(object);
}
} // namespace Yumvale::Park
