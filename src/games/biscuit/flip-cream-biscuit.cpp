/*
 * Takes a biscuit from cream to table. Once the cream is complete, LayUpperHalf can set the other
 * half behind it; a tap then starts FlipBiscuit, which ends by setting isFlipped. Toppings arrive
 * through FindYumvaleObjects and become children of stickerParent, and WantedAt leads the biscuit
 * to the nearest mouth that is still hungry.
 */
#include "games/biscuit/flip-cream-biscuit.h"

#include "games/biscuit/clip.h"
#include "services/sound-manager.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/fingers/free-place.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::CreamBiscuits
{
void FlipCreamBiscuit::Created()
{
    cream->Cleared.Add(this,
                       [this]
                       {
                           dotLine->Hide();
                           PlayCommonSoundSpecific(Clip::BiscuitCreamed);
                       });
}

void FlipCreamBiscuit::ReachUp(float above)
{
    auto touch = Get<BoxCollider>();
    // The lower edge stays where it is and only the upper one rises: with a width of 2 and 4.2
    // above, the height is 6.2 and the middle lies 2.1 up, so it spans -1 to 5.2. With 0 it is a
    // square again.
    touch->size.y = touch->size.x + above;
    touch->offset.y = above / 2;
    touch->SwitchOn();
}

void FlipCreamBiscuit::BeOf(Color dough)
{
    constexpr float shows = 0.6f;
    for (const Ref<Picture>& half : halves)
        half->color = Lerp(Color(), dough, shows);
}

void FlipCreamBiscuit::LayUpperHalf(const Sprite& design)
{
    constexpr float above = 4.2f;
    designGameObject->sprite = design;
    designGameObject->object.Hide(); // it lies on its face
    // Remembered before the half is lifted, because FlipBiscuit brings it back to here. A second
    // call would remember the lifted place instead.
    place = upper->LocalPosition();
    upper->SetLocalPosition(place + Vec3(0, above, 0));
    upper->Show();
    ReachUp(above);
}

void FlipCreamBiscuit::Pressed()
{
    // While the upper half is hidden, the exchange is not reached, so an early tap does not use up
    // the flip. Later taps go to Meal, even during the turn.
    if (upper->IsShown() && !std::exchange(isFlipping, true))
        FlipBiscuit();
    else
        Meal::Pressed();
}

Routine FlipCreamBiscuit::FlipBiscuit()
{
    SoundManager::instance->PlayWhooseSound();
    // Runs beside both quarter turns, which together take the same half second. At 90 degrees the
    // half is seen edge on, so the design can appear and the angle jump to -90 unnoticed.
    upper->MoveLocalTo(place, 0.5f).Ease(Ease::InOutQuad);
    co_await upper->TurnTo({90, 0, 0}, 0.25f).Ease(Ease::Linear);
    designGameObject->object.Show();
    upper->SetAngles({-90, 0, 0});
    co_await upper->TurnTo({0, 0, 0}, 0.25f).Ease(Ease::Linear);
    SoundManager::instance->PlayDragRightSound();
    object.PunchScale({0.06f, -0.06f, 0}, 0.4f);
    ReachUp(0);
    isFlipped = true;
}

// A finger lays it wherever that likes; what a tap sends comes beside the stamped design.
Vec2 FlipCreamBiscuit::PlaceFor(Vec2 topping) const
{
    constexpr float inwards = 0.9f; // a star has notches
    bool isSent = Common::IsSentByTap();
    Vec2 middle = stickerParent->Position();
    // At world scale 1 and a reach of 1.3, a finger may lay a topping up to 1.3 from the middle, a
    // tap up to 1.17.
    auto within = [=, rim = reach * stickerParent->WorldScale().x * (isSent ? inwards : 1)](Vec2 near)
    { return Common::NearestWithin(near, middle, rim); };
    if (!isSent)
        return within(topping);
    std::vector<Ref<Object>> others = stickerParent->Children();
    others.push_back(designGameObject->object);
    return Common::RoomiestPlace(middle, others, 1, within);
}

void FlipCreamBiscuit::FindYumvaleObjects(const YumvaleItemDragfromUI& topping)
{
    Vec2 at = stickerParent->ToLocal(Vec3(PlaceFor(topping.object.Position()), 0));
    Picture& sticker = Create(stickerObj, stickerParent);
    sticker.sprite = topping.object.GetInChildren<Picture>()->sprite;
    // Each topping lies above the one before; the same counter answers Toppings.
    sticker.order += layer++;
    sticker.object.SetLocalPosition(at);
    Vec3 size = sticker.object.Scale();
    sticker.object.SetScale(0);
    sticker.object.ScaleTo(size, 0.25f).Ease(Ease::OutBack, 3);
    SoundManager::instance->PlayDragRightSound();
}

Ref<Object> FlipCreamBiscuit::NextMouth() const
{
    auto guests = FindAll<Common::Guest>();
    std::erase_if(guests, std::mem_fn(&Common::Guest::IsFull));
    Ref<Common::Guest> nearest = Common::NearestOf(guests, object.Position());
    return nearest ? nearest->mouth : nullptr;
}

std::optional<Vec2> FlipCreamBiscuit::WantedAt() const
{
    Ref<Object> mouth = NextMouth();
    return mouth ? std::optional(Vec2(mouth->Position())) : std::nullopt;
}

SCENE_TYPE(FlipCreamBiscuit)
} // namespace Yumvale::CreamBiscuits
