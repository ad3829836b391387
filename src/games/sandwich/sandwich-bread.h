// A loaf of bread that is chosen, carried to the chopping board and cut twice.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/drawing.h"

namespace Yumvale::Sandwich
{
class SandwichBread : public Component
{
public:
    Event<SandwichBread&> ThrowResponse; // tapped
    bool StopTouch = true;
    Sprite SliceBread; // for the plate

    void SetSprite(const BreadSprite& kind);
    void PlayAnimation(const std::string& state);

    Tween SlideIn(float seconds);
    Tween SlideOut(float seconds);
    Routine InCharacterHand(Ref<Object> hand);
    void ResetState(); // as if never chosen
    void SliceOnce();
    void SliceTwice();

private:
    Ref<Picture> sr, slide, slideUp; // the loaf, the second slice, the first slice
    Ref<Picture> cutFace;            // of the loaf
    Ref<Object> shadow;
    Ref<Object> parentObj; // where it was chosen, as the next two
    Vec3 defScal{1}, defLocalPos{0};

    void Pressed() override;
    void CutTo(float part);

    SCENE(SandwichBread, FIELDS(sr, slide, slideUp, cutFace, shadow))
};
} // namespace Yumvale::Sandwich
