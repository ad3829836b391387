// The popped corn in the machine, and the bottles that flavour it.
#pragma once

#include "games/popcorn/panel-items.h"

class Picture;

namespace Yumvale::Popcorn
{
class PopedCornForFlvr : public Component // a piece
{
public:
    void AddKetchap(Color color) { popCornSauceLayer->color = color; }
    void AddSprinkles(Color color) { popCornSprincle->color = color; }

private:
    Ref<Picture> popCornSauceLayer, popCornSprincle;

    SCENE(PopedCornForFlvr, FIELDS(popCornSauceLayer, popCornSprincle))
};

class PopedCornInMachineScene : public Component
{
public:
    Routine CornColorAll(Color color, bool isSprinkles); // one piece after the other

    SCENE(PopedCornInMachineScene)
};

// Let go over the machine, it flies along it and pours.
class PopCornSauceDragable : public FromPanel
{
private:
    bool isSprinkles = false;

    void Taken() override { object.TurnTo({0, 0, 140}, 0.3f); }
    bool Used() override;
    Routine PlayWaveMove(Ref<PopedCornInMachineScene> machine);

    SCENE(PopCornSauceDragable, FROM(FromPanel), FIELDS(isSprinkles))
};
} // namespace Yumvale::Popcorn
