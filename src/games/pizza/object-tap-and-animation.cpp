// A decoration: a tap plays it once to its end, unless somebody eats.
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/animation.h"

using namespace Pomerix::GameUtilities;

namespace Yumvale::PizzaMaking
{
class ObjectTapAndAnimation : public Component
{
private:
    Sound sound;

    void Released() override;

    LOCAL_SCENE(ObjectTapAndAnimation, FIELDS(sound))
};

void ObjectTapAndAnimation::Released()
{
    Ref<Animation> thisAnimator = Get<Animation>();
    if (GameManager::instance->disableClickOnScreen || thisAnimator->IsPlaying("play"))
        return;
    thisAnimator->Play("play");
    if (sound)
        SoundManager::instance->PlaySfxSound(sound, false, true);
}
} // namespace Yumvale::PizzaMaking
