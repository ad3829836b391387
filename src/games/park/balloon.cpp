#include "games/park/balloon.h"

#include "games/park/entity.h"
#include "services/sound-manager.h"
#include "stage/pointer.h"

namespace Yumvale::Park
{
SCENE_TYPE(Balloon)

namespace
{
constexpr float tapReach = 20; // on the screen
}

void Balloon::Pressed()
{
    startPos = Pointer::Current().screen;
    wasHeld = Get<Entity>()->isItemHold; // the park's own fingers take it only after this
}

void Balloon::Released()
{
    if (wasHeld || glm::distance(startPos, Pointer::Current().screen) >= tapReach)
        return;
    CopyShown(blastEffect.Original(), object.Position());
    Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(blastSound);
    Destroy(object);
}
} // namespace Yumvale::Park
