/*
 * Destroys its object with a puff after it has been out of use for a whole stretch of seconds;
 * being held, dropped into something or connected starts the count again from zero.
 */
#include "games/park/vanishes-alone.h"

#include "stage/scene.h"

namespace Yumvale::Park
{
SCENE_TYPE(VanishesAlone)

void VanishesAlone::Frame()
{
    Ref<Entity> item = Get<Entity>();
    bool isInUse = item->isClick || item->dropRef || item->downConnectedItem || item->upConnectedItem;
    aloneFor = isInUse ? 0 : aloneFor + FrameTime();
    if (aloneFor < after)
        return;
    CopyShown(puffPartical.Original(), object.Position());
    Destroy(object);
}
} // namespace Yumvale::Park
