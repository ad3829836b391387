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
        std::erase_if(fading, [](const std::shared_ptr<Voice>& voice) { return voice->HasEnded(); });
    }

    static void Sound()
    {
        for (const Ref<Speaker>& speaker : playing)
            if (speaker && speaker->isPlaying && speaker->delay <= 0)
                speaker->voice->Update(speaker->volume, speaker->pitch, speaker->loop);
    }

private:
    static void PassTime(Speaker& speaker, float seconds)
    {
        float late = seconds - speaker.delay;
        speaker.delay = std::max(speaker.delay - seconds, 0.f);
        if (late <= 0)
            return;
        speaker.played += late * speaker.pitch;
        float length = speaker.sound.Length();
        if (speaker.played < length)
            return;
        if (speaker.loop && length > 0)
        {
            speaker.played = std::fmod(speaker.played, length);
            return;
        }
        speaker.isPlaying = false;
        fading.push_back(std::exchange(speaker.voice, nullptr)); // the device may be a little behind
    }

    inline static std::vector<Ref<Speaker>> playing;
    inline static std::vector<std::shared_ptr<Voice>> fading;
};

namespace
{
FrameStep passTime(Phase::Input, &Speakers::PassTime);
FrameStep sound(Phase::Late, &Speakers::Sound);
} // namespace

void Speaker::Play() { PlayAfter(0); }

void Speaker::PlayAfter(float seconds)
{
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
    voice.reset();
}

void Speaker::Enabled()
{
    if (playAtStart)
        Play();
}

void Speaker::Destroyed() { Stop(); }

SCENE_TYPE(Speaker)
