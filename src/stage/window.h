// The window, or without a display a hidden picture of the same size. Part of the stage; games use drawing.h.
// Nothing needs a window before something is drawn; drawing then opens a hidden one where there is none yet.
#pragma once

#include "stage/basics.h"

void OpenWindow(const std::string& title, int width, int height, bool hidden);
void CloseWindow();
bool IsWindowOpen();
void SetScreenAspect(float aspect);       // while there is no window
void ShowDrawnFrame();                    // brings what was drawn onto the screen
bool SavePicture(const std::string& png); // of what is to be seen now
