#include "games/pancake/tray-item.h"

#include "games/pancake/ingredient-slot.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Pancake
{
void TrayItem::Created()
{
    picture = Get<Picture>();
    initialScale = object.Scale();
}

void TrayItem::Show(Ref<IngredientElement> ingredient)
{
    subElement = ingredient;
    picture->sprite = ingredient->sprite;
    shadow->SetLocalPosition({0, 0.06f - picture->sprite.Size().y / 2, 0});
}

void TrayItem::SetBoundary(Vec2 min, Vec2 max, std::vector<float> onShelves)
{
    shelves = std::move(onShelves);
    minBoundaryWS = min;
    maxBoundaryWS = max;
    float half = picture->sprite.Size().y * initialScale.y / 2; // its foot is where it was made
    object.SetPosition(object.Position() + Vec3(0, half, 0));
    object.SetPosition(OnTray());
}

void TrayItem::SetInteractable(bool isInteractable) { Get<Collider>()->SwitchOn(isInteractable); }

std::optional<Vec2> TrayItem::WantedAt() const
{
    auto slots = FindAll<IngredientSlot>();
    std::erase_if(slots, [this](const auto& slot) { return !slot->Takes(*subElement); });
    Ref<IngredientSlot> nearest = NearestOf(slots, object.Position());
    return nearest ? std::optional<Vec2>(nearest->Middle()) : std::nullopt;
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
    if (!isInside)
        PlayVaried(dropClip, 0.85f, true);
    SetInside(true);
    object.TurnTo({0, 0, initialRotation}, 0.2f).Ease(Ease::Linear);
    Vec3 place = OnTray();
    if (HidesAnother(place))
        place = object.Parent()->ToWorld(*home);
    object.MoveTo(place, 0.25f).Ease(Ease::OutSine).Then([this] { shadow->Show(); });
    PutDown();
}

Vec3 TrayItem::OnTray() const
{
    Vec2 half = picture->sprite.Size() * Vec2(initialScale) / 2.f, place = object.Position();
    place.x = std::max(std::min(place.x, maxBoundaryWS.x - half.x), minBoundaryWS.x + half.x);
    auto distance = [foot = place.y - half.y](float shelf) { return std::abs(shelf - foot); };
    auto nearer = [&](float a, float b) { return distance(a) < distance(b); };
    place.y = *std::min_element(shelves.begin(), shelves.end(), nearer) + half.y;
    return Vec3(place, 0);
}

bool TrayItem::HidesAnother(Vec3 there) const
{
    constexpr float apart = 1;
    auto items = object.Parent()->GetAllInChildren<TrayItem>();
    return std::any_of(items.begin(), items.end(),
                       [&](const Ref<TrayItem>& item)
                       { return item != this && glm::distance(item->object.Position(), there) < apart; });
}

SCENE_TYPE(TrayItem)
} // namespace Yumvale::Pancake
