#include "games/cafe/topping-splash.h"

namespace Yumvale::DodozedAzer
{
SCENE_TYPE(ToppingSplash)
} // namespace Yumvale::DodozedAzer
