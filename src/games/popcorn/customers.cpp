/*
 * Lets a thing grow from nothing to the size it had, and finds a guest's hat as a sibling of its
 * mouth.
 */
#include "games/popcorn/customers.h"

#include "games/popcorn/clip.h"

namespace Yumvale::Popcorn
{
Tween PopUp(Object& thing)
{
    Vec3 size = thing.Scale();
    thing.Show();
    thing.SetScale(0);
    PlayCommonSoundSpecific(Clip::PopsUp, true);
    return thing.ScaleTo(size, 0.4f).Ease(Ease::OutBack);
}

Ref<Object> HatOf(const Common::Guest& customer) { return customer.mouth->Parent()->Child("Hat"); }
} // namespace Yumvale::Popcorn
