#include "games/sandwich/sandwich-item.h"

namespace Yumvale::Sandwich
{
// ---- In the fridge ----

void SandwichItem::InitialSetUp(const FridgeItems& itsFood)
{
    food = itsFood;
    Get<Picture>()->sprite = food.org;
}

void SandwichItem::BeWished()
{
    isWished = true;
    object.SetPosition(Vec3(Vec2(object.Position()), -2)); // before whatever the child has put there
}

void SandwichItem::Jump()
{
    object.CompleteTweens();
    object.MoveYTo(object.Position().y + 0.8f, 0.2f).Loop(4, LoopType::BackAndForth);
}

void SandwichItem::Pressed()
{
    if (isTaken)
        return;
    PlayCommonSound(isWished ? Clip::Tap : Clip::Miss);
    isTaken = isWished;
    if (!isWished)
        ThrowResponse(), Carried::Pressed();
}

// What lies there already changes places with it, but for the one that the customer thinks of.
bool SandwichItem::Used()
{
    auto isBelow = [this](const Ref<Collider>& shelf) { return shelf->Contains(object.Position()); };
    auto shelf = std::find_if(shelves.begin(), shelves.end(), isBelow);
    if (shelf == shelves.end())
        return false;
    Vec2 place(object.Position().x, (*shelf)->object.Position().y + 0.5f);
    if (Ref<SandwichItem> other = AnotherAt(place))
    {
        if (other->isWished)
            return false;
        other->object.MoveLocalTo(*home, 0.3f);
    }
    object.SetPosition(Vec3(place, -1));
    PutDown();
    return true;
}

Ref<SandwichItem> SandwichItem::AnotherAt(Vec2 place) const
{
    constexpr float apart = 0.9f;
    for (const auto& other : object.Parent()->GetAllInChildren<SandwichItem>())
        if (other != this && !other->isTaken && glm::distance(Vec2(other->object.Position()), place) < apart)
            return other;
    return {};
}

// ---- From place to place ----

Routine SandwichItem::MoveIntoBucket(Ref<Picture> place)
{
    object.CompleteTweens();
    co_await object.MoveTo(place->object.Position() + Vec3(0, 2.5f, 0), 0.5f);
    Get<Picture>()->order = place->order;
    co_await object.MoveTo(place->object.Position(), 0.5f);
    object.SetParent(place->object);
    object.ScaleTo(1, 0.3f);
}

// ---- Under the knife ----

// Each cut takes a third of the whole picture's width off what is left, a little more each time. The rest stays where
// it was, and one sees into it.
void SandwichItem::CutFromRight()
{
    Sprite& sprite = Get<Picture>()->sprite;
    Area rest = sprite.Texels();
    rest.width -= std::nearbyint(rest.width / float(partsToCut)) * float(++currentCutIndex);
    if (rest.width < 1)
        return;
    Vec2 size = Vec2(rest.width, rest.height) / 100.f, middle = sprite.Pivot();
    sprite = Sprite::From(sprite.Texels2D(), rest, middle / size);
    cutFace->sprite = food.slice;
    cutFace->SwitchOn();
    cutFace->object.SetLocalPosition(Vec2(size.x - middle.x, 0));
    cutFace->object.SetScale({0.3f, 0.9f * size.y / food.slice.Size().y, 1});
    object.CompleteTweens();
    object.ScaleTo(1.15f * object.Scale(), 0.15f).Loop(2, LoopType::BackAndForth);
}

SCENE_TYPE(SandwichItem)
} // namespace Yumvale::Sandwich
