// The baking tray. It shows the biscuits as they were shaped, each a FlatCreamBiscuit, until they are brown.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::CreamBiscuits
{
class FlatCreamBiscuit : public Component
{
public:
    void SetBiscuitColor(Color color, float seconds) { biscuitColor->TintTo(color, seconds); }
    Color GetBiscuitColor() const { return biscuitColor->color; }
    void SetDesign(Sprite sprite);

private:
    Ref<Picture> biscuitColor, design;

    SCENE(FlatCreamBiscuit, FIELDS(biscuitColor, design))
};

class CreamBuiscuitsTray : public Component
{
public:
    void ChangeColorToBrown();

private:
    std::vector<Ref<FlatCreamBiscuit>> allBiscuitonPlate;
    Color biscuitColor;   // baked
    float doughShows = 0; // through that: a child finds its biscuits again

    SCENE(CreamBuiscuitsTray, FIELDS(allBiscuitonPlate, biscuitColor, doughShows))
};
} // namespace Yumvale::CreamBiscuits
