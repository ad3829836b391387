#include "games/waffle/waffle.h"

#include "games/waffle/waffle-character.h"
#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-place-holder.h"
#include "games/waffle/waffle-scratch.h"
#include "stage/pointer.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"
#include "toolkit/looks/looks.h"

using Common::Hint;

namespace Yumvale::Waffle
{
void Waffle::FirstFrame()
{
    childSr->SwitchOff();
    PlaceHolderActivation(false);
    for (auto& bite : spriteMasks->Children())
        bite->Hide();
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

void Waffle::Decorate(Vec2 place, const Sprite& sticker)
{
    auto holders = Holders();
    auto rank = [place](const Ref<WafflePlaceHolder>& holder)
    { return std::pair(!holder->IsEmpty(), glm::distance(Vec2(holder->object.Position()), place)); };
    auto best = std::min_element(holders.begin(), holders.end(),
                                 [&](const auto& one, const auto& other) { return rank(one) < rank(other); });
    if (best != holders.end())
        (*best)->Match(sticker);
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
}

void Waffle::Serve()
{
    ChangeType();
    object.SetLocalPosition(Vec3(0, 0.6f, 0));
    LieDown(0);
    IsFinalPhase = canBeCarried = true;
}

// Seen from the side, as the plate is.
void Waffle::LieDown(float seconds) { object.ScaleTo({1.25f, 0.65f, 1}, seconds); }

bool Waffle::MaskActivation()
{
    constexpr int last = 2;
    if (auto bite = spriteMasks->Child(maskIndex))
        bite->Show();
    isEaten = maskIndex++ == last;
    return isEaten;
}

// ---- Carried by the finger ----

void Waffle::Taken()
{
    PlayCommonSound(Clip::Pressed);
    if (IsFinalPhase)
        object.ScaleTo(0.85f, 0.2f); // upright, before a face that is to be seen
}

void Waffle::Missed()
{
    GoHome();
    if (IsFinalPhase)
        LieDown(0.5f);
}

bool Waffle::Used()
{
    if (IsFinalPhase)
    {
        Ref<WaffleCharacter> customer = Common::DroppedOn<WaffleCharacter>(object);
        if (customer)
            LetBite(customer);
        return bool(customer);
    }
    Ref<Object> plate = PlateBelow();
    if (plate)
        PutOn(*plate);
    return bool(plate);
}

Ref<Object> Waffle::PlateBelow() const
{
    for (Vec2 place : {Vec2(object.Position()), Vec2(Pointer::World())})
        for (const Hit& hit : HitsAt(place))
            if (hit.Owner().tag == "Plate")
                return hit.Owner();
    return {};
}

void Waffle::PutOn(Object& plate)
{
    Hint::Off();
    PlayCommonSound(Clip::Landed);
    PutDown();
    canBeCarried = false;
    object.SetParent(plate);
    object.SetLocalPosition(Vec3(0, 0.7f, 0));
    sr->order = plate.Get<Picture>()->order + 1;
    WaffleManager::Instance->BlenderActivityStart();
}

Routine Waffle::LetBite(Ref<WaffleCharacter> customer)
{
    co_await object.MoveTo(customer->mouthPos->Position(), 0.3f);
    customer->Match();
    if (isEaten)
        object.Hide();
    co_await Seconds(0.5f);
    Missed();
}

SCENE_TYPE(Waffle)
} // namespace Yumvale::Waffle
