// The side lists, which take turns, and the button that leads on.
#pragma once

#include "toolkit/lists/pages.h"

namespace Yumvale::Waffle
{
class WaffleUIManager : public Common::Pages
{
public:
    enum Shelf // two steps offer nothing but Next
    {
        Wishing,
        Ingredients,
        Bottles,
        Shapes,
        Fruits,
        Spreading,
        Stickers
    };

    void TouchControl(bool isPouring); // no other bottle can be taken while one pours; Next comes after the first

    SCENE(WaffleUIManager, FROM(Pages))
};
} // namespace Yumvale::Waffle
