/*
 * Runs the reload, the wipe and the first music of a scene whose flow is wired up by responses.
 * ShowTransition waits for its delay, then Begin hands the transition a callback that fires the
 * responses.
 */
#include "toolkit/rounds/scene-handlers.h"

#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "services/sound-manager.h"
#include "toolkit/rounds/transition.h"

using namespace Pomerix::GameUtilities;

namespace Yumvale::Ramen
{
void SceneHandler::LoadThisScene()
{
    // These run even without a GameManager, when no scene is loaded.
    onBeforeSceneReload();
    if (GameManager::instance)
        GameManager::instance->LoadScene(thisSceneName, false);
}

void TransitionHandler::ShowTransition()
{
    if (Nearly(delay, 0))
        Begin();
    else if (ignoreTimeScale)
        AfterReal(delay, [this] { Begin(); });
    else
        After(delay, [this] { Begin(); });
}

void TransitionHandler::Begin()
{
    transition->CutScene(
        duration,
        [self = Ref(*this)]
        {
            // The handler may be destroyed before the callback comes; then self is empty and
            // nothing is called.
            if (self)
                self->onTransitionCompleted();
        },
        rest);
}

void SFXInitializer::FirstFrame()
{
    CommonCallbacks::RaiseInterstitialAdsRequest();
    if (SoundManager::instance)
        SoundManager::instance->PlayBackgroundMusic(backgroundMusic, 1);
}

SCENE_TYPE(SceneHandler)
SCENE_TYPE(TransitionHandler)
SCENE_TYPE(TweenHelper)
SCENE_TYPE(SFXInitializer)
} // namespace Yumvale::Ramen
