/*
 * Follows by the frame clock which speakers play, how far each has come and when it ends, and
 * passes volume, pitch and loop on to its voice. Play and PlayAfter make a new voice and enter the
 * speaker in a shared list; PassTime counts down its delay and measures its progress, and Sound
 * updates the voice. A voice that was stopped or has played out moves to a second list, where it
 * lives on without its speaker.
 */
#include "stage/speaker.h"

#include "stage/scene.h"
#include "stage/sound/sound-device.h"
#include "stage/time/frame.h"

// All that play. The stage's clock tells when a sound has ended, so it ends alike with and without a sound device.
class Speakers
{
public:
    static void Add(Speaker& speaker)
    {
        if (std::find(playing.begin(), playing.end(), &speaker) == playing.end())
            playing.push_back(speaker);
    }

    static void PassTime()
    {
        for (const Ref<Speaker>& speaker : playing)
            if (speaker && speaker->isPlaying)
                PassTime(*speaker, RealFrameTime());
        std::erase_if(playing, [](const Ref<Speaker>& speaker) { return !speaker || !speaker->isPlaying; });
        for (Ending& ending : endings)
            ending.left -= RealFrameTime();
        // With a fade of 0.05 seconds a voice is dropped about 0.15 seconds after the stop, or
        // sooner if it has ended by itself.
        constexpr float deviceIsBehind = 0.1f;
        std::erase_if(endings, [](const Ending& ending)
                      { return ending.voice->HasEnded() || (ending.fade && ending.left < -deviceIsBehind); });
    }

    static void Sound()
    {
        for (const Ref<Speaker>& speaker : playing)
            if (speaker && speaker->isPlaying && speaker->delay <= 0)
                speaker->voice->Update(speaker->volume, speaker->pitch, speaker->loop);
        for (const Ending& ending : endings)
            if (ending.fade)
                ending.voice->Soften(std::max(ending.left, 0.f) / ending.fade);
    }

    // After that many seconds, or with 0 when it has been played.
    static void End(std::shared_ptr<Voice> voice, float fade = 0)
    {
        if (voice)
            endings.push_back({std::move(voice), fade, fade});
    }

private:
    static void PassTime(Speaker& speaker, float seconds)
    {
        // What the frame has left after the delay: a delay of 0.01 in a frame of 0.03 seconds
        // leaves 0.02 that count as played.
        float late = seconds - speaker.delay;
        speaker.delay = std::max(speaker.delay - seconds, 0.f);
        if (late <= 0)
            return;
        speaker.played += late * speaker.pitch * speaker.voice->Tuning();
        float length = speaker.voice->Take().Length();
        if (speaker.played < length)
            return;
        if (speaker.loop && length > 0)
        {
            // Keeps the overshoot: 2.5 seconds into a sound of 2 seconds goes on at 0.5.
            speaker.played = std::fmod(speaker.played, length);
            return;
        }
        speaker.isPlaying = false;
        End(std::move(speaker.voice)); // the device may be a little behind
    }

    inline static std::vector<Ref<Speaker>> playing;
    struct Ending
    {
        std::shared_ptr<Voice> voice;
        float fade, left;
    };
    inline static std::vector<Ending> endings;
};

namespace
{
FrameStep passTime(Phase::Input, &Speakers::PassTime);
FrameStep sound(Phase::Late, &Speakers::Sound);
} // namespace

void Speaker::Play() { PlayAfter(0); }

void Speaker::PlayAfter(float seconds)
{
    // Comes before the check, so the former voice is given up even when nothing new can start.
    Stop();
    if (!sound || !IsActive())
        return;
    isPlaying = true;
    since = FrameNumber();
    delay = seconds;
    played = 0;
    voice = std::make_shared<Voice>(sound);
    Speakers::Add(*this);
}

void Speaker::Stop()
{
    isPlaying = false;
    Speakers::End(std::move(voice), fadeOut);
}

void Speaker::Enabled()
{
    if (playAtStart)
        Play();
}

void Speaker::Destroyed() { Stop(); }

SCENE_TYPE(Speaker)
