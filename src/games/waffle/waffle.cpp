#include "games/waffle/waffle.h"

#include "games/waffle/waffle-character.h"
#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-place-holder.h"
#include "games/waffle/waffle-scratch.h"
#include "stage/pointer.h"
#include "toolkit/found-at.h"
#include "toolkit/hint.h"
#include "toolkit/looks.h"

using Common::Hint;

namespace Yumvale::Waffle
{
void Waffle::FirstFrame()
{
    defPos = object.LocalPosition();
    childSr->SwitchOff();
    PlaceHolderActivation(false);
    for (auto& bite : spriteMasks->Children())
        bite->Hide();
    waffleScratch->IsCollider(false);
}

void Waffle::IsCollider(bool isEnabled)
{
    if (coll)
        coll->SwitchOn(isEnabled);
}

// ---- Jam and stickers ----

void Waffle::ChangePerspective(bool isFront)
{
    if (!isFront)
        return;
    board->Show();
    sr->sprite = FrontWaffle;
    waffleScratch->SetSprite(FrontWaffle);
    waffleScratch->InitializeTexture();
}

void Waffle::ShowJam(Color color)
{
    childSr->color = color;
    childSr->SwitchOn();
}

Vec3 Waffle::PlaceHolderActivation(bool isActive)
{
    for (auto& layout : placeHolders)
        layout->Hide();
    if (isActive)
    {
        randomIndex = RandomInt(0, int(placeHolders.size()));
        placeHolders.at(size_t(randomIndex))->Show();
    }
    return placeHolders.at(size_t(randomIndex))->Position();
}

std::vector<Ref<WafflePlaceHolder>> Waffle::Holders() const
{
    return placeHolders.at(size_t(randomIndex))->GetAllInChildren<WafflePlaceHolder>(true);
}

void Waffle::UpdateLayerSticker(int layer)
{
    for (auto& holder : Holders())
        holder->UpdateLayer(layer);
}

bool Waffle::IsCompleteSticker() const
{
    auto holders = Holders();
    return !holders.empty() &&
           std::none_of(holders.begin(), holders.end(), [](auto& holder) { return holder->IsEmpty(); });
}

// ---- Eaten ----

void Waffle::ChangeType()
{
    board->Hide();
    Common::MaskAll(object, Masking::Outside);
    defPos = object.LocalPosition();
    for (auto& holder : Holders())
        holder->IsCollider(false);
}

bool Waffle::MaskActivation()
{
    constexpr int last = 2;
    if (auto bite = spriteMasks->Child(maskIndex))
        bite->Show();
    return maskIndex++ == last;
}

// ---- The finger ----

void Waffle::ComeToFront()
{
    UpdateLayer(300);
    if (!IsFinalPhase)
        return;
    childSr->order = 301;
    waffleScratch->UpdateLayer(305);
    UpdateLayerSticker(310);
}

void Waffle::Pressed()
{
    offSet = object.Position() - Pointer::World();
    if (!IsFinalPhase && !IsTouchable)
        return;
    PlayCommonSound(Clip::Pressed);
    IsCollider(false);
    ComeToFront();
}

void Waffle::Dragged()
{
    if (IsFinalPhase || IsTouchable)
        object.SetPosition(Pointer::World() + offSet);
}

void Waffle::Released()
{
    if (IsFinalPhase)
    {
        if (Ref<WaffleCharacter> customer = Common::DroppedOn<WaffleCharacter>(object))
            LetBite(customer);
        else
            ReturnToDefaultPosition();
    }
    else if (IsTouchable)
    {
        for (const Hit& hit : HitsAt(object.Position()))
            if (hit.Owner().tag == "Plate")
                return PutOn(hit.Owner());
        ReturnToDefaultPosition();
    }
}

void Waffle::LetBite(Ref<WaffleCharacter> customer)
{
    object.MoveTo(customer->mouthPos->Position(), 0.3f)
        .Then(
            [this, customer]
            {
                customer->Match();
                object.MoveLocalTo(defPos, 0.5f).Delay(0.5f).Then([this] { IsBackInPlace(); });
            });
}

void Waffle::PutOn(Object& plate)
{
    Hint::Off();
    PlayCommonSound(Clip::Landed);
    object.SetParent(plate);
    object.SetLocalPosition(Vec3(0, 0.7f, 0));
    UpdateLayer(plate.Get<Picture>()->order + 1);
    WaffleManager::Instance->BlenderActivityStart();
}

void Waffle::ReturnToDefaultPosition()
{
    object.MoveLocalTo(defPos, 0.5f).Then([this] { IsBackInPlace(); });
}

void Waffle::IsBackInPlace()
{
    if (IsFinalPhase)
        ComeToFront();
    else
        UpdateLayer(26);
    IsCollider(true);
}

SCENE_TYPE(Waffle)
} // namespace Yumvale::Waffle
