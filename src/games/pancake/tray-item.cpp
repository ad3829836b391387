/*
 * An ingredient rests tilted on the tray with a shadow, and is carried upright without one. While
 * it is carried, Dragged keeps track of whether it is inside the boundary, which decides its scale
 * and how Missed answers. Used gives the ingredient to a fitting slot and destroys the item;
 * Missed and Forgotten go through LieDown, which restores tilt, scale and shadow. Show and
 * SetBoundary have to run before a place is sought, since OnTray reckons with both.
 */
#include "games/pancake/tray-item.h"

#include "games/pancake/ingredient-slot.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/fingers/free-place.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::Pancake
{
void TrayItem::Created()
{
    picture = Get<Picture>();
    // The resting scale, which SetInside returns to and OnTray measures with, whatever tweens do
    // to the object later.
    initialScale = object.Scale();
}

void TrayItem::Show(Ref<IngredientElement> ingredient, float tilt)
{
    subElement = ingredient;
    picture->sprite = ingredient->sprite;
    constexpr float wider = 1.25f;
    shadow->SetScale(Vec3(wider * picture->sprite.Size(), 1));
    initialRotation = tilt;
    object.SetAngle(tilt);
}

void TrayItem::SetBoundary(Vec2 min, Vec2 max)
{
    minBoundaryWS = min;
    maxBoundaryWS = max;
}

void TrayItem::LieNear(Vec2 place, float apart) { object.SetPosition(FreePlaceNear(place, apart)); }

void TrayItem::SetInteractable(bool isInteractable) { Get<Collider>()->SwitchOn(isInteractable); }

std::vector<Vec2> TrayItem::FreeGrips() const
{
    constexpr float aside = 0.45f;
    std::vector<Vec2> grips;
    for (Vec2 from : {Vec2(0), Vec2(-aside, 0), Vec2(aside, 0), Vec2(0, -aside), Vec2(0, aside)})
    {
        // The grips are in the item's own space, so they turn and scale with it. A grip counts
        // only if the first hit there is this very item.
        Vec2 place = object.ToWorld(Vec3(from, 0));
        if (Hit hit = FirstHitAt(place); hit && &hit.Owner() == &object)
            grips.push_back(place);
    }
    return grips;
}

std::optional<Vec2> TrayItem::WantedAt() const
{
    auto slots = FindAll<IngredientSlot>();
    std::erase_if(slots, [this](const auto& slot) { return !slot->Takes(*subElement); });
    // What TouchedOf finds goes before the nearest slot. If no slot takes this ingredient the
    // result is empty, and Missed then shakes the item.
    Ref<IngredientSlot> meant = TouchedOf(slots, &IngredientSlot::IsEmpty);
    Ref<IngredientSlot> slot = meant ? meant : NearestOf(slots, object.Position());
    return slot ? std::optional<Vec2>(slot->Middle()) : std::nullopt;
}

void TrayItem::Taken()
{
    shadow->Hide();
    object.TurnTo(Vec3(0), 0.2f).Ease(Ease::Linear);
    PlayVaried(tapClip, 0.85f, true);
}

void TrayItem::Dragged()
{
    Carrying::Dragged();
    Vec2 place = object.Position();
    SetInside(
        Area{minBoundaryWS.x, minBoundaryWS.y, maxBoundaryWS.x - minBoundaryWS.x, maxBoundaryWS.y - minBoundaryWS.y}
            .Contains(place));
}

void TrayItem::SetInside(bool inside)
{
    // The exchange stands first, so isInside stays right even where hasToScaleOnDragOut is off.
    if (std::exchange(isInside, inside) != inside && hasToScaleOnDragOut)
        object.ScaleTo(inside ? initialScale : dragOutScale, 0.2f).Ease(Ease::OutSine);
}

bool TrayItem::Used()
{
    Ref<IngredientSlot> slot = FindSlot();
    if (!slot)
        return false;
    slot->Drop(subElement);
    Destroy(object);
    return true;
}

// The nearest free one of its kind that it touches.
Ref<IngredientSlot> TrayItem::FindSlot() const
{
    std::vector<Ref<IngredientSlot>> fitting;
    for (const Hit& hit : HitsInCircle(object.Position(), reach))
        if (auto slot = hit.collider->Get<IngredientSlot>(); slot && slot->Takes(*subElement))
            fitting.push_back(slot);
    return NearestOf(fitting, object.Position());
}

void TrayItem::Missed()
{
    constexpr float apart = 1.15f; // else one of them would hide the other
    // isInside must be read before LieDown, which sets it to true.
    if (!isInside)
        PlayVaried(dropClip, 0.85f, true);
    if (!isInside && !WantedAt())
        ShakeHead();
    LieDown(Vec3(FreePlaceNear(object.Position(), apart), 0));
}

// home is relative to the parent, while LieDown wants a place in the world.
void TrayItem::Forgotten() { LieDown(object.Parent()->ToWorld(*home)); }

void TrayItem::LieDown(Vec3 place)
{
    SetInside(true);
    object.TurnTo({0, 0, initialRotation}, 0.2f).Ease(Ease::Linear);
    object.MoveTo(place, 0.2f).Ease(Ease::OutSine).Then([this] { shadow->Show(); });
    PutDown();
}

void TrayItem::Unwanted()
{
    ShakeHead();
    Carrying::Unwanted();
}

void TrayItem::ShakeHead()
{
    constexpr float untilItLies = 0.25f;
    // Waits a little longer than the 0.2 seconds of LieDown, so that the punches don't mix with
    // its tweens. By then a finger may have taken the item again, and it is left alone.
    After(untilItLies,
          [this]
          {
              if (IsHeld())
                  return;
              PlayVaried(refusedClip, 0.85f, true);
              object.PunchPosition({0.35f, 0, 0}, 0.8f);
              object.PunchAngles({0, 0, -15}, 0.8f);
          });
}

Vec2 TrayItem::OnTray(Vec2 place) const
{
    // Uses the resting scale and tilt, not those of the moment, because a dropped item may still
    // be upright or enlarged.
    Vec2 half = picture->sprite.Size() * Vec2(initialScale) / 2.f;
    float angle = glm::radians(initialRotation), across = std::abs(std::cos(angle)), along = std::abs(std::sin(angle));
    // Half the box around the tilted sprite: halves of 1 and 0.5 at 30 degrees reach about 1.12
    // across and 0.93 up.
    Vec2 reach{half.x * across + half.y * along, half.x * along + half.y * across};
    return glm::max(glm::min(place, maxBoundaryWS - reach), minBoundaryWS + reach);
}

Vec2 TrayItem::FreePlaceNear(Vec2 place, float apart) const
{
    std::vector<Ref<Object>> others;
    // Leaves itself out, or its own place would count as taken.
    for (const auto& item : object.Parent()->GetAllInChildren<TrayItem>())
        if (item != this)
            others.push_back(item->object);
    return NearestFreePlace(place, others, apart, [this](Vec2 near) { return OnTray(near); });
}

SCENE_TYPE(TrayItem)
} // namespace Yumvale::Pancake
