// Pipes with coloured juice that hang in a ring. A tap brings one to the middle, also from behind; there it pours a
// little, and as long as a finger holds it. What pouring means is told by the game:
//
//     class TopPipeController : public Common::PipeRing { void Pour(Common::TopPipe& pipe) override; ... };
#pragma once

#include "stage/drawing.h"

namespace Common
{
enum class PositionState
{
    left,
    center,
    right,
    backLeft,
    backRight
};

class PipeRing;

class TopPipe : public Component
{
public:
    Color waterDropColor;
    void Join(PipeRing& newRing);

private:
    PositionState positionState = PositionState::left;
    Ref<PipeRing> ring;
    DelayedCall layering;

    void Pressed() override;
    void Dragged() override;

    Routine ComeToTheMiddle();
    Routine PourALittle();
    void ChangePositionClockWise();
    void ChangePositionAntiClockWise();
    void ChangePosition(PositionState place, int layerValue, float duration);
    void MovePipes(Vec3 movePos, float scale);
    void Changedlayer(int layerValue, float duration);
    void ColliderStatus(bool status);

    SCENE(TopPipe, FIELDS(positionState))
};

class PipeRing : public Component
{
public:
    Event<bool> colliderStatusTopPipes;
    Event<> OnTopPipePositionChangedClockWise, OnTopPipePositionChangedAntiClockWise; // one place on

    void EntryTopPipes(); // with the colours dealt anew
    void ExitTopPipes(float moveSpeed);
    Ref<Object> PipeWith(Color juice) const; // for a hint

protected:
    friend class TopPipe;
    std::vector<Sprite> pipeSpriteList;
    std::vector<Color> waterColorList;                   // as many
    Ref<Object> topPipesParent;                          // moves up and down
    float topPipeMovePosition = -1;                      // its height when it is down
    std::vector<Ref<Picture>> topPipeList, basePipeList; // in the order of PositionState

    virtual void Choose(TopPipe&) {}      // it was pressed
    virtual void Pour(TopPipe& pipe) = 0; // every frame as long as it is held in the middle

    void FirstFrame() override;

private:
    std::vector<Vec3> places; // in the order of PositionState

    void AssignPipeSprite();
    void ShfflePipe();

    SCENE(PipeRing,
          FIELDS(pipeSpriteList, waterColorList, topPipesParent, topPipeMovePosition, topPipeList, basePipeList))
};
} // namespace Common
