// The voices of the sound service.
#pragma once

#include "stage/speaker.h"

namespace Pomerix::GameUtilities
{
class ISetupAudioSouce
{
public:
    virtual ~ISetupAudioSouce() = default;
    virtual void SetupAudioSouce() = 0;
};

// Effects: as many at once as are asked for.
class SfxSoundPlayer : public ISetupAudioSouce
{
public:
    explicit SfxSoundPlayer(Ref<Object> audioSourceParent);
    void SetupAudioSouce() override;

    // False where it already sounds and may not do so twice.
    bool PlaySfxSound(Sound _audio, bool isLoop, bool canPlaySameAudio, float delay, float pitch);
    void StopSfx(Sound audio);
    void StopAllSfx();
    void StopEarlierSfx();
    bool IsAnyOnePlayingSameAudio(const Sound& audio) const;

private:
    Speaker& CheckFreeAudioSource(); // a new one where all are busy
    Speaker& AddAudioSource();

    static constexpr int totalAudioToAdd = 5;
    Ref<Object> audioSourceParent, sfxAudioSourceHolder;
    std::vector<Ref<Speaker>> audioSource;
};

class BackgroundSoundPlayer : public ISetupAudioSouce
{
public:
    explicit BackgroundSoundPlayer(Ref<Object> audioSourceParent);
    void SetupAudioSouce() override;

    void PlayBackgroundMusic(Sound audio, float volume); // no round begins its music anew
    void PlayBetween(Sound tune);
    void StopBackgroundMusic();
    void GoOn(); // after a tune between

private:
    void Play(const Sound& audio, bool loop);

    Ref<Object> audioSourceParent;
    Ref<Speaker> audioSource;
    Sound music; // what is played, or will be after a tune between
};

class ButtonSoundPlayer : public ISetupAudioSouce
{
public:
    explicit ButtonSoundPlayer(Ref<Object> audioSourceParent);
    void SetupAudioSouce() override;

    void PlayButtonSound(Sound audio);

private:
    Ref<Object> audioSourceParent;
    Ref<Speaker> audioSource;
};
} // namespace Pomerix::GameUtilities
