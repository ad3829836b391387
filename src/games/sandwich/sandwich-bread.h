// A loaf of bread that is chosen, carried to the chopping board and cut twice.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Sandwich
{
class SandwichBread : public Component
{
public:
    Event<ENUM::Item, Ref<Object>> ThrowResponse;
    Sprite SliceBread; // for the plate, once it is cut
    bool StopTouch = false;

    void SetSprite(Sprite sp, Sprite slideSp, Sprite slideUpSp);
    void Move(ENUM::Direction dir, float time, float xPos); // Left: slides in to that place; Right: back out
    void IsCollider(bool isEnabled);
    void LayerUpdate(int layer);
    void PlayAnimation(ENUM::AnimationName name);

    Routine InCharacterHand(Ref<Object> hand);
    Routine BreadInChopBoard(Ref<Object> chopBoard);
    void SliceOnce();
    void SliceTwice();
    void ResetState(); // as if never chosen

private:
    Ref<Picture> sr, slide, slideUp; // the loaf, the second slice, the first slice
    Ref<Picture> cutFace;            // of the loaf
    Ref<Object> shadow;
    Ref<SortingGroup> sortingGroup;
    Ref<Animation> anim;
    Ref<Collider> coll;
    Ref<Object> parentObj;
    Vec3 defScal{1}, defLocalPos{0};

    void FirstFrame() override;
    void Pressed() override;

    void CutTo(float part);
    void OutOfScreen();

    SCENE(SandwichBread, FIELDS(sr, slide, slideUp, cutFace, shadow))
};
} // namespace Yumvale::Sandwich
