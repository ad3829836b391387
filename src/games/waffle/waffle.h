// The waffle: batter in the maker, baked on the plate, spread with jam, decorated, eaten.
#pragma once

#include "games/waffle/waffle-shape.h"
#include "toolkit/painting/rubbed-cover.h"

namespace Yumvale::Waffle
{
// The plain front, which is rubbed off the jam.
class WaffleScratch : public Common::RubbedCover
{
public:
    void SetSprite(Sprite sprite) { Get<Picture>()->sprite = std::move(sprite); }
    void InitializeTexture() { Begin(); }
    bool EraseAtWorldPosition(Vec2 place) { return Rub(place); }

    SCENE(WaffleScratch, FROM(RubbedCover))
};

// A place for a sticker.
class WafflePlaceHolder : public Component
{
public:
    void Match(Sprite sticker);
    bool IsEmpty() const { return Get<Picture>()->sprite.Name() == "item selection"; }

    SCENE(WafflePlaceHolder)
};

class Waffle : public Component
{
public:
    Ref<WaffleScratch> waffleScratch;

    void Pour(Color batter, const Sprite& bits);
    void Bake(const BakedWaffle& newLook);
    void LieOn(Ref<Object> place);
    void ChangePerspective(Color jam);                // seen from the front, which covers the jam
    void PlaceHolderActivation();                     // a layout for stickers
    std::optional<Vec2> PlaceForSticker() const;      // a free one, while there is any
    void Decorate(Vec2 place, const Sprite& sticker); // on what lies there, or in the nearest free place
    bool IsCompleteSticker() const { return FreePlaces().empty(); }
    void Serve();

private:
    BakedWaffle look;
    Ref<Object> bitsInIt; // as it lies
    Ref<Picture> jamSR;
    std::vector<Ref<Object>> placeHolders; // the layouts

    std::vector<Vec2> FreePlaces() const; // for stickers
    std::vector<Ref<WafflePlaceHolder>> Holders() const { return object.GetAllInChildren<WafflePlaceHolder>(); }

    SCENE(Waffle, FIELDS(waffleScratch, bitsInIt, jamSR, placeHolders))
};
} // namespace Yumvale::Waffle
