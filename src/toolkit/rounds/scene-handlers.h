// Small steps that the scenes of the event-driven games put between others: the wipe, the next round, the first music.
#pragma once

#include "stage/component.h"

namespace Pomerix::GameUtilities
{
class Transition;
}

namespace Yumvale::Ramen
{
class SceneHandler : public Component
{
public:
    void LoadThisScene(); // for the next round

private:
    std::string thisSceneName;
    Responses onBeforeSceneReload;

    SCENE(SceneHandler, FIELDS(thisSceneName, onBeforeSceneReload), CALLS(LoadThisScene))
};

class TransitionHandler : public Component
{
public:
    void ShowTransition();

private:
    float delay = 0, duration = 1;
    float rest = 0;              // that it stays closed
    bool ignoreTimeScale = true; // for the delay
    Ref<Pomerix::GameUtilities::Transition> transition;
    Responses onTransitionCompleted; // while the screen is covered, so the scene changes unseen

    void Begin();

    SCENE(TransitionHandler, FIELDS(delay, duration, rest, ignoreTimeScale, transition, onTransitionCompleted),
          CALLS(ShowTransition))
};

class TweenHelper : public Component
{
public:
    void KillAllHandTween() { hand->StopTweens(); }

private:
    Ref<Object> hand;

    SCENE(TweenHelper, FIELDS(hand), CALLS(KillAllHandTween))
};

class SFXInitializer : public Component
{
private:
    Sound backgroundMusic;

    void FirstFrame() override;

    SCENE(SFXInitializer, FIELDS(backgroundMusic))
};
} // namespace Yumvale::Ramen
