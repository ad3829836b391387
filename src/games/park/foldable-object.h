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
    void Fold(bool fold);

private:
    Ref<Object> folded, hanging; // the two looks, each with its own collider
    bool isFirstGround = false;  // folded at first

    void Created() override { Fold(isFirstGround); }

    SCENE(FoldableObject, FIELDS(itemType, folded, hanging, isFirstGround), CALLS(ChangeState))
};
} // namespace Yumvale::Park
