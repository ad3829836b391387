// A food: first in the fridge, then in the bucket, and some go under the knife.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Sandwich
{
class SandwichItem : public Common::Carried
{
public:
    Event<bool, Ref<SandwichItem>> ThrowResponse; // touched, or let go

    int ID = 0;
    bool IsVeg = false; // goes under the knife
    Sprite Slice;
    bool StopUpCall = false;                    // no longer follows the finger
    ENUM::Sequence Seq = ENUM::Sequence::First; // Second: it has left the fridge
    bool TouchAccess = false;                   // the knife is above it: a tap cuts it
    Ref<Picture> MainSR;

    void InitialSetUp(Sprite sp, int id, bool isVeg, Sprite slice);
    void Move(ENUM::Sequence seq, Ref<Object> obj, int layer); // First: into the bucket, Second: onto the board
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }
    void ResetToDefault();
    void CutFromRight();
    void ComeForward(); // before whatever the child has put there
    void Jump();        // here it is!
    void Mask(bool isTrue);
    void Highlight();

private:
    Ref<Collider> coll;
    Vec3 defScal{1};
    int partsToCut = 3, currentCutIndex = 0;

    void FirstFrame() override;
    void Pressed() override;
    bool Used() override;
    void Missed() override;

    Routine MoveIntoBucket(Ref<Object> place, int layer);
    Routine MoveOntoBoard(Ref<Object> board, int layer);
    Ref<Object> FindShelf() const;

    SCENE(SandwichItem, FROM(Carried), FIELDS(partsToCut))
};
} // namespace Yumvale::Sandwich
