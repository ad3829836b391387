#include "games/sandwich/sandwich-character.h"

#include "games/sandwich/sandwich-fridge.h"
#include "games/sandwich/sandwich-plate.h"
#include "games/sandwich/sandwich-thought.h"
#include "services/common-callbacks.h"
#include "stage/pointer.h"
#include "toolkit/looks/by-screen.h"

using namespace Pomerix::GameUtilities;

namespace Yumvale::Sandwich
{
using State = ENUM::AnimationName;

void SandwichCharacter::Created()
{
    xPos = Common::ByScreen(61.5f, 60.f, 58.f);
    minX = Common::ByScreen(47.f, 44.f, 42.f);
    maxX = Common::ByScreen(52.f, 55.f, 57.f);
    timeOffSet = Common::ByScreen(-1.f, 2.f, 2.5f);
}

void SandwichCharacter::StoreData(const std::vector<Sprite>& sprites)
{
    coll = Get<BoxCollider>();
    sortingGroup = Get<SortingGroup>();
    IsCollider(false);
    PlateActivation(false);
    UpdateLayer(1);
    object.SetScale({0.7f, 0.7f, 0});
    ThoughtBubbleActivation(false, 0);
    tht->SetItemsOnBreadScene(sprites);
}

void SandwichCharacter::Move(ENUM::Sequence seq)
{
    switch (seq)
    {
    case ENUM::Sequence::First: WalkToBreads(); break;
    case ENUM::Sequence::Second:
        object.MoveLocalXTo(32, runTime).Ease(Ease::Linear);
        ++work;
        break;
    case ENUM::Sequence::Third:
        object.SetLocalPosition(Vec3(xPos, -1.7f, 0));
        object.SetScale(0.6f);
        break;
    case ENUM::Sequence::Fourth: object.SetLocalPosition(Vec3(32, 0, 0)); break;
    case ENUM::Sequence::Fifth:
        object.SetLocalPosition(Vec3(xPos, -2, 1));
        object.SetScale(0.65f);
        PlayAnimation(State::HandUpIdle);
        coll->trigger = true;
        coll->size = {5, 9}; // the plate and what lies on it too
        coll->offset = {0, 1.8f};
        break;
    case ENUM::Sequence::Sixth:
        object.SetLocalPosition(Vec3(12, 0, 0));
        coll->size = {3.6f, 5.4f};
        coll->offset = {};
        break;
    case ENUM::Sequence::Seventh:
        PlayAnimation(State::Walk);
        object.MoveLocalXTo(object.LocalPosition().x + 19, 1.5f).Ease(Ease::InQuad);
        break;
    default: break;
    }
}

void SandwichCharacter::WalkToBreads()
{
    bool isComingBack = work == 2;
    Vec3 scale = object.Scale();
    PlayAnimation(State::Walk);
    if (isComingBack)
        object.SetScale({-scale.x, scale.y, 0});
    object.MoveLocalXTo(12, isComingBack ? WalkBackTime() : 3)
        .Ease(Ease::Linear)
        .Then(
            [this, isComingBack, scale]
            {
                work = 1;
                if (isComingBack)
                {
                    PlayAnimation(State::Idle);
                    object.SetScale(scale);
                }
                else
                {
                    PlayAnimation(State::Thought);
                    ThoughtBubbleActivation(true, 1);
                }
            });
}

Routine SandwichCharacter::PushToFridge(Ref<SandwichFridge> fridge)
{
    float start = object.Position().x;
    UpdateLayer(25);
    PlayAnimation(State::Rotation);
    PlayCommonSound(Clip::Spin);
    object.MoveXTo(fridge->object.Position().x - 2, 0.5f);
    co_await Seconds(0.7f);

    fridge->PlayAnimation(State::Shake);
    object.MoveXTo(start, 0.7f);
    co_await Seconds(0.5f);
    PlayCommonSound(Clip::FridgeBumped);
    co_await Seconds(0.2f);
    PlayAnimation(State::RotationEnd);
    co_await Seconds(1);

    ThoughtBubbleActivation(true, 0.5f);
    tht->ThoughtItemCompletion();
    UpdateLayer(1);
    IsCollider(true);
}

void SandwichCharacter::PlayAnimation(State clipName)
{
    if (anim)
        anim->Play(NameOf(clipName));
    if (clipName == State::Eating)
        PlayCommonSound(Clip::Bite);
    if (clipName == State::EatingBad || clipName == State::EatingDisgustHold)
        who->Say(Voice::Dislikes);
}

void SandwichCharacter::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

void SandwichCharacter::UpdateLayer(int layer)
{
    if (sortingGroup)
        sortingGroup->order = layer;
}

// ---- The thought bubble ----

void SandwichCharacter::ThoughtBubbleActivation(bool isActive, float time)
{
    if (!tht)
        return;
    AfterReal(time,
              [this, isActive]
              {
                  if (isActive)
                      PlayCommonSound(Clip::Bubble);
                  tht->IsActive(isActive);
              });
}

void SandwichCharacter::SetThoughtItem(const std::vector<Sprite>& sprites) { tht->SetItemsOnFridgeScene(sprites); }

std::string SandwichCharacter::ItemName() const { return tht->ItemName(); }

void SandwichCharacter::UpdateItemIndex() { ++tht->ItemIndex; }

void SandwichCharacter::FindInThoughtItems() { tht->ThoughtItemCompletion(); }

// ---- The plate ----

void SandwichCharacter::PlateActivation(bool isActive)
{
    if (plate)
        plate->IsActive(isActive);
}

void SandwichCharacter::SetBreadToPlate(Sprite sp, bool isSubscribe)
{
    if (isSubscribe)
        plate->PlateComplete.Add(this, &SandwichCharacter::PlateCompletion);
    plate->SetSprite(sp, isSubscribe);
    if (!isSubscribe)
        PlateCompletion();
}

void SandwichCharacter::PlateCompletion()
{
    IsCollider(false);
    PlayAnimation(State::Dance);
    plate->PlateComplete.Remove(this, &SandwichCharacter::PlateCompletion);
    plate->GameEnd.Add(this, &SandwichCharacter::GameOver);
    plate->IsCollider(false);
    PlateFull();
}

void SandwichCharacter::GameOver()
{
    CommonCallbacks::RaiseInterstitialAdsRequest();
    GameEnd();
}

void SandwichCharacter::ShowFinalSandwich(Ref<Object> t)
{
    PlayAnimation(State::Idle);
    plate->FinalSandwich(t);
    IsTouchable = false;
    IsCollider(true);
    plate->IsCollider(false);
}

// ---- The finger ----

void SandwichCharacter::Pressed()
{
    if (!IsTouchable)
    {
        who->Tickle();
        return;
    }
    offset = object.Position() - Pointer::World();
    PlayAnimation(State::Run);
}

void SandwichCharacter::Dragged()
{
    if (IsTouchable)
        object.SetPosition(Vec3(std::clamp(Pointer::World().x + offset.x, minX, maxX), -1.5f, 1));
}

void SandwichCharacter::Released()
{
    if (!IsTouchable)
        return;
    PlayAnimation(State::HandUpIdle);
    Vec3 place = object.Position();
    object.SetPosition(Vec3(place.x, place.y, 1));
}

SCENE_TYPE(SandwichCharacter)
} // namespace Yumvale::Sandwich
