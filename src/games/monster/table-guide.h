// The next step at the table, for a child who doesn't know how to go on: the hint hand shows it whenever that changes.
#pragma once

#include "stage/component.h"

namespace Yumvale::RadararEdiziz
{
class MonsterController;

class TableGuide : public Component
{
private:
    enum class Step
    {
        wait, // the monster chews, or the next bun is on its way
        cook, // the utensils show what to do with them
        openFridge,
        pileUp,
        feed,
        giveDrink,
        chooseUtensil
    };

    Ref<Object> fridge, fridgeButton, cupboard, utensil;
    Ref<MonsterController> monster;
    Step shown = Step::wait;

    void Frame() override;
    Step Next() const;
    void Show(Step step) const;

    SCENE(TableGuide, FIELDS(fridge, fridgeButton, cupboard, utensil, monster))
};
} // namespace Yumvale::RadararEdiziz
