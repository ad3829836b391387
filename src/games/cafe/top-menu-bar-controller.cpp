#include "games/cafe/top-menu-bar-controller.h"

#include "games/cafe/menu-food.h"
#include "stage/widgets.h"

namespace Yumvale::DodozedAzer
{
void TopMenuBarController::Created() { bar->Get<Widget>()->MoveBy({0, above}, 0).Complete(); }

Routine TopMenuBarController::EntryMenuScroll()
{
    co_await slide; // it may still be leaving
    AppearMenuContent();
    co_await (slide = bar->Get<Widget>()->MoveBy({0, -above}, 0.5f).Ease(Ease::OutBack, 0.8f));
    InteractStatus(true);
}

Routine TopMenuBarController::ExitMenuScroll()
{
    InteractStatus(false);
    co_await (slide = bar->Get<Widget>()->MoveBy({0, above}, 0.5f).Ease(Ease::InQuad));
}

void TopMenuBarController::AppearMenuContent()
{
    if (currentContent > 0)
        pages->Child(currentContent - 1)->Hide();
    pages->Child(currentContent++)->Show();
    InteractStatus(false);
}

void TopMenuBarController::InteractStatus(bool status)
{
    for (const Ref<MenuFood>& item : pages->Child(currentContent - 1)->GetAllInChildren<MenuFood>())
        item->InteractStatus(status);
}

Ref<MenuFood> TopMenuBarController::AnyOffer() const
{
    for (const Ref<MenuFood>& item : object.GetAllInChildren<MenuFood>())
        if (item->IsOffered())
            return item;
    return {};
}

SCENE_TYPE(TopMenuBarController)
} // namespace Yumvale::DodozedAzer
