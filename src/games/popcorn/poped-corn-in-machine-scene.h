// The popped corn in the machine: it gets its flavour, and then it is scooped into the tub.
#pragma once

#include "games/popcorn/panel-items.h"
#include "toolkit/rounds/steps.h"

class Picture;

namespace Yumvale::Popcorn
{
class CornPop;
class PopCornTub;
class SpoonDraggable;

class PopedCornForFlvr : public Component // a piece
{
public:
    void AddKetchap(Color color) { popCornSauceLayer->color = color; }
    void AddSprinkles(Color color, const Sprite& look);
    void OnSpoonHit() { object.Hide(); }

private:
    Ref<Picture> popCornSauceLayer, popCornSprincle;

    void Pressed() override;

    SCENE(PopedCornForFlvr, FIELDS(popCornSauceLayer, popCornSprincle))
};

class PopedCornInMachineScene : public Common::Steps
{
public:
    void KeepButter(const std::vector<Ref<CornPop>>& popped); // its colour stays on the pieces
    Routine CornColorAll(Color color, bool isSprinkles);      // one piece after the other
    Routine FillTub();

private:
    std::vector<Ref<PopedCornForFlvr>> allPopedCorn;
    std::vector<Sprite> allSprincle; // one of them lies on each piece
    Ref<PopCornTub> popcornTub;
    Ref<SpoonDraggable> spoon;

    Ref<Object> NextPiece() const;

    SCENE(PopedCornInMachineScene, FIELDS(allPopedCorn, allSprincle, popcornTub, spoon))
};

// Let go over the machine, it flies along it and pours.
class PopCornSauceDragable : public FromPanel
{
private:
    bool isSprinkles = false;
    Ref<PopedCornInMachineScene> isdetectGround; // the machine that it has been held over

    void Taken() override { object.TurnTo({0, 0, 140}, 0.3f); }
    void Dragged() override;
    bool Used() override;
    void PourOut();
    Routine PlayWaveMove(Ref<PopedCornInMachineScene> machine);
    std::vector<Vec3> Wave() const; // along the machine

    SCENE(PopCornSauceDragable, FROM(FromPanel), FIELDS(isSprinkles))
};
} // namespace Yumvale::Popcorn
