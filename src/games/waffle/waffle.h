// The waffle: batter in the maker, baked on the plate, spread with jam, decorated, eaten.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Waffle
{
class WaffleCharacter;
class WafflePlaceHolder;
class WaffleScratch;

class Waffle : public Common::Carried
{
public:
    Ref<WaffleScratch> waffleScratch; // the plain front, which is scratched off the jam
    Ref<Picture> FillLiquid() const { return sr; }
    Ref<Picture> JamSR() const { return childSr; }
    Sprite FrontWaffle, SideWaffle;

    void IsCollider(bool isEnabled);
    void ShowJam(Color color);
    Vec3 PlaceHolderActivation(bool isActive);        // a layout for stickers; answers where it is
    void Decorate(Vec2 place, const Sprite& sticker); // in the nearest free place, or in the nearest of all
    bool IsCompleteSticker() const;
    void ChangePerspective(bool isFront);
    void ChangeType();     // to what is eaten
    void Serve();          // on its plate
    bool MaskActivation(); // one bite; true for the last one

private:
    Ref<Picture> sr, childSr; // itself, and the jam
    Ref<Object> board;        // on which it is spread and decorated
    Ref<BoxCollider> coll;
    Ref<Object> spriteMasks; // its children are the bites
    int maskIndex = 0;
    bool isEaten = false;
    std::vector<Ref<Object>> placeHolders; // the layouts
    int randomIndex = 0;
    bool IsFinalPhase = false; // it is being served

    void FirstFrame() override;
    void Taken() override;
    bool Used() override;
    void Missed() override;

    std::vector<Ref<WafflePlaceHolder>> Holders() const; // of the chosen layout
    Ref<Object> PlateBelow() const;
    void PutOn(Object& plate);
    void LieDown(float seconds);
    Routine LetBite(Ref<WaffleCharacter> customer);

    SCENE(Waffle, FROM(Carried), FIELDS(waffleScratch, sr, childSr, board, coll, spriteMasks, placeHolders))
};
} // namespace Yumvale::Waffle
