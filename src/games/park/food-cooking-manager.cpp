/*
 * Plays the park's shared sounds and lets songs take turns with the background music. PlaySong
 * silences that music and the earlier songs; Frame drops songs that have ended and brings the
 * music back after the last.
 */
#include "games/park/food-cooking-manager.h"

#include "games/park/music-box-handler.h"
#include "services/common-callbacks.h"
#include "services/sound-manager.h"
#include "stage/pointer.h"
#include "stage/speaker.h"

using namespace Pomerix::GameUtilities;

namespace Yumvale::Park
{
SCENE_TYPE(FoodCookingManager)

void FoodCookingManager::FirstFrame()
{
    SoundManager::instance->PlayBackgroundMusic(bgclip);
    Pointer::SetMultiTouch(true);
    CommonCallbacks::RaiseLogEventSceneNameRequested();
    CommonCallbacks::RaiseTopBannerAdsRequest();
}

void FoodCookingManager::PlayTapSound()
{
    if (!isQuiet)
        SoundManager::instance->PlaySfxSound(tapsound);
}

void FoodCookingManager::DropSound()
{
    if (!isQuiet && !dropsound.empty())
        SoundManager::instance->PlaySfxSound(OneOf(dropsound), false, true);
}

void FoodCookingManager::RefuseSound()
{
    if (!isQuiet)
        SoundManager::instance->PlaySfxSound(refusesound);
}

void FoodCookingManager::SoundOffBackBtnTap()
{
    // Destroyed comes here too, so the check covers a sound manager that is gone before the park.
    if (SoundManager::instance)
        SoundManager::instance->StopAllSfx();
}

void FoodCookingManager::PlaySong(Ref<Speaker> song)
{
    SoundManager::instance->StopBackgroundMusic();
    // The exchange empties the member first, so the loop walks a list of its own even if Rest or
    // Stop should lead back here.
    for (const Ref<Speaker>& other : std::exchange(songs, {}))
    {
        if (!other || other == song)
            continue;
        if (Ref<MusicBoxHandler> box = other->Get<MusicBoxHandler>())
            box->Rest();
        other->Stop();
    }
    SoundManager::instance->PlaySFX(song);
    songs.push_back(song);
}

void FoodCookingManager::Frame()
{
    // Without this return the music would be started anew in every frame without a song.
    if (songs.empty())
        return;
    std::erase_if(songs, [](const Ref<Speaker>& song) { return !song || !song->IsPlaying(); });
    if (songs.empty())
        SoundManager::instance->PlayBackgroundMusic(bgclip);
}
} // namespace Yumvale::Park
