/*
 * Lets foods come to the board, shows their slices in its places as they are cut, and brings these
 * to the bowl one by one. sliceIndex counts the places used and starts anew in SliceToBowl, which
 * must therefore run before the next food is sliced.
 */
#include "games/sandwich/sandwich-chopboard.h"

#include "games/sandwich/sandwich-assets.h"

namespace Yumvale::Sandwich
{
static void PopUp(Picture& slice, Sprite sp)
{
    Vec3 scale = slice.object.Scale();
    slice.sprite = std::move(sp);
    slice.SwitchOn();
    slice.object.SetScale(0.4f * scale);
    slice.object.ScaleTo(scale, 0.2f);
}

void SandwichBowl::SliceIemsShow(Sprite sp)
{
    if (itemIndex < items.size())
        PopUp(*items[itemIndex++], std::move(sp));
}

Routine SandwichChopboard::Take(Ref<Object> food, Vec2 place, float lift)
{
    PlayCommonSound(Clip::Move);
    food->SetParent(object); // which may still be coming back from the bowl
    food->SetAngles(Vec3(0));
    co_await food->MoveLocalYTo(food->LocalPosition().y + 2, lift);
    // Not awaited: it grows during the first half of the move, which takes 1 second.
    food->ScaleTo(1, 0.5f);
    co_await food->MoveLocalTo(Vec3(place, 0), 1).Ease(Ease::Linear);
}

void SandwichChopboard::SliceShow(Sprite sp)
{
    Picture& slice = *srChilds.at(sliceIndex++);
    PopUp(slice, std::move(sp));
    // Read before the slice is put at the knife, as this is where it glides back to.
    Vec3 place = slice.object.LocalPosition();
    slice.object.SetLocalPosition(Vec2(0.6f, place.y)); // where the knife is
    slice.object.MoveLocalTo(place, 0.2f);
}

Routine SandwichChopboard::SliceToBowl(Ref<SandwichBowl> bowl)
{
    object.TurnTo({65, 0, 20}, 0.5f); // seen from its edge, it hides nobody's face
    co_await object.MoveTo(bowl->object.Position() + Vec3(2.9f, 0.9f, 0), 0.5f);
    co_await Seconds(0.2f);
    for (const Ref<Picture>& slice : srChilds)
    {
        PlayCommonSound(Clip::SliceInBowl);
        Vec3 place = slice->object.LocalPosition();
        co_await slice->object.MoveTo(bowl->object.Position() + Vec3(0, 0.5f, 0), 0.2f);
        slice->SwitchOff();
        // Back to its place while hidden, since SliceShow reads it from there for the next food.
        slice->object.SetLocalPosition(place);
        bowl->SliceIemsShow(slice->sprite);
    }
    co_await Seconds(0.4f);
    sliceIndex = 0;
    object.TurnTo(Vec3(1), 0.5f);
    // Not awaited, so the routine ends while the board is still on its way back.
    object.MoveLocalTo(defLocalPos, 0.5f);
}

SCENE_TYPE(SandwichBowl)
SCENE_TYPE(SandwichChopboard)
} // namespace Yumvale::Sandwich
