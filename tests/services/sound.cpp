/*
 * Checks the sound manager by counting the speakers that play on the objects holding effects,
 * button sounds and music. Each test asks for sounds, lets the child pass some time and compares
 * the counts. Tests that end the stage go through SoundManager::instance afterwards, because the
 * fixture's reference was bound to the manager of the stage before.
 */
#include "child.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "stage/scene.h"
#include "stage/time/frame.h"

#include <gtest/gtest.h>

using namespace Pomerix::GameUtilities;

namespace
{
class Sounds : public testing::Test
{
protected:
    // What sounds now, and how many speakers the effects have.
    int Playing(const std::string& holder) const
    {
        // A speaker whose sound still waits out its delay counts as playing too; several tests
        // below rely on that.
        auto speakers = child.Finds<Object>(holder)->GetAll<Speaker>();
        return int(std::count_if(speakers.begin(), speakers.end(), [](auto& one) { return one->IsPlaying(); }));
    }
    size_t Speakers() const { return child.Finds<Object>("SfxAudioSource")->GetAll<Speaker>().size(); }

    // Stands first because members are made in this order, and the manager below is looked up once
    // the scene is open.
    Child child{"Playground"};
    SoundManager& sounds = *SoundManager::instance;
    Sound pop = Sound::Named("common/pop"), water = Sound::Named("common/water"), tune = Sound::Named("menus/menu");
};
} // namespace

TEST_F(Sounds, PlayAsManyEffectsAsAreAskedFor)
{
    // With the third argument true the same sound may overlap itself, so six calls need six
    // speakers.
    for (int i = 0; i < 6; ++i)
        sounds.PlaySfxSound(pop, false, true);
    EXPECT_EQ(Playing("SfxAudioSource"), 6);
    EXPECT_EQ(Speakers(), 6u);
    sounds.PlaySfxSound(pop); // once at a time
    EXPECT_EQ(Playing("SfxAudioSource"), 6);
    child.Waits(1);
    EXPECT_EQ(Playing("SfxAudioSource"), 0);

    sounds.PlaySfxSound(water, true);
    sounds.PlaySfxSound(pop, true);
    sounds.StopSfx(water);
    EXPECT_EQ(Playing("SfxAudioSource"), 1);
    sounds.StopAllSfx();
    EXPECT_EQ(Playing("SfxAudioSource"), 0);
}

TEST_F(Sounds, CanFallSilentForThoseOfThisFrame)
{
    sounds.PlaySfxSound(water);
    sounds.PlaySfxSound(tune, false, false, 5); // still waits to be heard
    child.Waits(0.1f);
    sounds.PlaySfxSound(pop);
    // Asked for in the same frame as pop, so both outlive StopEarlierSfx, while water and tune
    // from before the wait fall silent: 2 remain. Half a second later pop has ended and this one
    // still waits out its second: 1.
    sounds.PlaySfxSound(water, false, true, 1);
    sounds.StopEarlierSfx();
    EXPECT_EQ(Playing("SfxAudioSource"), 2);
    child.Waits(0.5f);
    EXPECT_EQ(Playing("SfxAudioSource"), 1) << "the one that waits";
}

TEST_F(Sounds, EndWithTheScene)
{
    sounds.PlaySfxSound(water, true);
    sounds.PlaySfxSound(pop, false, false, 20); // still waits to be heard
    sounds.PlayBackgroundMusic(tune);
    // Water repeats and pop has 15 of its 20 seconds still to wait, so both count until the scene
    // changes.
    child.Waits(5);
    EXPECT_EQ(Playing("SfxAudioSource"), 2);
    child.Opens("Garden");
    EXPECT_EQ(Playing("SfxAudioSource"), 0);
    EXPECT_EQ(Playing("backgroundAudioSource"), 1) << "music goes on until another is asked for";
}

TEST_F(Sounds, LetATuneStandInForTheMusic)
{
    const Speaker& music = *child.Finds<Speaker>("backgroundAudioSource");
    Sound jingle = Sound::Named("menus/jingle");
    sounds.PlayBackgroundMusic(tune);
    sounds.PlayBetween(jingle);
    child.Waits(1);
    // Asked for while the jingle sounds, the tune must not cut it short, but has to be there once
    // it ends.
    sounds.PlayBackgroundMusic(tune); // the next round begins
    EXPECT_EQ(music.sound, jingle);
    child.Waits(jingle.Length());
    EXPECT_EQ(music.sound, tune);
    EXPECT_TRUE(music.IsPlaying());

    int since = music.Since();
    sounds.PlayBackgroundMusic(tune);
    // Asking for the music that already plays must not restart it, so its starting point stays the
    // same.
    EXPECT_EQ(music.Since(), since) << "it has begun anew";
    sounds.PlayBetween(jingle);
    // Stopping during the jingle also calls off the tune that would have followed it.
    sounds.StopBackgroundMusic();
    child.Waits(jingle.Length() + 1);
    EXPECT_FALSE(music.IsPlaying());
}

TEST_F(Sounds, OfTheGameGoFirst)
{
    sounds.PlayUnlessOther(pop);
    // Just over one frame at 60 a second: whether pop may sound is settled only after the other
    // requests of its frame are in, so the button sound wins although it comes second.
    child.Waits(0.02f);
    EXPECT_EQ(Playing("SfxAudioSource"), 1);
    child.Waits(2);
    sounds.PlayUnlessOther(pop);
    sounds.PlayButtonSound(0);
    child.Waits(0.02f);
    EXPECT_EQ(Playing("SfxAudioSource"), 0);
}

TEST_F(Sounds, KeepTheirSwitchesOverARestart)
{
    sounds.PlayBackgroundMusic(tune);
    sounds.ToggleBackgroundMusic();
    // The switch itself makes a button sound, while the music stops at once.
    EXPECT_EQ(Playing("btnAudioSource"), 1);
    EXPECT_EQ(Playing("backgroundAudioSource"), 0);
    sounds.PlayBackgroundMusic(tune);
    EXPECT_EQ(Playing("backgroundAudioSource"), 0);

    sounds.PlaySfxSound(water, true);
    sounds.ToggleSound();
    EXPECT_EQ(Playing("SfxAudioSource"), 1) << "what sounds already goes on";
    sounds.PlaySfxSound(pop);
    EXPECT_EQ(Playing("SfxAudioSource"), 1);

    EndStage();
    child.Opens("0_Start");
    SoundManager::instance->PlayButtonSound(0);
    SoundManager::instance->PlayBackgroundMusic(tune);
    // Both switches were off before the stage ended, and the new manager must find them so.
    EXPECT_EQ(Playing("btnAudioSource") + Playing("backgroundAudioSource"), 0);
    SoundManager::instance->ToggleBackgroundMusic();
    EXPECT_EQ(Playing("backgroundAudioSource"), 1);
    EXPECT_EQ(child.Finds<Speaker>("backgroundAudioSource")->sound, SoundManager::instance->defaultBgClip);
}

TEST_F(Sounds, MayBeAskedForBeforeTheFirstFrame)
{
    EndStage();
    // The callback makes its requests before the child runs a frame, and they must not get lost.
    LoadScene("0_Start", LoadMode::Single,
              [this](bool)
              {
                  SoundManager::instance->PlaySfxSound(pop);
                  SoundManager::instance->PlayBackgroundMusic(tune);
              });
    child.Waits(0.05f);
    EXPECT_EQ(Playing("SfxAudioSource") + Playing("backgroundAudioSource"), 2);
}
