// The baking tray. It shows the biscuits as they were shaped, each a FlatCreamBiscuit, until they are brown.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::CreamBiscuits
{
class FlatCreamBiscuit : public Component
{
public:
    void SetBiscuitColor(Color color, float seconds) { biscuitColor->TintTo(color, seconds); }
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
    Color biscuitColor; // baked

    SCENE(CreamBuiscuitsTray, FIELDS(allBiscuitonPlate, biscuitColor))
};
} // namespace Yumvale::CreamBiscuits
