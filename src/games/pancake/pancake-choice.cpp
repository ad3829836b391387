/*
 * Dresses the choices and their list entries in shape, face and baked colour. A tap on the entry
 * and a drop on the topping collector both end in Choose, which puts the pick into a shared
 * variable.
 */
#include "games/pancake/pancake-choice.h"

#include "games/pancake/topping.h"

namespace Yumvale::Pancake
{
void PancakeChoice::Choose()
{
    // Stored first, so that whoever hears the event already finds the new pick.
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

void PancakeChoice::Created()
{
    Ref<Picture> picture = Get<Picture>();
    picture->sprite = Shape().sprite;
    picture->color = Cooked(selectedCookingData);
    baked->sprite = Shape().baked;
}

void PancakeEmoji::Created()
{
    PancakeChoice::Created();
    emoji->sprite = element->sprite;
}

void PancakeSelectionUI::FirstFrame()
{
    // A face takes its shape from the selected one, which must be set before such an entry has its
    // first frame.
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
