/*
 * Moves the bowl between local height 0 and the height that Created picks for the screen, and
 * shows slices in its places one after the other. FirstFrame empties the places and fetches coll,
 * which IsCollider needs.
 */
#include "games/sandwich/sandwich-bowl.h"

#include "toolkit/looks/by-screen.h"

namespace Yumvale::Sandwich
{
void SandwichBowl::Created() { defLocalpos = {-4, Common::ByScreen(4.7f, 5.f, 5.f), 0}; }

void SandwichBowl::FirstFrame()
{
    coll = Get<Collider>();
    object.SetLocalPosition(Vec3(-4, 0, 0));
    IsCollider(false);
    for (auto& place : items)
        place->SwitchOff();
}

void SandwichBowl::Move(ENUM::Direction dir, float time)
{
    if (dir == ENUM::Direction::Down)
        object.MoveLocalYTo(0, time);
    if (dir == ENUM::Direction::Up)
        object.MoveLocalYTo(defLocalpos.y, time);
}

void SandwichBowl::SliceIemsShow(Sprite sp)
{
    if (itemIndex >= int(items.size()))
        return;
    Ref<Picture> place = items[size_t(itemIndex++)];
    // Read before shrinking, as it is the size to grow back to: a place of scale 1 starts at 0.4.
    Vec3 scale = place->object.Scale();
    place->sprite = sp;
    place->SwitchOn();
    place->object.SetScale({0.4f * scale.x, 0.4f * scale.y, 0});
    place->object.ScaleTo({scale.x, scale.y, 0}, 0.1f);
}

SCENE_TYPE(SandwichBowl)
} // namespace Yumvale::Sandwich
