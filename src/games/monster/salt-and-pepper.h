// Salt and pepper at the lower edge. They fall as long as a shaker is held, and lie on the food below it.
#pragma once

#include "games/monster/seasoning.h"
#include "stage/pointer.h"
#include "toolkit/fingers/carrying.h"

class Particles;
class Widget;

namespace Yumvale::RadararEdiziz
{
class SaltAndPepper : public Seasoner<Common::Carried>
{
private:
    Ref<Particles> particle;
    Template<> saltOnTopping;
    int mostSprinkled = 4; // times, each time that it is taken up
    int sprinkled = 0;
    double again = 0; // when the next grains may lie there

    void WidgetDown(PointerEvent&) override { Pointer::HandTo(object); }
    void Taken() override;
    void Dragged() override;
    bool Used() override;

    SCENE(SaltAndPepper, FROM(Carried), FIELDS(particle, saltOnTopping, mostSprinkled))
};

// Keeps them clear of what opens beside the table.
class SaltPepperPanelController : public Component
{
public:
    void EntryToScreenFromDown(float moveTime) { Move(0, 0, moveTime); }
    void MoveLeftToRight(float moveTime) { Move(0.1f, 0, moveTime); }
    void MoveRightToLeft(float moveTime) { Move(-0.17f, 0, moveTime); }
    void MoveBesideUtensil(float moveTime) { Move(-0.5f, 0, moveTime); }
    void MoveDown() { Move(aside, -0.3f, 0.2f); }
    void MoveUp() { Move(aside, 0, 0.3f); }

private:
    Ref<Widget> saltPanel;
    float aside = 0;

    void Move(float x, float y, float seconds); // parts of the view

    SCENE(SaltPepperPanelController, FIELDS(saltPanel))
};
} // namespace Yumvale::RadararEdiziz
