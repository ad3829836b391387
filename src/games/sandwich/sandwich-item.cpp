#include "games/sandwich/sandwich-item.h"

namespace Yumvale::Sandwich
{
void SandwichItem::FirstFrame()
{
    MainSR = Get<Picture>();
    coll = Get<Collider>();
    home = object.LocalPosition();
    defScal = object.Scale();
    IsCollider(false);
}

void SandwichItem::InitialSetUp(Sprite sp, int id, bool isVeg, Sprite slice)
{
    if (MainSR)
    {
        MainSR->sprite = sp;
        ID = id;
    }
    if (isVeg)
    {
        Slice = slice;
        IsVeg = true;
    }
}

// ---- The finger ----

void SandwichItem::Pressed()
{
    PlayCommonSound(Clip::Tap);
    if (Seq == ENUM::Sequence::First)
    {
        ThrowResponse(true, this);
        if (!StopUpCall) // else it is on its way into the bucket
            Carried::Pressed();
    }
    else if (TouchAccess)
    {
        ThrowResponse(true, this);
        CutFromRight();
    }
}

bool SandwichItem::Used()
{
    Ref<Object> shelf = FindShelf();
    if (!shelf)
        return false;
    object.SetPosition(Vec3(object.Position().x, shelf->Position().y + 0.5f, -1));
    PutDown();
    ThrowResponse(false, this);
    return true;
}

void SandwichItem::Missed()
{
    GoHome();
    ThrowResponse(false, this);
}

Ref<Object> SandwichItem::FindShelf() const
{
    for (const Hit& hit : HitsAt(object.Position()))
        if (hit.Owner().Name().find("Container") != std::string::npos)
            return hit.Owner();
    return {};
}

// ---- From place to place ----

void SandwichItem::Move(ENUM::Sequence seq, Ref<Object> obj, int layer)
{
    if (seq == ENUM::Sequence::First)
        MoveIntoBucket(obj, layer);
    if (seq == ENUM::Sequence::Second)
        MoveOntoBoard(obj, layer);
}

Routine SandwichItem::MoveIntoBucket(Ref<Object> place, int layer)
{
    co_await object.MoveTo(place->Position() + Vec3(0, 2.5f, 0), 0.5f);
    MainSR->order = layer;
    co_await object.MoveTo(place->Position(), 0.5f);
    object.SetParent(place);
    object.ScaleTo(1, 0.3f);
    home = object.LocalPosition();
}

Routine SandwichItem::MoveOntoBoard(Ref<Object> board, int layer)
{
    co_await object.MoveYTo(object.Position().y + 2.5f, 0.3f);
    MainSR->order = layer + 1;
    auto boardRests = [board] { return !board->IsMoving(); }; // it may still be coming back from the bowl
    co_await Until(boardRests);
    co_await object.MoveTo(board->Position() + Vec3(-0.3f, 0.2f, 0), 1);
    IsCollider(true);
    co_await object.ScaleTo(2.6f * defScal, 0.3f);
    defScal = object.Scale();
}

void SandwichItem::ResetToDefault()
{
    object.Hide();
    object.SetLocalPosition(*home);
}

// ---- Under the knife ----

// Each cut takes a third of the whole picture's width off what is left, a little more each time.
void SandwichItem::CutFromRight()
{
    if (currentCutIndex >= partsToCut)
        return;
    auto nearest = [](float value) { return int(std::nearbyint(value)); };
    Area part = MainSR->sprite.Texels();
    auto texture = MainSR->sprite.Texels2D();
    int block = nearest(part.width / float(partsToCut));
    int start = nearest(part.x + part.width - float(block * (currentCutIndex + 1)));
    int keep = nearest(part.width - float(block * (currentCutIndex + 1)));
    if (block < 1 || start < 0 || start + block > texture->Width())
    {
        LogWarning("Cut values out of range");
        return;
    }
    if (keep >= 1)
    {
        auto rest = std::make_shared<Texture>(keep, int(part.height));
        rest->smooth = false;
        rest->Texels() = texture->Block(int(part.x), int(part.y), keep, int(part.height));
        MainSR->sprite = Sprite::From(rest, {0, 0, float(keep), float(int(part.height))});
    }
    Sequence(object).Add(object.ScaleTo(1.3f * defScal, 0.2f)).Add(object.ScaleTo(defScal, 0.2f));
    ++currentCutIndex;
}

// ---- Looks ----

void SandwichItem::ComeForward() { object.SetPosition(Vec3(Vec2(object.Position()), -2)); }

void SandwichItem::Jump()
{
    object.CompleteTweens();
    ComeForward();
    object.MoveYTo(object.Position().y + 0.8f, 0.2f).Loop(4, LoopType::BackAndForth);
}

void SandwichItem::Mask(bool isTrue) { MainSR->masking = isTrue ? Masking::Outside : Masking::None; }

void SandwichItem::Highlight()
{
    object.CompleteTweens();
    Sequence(MainSR).Add(MainSR->FadeTo(0.5f, 0.5f)).Add(MainSR->FadeTo(1, 0.5f));
}

SCENE_TYPE(SandwichItem)
} // namespace Yumvale::Sandwich
