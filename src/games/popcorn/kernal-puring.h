// The bowl that pours the kernels into the machine, and the butter that lets them shine.
#pragma once

#include "games/popcorn/panel-items.h"

class Picture;

namespace Yumvale::Popcorn
{
class CornPop;

class CornInMachine : public Component // a kernel, which hops when it is touched
{
public:
    void LayerAlphaSet(float alpha, Color color); // shines for a while, and keeps a breath of that colour

private:
    Ref<Picture> layer;

    void Pressed() override;

    SCENE(CornInMachine, FIELDS(layer))
};

class KernalPuring : public Component
{
public:
    Routine DropCornFromBoul();
    void ChangeColorAllCorn(Color color, float delay); // seconds from one kernel to the next
    std::vector<Ref<CornPop>> HeatKernels();

private:
    Ref<Object> bowl;
    std::vector<Ref<Object>> sataticCornAll; // seen in the bowl
    Ref<Object> cornDropPoint;
    Template<CornInMachine> cornPrefab;
    int count = 40;
    float bowlRotateAngle = 45;
    float cornDropDelay = 0.5f;

    void Drop();
    Routine ChangeColorStepByStep(Color color, float delay);

    SCENE(KernalPuring, FIELDS(bowl, sataticCornAll, cornDropPoint, cornPrefab, count, bowlRotateAngle, cornDropDelay))
};

// Gets smaller with each kernel that it touches.
class DragMaltButter : public FromPanel
{
private:
    float alphaValue = 0.5f;
    float reach = 0.6f;
    std::vector<Ref<CornInMachine>> butteredCorns;

    void Dragged() override;
    Common::Stroke StrokeThere() const override { return Common::Stroke::Rubbed(1.2f, {2, 0.5f}, 1); }
    bool Used() override { return false; }
    void Butter(Ref<CornInMachine> corn);

    SCENE(DragMaltButter, FROM(FromPanel), FIELDS(alphaValue, reach))
};

// Melts where it is put down, and runs over all kernels.
class ButterDragFromUI : public FromPanel
{
private:
    bool Used() override;
    Routine Melt(Ref<KernalPuring> machine);

    SCENE(ButterDragFromUI, FROM(FromPanel))
};
} // namespace Yumvale::Popcorn
