/*
 * Plays one order: the card slides in, the guest thinks of a dish, and Order sleeps until the
 * right button is clicked. Clicks arrive in GetIDforSelectedMenu, and currentMenuId is what links
 * them to the waiting routine: it holds the wished dish, and -1 once that is found. The buttons
 * answer only between the card's arrival and the right click.
 */
#include "games/cafe/menu-card-button-controller.h"

#include "games/cafe/audio-clip-so.h"
#include "games/cafe/character.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::DodozedAzer
{
void MenuCardButtonController::Created()
{
    Get<Widget>()->SetAnchored({aside, 0});
    // The place in the list is the id, and Order turns the dish into the same number, so the
    // buttons must stand in the order of CookingType.
    for (int id = 0; id < int(menucardsButtonList.size()); ++id)
        menucardsButtonList.at(size_t(id))->Clicked.Add(this, std::function([this, id] { GetIDforSelectedMenu(id); }));
    InteractStatus(false); // nobody wishes anything yet
}

Routine MenuCardButtonController::Order(Ref<Character> guest, CookingType dish)
{
    customer = guest;
    Ref<Widget> card = Get<Widget>();
    InteractStatus(false);
    co_await Seconds(1);
    co_await card->MoveXTo(0, 0.5f).Ease(Ease::OutBack, 0.6f);

    Ref<Button> wished = menucardsButtonList.at(size_t(dish));
    guest->SetSpriteOnThoughtBubble(wished->object.Child(0)->Get<Picture>()->sprite);
    // Set before the buttons answer, or an early click would be compared with -1 and refused.
    currentMenuId = int(dish);
    InteractStatus(true);
    Common::Hint::Tap(wished);
    co_await Until([this] { return currentMenuId < 0; });

    Common::Hint::Off();
    InteractStatus(false);
    guest->PlayCorrectAnimation();
    guest->OffThoughtBubbleWithDelay();
    // Not awaited: Order ends while the card still slides out.
    card->MoveXTo(aside, 0.5f).Ease(Ease::InQuad);
}

void MenuCardButtonController::GetIDforSelectedMenu(int id)
{
    Play(Clip::menuTapAudio);
    // A wrong click leaves the number as it is, so the child can go on trying.
    if (id == currentMenuId)
        currentMenuId = -1;
    else
        customer->PlayAnimation("Refuse", Common::Voice::Dislikes);
}

void MenuCardButtonController::InteractStatus(bool status)
{
    for (const Ref<Button>& button : menucardsButtonList)
        button->answers = status;
}

SCENE_TYPE(MenuCardButtonController)
} // namespace Yumvale::DodozedAzer
