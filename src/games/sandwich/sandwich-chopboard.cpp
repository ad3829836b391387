#include "games/sandwich/sandwich-chopboard.h"

#include "games/sandwich/sandwich-assets.h"

namespace Yumvale::Sandwich
{
void SandwichBowl::SliceIemsShow(Sprite sp)
{
    if (itemIndex >= items.size())
        return;
    Ref<Picture> place = items[itemIndex++];
    Vec3 scale = place->object.Scale();
    place->sprite = sp;
    place->SwitchOn();
    place->object.SetScale(0.4f * scale);
    place->object.ScaleTo(scale, 0.1f);
}

void SandwichChopboard::SliceShow(Sprite sp)
{
    Ref<Picture> slice = srChilds.at(sliceIndex++);
    Object& place = slice->object;
    Vec3 end = place.LocalPosition(), scale = place.Scale();
    slice->sprite = sp;
    slice->SwitchOn();
    place.SetLocalPosition(Vec3(0.4f, end.y, 0));
    place.SetScale(0.5f * scale);
    Sequence(place).Add(place.ScaleTo(scale, 0.2f)).Add(place.MoveLocalTo(end, 0.1f));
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
        slice->object.SetLocalPosition(place);
        bowl->SliceIemsShow(slice->sprite);
    }
    co_await Seconds(0.4f);
    sliceIndex = 0;
    object.TurnTo(Vec3(1), 0.5f);
    object.MoveLocalTo(defLocalPos, 0.5f);
}

SCENE_TYPE(SandwichBowl)
SCENE_TYPE(SandwichChopboard)
} // namespace Yumvale::Sandwich
