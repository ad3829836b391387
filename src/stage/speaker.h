// Sound sources. Without a sound device everything behaves as if it were heard.
#pragma once

#include "stage/component.h"

class Speaker : public Component
{
public:
    Sound sound;
    bool loop = false;
    float volume = 1, pitch = 1; // may change while playing
    bool playAtStart = false;

    void Play();
    void PlayAfter(float seconds); // counts as playing from now on
    void Stop();
    bool IsPlaying() const;

    SCENE(Speaker, FIELDS(sound, loop, volume, pitch, playAtStart), CALLS(Play, Stop))
};
