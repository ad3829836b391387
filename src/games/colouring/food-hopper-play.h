// The chosen character hops from cake to cake up into the sky, one with each tap, wherever that falls. It can't fall.
#pragma once

#include "games/colouring/food-drag.h"
#include "games/colouring/mini-game-manager.h"
#include "games/colouring/presentation.h"
#include "games/colouring/quick-draw-item.h"

namespace ColouringGame
{
// A cake to stand on, beside somebody who is white paper still.
class PillerPosition : public Component
{
public:
    Ref<Object> pillerPos;  // where that one stands
    Ref<Object> standPlace; // and where the player does
    Ref<FoodDrag> treat;    // on some

    SCENE(PillerPosition, FIELDS(pillerPos, standPlace, treat))
};

// Lays out the pillars, one above the other and to either side in turn.
class GameDesign : public Component
{
public:
    std::vector<Ref<PillerPosition>> GeneratePlatforms();

private:
    std::vector<Template<PillerPosition>> model; // one after the other, and again from the first
    int pillerNumber = 10;
    float verticalGap = 2.8f, horizontalGap = 2.5f;

    SCENE(GameDesign, FIELDS(model, pillerNumber, verticalGap, horizontalGap))
};

// Clouds pass by for ever: those that have left at one side come in again at the other.
class ParallexEffect : public Component
{
    std::vector<Ref<Object>> list;
    float speed = 0.3f; // units a second, to the left
    float edge = 11;    // from the middle, where nobody sees them

    void Frame() override;

    SCENE(ParallexEffect, FIELDS(list, speed, edge))
};

class FoodHopperPlay : public MiniGameManager
{
    static constexpr float JUMP_TIME = 0.5f, JUMP_POWER = 2;
    static constexpr float GLADNESS = 2; // at the goal, before the cheering

    Ref<GameDesign> design;
    std::vector<Ref<PillerPosition>> piller; // from the first to the last
    std::vector<Ref<CharacterSO>> fruits;    // who may be met on them
    Template<QuickDrawItem> quickDrawItem;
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
    std::optional<Vec2> NextTap() const;
    bool IsForSomethingBeside(Vec2 tap) const;
    void OnTreatTapped(FoodDrag& treat);
    void JumpingFood();
    Routine GameEnd();
    Tween JumpTo(Vec2 place);
    Vec2 StandOn(int pillar) const { return piller.at(size_t(pillar))->standPlace->Position(); }

    SCENE(FoodHopperPlay, FROM(MiniGameManager),
          FIELDS(design, fruits, quickDrawItem, endPosition, npcElements, cameraMain, cameraAbove, fillBer, jump1,
                 jump2, handTutorial))
};
} // namespace ColouringGame
