/*
 * Shows a loaf, slides it in and out, puts it into the customer's hand and cuts it in two steps.
 * Its place is remembered before it is moved off, so that it can be shown again: SlideOut restores
 * its own, ResetState what InCharacterHand has stored.
 */
#include "games/sandwich/sandwich-bread.h"

#include "stage/animation.h"

namespace Yumvale::Sandwich
{
void SandwichBread::SetSprite(const BreadSprite& kind)
{
    // A kind needs three sprites: with fewer, at throws.
    sr->sprite = kind.bread.at(0);
    slide->sprite = kind.bread.at(1);
    slideUp->sprite = cutFace->sprite = SliceBread = kind.Slice();
}

void SandwichBread::PlayAnimation(const std::string& state) { object.GetInChildren<Animation>()->Play(state); }

void SandwichBread::Pressed()
{
    if (StopTouch)
        return;
    PlayCommonSound(Clip::Tap);
    ThrowResponse(*this);
}

static constexpr float beyond = 14; // the edge of the widest screen

// From the left, before those that lie there already.
Tween SandwichBread::SlideIn(float seconds)
{
    PlayCommonSound(Clip::Move, true);
    Vec3 place = object.LocalPosition();
    object.SetLocalPosition(Vec3(-beyond, place.y, place.z));
    object.Show();
    return object.MoveLocalTo(place, seconds);
}

Tween SandwichBread::SlideOut(float seconds)
{
    PlayCommonSound(Clip::Move, true);
    auto arrived = [this, place = object.LocalPosition()]
    {
        // Put back once hidden, as SlideIn takes the present place for the one to arrive at.
        object.Hide();
        object.SetLocalPosition(place);
    };
    return object.MoveLocalXTo(beyond, seconds).Ease(Ease::InQuad).Then(arrived);
}

Routine SandwichBread::InCharacterHand(Ref<Object> hand)
{
    parentObj = object.Parent();
    defScal = object.Scale();
    defLocalPos = object.LocalPosition();
    co_await object.MoveLocalYTo(defLocalPos.y + 1, 0.2f);
    object.ScaleTo(0.4f * defScal, 0.4f);
    co_await object.MoveTo(hand->Position(), 0.4f);
    object.SetParent(hand);
    // Local values count from the hand now, so zero lays the bread right on it.
    object.SetLocalPosition(Vec3(0));
    object.SetAngles(Vec3(0));
    PlayAnimation("Happy1");
}

void SandwichBread::ResetState()
{
    object.SetParent(parentObj);
    object.SetLocalPosition(defLocalPos);
    object.SetScale(defScal);
    object.Hide();
}

// ---- Under the knife ----

void SandwichBread::SliceOnce()
{
    CutTo(0.72f);
    PlayAnimation("SliceOnce");
}

void SandwichBread::SliceTwice()
{
    CutTo(0.46f);
    PlayAnimation("SliceTwice");
}

// What is left of the loaf's length.
void SandwichBread::CutTo(float part)
{
    float length = sr->sprite.Size().x;
    // What is left begins at the loaf's left end. With part 0.72 and a length of 10, the cut lies
    // at 0.22 * 10 = 2.2 from the middle, and the middle of the shadow at -0.14 * 10 = -1.4.
    sr->FillTo(part, 0.2f);
    cutFace->SwitchOn();
    cutFace->object.MoveLocalXTo((part - 0.5f) * length, 0.2f);
    shadow->ScaleTo({1.3f * part * length, shadow->Scale().y, 0}, 0.2f);
    shadow->MoveLocalXTo((part - 1) / 2 * length, 0.2f);
}

SCENE_TYPE(SandwichBread)
} // namespace Yumvale::Sandwich
