#pragma once

#include "stage/drawing.h"

namespace Jigsaw_Puzzle
{
// A button with a picture that can be put together, and the cuts over it.
class JigsawButtonImageSelection : public Component
{
public:
    void SetData(const Sprite& picture, int id);
    void ItemButton(); // puts it on the table

private:
    Ref<Picture> JigsawImage, frameImage;
    int index = 0;

    void FrameChange(Sprite frame) { frameImage->sprite = std::move(frame); }
    void Created() override;

    SCENE(JigsawButtonImageSelection, FIELDS(JigsawImage, frameImage), CALLS(ItemButton))
};
} // namespace Jigsaw_Puzzle
