// Where fingers and keys come in: the window's events, or a test's child. Part of the stage; games use pointer.h.
// Each is taken up by the next frame.
#pragma once

#include "stage/basics.h"

namespace Input
{
// Fingers count from 1.
constexpr int mouse = 0;   // also moves while it isn't held
constexpr int unseen = -2; // moved by the game itself: it gives way to all others

void Down(int finger, Vec2 screen); // screen positions as in Screen: 1080 high, from the lower left corner
void Move(int finger, Vec2 screen);
void Up(int finger);
void LoseFocus();     // lifts all fingers
void ForgetPresses(); // that no frame has taken up yet
void BackKey();
void HoldArrow(Vec2 direction); // tilts a desktop
} // namespace Input
