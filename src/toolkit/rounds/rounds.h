// How games begin and how they begin again.
#pragma once

#include "stage/basics.h"

class Sound;

namespace Common
{
void OpenGame(const Sound& music); // plays it and tells the app that this game is on the screen
void NextRound();                  // behind the wipe, which opens on the same scene as it was at first
} // namespace Common
