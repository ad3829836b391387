/*
 * Plays effects, music and button taps on speakers that each player makes under the parent object
 * it is given. Effects and buttons take an idle speaker and add one where all are busy, so sounds
 * overlap instead of cutting each other off. Music has a single speaker and remembers which piece
 * is due, so that it can return after a tune in between; for that GoOn has to be called in every
 * frame.
 */
#include "services/sound-players.h"

#include "stage/scene.h"

namespace Pomerix::GameUtilities
{
// ---- Effects ----

SfxSoundPlayer::SfxSoundPlayer(Ref<Object> audioSourceParent) : audioSourceParent(audioSourceParent)
{
    SetupAudioSouce();
}

void SfxSoundPlayer::SetupAudioSouce()
{
    sfxAudioSourceHolder = CreateObject("SfxAudioSource", audioSourceParent);
    for (int i = 0; i < totalAudioToAdd; ++i)
        AddAudioSource();
}

Speaker& SfxSoundPlayer::AddAudioSource() { return *audioSource.emplace_back(sfxAudioSourceHolder->Add<Speaker>()); }

// Speakers that are added stay in the list for reuse, so it grows to the largest number that was
// needed at once.
Speaker& SfxSoundPlayer::CheckFreeAudioSource()
{
    for (const Ref<Speaker>& source : audioSource)
        if (!source->IsPlaying())
            return *source;
    return AddAudioSource();
}

bool SfxSoundPlayer::IsAnyOnePlayingSameAudio(const Sound& audio) const
{
    return std::any_of(audioSource.begin(), audioSource.end(),
                       [&](const Ref<Speaker>& source) { return source->IsPlaying() && source->sound == audio; });
}

bool SfxSoundPlayer::PlaySfxSound(Sound _audio, bool isLoop, bool canPlaySameAudio, float delay, float pitch)
{
    Speaker& source = CheckFreeAudioSource();
    // The same sound on another speaker is enough to refuse this one, unless the caller allows
    // doubles.
    if (!canPlaySameAudio && IsAnyOnePlayingSameAudio(_audio))
        return false;
    // A reused speaker still has the settings of its last effect, so all of them are set again
    // before it starts.
    source.pitch = pitch;
    source.sound = _audio;
    source.loop = isLoop;
    source.PlayAfter(delay);
    return true;
}

void SfxSoundPlayer::StopSfx(Sound audio)
{
    for (const Ref<Speaker>& source : audioSource)
        if (source->IsPlaying() && source->sound == audio)
        {
            source->loop = false;
            source->Stop();
        }
}

void SfxSoundPlayer::StopAllSfx()
{
    // Stop goes to each speaker without asking whether it is playing, unlike in StopSfx.
    for (const Ref<Speaker>& source : audioSource)
    {
        source->Stop();
        source->loop = false;
    }
}

void SfxSoundPlayer::StopEarlierSfx()
{
    // Loops are spared, and so is a speaker whose Since is the current frame. An effect asked for
    // just before this call in the same frame therefore goes on.
    for (const Ref<Speaker>& source : audioSource)
        if (!source->loop && source->Since() != FrameNumber())
            source->Stop();
}

// ---- Music ----

BackgroundSoundPlayer::BackgroundSoundPlayer(Ref<Object> audioSourceParent) : audioSourceParent(audioSourceParent)
{
    SetupAudioSouce();
}

void BackgroundSoundPlayer::SetupAudioSouce()
{
    audioSource = CreateObject("backgroundAudioSource", audioSourceParent).Add<Speaker>();
    audioSource->fadeOut = 0.3f;
}

void BackgroundSoundPlayer::PlayBackgroundMusic(Sound audio, float volume)
{
    // Set even where the piece stays the same: asking for the current music at volume 0.5 changes
    // the volume without a restart.
    audioSource->volume = volume;
    // The exchange stores the new piece and returns the old one for the comparison. Asking for the
    // same music during a tune in between doesn't cut the tune; another piece replaces it at once.
    if (audio != std::exchange(music, audio))
        Play(music, true);
}

// The remembered music is left alone, and the tune doesn't loop, so GoOn finds the speaker silent
// at its end and starts the music again.
void BackgroundSoundPlayer::PlayBetween(Sound tune) { Play(tune, false); }

void BackgroundSoundPlayer::StopBackgroundMusic()
{
    // Without this GoOn would start the music again. It also lets a later request for the same
    // piece count as new.
    music = {};
    audioSource->Stop();
}

void BackgroundSoundPlayer::GoOn()
{
    if (music && !audioSource->IsPlaying())
        Play(music, true);
}

void BackgroundSoundPlayer::Play(const Sound& audio, bool loop)
{
    audioSource->sound = audio;
    audioSource->loop = loop;
    audioSource->Play();
}

// ---- Buttons ----

ButtonSoundPlayer::ButtonSoundPlayer(Ref<Object> audioSourceParent) : audioSourceParent(audioSourceParent)
{
    SetupAudioSouce();
}

void ButtonSoundPlayer::SetupAudioSouce()
{
    audioSource = CreateObject("btnAudioSource", audioSourceParent).Add<Speaker>();
}

void ButtonSoundPlayer::PlayButtonSound(Sound audio)
{
    // A quick second tap doesn't cut the first one's sound.
    auto sources = audioSource->object.GetAll<Speaker>();
    // The search covers all speakers on the object, which include those added by earlier taps. If
    // two are still sounding, a third tap adds a third speaker, and audioSource then points to
    // that one.
    auto idle = std::find_if(sources.begin(), sources.end(), [](const auto& source) { return !source->IsPlaying(); });
    audioSource = idle != sources.end() ? *idle : Ref<Speaker>(audioSource->object.Add<Speaker>());
    audioSource->sound = audio;
    audioSource->Play();
}
} // namespace Pomerix::GameUtilities
