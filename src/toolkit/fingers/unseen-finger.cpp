/*
 * Plays a list of screen places into the input as one finger, a place each frame, and lifts it
 * after the last.
 */
#include "toolkit/fingers/unseen-finger.h"

#include "stage/touch/input.h"

namespace Common
{
void UnseenFinger::Go(std::vector<Vec2> screen)
{
    // An unfinished way gets its Up before the next Down.
    Lift();
    way = std::move(screen);
    if (IsDown())
        Input::Down(Input::unseen, way.front());
}

void UnseenFinger::Frame()
{
    if (!IsDown())
        return;
    Input::Move(Input::unseen, way[gone++]);
    if (!IsDown())
        Lift();
}

void UnseenFinger::Lift()
{
    if (!way.empty())
        Input::Up(Input::unseen);
    way.clear();
    gone = 0;
}
} // namespace Common
