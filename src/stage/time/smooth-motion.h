// The physics steps 50 times a second, the screen changes 60 times. Part of the stage.
#pragma once

// While this lives, all that falls and flies is where it was a step ago and a part of the way on, so that it moves
// evenly. The game never sees these places.
class SmoothMotion
{
public:
    SmoothMotion();
    SmoothMotion(const SmoothMotion&) = delete;
    ~SmoothMotion();
};
