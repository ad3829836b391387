/*
 * Stacks the sandwich on the plate, then hands it over to be eaten. The bottom slice comes first,
 * falling food adds layers by touch, and a closing slice ends it. Each layer goes through Lay,
 * which fills items from the bottom and moves index on.
 */
#include "games/sandwich/sandwich-plate.h"

#include "stage/drawing.h"

namespace Yumvale::Sandwich
{
void SandwichPlate::SetSprite(Sprite sp)
{
    sliceSprite = sp;
    Lay(sp);
}

void SandwichPlate::Close(Sprite slice)
{
    isComplete = true;
    Lay(slice);
}

void SandwichPlate::Touched(const Contact& contact)
{
    if (isComplete || contact.object.tag != "Plate")
        return;
    Catch(contact.object);
    // With ten places, the eighth layer brings the closing slice, which becomes the ninth.
    if (!isComplete && index == int(items.size()) - 2)
        Close(sliceSprite);
}

void SandwichPlate::Catch(Object& food)
{
    Sprite sprite = food.Get<Picture>()->sprite;
    food.Hide();
    if (sprite.Name().find("yucky") != std::string::npos)
    {
        IsYucky = true;
        auto guest = object.GetInParents<Common::Guest>();
        guest->who->Play("EatingDisgustHold");
        guest->Say(Voice::Dislikes);
    }
    else
    {
        PlayCommonSound(Clip::Caught);
        catches.Climb();
    }
    // Set before Lay, which looks at it to switch the collider off.
    isComplete = sprite.Name().find("bread") != std::string::npos;
    Lay(sprite);
    auto coll = Get<BoxCollider>();
    // The offset grows by half as much as the size, so with 0.2 and 0.1 the lower edge stays and
    // only the top rises.
    coll->size.y += yColl;
    coll->offset.y += yCollOffset;
}

void SandwichPlate::Lay(Sprite sprite)
{
    if (isComplete)
        Get<Collider>()->SwitchOff(); // what still falls would stay hanging there
    Ref<Picture> layer = items.at(size_t(index++));
    layer->sprite = sprite;
    layer->SwitchOn();
}

void SandwichPlate::FinalSandwich(Ref<Object> t)
{
    object.SetParent(t);
    object.SetLocalPosition(Vec3(0));
    object.SetAngles(Vec3(0));
    object.SetScale(1);
    Destroy(Ref<Component>(Get<Body>()));
    mover->Get<Collider>()->SwitchOn();
}

SCENE_TYPE(SandwichPlateMover)
SCENE_TYPE(SandwichPlate)
} // namespace Yumvale::Sandwich
