// A decoration: a tap plays it once to its end. While somebody eats it only wobbles.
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
    if (thisAnimator->IsPlaying("play") || object.IsMoving())
        return;
    if (GameManager::instance->disableClickOnScreen)
    {
        object.PunchScale({0.06f, -0.06f, 0}, 0.5f, 6);
        return;
    }
    thisAnimator->Play("play");
    if (sound)
        SoundManager::instance->PlaySfxSound(sound, false, true);
}
} // namespace Yumvale::PizzaMaking
