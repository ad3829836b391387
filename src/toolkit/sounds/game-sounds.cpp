/*
 * Plays the sounds of a game and of its cast through the sound manager, and reads them from JSON
 * by name. ReadSounds fills the list that SoundsBy looks up by number, so the order kept there
 * decides which sound a clip or a voice gets. The only state kept between calls is the step of a
 * Ladder.
 */
#include "toolkit/sounds/game-sounds.h"

#include "services/sound-manager.h"
#include "stage/json.h"
#include "stage/objects/scene-file.h"
#include "toolkit/hints/patience.h"

using Pomerix::GameUtilities::SoundManager;

namespace Common
{
void PlayAlone(const Sound& sound, bool canSame, float delay)
{
    SoundManager::instance->StopEarlierSfx();
    PlayWithOthers(sound, canSame, delay);
}

void PlayWithOthers(const Sound& sound, bool canSame, float delay)
{
    SoundManager::instance->PlaySfxSound(sound, false, canSame, delay);
}

void PlayLooped(const Sound& sound, float delay)
{
    // Without a manager there is nothing to loop or to silence, so both pass over it; the two
    // functions above need one.
    if (SoundManager::instance)
        SoundManager::instance->PlaySfxSound(sound, true, false, delay);
}

void Silence(const Sound& sound)
{
    if (SoundManager::instance)
        SoundManager::instance->StopSfx(sound);
}

Sound VoiceOf(ENUM::Character charName, Voice voice)
{
    auto audio = DataAssetNamed("cast/" + NameOf(charName)).As<SpeciicAudio>();
    return audio ? audio->audioClip[voice] : Sound();
}

void Ladder::Climb(float delay)
{
    constexpr std::array intervals{1.f, 9 / 8.f, 5 / 4.f, 3 / 2.f, 5 / 3.f}; // each goes well with all others
    constexpr int highest = 10;
    // Past the top the step is brought back to 10, so further good taps repeat the highest note.
    step = std::min(step, highest);
    // Five notes make an octave: step 7 is the third note of the second one, 5/4 times 2, so 2.5
    // times the pitch; step 10 gives 4.
    float octave = std::exp2(float(step / int(intervals.size())));
    SoundManager::instance->PlaySfxSound(Sound::Named("common/note"), false, true, delay,
                                         intervals[size_t(step) % intervals.size()] * octave);
    ++step;
    GoesWell();
}

void PlayCharacterSound(ENUM::Character charName, Voice voice, bool isSame, float delay)
{
    auto audio = DataAssetNamed("cast/" + NameOf(charName)).As<SpeciicAudio>();
    if (!audio)
        return;
    // Before the new word starts, or this would silence it as well.
    for (const Sound& word : audio->audioClip.All())
        Silence(word);
    PlayWithOthers(audio->audioClip[voice], isSame, delay);
}

void ReadSounds(std::vector<Sound>& sounds, const std::vector<std::string>& names, const Json& json,
                const FieldReader& reader)
{
    if (!json.is_object())
        reader.Fail("must be a record in { }");
    sounds.resize(names.size());
    for (const auto& [name, value] : json.items())
    {
        auto found = std::find(names.begin(), names.end(), name);
        if (name.empty() || found == names.end())
            reader.Fail("has no sound " + name);
        // The place follows the list of names, not the order in the data.
        Sound& sound = sounds[size_t(found - names.begin())];
        FieldReader within = reader.Within("." + name);
        TellingWhere(within, [&] { ReadField(sound, value, within); });
    }
    // A value with an empty name needs no sound, but keeps its place so that the numbers of the
    // others still fit.
    for (size_t i = 0; i < names.size(); ++i)
        if (!names[i].empty() && !sounds[i])
            reader.Fail("lacks the sound " + names[i]);
}

SCENE_TYPE(SpeciicAudio)
} // namespace Common
