// On what is worn instead of held, such as a party hat: both hands stay free.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
class Tools : public Component
{
    SCENE(Tools)
};
} // namespace Yumvale::Park
