// A glass: is filled, takes what decorates it, and is served to the customer.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Smoothie
{
class SmoothieCharacter;

class SmoothieJar : public Common::Carried
{
public:
    Event<> ThrowResponse; // the customer has it

    Ref<SmoothieCharacter> Character;
    bool IsTouchable = false; // can be served

    void StoreData();
    void FillLiquid(Color color);
    void SetSweet(Sprite sprite);
    void SetStraw(Sprite sprite);
    void RemovePhysics(); // what lies in it stays there
    Ref<Object> GetHolder() const { return toppings; }
    std::vector<Ref<Object>> Decoration() const { return {straw->object, toppings, sweet->object}; }
    const std::string& GetName() const { return object.Name(); } // like that of its picture in the side list
    Ref<Mask> GetMask() const { return glassMask; }
    Sprite GetGlass() const { return glass->sprite; }
    Sprite GetBack() const { return glassBack->sprite; }
    void Active(bool isActive) { object.Show(isActive); }
    void Move(); // nearer, to be decorated
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }

private:
    Ref<Collider> coll;
    Ref<PolygonCollider> pollyColl; // the inside, until it is served
    Ref<Object> toppings;           // what has fallen into it
    Ref<Picture> sweet, straw, filler;
    Ref<Picture> glass, glassBack; // its front and its back
    Ref<Mask> glassMask;           // where the drink is seen

    void Pressed() override;
    bool Used() override;

    SCENE(SmoothieJar, FROM(Carried), FIELDS(coll, pollyColl, sweet, straw, filler, glass, glassBack, glassMask))
};
} // namespace Yumvale::Smoothie
