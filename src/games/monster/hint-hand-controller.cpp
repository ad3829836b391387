// The next step at the table, for a child who doesn't know how to go on: the hint hand shows it whenever that changes.
#include "games/monster/base-burger.h"
#include "games/monster/call-back.h"
#include "games/monster/constant.h"
#include "games/monster/drag-food.h"
#include "games/monster/monster-controller.h"
#include "stage/component.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::RadararEdiziz
{
class HintHandController : public Component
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

    LOCAL_SCENE(HintHandController, FIELDS(fridge, fridgeButton, cupboard, utensil, monster))
};

void HintHandController::Frame()
{
    if (Step next = Next(); next != std::exchange(shown, next))
        Show(next);
}

HintHandController::Step HintHandController::Next() const
{
    constexpr int aMeal = 3; // layers
    if (CallBack::RequestIsActiveCookPanel())
        return Step::cook;
    bool isReady = !monster->CheckAnimationIsPlaying();
    if (cupboard->IsShown())
        return isReady && !cupboard->IsMoving() ? Step::chooseUtensil : Step::wait;
    if (FindAny<DragFood>())
        return isReady ? Step::giveDrink : Step::wait;
    if (!Constant::baseBurger)
        return Step::wait;
    if (Constant::baseBurger->layerCounter >= (fridge->IsShown() ? aMeal : 1))
        return isReady ? Step::feed : Step::wait;
    if (fridge->IsShown())
        return isReady ? Step::pileUp : Step::wait; // until then it is locked
    return fridgeButton->IsVisible() ? Step::openFridge : Step::wait;
}

void HintHandController::Show(Step step) const
{
    auto burger = [] { return Constant::baseBurger; };
    switch (step)
    {
    case Step::wait: Common::Hint::Off(); break;
    case Step::cook: break;
    case Step::openFridge: Common::Hint::Tap(fridgeButton); break;
    case Step::pileUp: Common::Hint::Drag(fridge, burger); break;
    case Step::feed: Common::Hint::Drag(burger, monster->Mouth()); break;
    case Step::giveDrink: Common::Hint::Drag([] { return FindAny<DragFood>(); }, monster->Mouth()); break;
    case Step::chooseUtensil: Common::Hint::Tap(utensil); break;
    }
}
} // namespace Yumvale::RadararEdiziz
