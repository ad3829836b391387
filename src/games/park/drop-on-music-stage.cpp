#include "games/park/drop-on-music-stage.h"

#include "games/park/character.h"
#include "games/park/food-cooking-manager.h"
#include "games/park/light-handler.h"
#include "stage/speaker.h"

namespace Yumvale::Park
{
SCENE_TYPE(DropOnMusicStage)

Vec2 DropOnMusicStage::PlaceFor(const Entity& item) const
{
    return sittingAreaCollider->NearestPoint(item.object.Position());
}

void DropOnMusicStage::Captured(Entity& item)
{
    Ref<Character> character = Ref(item).As<Character>();
    if (!character)
        return;
    Ref<Speaker> audioSource = Get<Speaker>();
    if (!songList.empty())
        audioSource->sound = OneOf(songList);
    FoodCookingManager::instance->PlaySong(audioSource);
    stageSprite->Hide();
    stageLight->Show();
    for (const Ref<LightHandler>& light : stageLight->GetAllInChildren<LightHandler>())
    {
        float inwards = light->object.LocalPosition().x < 0 ? 1 : -1, widest = RandomFloat(15, 45);
        light->ChangeRotation(inwards * 5, inwards * widest);
    }
    character->Dance();
}

void DropOnMusicStage::Left(Entity&)
{
    Get<Speaker>()->Stop();
    stageSprite->Show();
    stageLight->Hide();
}
} // namespace Yumvale::Park
