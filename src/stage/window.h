// The window, or without a display a hidden picture of the same size. Part of the stage; games use drawing.h.
#pragma once

#include "stage/basics.h"

void OpenWindow(const std::string& title, int width, int height, bool hidden);
void CloseWindow();
void ShowDrawnFrame();                    // brings what was drawn onto the screen
bool SavePicture(const std::string& png); // what was drawn last
