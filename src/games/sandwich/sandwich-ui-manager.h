// What the child looks through: the eye of the game and its buttons.
#pragma once

#include "toolkit/lists/pages.h"

namespace Yumvale::Sandwich
{
class CameraController : public Component
{
public:
    void Move(Ref<Object> to) { seen = to; } // looks at a station, or goes along with the customer

private:
    Ref<Object> seen;

    void LateFrame() override;

    SCENE(CameraController)
};

// Next and Previous lead through the stations, one button shows the wished food, and one closes the sandwich.
class SandwichUIManager : public Common::Pages
{
public:
    enum Page
    {
        ChooseBread,
        CutBread,
        BreadIsCut,
        ChopFoods
    };

    Ref<Button> hintBtn, breadBtn;

    SCENE(SandwichUIManager, FROM(Pages), FIELDS(hintBtn, breadBtn))
};
} // namespace Yumvale::Sandwich
