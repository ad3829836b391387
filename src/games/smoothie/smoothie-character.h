// The customer: walks in, thinks of a drink, is glad about what goes into it, and drinks it.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "toolkit/customers/customer.h"

namespace Yumvale::Smoothie
{
class SmoothieJar;

class SmoothieCharacter : public Component
{
public:
    Ref<Common::Customer> who;

    void StoreData();
    void Move(ENUM::Direction dir, float duration); // Right: in, Left: away
    void PlayAnimation(ENUM::AnimationName clipName);
    void SetItem(Color color, Sprite backSp, Sprite glassSp, Ref<Mask> mask); // the finished drink
    void TakeDecoration(const SmoothieJar& from);
    void LiquidColorSet(Color color);
    void LayerUpdate(int layer);
    void IsCollider(bool isEnabled);
    std::string GetCurrentAnimationName() const { return anim ? anim->State() : ""; }

private:
    Ref<Object> thoughtBubble; // its children are the possible wishes
    Ref<Animation> anim;
    Ref<Picture> liquid, glass, glassBack; // in the customer's hand
    Ref<Mask> glassMask;
    Ref<SortingGroup> sortingGroup;
    Ref<Collider> coll;
    float defXPos = 0; // out of view

    void Pressed() override;

    void ShowWish();
    void PlayAudio() { PlayCommonSound(Clip::Gulp); }
    void Mirror();

    SCENE(SmoothieCharacter, FIELDS(who, thoughtBubble, anim, liquid, glass, glassBack, glassMask))
};
} // namespace Yumvale::Smoothie
