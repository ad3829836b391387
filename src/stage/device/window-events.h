// What the window hears: fingers, mouse and keys. Part of the stage.
#pragma once

void ReadWindowEvents();
bool IsWindowInSight(); // not minimised or behind another app
