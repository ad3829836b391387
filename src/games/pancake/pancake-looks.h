// On the pancake: what the child has chosen for it.
#pragma once

#include "games/pancake/pancake-choice.h"

namespace Yumvale::Pancake
{
class PancakeShapeSelectorHandler : public Component
{
public:
    void OnPancakeSelected();

private:
    Ref<Object> root; // with all that lies on it
    Ref<Picture> pancake, baked, top;
    Ref<CookingDataVariableSO> selectedCookingData;
    Ref<PancakeShapeElementVariableSO> selectedPancakeShape;
    Ref<PancakeShapeElement> defaultShape; // as it comes out of the pan
    Ref<GameEvents> shapeSelectedEvent;
    Sound shapeClip;

    void Created() override;
    void Wear();

    SCENE(PancakeShapeSelectorHandler,
          FIELDS(root, pancake, baked, top, selectedCookingData, selectedPancakeShape, defaultShape, shapeSelectedEvent,
                 shapeClip),
          CALLS(OnPancakeSelected))
};

class PancakeEmojiSelectorHandler : public Component
{
public:
    void OnEmojiSelected();

private:
    Ref<PancakeEmojiElementVariableSO> selectedEmoji;
    Ref<PancakeEmojiElement> defaultEmojiElement;
    Ref<GameEvents> emojiSelectedEvent;
    Sound faceClip;

    void Created() override;

    SCENE(PancakeEmojiSelectorHandler, FIELDS(selectedEmoji, defaultEmojiElement, emojiSelectedEvent, faceClip),
          CALLS(OnEmojiSelected))
};
} // namespace Yumvale::Pancake
