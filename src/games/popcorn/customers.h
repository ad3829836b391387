// What the customers of this game have besides: a wish that pops up, and a head that carries things.
#pragma once

#include "toolkit/customers/guest.h"

namespace Yumvale::Popcorn
{
Tween ShowWish(Object& wish);                     // as large as it is in the scene
Ref<Object> HatOf(const Common::Guest& customer); // what is balanced on its head
} // namespace Yumvale::Popcorn
