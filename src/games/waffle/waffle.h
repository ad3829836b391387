// The waffle: batter in the maker, baked on the plate, spread with jam, decorated, eaten.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Waffle
{
class WaffleCharacter;
class WafflePlaceHolder;
class WaffleScratch;

class Waffle : public Component
{
public:
    Ref<WaffleScratch> waffleScratch; // the plain front, which is scratched off the jam
    Ref<Picture> FillLiquid() const { return sr; }
    Ref<Picture> JamSR() const { return childSr; }
    Sprite FrontWaffle, SideWaffle;
    bool IsTouchable = true, IsFinalPhase = false; // it can be dragged; it is being served

    void IsCollider(bool isEnabled);
    void UpdateLayer(int layer) { sr->order = layer; }
    void UpdateLayerSticker(int layer);
    void ShowJam(Color color);
    Vec3 PlaceHolderActivation(bool isActive); // a layout for stickers; answers where it is
    bool IsCompleteSticker() const;
    void ChangePerspective(bool isFront);
    void ChangeType();     // to what is eaten
    bool MaskActivation(); // one bite; true for the last one

private:
    Ref<Picture> sr, childSr; // itself, and the jam
    Ref<Object> board;        // on which it is spread and decorated
    Ref<BoxCollider> coll;
    Ref<Object> spriteMasks; // its children are the bites
    int maskIndex = 0;
    std::vector<Ref<Object>> placeHolders; // the layouts
    int randomIndex = 0;
    Vec3 offSet{0}, defPos{0};

    void FirstFrame() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;

    std::vector<Ref<WafflePlaceHolder>> Holders() const; // of the chosen layout
    void ComeToFront();
    void PutOn(Object& plate);
    void LetBite(Ref<WaffleCharacter> customer);
    void ReturnToDefaultPosition();
    void IsBackInPlace();

    SCENE(Waffle, FIELDS(waffleScratch, sr, childSr, board, coll, spriteMasks, placeHolders))
};
} // namespace Yumvale::Waffle
