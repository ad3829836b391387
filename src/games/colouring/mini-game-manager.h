#pragma once

#include "games/colouring/callbacks.h"
#include "stage/animation.h"
#include "stage/drawing.h"

namespace ColouringGame
{
// What all plays of the game share: the child's character, the rest during a quick drawing, the end.
class MiniGameManager : public Component
{
protected:
    virtual void Initialize() = 0;
    virtual void UpdateGame() = 0;
    virtual GameCategory Category() const = 0;
    void OpenWinPopUp();

    bool isPaused = false;
    Ref<Object> playerHolder; // the figure is put here
    Ref<Object> sceneElement; // all that is hidden with it while something else is drawn
    Ref<Particles> gameWinParticleEffect;
    Sound gameWinSound;

    Ref<CharacterSO> player;
    Ref<Animation> playerAnimation;

    void Created() override;
    void FirstFrame() override;
    void Frame() override;

private:
    std::vector<Ref<CharacterSO>> characters; // who may play where none was chosen
    void PauseGameplay(Ref<QuickDrawItem>) { isPaused = true; }
    void HideForDrawing(GameMode mode);
    void ResumeGameplay();

    SCENE(MiniGameManager, FIELDS(playerHolder, sceneElement, gameWinParticleEffect, gameWinSound, characters))
};
} // namespace ColouringGame
