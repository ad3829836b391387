// The stage: whoever is put on it dances to a song in the light of its lamps.
#pragma once

#include "games/park/drop-holder.h"

class Speaker;

namespace Yumvale::Park
{
class DropOnMusicStage : public DropHolder
{
private:
    Ref<Collider> sittingAreaCollider; // where one can stand
    Ref<Object> stageLight;            // while somebody dances
    Ref<Object> stageSprite;           // while nobody does
    std::vector<Sound> songList;

    Vec2 PlaceFor(const Entity& item) const override;
    void Captured(Entity& item) override;
    void Left(Entity& item) override;

    SCENE(DropOnMusicStage, FROM(DropHolder), FIELDS(sittingAreaCollider, stageLight, stageSprite, songList))
};
} // namespace Yumvale::Park
