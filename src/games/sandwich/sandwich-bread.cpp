#include "games/sandwich/sandwich-bread.h"

namespace Yumvale::Sandwich
{
void SandwichBread::FirstFrame()
{
    sortingGroup = Get<SortingGroup>();
    if (auto look = object.Child(0))
        anim = look->Get<Animation>();
    coll = Get<Collider>();
    parentObj = object.Parent();
    defScal = object.Scale();
    defLocalPos = object.LocalPosition();
    slide->SwitchOff();
    slideUp->SwitchOff();
    IsCollider(false);
    LayerUpdate(4);
}

void SandwichBread::SetSprite(Sprite sp, Sprite slideSp, Sprite slideUpSp)
{
    if (!sr || !slide || !slideUp)
        return;
    sr->sprite = sp;
    slide->sprite = slideSp;
    slideUp->sprite = cutFace->sprite = slideUpSp;
}

void SandwichBread::Move(ENUM::Direction dir, float time, float xPos)
{
    if (dir == ENUM::Direction::Left)
        object.MoveLocalXTo(xPos, time);
    if (dir == ENUM::Direction::Right)
        object.MoveLocalXTo(defLocalPos.x, time).Then([this] { object.SetLocalPosition(defLocalPos - Vec3(0, 5, 0)); });
}

void SandwichBread::Pressed()
{
    if (StopTouch)
        return;
    PlayCommonSound(Clip::Tap);
    ThrowResponse(ENUM::Item::Bread, object);
}

Routine SandwichBread::InCharacterHand(Ref<Object> hand)
{
    PlayAnimation(ENUM::AnimationName::None);
    co_await object.MoveLocalYTo(defLocalPos.y + 1, 0.3f);
    object.ScaleTo(0.4f * defScal, 0.5f);
    co_await object.MoveTo(hand->Position(), 0.5f);

    object.SetParent(hand);
    object.SetLocalPosition(Vec3(0));
    object.SetAngles(Vec3(0));
    LayerUpdate(hand->Parent()->Get<Picture>()->order + 1);
    PlayAnimation(ENUM::AnimationName::Happy1);
}

Routine SandwichBread::BreadInChopBoard(Ref<Object> chopBoard)
{
    LayerUpdate(104);
    object.SetParent(chopBoard);
    object.SetAngles(Vec3(0));
    co_await object.MoveLocalYTo(object.LocalPosition().y + 2, 0.5f);
    object.ScaleTo({1, 1, 0}, 0.5f).Ease(Ease::Linear);
    object.MoveLocalTo({-0.9f, 0.5f, 0}, 1).Ease(Ease::Linear);
}

void SandwichBread::SliceOnce()
{
    Object &loaf = sr->object, &slice = slideUp->object;
    float sliceEnd = slice.Position().x - 0.2f;
    CutTo(0.72f);
    slice.SetPosition(Vec3(loaf.Position().x, slice.Position().y, 0));
    slideUp->SwitchOn();
    slice.MoveXTo(sliceEnd, 0.4f);
}

void SandwichBread::SliceTwice()
{
    Object &loaf = sr->object, &slice = slide->object;
    float sliceEnd = slice.Position().x, loafEnd = loaf.Position().x - 0.3f;
    slide->SwitchOn();
    CutTo(0.46f);
    loaf.MoveXTo(loafEnd, 0.2f);
    slice.SetPosition(Vec3(loafEnd, slice.Position().y, 0));
    slice.MoveXTo(sliceEnd, 0.2f).Then([this] { After(0.3f, [this] { OutOfScreen(); }); });
    SliceBread = slideUp->sprite;
}

// What is left of the loaf's length.
void SandwichBread::CutTo(float part)
{
    float length = sr->sprite.Size().x;
    sr->FillTo(part, 0.2f);
    cutFace->SwitchOn();
    cutFace->object.MoveLocalXTo((part - 0.5f) * length, 0.2f);
    shadow->ScaleTo({1.3f * part * length, shadow->Scale().y, 0}, 0.2f);
    shadow->MoveLocalXTo((part - 1) / 2 * length, 0.2f);
}

void SandwichBread::OutOfScreen()
{
    shadow->Hide();
    Object &loaf = sr->object, &second = slide->object, &first = slideUp->object;
    loaf.MoveXTo(loaf.Position().x - 15, 1).Ease(Ease::Linear).Then([this] { sr->SwitchOff(); });
    second.MoveXTo(second.Position().x - 1.8f, 0.2f);
    first.MoveXTo(first.Position().x - 0.7f, 0.5f);
}

void SandwichBread::ResetState()
{
    StopTouch = false;
    LayerUpdate(4);
    object.SetParent(parentObj);
    object.SetLocalPosition(defLocalPos);
    object.SetScale(defScal);
}

void SandwichBread::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void SandwichBread::LayerUpdate(int layer)
{
    if (sortingGroup)
        sortingGroup->order = layer;
}

void SandwichBread::PlayAnimation(ENUM::AnimationName name)
{
    if (anim)
        anim->Play(NameOf(name));
}

SCENE_TYPE(SandwichBread)
} // namespace Yumvale::Sandwich
