/*
 * Leads the tortilla through two panels of toppings, the sprinkling and the folding, and waits for
 * Next in each. Sprinkle brings a tray of tools in along with its panel and sends it off again
 * before the folding starts.
 */
#include "games/burrito/decoration-scene.h"

#include "games/burrito/burrito-ui.h"
#include "games/burrito/tortila-decorable.h"
#include "toolkit/fingers/carrying.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::Burrito
{
Routine DecorationScene::Decorate(Ref<TortilaDecorable> tortilla)
{
    co_await ui->Offer(BurritoUI::Toppings);
    co_await ui->AwaitNext();
    co_await ui->Offer(BurritoUI::MoreToppings);
    co_await ui->AwaitNext();
    co_await ui->Leave();
    co_await Sprinkle(tortilla);
    co_await ui->Offer(BurritoUI::Folds);
    co_await tortilla->StartFolding();
    co_await ui->AwaitNext();
    co_await ui->Leave();
}

Routine DecorationScene::Sprinkle(Ref<TortilaDecorable> tortilla)
{
    Enter(tools);
    co_await ui->Offer(BurritoUI::Sprinkles);
    Common::Hint::Drag([this] { return tools->GetInChildren<Common::Held>(); }, tortilla);
    co_await ui->AwaitNext();
    // From here on no other tool can be taken, so the wait below is only for what is already at
    // work.
    Fade::Of(*tools).answers = false;
    co_await Until([this] { return !ui->IsAtWork(); });
    Leave(tools, Common::Edge::Below);
    co_await ui->Leave();
}

SCENE_TYPE(DecorationScene)
} // namespace Yumvale::Burrito
