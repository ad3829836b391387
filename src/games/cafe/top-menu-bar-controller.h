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
    Routine EntryMenuScroll(); // with the next page
    Routine ExitMenuScroll();
    Ref<MenuFood> AnyOffer() const; // for the hint hand

private:
    Ref<Object> bar, pages; // whose children are hidden at first
    float above = 220;      // where it waits
    int currentContent = 0;
    Tween slide;

    void AppearMenuContent();
    void FitBar();
    void InteractStatus(bool status);
    void Created() override;

    SCENE(TopMenuBarController, FIELDS(pages, bar, above))
};
} // namespace Yumvale::DodozedAzer
