/*
 * Holds the SCENE_TYPE line for the list of apps.
 */
#include "menus/game-app-list.h"

namespace ColouringGame
{
SCENE_TYPE(GameAppListSO)
} // namespace ColouringGame
