/*
 * Each physics step places the widget at totalCoverDistance times the fill: 400 at half full gives
 * 200 along multiplierPos.
 */
#include "toolkit/looks/fill-bar-smily-track.h"

namespace Common
{
SCENE_TYPE(FillBarSmilyTrack)
} // namespace Common
