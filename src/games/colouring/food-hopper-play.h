// The chosen character hops from cake to cake up into the sky, a tap for each hop. It can't fall.
#pragma once

#include "games/colouring/callbacks.h"
#include "games/colouring/presentation.h"
#include "games/colouring/quick-draw-item.h"
#include "stage/animation.h"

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

    static constexpr float FEAST_TIME = 1.8f; // before the trophy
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

class FoodHopperPlay : public MiniGameManager
{
    static constexpr float JUMP_TIME = 0.5f, JUMP_POWER = 2, HAPPY_TIME = 2;
    static constexpr float PATIENCE = 6; // of resting hands

    std::vector<Ref<Object>> piller;      // from the first to the last
    std::vector<Ref<CharacterSO>> fruits; // who may be met on them
    Template<QuickDrawItem> quickDrawItem;
    Vec2 itemPlace{1, 0}, standPlace{0, 0.3f}; // on a pillar
    Ref<Object> endPosition, npcElements, cameraMain;
    float cameraAbove = 0; // the pillar on which the character stands
    Ref<Picture> fillBer;
    Sound jump1, jump2;
    Ref<HandAnimator> handTutorial;

    int index = 1; // of the pillar to which the next hop goes
    bool isTap = false;

    void Initialize() override;
    void UpdateGame() override;
    GameCategory Category() const override { return GameCategory::Food; }
    void JumpingFood();
    Routine GameEnd();
    Tween JumpTo(Vec2 place);
    Vec2 StandOn(int pillar) const;

    SCENE(FoodHopperPlay, FROM(MiniGameManager),
          FIELDS(piller, fruits, quickDrawItem, itemPlace, standPlace, endPosition, npcElements, cameraMain,
                 cameraAbove, fillBer, jump1, jump2, handTutorial))
};
} // namespace ColouringGame
