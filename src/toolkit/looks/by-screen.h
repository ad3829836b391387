// Games lay themselves out for three kinds of screens: short ones (4:3), usual ones (16:9) and long ones (20:9).
//
//     xPos = ByScreen(61.5f, 60.f, 58.f);
#pragma once

#include "stage/drawing.h"

namespace Common
{
template <class T> T ByScreen(T shortOne, T usual, T longOne)
{
    double aspect = Screen::SceneAspect();
    return aspect < 1.55 ? shortOne : aspect < 1.85 ? usual : longOne;
}
} // namespace Common
