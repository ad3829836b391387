// The bar at the top of the view. It slides in with the recipe's pages, one after the other in the order of the scene.
#pragma once

#include "stage/component.h"
#include "stage/tween.h"

namespace Yumvale::DodozedAzer
{
class MenuFood;

class TopMenuBarController : public Component
{
public:
    Routine EntryMenuScroll(); // after a second, with the next page
    Routine ExitMenuScroll();
    // For the hint hand: the first that looks like one of these, or else any.
    Ref<MenuFood> OfferLike(const std::vector<Sprite>& wishes) const;

private:
    Ref<Object> bar, pages; // whose children are hidden at first
    Ref<Object> order;      // the dish, as the guest has wished for it; comes and goes with the bar
    float above = 220;      // where it waits
    int currentContent = 0;

    void AppearMenuContent();
    void FitBar();
    void InteractStatus(bool status);
    void Created() override;

    SCENE(TopMenuBarController, FIELDS(pages, bar, order, above))
};
} // namespace Yumvale::DodozedAzer
