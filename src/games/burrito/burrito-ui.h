// The panels of the burrito game. After a way back, too, the hand shows where their things belong.
#pragma once

#include "toolkit/lists/pages.h"

namespace Yumvale::Burrito
{
class BurritoUI : public Common::Pages
{
public:
    enum Page
    {
        Tortillas,
        Vegetables,
        Sauces,
        Toppings,
        MoreToppings,
        Sprinkles, // stand beside the tortilla: it has nothing but a Next
        Folds,     // the same
        Ovens,
        Wrappers,
        Stickers,
        Stamps
    };

    bool IsCanInUse() const; // or about to be

private:
    void Created() override;
    void Frame() override;
    void ShowHint();
    bool IsPouring() const;

    SCENE(BurritoUI, FROM(Pages))
};

// On a panel: what its things belong on.
class PanelGoal : public Component
{
public:
    Ref<Object> goal;

    SCENE(PanelGoal, FIELDS(goal))
};
} // namespace Yumvale::Burrito
