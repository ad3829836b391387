// The sounds of a game by the names that its code gives them, and the voices of the customers.
//
//     enum class Clip { Pressed, Thought };
//     class WaffleManager : public Common::Steps, public Common::GameSounds<Clip> // with FIELDS(commonSounds)
//
//     "commonSounds": { "Pressed": "common/pop", "Thought": "common/twinkle" }
//
//     PlayCommonSound(Clip::Pressed); // anywhere in the game
//     LoopCommonSound(Clip::Frying);  // until StopCommonSound(Clip::Frying), or the scene ends
//     PlayCharacterSound(charName, Voice::Likes);
#pragma once

#include "stage/component.h"
#include "stage/data-asset.h"
#include "toolkit/customers/enum.h"

namespace Common
{
// One sound for each value of an enum: the data may neither lack one nor name another.
template <class Name> class SoundsBy
{
public:
    const Sound& operator[](Name name) const { return sounds.at(size_t(name)); }
    const std::vector<Sound>& All() const { return sounds; }

private:
    friend struct FieldKind<SoundsBy>;
    std::vector<Sound> sounds;
};

// Whoever leads a game has its sounds.
template <class Clip> class GameSounds
{
public:
    virtual ~GameSounds() = default;
    SoundsBy<Clip> commonSounds;
};

// Silences what was asked for before this frame, but for loops.
void PlayAlone(const Sound& sound, bool canSame, float delay);
// Joins in.
void PlayWithOthers(const Sound& sound, bool canSame, float delay);
void PlayLooped(const Sound& sound, float delay = 0); // one at a time of each
void Silence(const Sound& sound);

template <class Clip> void PlayCommonSound(Clip clip, bool canSame = false, float delay = 0)
{
    PlayAlone(FindAny<GameSounds<Clip>>()->commonSounds[clip], canSame, delay);
}
template <class Clip> void PlayCommonSoundSpecific(Clip clip, bool canSame = false, float delay = 0)
{
    PlayWithOthers(FindAny<GameSounds<Clip>>()->commonSounds[clip], canSame, delay);
}

template <class Clip> void LoopCommonSound(Clip clip, float delay = 0)
{
    PlayLooped(FindAny<GameSounds<Clip>>()->commonSounds[clip], delay);
}
template <class Clip> void StopCommonSound(Clip clip)
{
    if (auto game = FindAny<GameSounds<Clip>>()) // else the scene ends, and its loops with it
        Silence(game->commonSounds[clip]);
}

// Good taps in a row climb up a scale, one note each.
class Ladder
{
public:
    void Climb(float delay = 0);
    void Restart() { step = 0; }

private:
    int step = 0;
};

// When a customer says something.
enum class Voice
{
    Arrives,
    Thinks,
    Surprised,
    Tickled,
    Eats,
    Likes,
    Dislikes,
    Thanks,
    Leaves
};

// One of the cast: data/cast/assets/voices.json.
class SpeciicAudio : public DataAsset
{
public:
    SoundsBy<Voice> audioClip;

    DESCRIBED(SpeciicAudio, FIELDS(audioClip))
};

Sound VoiceOf(ENUM::Character charName, Voice voice); // none for somebody unknown
// Everybody says one thing at a time, and interrupts nobody else.
void PlayCharacterSound(ENUM::Character charName, Voice voice, bool isSame = false, float delay = 0);

void ReadSounds(std::vector<Sound>& sounds, const std::vector<std::string>& names, const Json& json,
                const FieldReader& reader);
} // namespace Common

template <class Name> struct FieldKind<Common::SoundsBy<Name>>
{
    static void Read(Common::SoundsBy<Name>& by, const Json& json, const FieldReader& reader)
    {
        Common::ReadSounds(by.sounds, enumNames::Of<Name>(), json, reader);
    }
};
