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
    if (isWished)
        return;
    ThrowResponse();
    Carried::Pressed();
}

bool SandwichItem::Used()
{
    for (const Ref<Collider>& shelf : shelves)
        if (shelf->Contains(object.Position()))
        {
            object.SetPosition(Vec3(object.Position().x, shelf->object.Position().y + 0.5f, -1));
            PutDown();
            return true;
        }
    return false;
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

Routine SandwichItem::MoveOntoBoard(Ref<Object> board)
{
    PlayCommonSound(Clip::Move);
    object.SetParent(board); // which may still be coming back from the bowl
    object.SetAngles(Vec3(0));
    Get<Picture>()->order = board->Get<Picture>()->order + 1;
    object.ScaleTo(1, 0.8f);
    co_await object.JumpLocalTo({-0.3f, 0.2f, 0}, 2.5f, 0.8f);
    Get<Collider>()->SwitchOn();
}

// ---- Under the knife ----

// Each cut takes a third of the whole picture's width off what is left, a little more each time.
void SandwichItem::CutFromRight()
{
    if (currentCutIndex >= partsToCut)
        return;
    auto nearest = [](float value) { return int(std::nearbyint(value)); };
    Sprite& sprite = Get<Picture>()->sprite;
    Area part = sprite.Texels();
    auto texture = sprite.Texels2D();
    int block = nearest(part.width / float(partsToCut));
    int start = nearest(part.x + part.width - float(block * (currentCutIndex + 1)));
    int keep = nearest(part.width - float(block * (currentCutIndex + 1)));
    if (block < 1 || start < 0 || start + block > texture->Width())
    {
        LogWarning("Cut values out of range");
        return;
    }
    if (keep >= 1)
        ShowRest({part.x, part.y, float(keep), part.height});
    object.CompleteTweens();
    object.ScaleTo(1.15f * object.Scale(), 0.15f).Loop(2, LoopType::BackAndForth);
    ++currentCutIndex;
}

// It stays where it was, and one sees into it.
void SandwichItem::ShowRest(Area texels)
{
    Sprite& sprite = Get<Picture>()->sprite;
    Vec2 size = Vec2(texels.width, texels.height) / 100.f, middle = sprite.Pivot();
    sprite = Sprite::From(sprite.Texels2D(), texels, middle / size);
    cutFace->sprite = food.slice;
    cutFace->SwitchOn();
    cutFace->object.SetLocalPosition(Vec2(size.x - middle.x, 0));
    cutFace->object.SetScale({0.3f, 0.9f * size.y / food.slice.Size().y, 1});
}

SCENE_TYPE(SandwichItem)
} // namespace Yumvale::Sandwich
