/*
 * Writes the title from the settings into its object's label.
 */
#include "menus/from-settings.h"

#include "stage/device.h"
#include "stage/drawing.h"

namespace Menus
{
void AppTitle::Created() { Get<Label>()->text = Device::Setting("title"); }

SCENE_TYPE(AppTitle)
} // namespace Menus
