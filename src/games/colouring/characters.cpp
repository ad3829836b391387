/*
 * Picks out the pictures of a figure that can be coloured, lays a glow on each of them where the
 * figure has one, and looks up what belongs to a category.
 */
#include "games/colouring/characters.h"

namespace ColouringGame
{
std::vector<Ref<Picture>> CharacterFigure::Parts() const
{
    std::vector<Ref<Picture>> parts = object.GetAllInChildren<Picture>(true);
    std::erase_if(parts, [this](const Ref<Picture>& part) { return nonDrawableLayer.Has(part->object.layer); });
    return parts;
}

void CharacterFigure::Created()
{
    if (glowMaterial)
        for (const Ref<Picture>& part : Parts())
            Create(glowMaterial, part->object);
}

CharacterFigure& CharacterSO::AddFigureTo(Object& parent) const { return Create(figure, parent); }

GameplayData GameplayDataSO::For(GameCategory category) const
{
    auto found = std::find_if(gameplayData.begin(), gameplayData.end(),
                              [=](const GameplayData& data) { return data.gameCategory == category; });
    // A miss gives a default record, whose category reads Food whatever was asked for; of two
    // entries for one category the first counts.
    return found == gameplayData.end() ? GameplayData() : *found;
}

SCENE_TYPE(CharacterFigure)
SCENE_TYPE(CharacterSO)
SCENE_TYPE(CharacterPageDataSO)
SCENE_TYPE(GameplayDataSO)
} // namespace ColouringGame
