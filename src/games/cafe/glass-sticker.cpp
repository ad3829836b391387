/*
 * Puts the dropped piece on the glass by swapping sprites with the part named by place. After the
 * swap the dragged object wears the old sticker, so it can play the one that jumps off.
 */
#include "games/cafe/glass-sticker.h"

#include "games/cafe/menu-food.h"
#include "games/cafe/recipe-controller.h"

namespace Yumvale::DodozedAzer
{
Routine GlassSticker::Use(Ref<Object> glass)
{
    Ref<Picture> shown = glass->Child(place)->Get<Picture>(), mine = Get<Picture>();
    // Asked before Show below, after which even the first piece would look like a replacement.
    bool isFirst = !shown->object.IsShown();
    std::swap(shown->sprite, mine->sprite);
    shown->object.Show();
    shown->object.PunchScale({0.15f, -0.15f, 0}, 0.4f, 6);
    Play(dropAudio);
    recipe->AppearTickButton();
    item->ComeBack();
    if (!isFirst)
    {
        object.SetPosition(shown->object.Position());
        co_await object.JumpTo(object.Position() + Vec3(2, -10, 0), 6, 0.5f);
    }
    Destroy(object);
}

SCENE_TYPE(GlassSticker)
} // namespace Yumvale::DodozedAzer
