#include "menus/from-settings.h"

#include "stage/device.h"
#include "stage/drawing.h"

namespace Menus
{
void NeedsAddress::Created()
{
    if (Device::Setting(setting).empty())
        object.Hide();
}

void AppTitle::Created() { Get<Label>()->text = Device::Setting("title"); }

SCENE_TYPE(NeedsAddress)
SCENE_TYPE(AppTitle)
} // namespace Menus
