/*
 * Puts sprites into the bubble's pictures and shows the one at ItemIndex, which the caller has to
 * raise by one before the next call of ThoughtItemCompletion.
 */
#include "games/sandwich/sandwich-thought.h"

namespace Yumvale::Sandwich
{
void SandwichThought::SetItemsOnBreadScene(const std::vector<Sprite>& sprites)
{
    for (size_t i = 0; i < items.size(); ++i)
        items[i]->sprite = sprites.at(i);
}

void SandwichThought::SetItemsOnFridgeScene(const std::vector<Sprite>& item)
{
    // Here the sprites set the count: pictures beyond them stay as they are, and a sprite without
    // a picture makes at() throw.
    for (size_t i = 0; i < item.size(); ++i)
    {
        Ref<Picture> place = items.at(i);
        place->sprite = item[i];
        place->object.SetLocalPosition(Vec3(0, 1.5f, 0));
        place->object.SetScale(1.5f);
        place->SwitchOff();
    }
}

void SandwichThought::ThoughtItemCompletion()
{
    if (ItemIndex >= int(items.size()))
        return;
    if (ItemIndex > 0)
        items[size_t(ItemIndex - 1)]->SwitchOff();
    items[size_t(ItemIndex)]->SwitchOn();
    AnimateThroughScal();
}

std::string SandwichThought::ItemName() const
{
    return ItemIndex < int(items.size()) ? items[size_t(ItemIndex)]->sprite.Name() : "";
}

void SandwichThought::AnimateThroughScal()
{
    // Running tweens end first, or a half-shrunk scale would be read as the full one and kept.
    object.CompleteTweens();
    Vec3 scale = object.Scale();
    Sequence(object)
        .Add(object.ScaleTo({0.3f * scale.x, 0.3f * scale.y, 0}, 0.2f))
        .Add(object.ScaleTo({scale.x, scale.y, 0}, 0.4f));
}

SCENE_TYPE(SandwichThought)
} // namespace Yumvale::Sandwich
