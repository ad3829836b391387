// The second stage: vegetables, beans and sauces are fried, the ladle mixes them, and a scoop spreads the filling on
// the tortilla.
#pragma once

#include "toolkit/fingers/carrying.h"
#include "toolkit/rounds/steps.h"

namespace Common
{
class SpreadingTool;
}

namespace Yumvale::Burrito
{
class BurritoUI;
class TopViewFryingPan;
class TortilaDecorable;

class CookingScene : public Common::Steps
{
public:
    Routine FillPan();
    Routine LadleEnterScene();                           // until all is mixed
    Routine ScoopIn(Ref<TortilaDecorable> burritoPaint); // until the filling is spread

private:
    Ref<BurritoUI> ui;
    Ref<Object> OvenWithPan, middle; // of the stage, once no panel covers it
    Ref<TopViewFryingPan> fryingPan;
    Ref<Object> ladle;
    std::vector<Color> colorRandom; // of splashes
    std::vector<Color> mixColors;   // of the filling
    Color selectedColorCream;
    Ref<Common::SpreadingTool> scoop;

    Routine PlayLadle(Vec2 hitpos);

    SCENE(CookingScene, FIELDS(ui, OvenWithPan, middle, fryingPan, ladle, colorRandom, mixColors, scoop))
};

class LadleDragable : public Common::Carrying
{
    bool Used() override;
    void Missed() override {}

    SCENE(LadleDragable, FROM(Carrying))
};
} // namespace Yumvale::Burrito
