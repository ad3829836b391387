/*
 * Opens a list and lets a bottle fly into its first entry.
 */
#include "games/barbecue/bbq-ui.h"

#include "games/barbecue/sounds.h"
#include "toolkit/lists/side-list.h"

namespace Yumvale::BBQ
{
Routine BBQ_UI::OfferWith(Page page, Ref<Object> bottle)
{
    Routine offering = Offer(page);
    Ref<Common::SideList> list = List()->Get<Common::SideList>();
    Ref<Object> place = list->object.GetInChildren<Common::ListEntry>()->object.Child("Thing");
    // Off until the bottle has landed, and the entry's own picture is hidden, so that the bottle
    // isn't seen twice.
    list->ItemTouchController(false);
    place->Hide();
    co_await offering;

    PlayCommonSoundSpecific(Clip::BtlFit);
    bottle->ScaleTo(0.5f, 0.5f).Ease(Ease::InQuad);
    // The goal is read after the offer has been awaited, not while the list may still be moving.
    co_await bottle->MoveTo(Vec3(Vec2(place->Get<Widget>()->WorldCentre()), 0), 0.5f).Ease(Ease::InOutQuad);
    bottle->Hide();
    place->Show();
    place->PunchScale({0.2f, 0.12f, 0}, 0.3f);
    list->ItemTouchController(true);
}

SCENE_TYPE(BBQ_UI)
} // namespace Yumvale::BBQ
