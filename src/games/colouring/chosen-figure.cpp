/*
 * Puts a newly made figure of the current player here each time it is enabled, and starts its
 * greeting movement.
 */
#include "games/colouring/chosen-figure.h"

#include "games/colouring/quick-draw-item.h"
#include "stage/animation.h"

namespace ColouringGame
{
void ChosenFigure::Enabled()
{
    Destroy(figure);
    if (!GameplayManager::currentPlayer)
        return;
    figure = GameplayManager::currentPlayer->AddFigureTo(object).object;
    figure->Get<Animation>()->Trigger(greeting);
}

SCENE_TYPE(ChosenFigure)
} // namespace ColouringGame
