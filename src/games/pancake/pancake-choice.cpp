#include "games/pancake/pancake-choice.h"

#include "games/pancake/topping.h"

namespace Yumvale::Pancake
{
void PancakeChoice::Choose()
{
    Select();
    Raise(chosenEvent);
}

bool PancakeChoice::Used()
{
    if (!FoundIn<ToppingCollector>(Get<Picture>()->Bounds()))
        return false;
    Choose();
    Destroy(object);
    return true;
}

void PancakeShape::Created()
{
    Ref<Picture> picture = Get<Picture>();
    picture->sprite = element->sprite;
    picture->color = Cooked(selectedCookingData);
    baked->sprite = element->baked;
}

void PancakeSelectionUI::FirstFrame()
{
    const PancakeShapeElement& shape = Choice().Shape();
    image->sprite = shape.sprite;
    image->color = Cooked(selectedCookingData);
    bakedImage->sprite = shape.baked;
    emojiImage->sprite = Choice().Face();
    image->object.Show(); // not before it looks baked
}

SCENE_TYPE(PancakeShapeElement)
SCENE_TYPE(PancakeShapeElementVariableSO)
SCENE_TYPE(PancakeEmojiElement)
SCENE_TYPE(PancakeEmojiElementVariableSO)
SCENE_TYPE(PancakeChoice)
SCENE_TYPE(PancakeShape)
SCENE_TYPE(PancakeEmoji)
SCENE_TYPE(PancakeSelectionUI)
} // namespace Yumvale::Pancake
