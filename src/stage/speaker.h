// Sound sources. Without a sound device everything behaves as if it were heard.
#pragma once

#include "stage/component.h"

class Voice;

class Speaker : public Component
{
public:
    Sound sound;
    bool loop = false;
    float volume = 1, pitch = 1; // may change while playing
    float fadeOut = 0.05f;       // seconds, when it is stopped before its end: it would click
    bool playAtStart = false;

    void Play();                   // from the beginning
    void PlayAfter(float seconds); // counts as playing from now on
    void Stop();
    bool IsPlaying() const { return isPlaying; }
    int Since() const { return since; } // the frame in which it was last told to play

protected:
    void Enabled() override;
    void Disabled() override { Stop(); }
    void Destroyed() override;

private:
    friend class Speakers;
    bool isPlaying = false;
    int since = 0;
    float delay = 0, played = 0; // seconds; in the sound, whatever the pitch
    std::shared_ptr<Voice> voice;

    SCENE(Speaker, FIELDS(sound, loop, volume, pitch, playAtStart), CALLS(Play, Stop))
};
