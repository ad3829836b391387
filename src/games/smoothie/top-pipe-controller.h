// Five pipes with coloured juice, which hang in a ring above the mixer: the one in the middle pours.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/drawing.h"

namespace Yumvale::Smoothie
{
enum class PositionState
{
    left,
    center,
    right,
    backLeft,
    backRight
};

class TopPipeController : public Component
{
public:
    static inline Ref<TopPipeController> instance;
    static inline Event<bool> colliderStatusTopPipes;
    static inline Event<> OnTopPipePositionChangedClockWise, OnTopPipePositionChangedAntiClockWise; // one place on
    static inline Event<> OnPipeTouch;         // the first time that one pours
    static inline Event<Color> OnPipeTouchGot; // a portion of juice

    void EntryTopPipes();
    void ExitTopPipes(float moveSpeed);

    // For the pipes.
    Vec3 PlaceOf(PositionState place) const; // of the pipe that began there
    void Choose(Ref<Object> pipe);           // whatever poured before stops
    Routine Pour(Color color);               // one portion after the other, however often it is asked for

    // Drops that roll with the device, kept ready for scenes that want them.
    void FallingWater(Vec3 createPos, Color waterColor);
    void SetParentForWaterDrop(Ref<Object> parent) { preparedJuice = parent; }
    void Park(Ref<Object> drop);
    void PlayMobileTiltAnimation();

private:
    std::vector<Sprite> pipeSpriteList;
    std::vector<Color> waterColorList;                   // as many
    Ref<Object> topPipesParent;                          // moves up and down
    float topPipeMovePosition = -1;                      // its height when it is down
    std::vector<Ref<Picture>> topPipeList, basePipeList; // in the order of PositionState
    Ref<Particles> dropParticle;
    Ref<Object> storeTapObj;   // the pipe that was pressed last
    bool isHandShow = false;   // one has poured
    bool isTouchActive = true; // the next portion may flow

    Template<> waterDrop;
    int waterPoolValue = 250;
    std::vector<Ref<Object>> waterObjectPoolList;
    Ref<Object> waterPool, preparedJuice;
    Ref<Object> mobileTiltAnimator;

    void Created() override;
    void FirstFrame() override { ExitTopPipes(0); }

    void AssignPipeSprite();
    void ShfflePipe();
    void DropLiquid(Color color);
    void StopDropLiquid();
    void CreateWaterOnPool();

    SCENE(TopPipeController,
          FIELDS(pipeSpriteList, waterColorList, topPipesParent, topPipeMovePosition, topPipeList, basePipeList,
                 dropParticle, waterDrop, waterPoolValue, waterPool, mobileTiltAnimator),
          CALLS(PlayMobileTiltAnimation))
};
} // namespace Yumvale::Smoothie
