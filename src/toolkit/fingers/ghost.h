// A picture that goes with the finger in the place of what was pulled out of a list.
#pragma once

#include "toolkit/fingers/carrying.h"

class Picture;

namespace Common
{
class Ghost : public Carrying
{
protected:
    // Shows it there, as large as the entry was, and hangs it on the finger.
    void TakeOut(Picture& ghost, const Sprite& sprite, Vec3 place, Vec3 size);
    Hit FirstUnder() const; // what the picture lies on

    void Released() override; // then it has gone, whatever has become of it, unless it waits for the next touch
    void Missed() override { Vanish(); }

private:
    void Vanish();

    SCENE(Ghost, FROM(Carrying))
};
} // namespace Common
