// An umbrella or a piece of clothing: folded where it lies, open while it is carried and on a stand made for it.
#pragma once

#include "games/park/drop-on-objects.h"

namespace Yumvale::Park
{
class FoldableObject : public Component
{
public:
    FOLDEBLEOBJECTTYPE itemType = FOLDEBLEOBJECTTYPE::OTHERS;

    void ChangeState(const Raised& raised); // an item, and whether it folds
    void Fold(bool fold);                   // for as long as somebody holds it
    void ResetToLastFoldState();            // as it lay before

private:
    Ref<Object> folded, hanging; // the two looks, each with its own collider
    bool isFirstGround = false;  // folded at first
    bool lastFoldState = false;

    void Created() override { Fold(lastFoldState = isFirstGround); }

    SCENE(FoldableObject, FIELDS(itemType, folded, hanging, isFirstGround), CALLS(ChangeState))
};
} // namespace Yumvale::Park
