#include "games/popcorn/customers.h"

#include "games/popcorn/clip.h"

namespace Yumvale::Popcorn
{
Tween ShowWish(Object& wish)
{
    Vec3 size = wish.Scale();
    wish.Show();
    wish.SetScale(0);
    PlayCommonSoundSpecific(Clip::WishPops, true);
    return wish.ScaleTo(size, 0.4f).Ease(Ease::OutBack);
}

Ref<Object> HatOf(const Common::Guest& customer) { return customer.mouth->Parent()->Child("Hat"); }
} // namespace Yumvale::Popcorn
