#include "toolkit/rounds/rounds.h"

#include "services/common-callbacks.h"
#include "services/sound-manager.h"
#include "stage/scene.h"
#include "toolkit/rounds/transition.h"

using namespace Pomerix::GameUtilities;

namespace Common
{
void OpenGame(const Sound& music)
{
    SoundManager::instance->PlayBackgroundMusic(music);
    CommonCallbacks::RaiseInterstitialAdsRequest();
    CommonCallbacks::RaiseBannerAdsRequest();
    CommonCallbacks::RaiseLogEventSceneNameRequested();
}

void NextRound()
{
    Transition::Instance->CutScene(1,
                                   []
                                   {
                                       if (!IsLoading()) // else the child leaves in this very frame
                                           LoadScene(ActiveScene());
                                   });
}
} // namespace Common
