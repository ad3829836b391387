/*
 * Gives the bowl and all of its batter the look of the chosen food, then pours for as long as the
 * animation lasts.
 */
#include "games/cafe/batter-bowl.h"

#include "games/cafe/menu-food.h"
#include "stage/animation.h"

namespace Yumvale::DodozedAzer
{
Routine BatterBowl::Pour(const MenuFood& chosen)
{
    bowl->sprite = chosen.Look();
    for (const Ref<Picture>& part : batter)
        part->color = chosen.color;
    auto animation = Get<Animation>();
    animation->Play("Pour");
    co_await Seconds(animation->Length("Pour"));
}

SCENE_TYPE(BatterBowl)
} // namespace Yumvale::DodozedAzer
