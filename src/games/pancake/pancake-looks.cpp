/*
 * Two components show the child's choice of shape and of face on the pancake. When created, each
 * sets its shared choice variable to a default and shows that. On a selection they read the
 * variable again, so it must be written before the call, and raise their event last, once the
 * pictures have changed.
 */
#include "games/pancake/pancake-looks.h"

namespace Yumvale::Pancake
{
void PancakeShapeSelectorHandler::Created()
{
    selectedPancakeShape->value = defaultShape;
    Wear();
}

void PancakeShapeSelectorHandler::Wear()
{
    pancake->sprite = selectedPancakeShape->value->sprite;
    pancake->color = Cooked(selectedCookingData);
    pancake->flipX = false; // as it came out of the pan
    baked->sprite = selectedPancakeShape->value->baked;
    top->sprite = selectedPancakeShape->value->top;
}

void PancakeShapeSelectorHandler::OnPancakeSelected()
{
    Wear();
    // Ends a punch that still runs, so that quick choices each start from the resting scale.
    root->CompleteTweens();
    root->PunchScale({0.14f, -0.1f, 0}, 0.5f, 6);
    PlayVaried(shapeClip, 0.85f, true);
    Raise(shapeSelectedEvent);
}

void PancakeEmojiSelectorHandler::Created()
{
    selectedEmoji->value = defaultEmojiElement;
    Get<Picture>()->sprite = defaultEmojiElement->sprite;
}

void PancakeEmojiSelectorHandler::OnEmojiSelected()
{
    Get<Picture>()->sprite = selectedEmoji->value->sprite;
    object.CompleteTweens();
    object.PunchScale({0.25f, 0.25f, 0}, 0.5f, 6);
    PlayVaried(faceClip, 0.85f, true);
    Raise(emojiSelectedEvent);
}

SCENE_TYPE(PancakeShapeSelectorHandler)
SCENE_TYPE(PancakeEmojiSelectorHandler)
} // namespace Yumvale::Pancake
