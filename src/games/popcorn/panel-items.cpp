/*
 * Lets one thing at a time out of the panel. An entry can be touched only while no FromPanel is
 * away, and what it hands out takes its colour and picture from it. When its work is done,
 * TellUsed lets the pages go on and answers the wish card.
 */
#include "games/popcorn/panel-items.h"

#include "stage/drawing.h"
#include "stage/pointer.h"
#include "toolkit/lists/wish-card.h"

namespace Yumvale::Popcorn
{
bool FromPanel::IsAnyInUse()
{
    auto items = FindAll<FromPanel>();
    return std::any_of(items.begin(), items.end(), [](const auto& item) { return item->IsAway(); });
}

void FromPanel::TellUsed()
{
    FindAny<Common::Pages>()->Used();
    // Without a card isTold stays false; with one, only the first call answers.
    if (auto card = FindAny<Common::WishCard>(); card && !std::exchange(isTold, true))
        card->Answer(Get<Picture>()->sprite);
}

// ---- Entries ----

void UIScrollBarButton::WidgetDown(PointerEvent& event)
{
    IsTouchable = !FromPanel::IsAnyInUse();
    ListEntry::WidgetDown(event);
}

Common::Held& UIScrollBarButton::MakeThing(Vec3 place)
{
    Common::Held& item = ListEntry::MakeThing(place);
    item.Get<FromPanel>()->color = color;
    item.Get<Picture>()->sprite = image->sprite;
    return item;
}

// ---- Panel ----

void PopcornUI::Frame()
{
    if (!Shows(Stickers) && FromPanel::IsAnyInUse())
        NextButton()->Hide();
    else
        Pages::Frame();
}

SCENE_TYPE(FromPanel)
SCENE_TYPE(UIScrollBarButton)
SCENE_TYPE(PopcornUI)
} // namespace Yumvale::Popcorn
