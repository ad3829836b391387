/*
 * Switches between two looks, and remembers the last announced fold state so that a passing Fold
 * can be undone.
 */
#include "games/park/foldable-object.h"

namespace Yumvale::Park
{
SCENE_TYPE(FoldableObject)

void FoldableObject::ChangeState(const Raised& raised)
{
    // Data that isn't a bool gives null here and is ignored, as is a sender on another object.
    if (const bool* fold = std::any_cast<bool>(&raised.data);
        fold && raised.sender && &raised.sender->object == &object)
        Fold(lastFoldState = *fold);
}

void FoldableObject::ResetToLastFoldState() { Fold(lastFoldState); }

void FoldableObject::Fold(bool fold)
{
    folded->Show(fold);
    hanging->Show(!fold);
}
} // namespace Yumvale::Park
