// What the customers of this game have besides: wishes that pop up, as plants do, and a head that carries things.
#pragma once

#include "toolkit/customers/guest.h"

namespace Yumvale::Popcorn
{
Tween PopUp(Object& thing);                       // as large as it is in the scene
Ref<Object> HatOf(const Common::Guest& customer); // what is balanced on its head
} // namespace Yumvale::Popcorn
