/*
 * Keeps the bubble in step with the first wish that the standing list offers, and lets it answer
 * to what was used. Frame looks for the wish anew each time, but only a change against shown moves
 * the bubble. Answer compares with that same field.
 */
#include "toolkit/lists/wish-card.h"

#include "toolkit/customers/guest.h"
#include "toolkit/lists/pages.h"
#include "toolkit/lists/side-list.h"

namespace Common
{
static bool IsWishInView()
{
    auto guests = FindAll<Guest>();
    return std::any_of(guests.begin(), guests.end(), [](const auto& guest) { return guest->ShowsWish(); });
}

void WishCard::FirstFrame() { pages = object.GetInParents<Pages>(); }

void WishCard::Frame()
{
    Ref<Picture> wish = pages->IsStanding() ? pages->Wish() : nullptr;
    if (wish && IsWishInView())
        wish = nullptr;
    // Stores the new look and compares it with the last in one step. An empty Sprite stands for no
    // wish.
    if (Sprite now = wish ? wish->sprite : Sprite(); now == std::exchange(shown, now))
        return;
    bubble->StopTweens();
    if (!wish)
    {
        bubble->ScaleTo(0, 0.2f).Ease(Ease::InBack).Then([this] { bubble->Hide(); });
        return;
    }
    wished->sprite = wish->sprite;
    wished->color = wish->color;
    Area list = pages->List()->Get<Widget>()->WorldRect();
    object.SetPosition(Vec2(list.x, list.y + list.height));
    // Answer is deaf while the heart is shown, so a new wish has to begin without it.
    heart->Hide();
    bubble->Show();
    bubble->SetScale(0);
    bubble->ScaleTo(1, 0.4f).Ease(Ease::OutBack);
}

void WishCard::Answer(const Sprite& used)
{
    if (!bubble->IsShown() || heart->IsShown()) // nothing is wrong any more
        return;
    // A bubble that is still growing gets its full size first, so the punch doesn't start from a
    // half-grown one.
    bubble->CompleteTweens();
    if (!(used == shown))
    {
        bubble->PunchAngles({0, 0, 14}, 0.8f);
        return;
    }
    bubble->PunchScale(Vec3(0.25f), 0.6f);
    heart->Show();
    heart->SetScale(0);
    heart->ScaleTo(1, 0.5f).Ease(Ease::OutBack);
    Fulfilled();
}

SCENE_TYPE(WishCard)
} // namespace Common
