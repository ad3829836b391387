/*
 * Starts a game with its music and the requests to the app, and starts it over by loading the
 * active scene again behind a wipe.
 */
#include "toolkit/rounds/rounds.h"

#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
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
                                       // Asked when the change is due, not when the wipe is
                                       // ordered, since the child may have chosen to leave in
                                       // between.
                                       if (!GameManager::instance->IsOnItsWay()) // else the child leaves
                                           LoadScene(ActiveScene());
                                   });
}
} // namespace Common
