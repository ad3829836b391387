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
    FridgeItems food;
    Event<> ThrowResponse; // touched, while something else is wished

    void InitialSetUp(const FridgeItems& itsFood);
    void BeWished();                         // a tap takes it now
    bool IsTaken() const { return isTaken; } // out of the fridge
    void Jump();                             // here it is!
    Routine MoveIntoBucket(Ref<Picture> place);
    void CutFromRight();

private:
    std::vector<Ref<Collider>> shelves;
    Ref<Picture> cutFace;
    int partsToCut = 3, currentCutIndex = 0;
    bool isWished = false, isTaken = false;

    void Pressed() override;
    bool Used() override;
    Ref<SandwichItem> AnotherAt(Vec2 place) const;

    SCENE(SandwichItem, FROM(Carried), FIELDS(shelves, cutFace, partsToCut))
};
} // namespace Yumvale::Sandwich
