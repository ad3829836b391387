#include "games/ramen/chopstick.h"

#include "games/ramen/eating.h"
#include "stage/pointer.h"
#include "toolkit/fingers/dragging.h"

namespace Yumvale::Ramen
{
namespace
{
const Vec3 restingPlace{1.25f, 3.5f, 0}, placeInBowl{1.25f, 1.4f, 0};
constexpr float tipReach = 0.5f;
} // namespace

void Chopstick::FirstFrame()
{
    for (const auto& part : renderers)
        originalSortingLayerIDs.push_back(part->sortingLayer);
    Tint(*hangingNoodles, selectedNoodleBase);
}

void Chopstick::Pressed()
{
    DrawOnTop(true);
    dragOffset = Vec3(Vec2(root->Position() - Pointer::World()), 0);
    Raise(dragBeginEvent);
}

void Chopstick::Dragged()
{
    Vec3 place(Vec2(Pointer::World() + dragOffset), root->Position().z);
    root->SetPosition(KeepInView(place, *Camera::Main(),
                                 {topBoundaryOffset, bottomBoundaryOffset, leftBoundaryOffset, rightBoundaryOffset}));
    if (dragChopstickToBowlToCollectNoodle)
        CollectFromBowl();
}

void Chopstick::Released()
{
    Hit target = FirstUnder(*chopstickTipPivot, tipReach, object);
    auto bowl = On<NoodlePickerFormBowl>(target);
    auto customer = On<CharacterEatingRamen>(target);
    if (!target)
        GoHome();
    else if (dragChopstickToBowlToCollectNoodle)
        FeedHere(customer);
    else if (bowl && !hasPickedNoodles)
        PickFrom(bowl);
    else if (customer && hasPickedNoodles)
        Feed(customer);
    else
        GoHome();
    Raise(dragEndEvent);
}

// ---- Let go over the bowl, and over the customer ----

Routine Chopstick::PickFrom(Ref<NoodlePickerFormBowl> bowl)
{
    if (bowl->IsEmpty())
        co_return;
    thisCollider->SwitchOff();
    co_await root->MoveTo(placeInBowl, 0.3f);
    DrawOnTop(false);
    hangingNoodles->object.Parent()->SetScale(1);
    ShowNoodles(0.5f);
    bowl->PickNoodle();
    co_await root->MoveTo(restingPlace, 1);
    hasPickedNoodles = true;
    thisCollider->SwitchOn();
    DrawOnTop(true);
}

Routine Chopstick::Feed(Ref<CharacterEatingRamen> customer)
{
    thisCollider->SwitchOff();
    co_await root->MoveTo(customer->MouthPivot()->Position(), 0.3f);
    customer->Eat();
    hasPickedNoodles = false;
    co_await RealSeconds(0.2f);
    hangingNoodles->object.Hide();
    co_await root->MoveTo(restingPlace, 0.5f).Ease(Ease::OutSine);
    thisCollider->SwitchOn(canColliderBeTurnedOn);
}

// ---- The other way: noodles hang on the tip as soon as it touches the bowl ----

void Chopstick::CollectFromBowl()
{
    if (hasPickedNoodles || !On<NoodlePickerFormBowl>(FirstUnder(*chopstickTipPivot, tipReach, object)))
        return;
    hasPickedNoodles = true;
    Ref<Object> holder = hangingNoodles->object.Parent();
    holder->SetScale(0.3f);
    holder->ScaleTo(1, 1);
    ShowNoodles(1);
}

void Chopstick::FeedHere(Ref<CharacterEatingRamen> customer)
{
    if (!customer || !hasPickedNoodles)
        return;
    hasPickedNoodles = false;
    customer->Eat();
    After(0.2f, [this] { hangingNoodles->object.Hide(); });
}

// ---- Looks ----

void Chopstick::GoHome()
{
    thisCollider->SwitchOff();
    root->MoveTo(restingPlace, 0.5f).Ease(Ease::OutSine).Then([this] { thisCollider->SwitchOn(); });
}

void Chopstick::ShowNoodles(float seconds)
{
    hangingNoodles->color.a = 0;
    hangingNoodles->object.Show();
    hangingNoodles->FadeTo(1, seconds);
}

void Chopstick::DrawOnTop(bool onTop)
{
    for (size_t i = 0; i < renderers.size(); ++i)
        renderers[i]->sortingLayer = onTop ? SortingLayer(dragLayerName) : originalSortingLayerIDs.at(i);
}

SCENE_TYPE(Chopstick)
} // namespace Yumvale::Ramen
