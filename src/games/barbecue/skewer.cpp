/*
 * Takes a skewer from the holder to the stand, onto the grill and through its turning. A dropped
 * stick gives its picture to a free place and is destroyed; from then on that place is the skewer.
 * Used lays it on the grill with its collider off, LetTurn makes it touchable again, and the next
 * release turns it and roasts its foods.
 */
#include "games/barbecue/skewer.h"

#include "games/barbecue/sounds.h"
#include "toolkit/fingers/found-at.h"

using Common::DroppedNear;

namespace Yumvale::BBQ
{
void SkewDragDrop::Taken() { PlayCommonSoundSpecific(Clip::Tap); }

bool SkewDragDrop::Used()
{
    Ref<FoodSkewDragDrop> place = DroppedNear<FoodSkewDragDrop>(object, &FoodSkewDragDrop::IsFree);
    if (!place)
        return false;
    place->TakeStick(Get<Picture>()->sprite);
    Destroy(object);
    return true;
}

void FoodSkewDragDrop::TakeStick(Sprite stick)
{
    hasStick = true;
    Get<Picture>()->sprite = stick;
    PlayCommonSoundSpecific(Clip::DragRight);
    object.PunchScale({0.06f, 0.06f, 0}, 0.3f);
}

// ---- On the grill ----

void FoodSkewDragDrop::Pressed()
{
    if (isTapable)
        return;
    Carried::Pressed();
    if (!canBeCarried && !object.IsMoving())
        object.PunchScale({0.06f, -0.06f, 0}, 0.4f); // it has its place
}

// The flag is read and cleared in one go, so a release turns the skewer once for each LetTurn.
// Without the flag the release belongs to carrying.
void FoodSkewDragDrop::Released() { std::exchange(isTapable, false) ? Turn() : Carried::Released(); }

std::optional<Vec2> FoodSkewDragDrop::WantedAt() const { return Common::PlaceOfNearest<GrillPlace>(object.Position()); }

void FoodSkewDragDrop::Taken() { PlayCommonSoundSpecific(Clip::Tap); }

// Over a skewer that lies there already, too: it comes to lie beside that.
bool FoodSkewDragDrop::Used()
{
    constexpr float near = 3;
    Ref<GrillPlace> place = Common::NearestOf(FindAll<GrillPlace>(), object.Position());
    // The nearest place counts up to a distance of 3: a drop at 2.9 is taken, one at 3.1 is
    // refused.
    if (!place || glm::distance(Vec2(place->object.Position()), Vec2(object.Position())) > near)
        return false;
    isOnGrill = true;
    // RestOn puts the skewer on the middle of the parent, so the position of the place itself has
    // to be set after it.
    RestOn(place->object.Parent());
    object.SetPosition(Vec2(place->object.Position()));
    place->object.Hide();
    PlayCommonSoundSpecific(Clip::DragRight);
    return true;
}

void FoodSkewDragDrop::RestOn(Ref<Object> place, float angle)
{
    object.CompleteTweens();
    PutDown();
    canBeCarried = isTapable = false;
    Get<Collider>()->SwitchOff(); // a finger means what lies under it
    object.SetParent(place);
    object.SetPosition(Vec2(place->Position()));
    object.SetScale(1); // as large as the place is
    object.SetAngles({0, 0, angle});
}

void FoodSkewDragDrop::LetTurn()
{
    isTapable = true;
    Get<Collider>()->SwitchOn();
}

float FoodSkewDragDrop::Oil() const
{
    float all = 0;
    // A sum, not a mean: foods with 0.5, 0 and 1 give 1.5, and a skewer without food gives 0.
    for (const Ref<SkewFood>& food : Foods())
        all += food->Oil();
    return all;
}

void FoodSkewDragDrop::Turn()
{
    isTurned = true;
    Get<Collider>()->SwitchOff();
    PlayCommonSoundSpecific(Clip::Turned, true);
    // At 90 degrees the skewer is seen edge-on, so ShowOtherSide can change the pictures
    // unnoticed. It then jumps to -90 and turns on to 0, which ends with the pictures the right
    // way round instead of mirrored.
    object.TurnTo({0, 90, 0}, 0.2f).Ease(Ease::Linear).Then([this] { ShowOtherSide(); });
}

void FoodSkewDragDrop::ShowOtherSide()
{
    for (const Ref<SkewFood>& food : Foods())
        food->SpriteRoast();
    object.SetAngles({0, -90, 0});
    object.TurnTo({0, 0, 0}, 0.2f).Ease(Ease::Linear);
}

SCENE_TYPE(FoodSkewDragDrop)
SCENE_TYPE(GrillPlace)
SCENE_TYPE(SkewDragDrop)
} // namespace Yumvale::BBQ
