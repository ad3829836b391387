/*
 * Takes the waffle from batter to meal by changing sprites on one object and its children. Bake
 * stores the look that ChangePerspective reads later, so it has to come first.
 * PlaceHolderActivation shows a sticker layout, Decorate fills its holders, and FreePlaces tells
 * which are left. Serve finally adds the component for eating.
 */
#include "games/waffle/waffle.h"

#include "toolkit/customers/meal.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/rounds/still-open.h"

namespace Yumvale::Waffle
{
void Waffle::Pour(Color batter, const Sprite& bits)
{
    object.Show();
    // Starts transparent so that the fade to 1 has something to show.
    Get<Picture>()->color = batter.WithAlpha(0);
    Get<Picture>()->FadeTo(1, 0.5f);
    for (const Ref<Object>& bit : bitsInIt->Children())
        bit->Get<Picture>()->sprite = bits;
}

void Waffle::Bake(const BakedWaffle& newLook)
{
    look = newLook;
    Picture& body = *Get<Picture>();
    body.sprite = look.side;
    // Replaces the tint that Pour gave the picture, which would otherwise colour the baked sprite
    // too.
    body.color = Color{};
}

void Waffle::LieOn(Ref<Object> place)
{
    object.SetParent(place);
    // Position and scale follow the change of parent, so that the waffle sits in the middle of its
    // new place.
    object.SetLocalPosition(Vec3(0));
    object.SetScale(1);
}

// ---- Jam and stickers ----

void Waffle::ChangePerspective(Color jam)
{
    Get<Picture>()->sprite = look.front;
    bitsInIt->SetLocalPosition(Vec3(0));
    bitsInIt->SetScale(1);
    jamSR->sprite = look.jam;
    jamSR->color = jam;
    jamSR->object.Show();
    waffleScratch->SetSprite(look.Cover());
    waffleScratch->object.Show();
    waffleScratch->InitializeTexture();
}

void Waffle::PlaceHolderActivation()
{
    OneOf(placeHolders)->Show();
    object.Add<Common::StillOpen>().places = [this] { return FreePlaces(); };
}

std::optional<Vec2> Waffle::PlaceForSticker() const
{
    std::vector<Vec2> places = FreePlaces();
    return places.empty() ? Common::MiddleInView(object) : places.front();
}

void Waffle::Decorate(Vec2 place, const Sprite& sticker)
{
    auto holders = Holders();
    auto rank = [place](const Ref<WafflePlaceHolder>& holder)
    {
        // Pairs compare their first half first, and false sorts before true. A filled holder under
        // the finger at distance 0.2 beats an empty one at 0.5, and its sticker is replaced; a
        // filled one that isn't under the finger loses to both, however near. If all are filled
        // and none is hit, the nearest is replaced.
        bool isMeant = holder->Get<Picture>()->Bounds().Contains(place);
        return std::pair(!isMeant && !holder->IsEmpty(), glm::distance(Vec2(holder->object.Position()), place));
    };
    auto best = std::min_element(holders.begin(), holders.end(),
                                 [&](const auto& one, const auto& other) { return rank(one) < rank(other); });
    if (best != holders.end())
        (*best)->Match(sticker);
}

std::vector<Vec2> Waffle::FreePlaces() const
{
    std::vector<Vec2> places;
    for (const auto& holder : Holders())
        if (holder->IsEmpty())
            places.emplace_back(holder->object.Position());
    return places;
}

void WafflePlaceHolder::Match(Sprite sticker)
{
    // IsEmpty goes by the sprite's name, so this also marks the place as taken.
    Get<Picture>()->sprite = std::move(sticker);
    PlayCommonSound(Clip::Landed);
    object.PunchScale(0.3f * object.Scale(), 0.6f, 1);
}

// ---- Eaten ----

// Flat on its plate, as that is seen from the side; upright in the hand, where it leaves the face to be seen.
class ServedWaffle : public Common::Meal
{
    void FirstFrame() override { LieDown(0); }
    void Taken() override { object.ScaleTo(0.6f, 0.2f); }
    void Finished() override
    {
        constexpr float isBack = 0.7f; // seconds, also after a bite
        After(isBack,
              [this]
              {
                  // The waffle may have been picked up again during the delay; then it must stay
                  // upright.
                  if (!IsHeld())
                      LieDown(0.2f);
              });
    }
    void LieDown(float seconds) { object.ScaleTo({1.25f, 0.65f, 1}, seconds); }

    LOCAL_SCENE(ServedWaffle, FROM(Meal))
};

void Waffle::Serve() { object.Add<ServedWaffle>(); }

SCENE_TYPE(Waffle)
SCENE_TYPE(WafflePlaceHolder)
SCENE_TYPE(WaffleScratch)
} // namespace Yumvale::Waffle
