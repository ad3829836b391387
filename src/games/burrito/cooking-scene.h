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
class LadleDragable;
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
    Ref<LadleDragable> ladle;
    std::vector<Color> colorRandom; // of the filling
    Color selectedColorCream;
    Ref<Common::SpreadingTool> scoop;

    Routine PlayLadle(float mixed);

    SCENE(CookingScene, FIELDS(ui, OvenWithPan, middle, fryingPan, ladle, colorRandom, scoop))
};

// It strikes with each touch of the pan, and again and again while a finger stirs in it. Meanwhile it rests at the rim,
// where it hides nothing.
class LadleDragable : public Common::HandTool
{
public:
    Ref<Object> pan; // once there is something to stir

    bool HasStruck() { return std::exchange(hasStruck, false); }

private:
    bool hasStruck = false;
    float gone = 0; // since the last stroke
    Vec2 last{0, 0};

    void Frame() override;
    void Taken() override;
    void Dragged() override;
    std::optional<Vec2> WantedAt() const override;
    void Rests() override;

    SCENE(LadleDragable, FROM(HandTool))
};
} // namespace Yumvale::Burrito
