/*
 * Hides its object on creation when the named setting is empty.
 */
#include "menus/needs-address.h"

#include "stage/device.h"

namespace Menus
{
void NeedsAddress::Created()
{
    if (Device::Setting(setting).empty())
        object.Hide();
}

SCENE_TYPE(NeedsAddress)
} // namespace Menus
