/*
 * Shows one picture of the choice and, when pressed, starts the puzzle with the index it was
 * given. The cuts over the picture follow puzzelSizeChange, heard from its creation on.
 */
#include "games/jigsaw/jigsaw-button-image-selection.h"

#include "games/jigsaw/jigsaw-scene-manager.h"

namespace Jigsaw_Puzzle
{
void JigsawButtonImageSelection::Created()
{
    JigsawSceneManager::puzzelSizeChange.Add(this, &JigsawButtonImageSelection::FrameChange);
}

void JigsawButtonImageSelection::SetData(const Sprite& picture, int id)
{
    JigsawImage->sprite = picture;
    index = id;
}

void JigsawButtonImageSelection::ItemButton() { FindAny<JigsawSceneManager>()->CreatePuzzel(index); }

SCENE_TYPE(JigsawButtonImageSelection)
} // namespace Jigsaw_Puzzle
