// The fridge full of food. What the customer wishes for goes into the bucket, anything else can be moved about.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/animation.h"
#include "stage/physics.h"

namespace Yumvale::Sandwich
{
class SandwichCharacter;
class SandwichItem;

class SandwichFridge : public Component
{
public:
    Event<ENUM::Item, Ref<Object>> ThrowResponse; // tapped, or a wished food was taken
    std::vector<Sprite> StoreSprites;             // the wish
    std::vector<int> IDs;

    void InitialSetUpItems(std::vector<FridgeItems> requiiredAssets, Ref<SandwichCharacter> getCharacter);
    Ref<SandwichItem> WishedFood() const; // none once all are taken
    void ShowHint();                      // it jumps
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }
    void ItemCollider(bool isEnabled);
    void ContainerCollider(bool isEnabled);
    void PlayAnimation(ENUM::AnimationName name);
    void HideFromCamera();

private:
    std::vector<Ref<SandwichItem>> items;
    Ref<Collider> coll1, coll2, coll3; // the shelves
    Ref<SandwichCharacter> character;
    Ref<Animation> anim;
    Ref<Collider> coll;

    void Enabled() override;
    void FirstFrame() override;
    void Pressed() override;

    void GetResponse(bool isEnabled, Ref<SandwichItem> obj);
    void Wish(const FridgeItems& food);

    SCENE(SandwichFridge, FIELDS(items, coll1, coll2, coll3))
};
} // namespace Yumvale::Sandwich
