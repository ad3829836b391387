// The window, or without a display a hidden picture of the same size. Part of the stage; games use drawing.h.
// Nothing needs a window before something is drawn; drawing then opens a hidden one where there is none yet.
#pragma once

#include "stage/basics.h"

void OpenWindow(const std::string& title, int width, int height, bool hidden); // throws where there is no display
void CloseWindow();
void ChangeFullScreen(); // between the whole screen and a window on it
void SetWindowIcon(const std::string& picture);
void SetScreenAspect(float aspect);       // width over height, where no window was opened
void ShowDrawnFrame();                    // brings what was drawn onto the screen
bool SavePicture(const std::string& png); // of what is to be seen now

int OpenedWindow(); // each has a number; 0: none is open
int NeedWindow();   // opens a hidden one where there is none
bool IsWatched();   // somebody has opened one, not only what had to be drawn
void RenewWindow(); // when the system has taken away all that was on the graphics card
glm::ivec2 WindowTexels();

// The part of a picture of that size that the view takes: in the middle of what is free, with bars where the shape
// differs.
Area ViewIn(glm::ivec2 texels);
Vec2 ScreenPlace(Vec2 partOfWindow); // from its lower left corner, 0 to 1; on the bars it is off the screen
