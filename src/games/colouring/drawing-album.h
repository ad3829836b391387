#pragma once

#include "games/colouring/callbacks.h"
#include "toolkit/album/snapshot.h"

namespace ColouringGame
{
// On the album: joins it to the buttons beside the paper.
class DrawingAlbum : public Component
{
    void OnGalleryClosed();
    void SetGlowSuffix() { Get<Common::SnapshotController>()->isGlowing = true; }

    void Created() override;

    SCENE(DrawingAlbum)
};
} // namespace ColouringGame
