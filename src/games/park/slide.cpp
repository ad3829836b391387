/*
 * Moves whatever is dropped on it along a list of points and throws it out at the end with no
 * push; a character sits on the way and stands up glad.
 */
#include "games/park/slide.h"

#include "games/park/character.h"
#include "games/park/layers.h"
#include "services/sound-manager.h"

namespace Yumvale::Park
{
SCENE_TYPE(Slide)

void Slide::OnDropComplete(Object& droppedObject, bool)
{
    Ref<Entity> item = droppedObject.Get<Entity>();
    if (!item || item->downConnectedItem || way.empty())
        return;
    // The way is told for the feet, so each point needs this offset: a position at y 3 with feet
    // at y 1 adds 2.
    Vec3 overFeet = droppedObject.Position() - Vec3(item->Foot(), 0);
    item->Capture({});
    if (Ref<Character> character = item.As<Character>())
        character->SitDown();
    item->GoToLayer({}, Constant::MapZ(object.Position().y + way.back().y));
    Pomerix::GameUtilities::SoundManager::instance->PlaySfxSound(slideSound);

    std::vector<Vec3> points;
    for (Vec2 point : way)
        points.push_back(Vec3(Vec2(object.Position()) + point, 0) + overFeet);
    droppedObject.SetPosition(points.front());
    droppedObject.FollowPath(points, seconds).Ease(Ease::InSine).Then([this, item] { Arrive(*item); });
}

void Slide::Arrive(Entity& item) const
{
    item.ThrowOut({0, 0});
    if (Ref<Character> character = item.Get<Character>())
    {
        character->StandUp();
        character->BeGlad();
    }
}
} // namespace Yumvale::Park
