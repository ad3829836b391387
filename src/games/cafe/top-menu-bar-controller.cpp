/*
 * Slides the menu bar in and out and turns its pages, one further with each entry. Items can be
 * taken only between the end of the entry and the start of the exit. The order picture grows and
 * shrinks along with the bar.
 */
#include "games/cafe/top-menu-bar-controller.h"

#include "games/cafe/menu-food.h"
#include "stage/widgets.h"

namespace Yumvale::DodozedAzer
{
void TopMenuBarController::Created()
{
    // Entry and exit move the bar by the same distance relative to where it is, so it must begin
    // outside and the two must alternate.
    bar->Get<Widget>()->MoveBy({0, above}, 0).Complete();
    order->SetScale(0);
}

Routine TopMenuBarController::EntryMenuScroll()
{
    co_await Seconds(1); // meanwhile the last page has left
    AppearMenuContent();
    order->ScaleTo(1, 0.4f).Ease(Ease::OutBack);
    co_await bar->Get<Widget>()->MoveBy({0, -above}, 0.5f).Ease(Ease::OutBack, 0.8f);
    InteractStatus(true);
}

Routine TopMenuBarController::ExitMenuScroll()
{
    InteractStatus(false);
    order->ScaleTo(0, 0.2f).Ease(Ease::InBack);
    co_await bar->Get<Widget>()->MoveBy({0, above}, 0.5f).Ease(Ease::InQuad);
}

// currentContent is one past the page on view, 0 before the first. At 2 it hides child 1, shows
// child 2 and becomes 3. There must be a page left.
void TopMenuBarController::AppearMenuContent()
{
    if (currentContent > 0)
        pages->Child(currentContent - 1)->Hide();
    pages->Child(currentContent++)->Show();
    FitBar();
    InteractStatus(false);
}

// A long page becomes smaller, so that the home button stays free on short screens.
void TopMenuBarController::FitBar()
{
    for (const Ref<Row>& row : pages->GetAllInChildren<Row>())
        row->Arrange();
    bar->Get<Row>()->Arrange();
    constexpr float homeButton = 145;
    // With a width of 1000 and an anchor at -10, 1000 - 290 - 20 = 690 remain; a bar of 920 is
    // then scaled to 0.75. Its rows are arranged before, as its size depends on them.
    float space = Get<Widget>()->Size().x - 2 * homeButton + 2 * bar->Get<Widget>()->Anchored().x;
    bar->SetScale(std::min(1.f, space / bar->Get<Widget>()->Size().x));
}

void TopMenuBarController::InteractStatus(bool status)
{
    for (const Ref<MenuFood>& item : pages->Child(currentContent - 1)->GetAllInChildren<MenuFood>())
        status ? item->SwitchOn() : item->SwitchOff();
}

// Items not on offer are dropped first, so a wished look that cannot be taken is passed over. With
// nothing on offer the result is empty.
Ref<MenuFood> TopMenuBarController::OfferLike(const std::vector<Sprite>& wishes) const
{
    std::vector<Ref<MenuFood>> offers = object.GetAllInChildren<MenuFood>();
    std::erase_if(offers, [](const auto& item) { return !item->IsOffered(); });
    for (const Ref<MenuFood>& item : offers)
        if (std::find(wishes.begin(), wishes.end(), item->Look()) != wishes.end())
            return item;
    return offers.empty() ? Ref<MenuFood>() : offers.front();
}

SCENE_TYPE(TopMenuBarController)
} // namespace Yumvale::DodozedAzer
