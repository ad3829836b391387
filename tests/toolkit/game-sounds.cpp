/*
 * Plays sounds in a scene with a band and compares the names of those that can be heard. Which
 * sounds fall silent depends on the frame in which they began, on who makes them and on whether
 * they loop, so the short waits between calls matter. The last test reads faulty scene data and
 * checks the messages.
 */
#include "toolkit/sounds/game-sounds.h"

#include "child.h"
#include "stage/objects/scene-file.h"
#include "stage/speaker.h"

#include <gtest/gtest.h>

using Common::ENUM;

namespace
{
// The names are also the keys in the scene's commonSounds, where each must have a sound.
enum class Clip
{
    Drum,
    Brush
};
class Band : public Component, public Common::GameSounds<Clip>
{
    LOCAL_SCENE(Band, FIELDS(commonSounds))
};

// Lists the playing speakers in the order in which they sit on the object, not in which they
// began. The expected strings rely on that order.
std::string Heard(const Child& child)
{
    std::string names;
    for (const Ref<Speaker>& speaker : child.Finds<Object>("SfxAudioSource")->GetAll<Speaker>())
        if (speaker->IsPlaying())
            names += speaker->sound.Name() + " ";
    return names;
}
} // namespace

TEST(GameSounds, SilenceThoseOfEarlierFramesAlone)
{
    Child child("Band");
    Common::PlayCommonSound(Clip::Brush);
    // Begins in the same frame as the brush, so neither silences the other.
    PlayCharacterSound(ENUM::Character::Kip, Common::Voice::Likes);
    EXPECT_EQ(Heard(child), "water kip-happy ");
    child.Waits(0.05f);
    Common::PlayCommonSoundSpecific(Clip::Drum);
    EXPECT_EQ(Heard(child), "water kip-happy pop ");
    child.Waits(0.05f);
    // Silences everything from earlier frames, the voice too. The "water " that is left is the one
    // begun here.
    Common::PlayCommonSound(Clip::Brush, false, 0.5f);
    EXPECT_EQ(Heard(child), "water ");
    PlayCharacterSound(ENUM::Character::Other, Common::Voice::Likes); // nobody
    EXPECT_EQ(Heard(child), "water ");
}

TEST(GameSounds, LetEachCustomerInterruptItselfAlone)
{
    Child child("Band");
    Common::PlayCommonSound(Clip::Brush);
    PlayCharacterSound(ENUM::Character::Kip, Common::Voice::Eats);
    PlayCharacterSound(ENUM::Character::Tobble, Common::Voice::Eats);
    child.Waits(0.05f);
    // Kip's new voice replaces Kip's old one; Tobble and the brush play on.
    PlayCharacterSound(ENUM::Character::Kip, Common::Voice::Likes);
    EXPECT_EQ(Heard(child), "water kip-happy tobble-yum ");
}

TEST(GameSounds, LoopUntilTheyAreStopped)
{
    Child child("Band");
    Common::LoopCommonSound(Clip::Brush);
    child.Waits(5);
    Common::LoopCommonSound(Clip::Brush); // a second time makes it no louder
    Common::PlayCommonSound(Clip::Drum);  // alone, but for loops
    EXPECT_EQ(Heard(child), "water pop ");
    Common::StopCommonSound(Clip::Brush);
    EXPECT_EQ(Heard(child), "pop ");
}

TEST(GameSounds, AreAllNamedInTheData)
{
    // The second and third lack Brush as well, but an unknown name or sound is reported before a
    // missing one.
    const std::pair<const char*, const char*> mistakes[] = {
        {R"({ "Drum": "common/pop" })", "Hall, Band:Band.commonSounds: lacks the sound Brush"},
        {R"({ "Drum": "common/pop", "Trumpet": "common/pop" })", "Hall, Band:Band.commonSounds: has no sound Trumpet"},
        {R"({ "Drum": "common/popp" })", "Hall, Band:Band.commonSounds.Drum: there is no sound common/popp"},
    };
    for (const auto& [sounds, expected] : mistakes)
        try
        {
            Json band = {{"name", "Band"}, {"Band", {{"commonSounds", Json::parse(sounds)}}}};
            ReadObjects(Json::array({band}), "Hall");
            // Reached only if nothing was thrown. It notes the failure and lets the other mistakes
            // be tried.
            ADD_FAILURE() << sounds << " was read";
        }
        catch (const SceneError& failure)
        {
            EXPECT_EQ(std::string(failure.what()), expected);
        }
}
