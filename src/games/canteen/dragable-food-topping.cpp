/*
 * Carries food by finger or tap, builds stacks of it and feeds them to the animal. A dropped piece
 * is handed to the food below, whose Stack makes the picture a child and destroys the upper
 * component, so that one component answers for the whole tower. layerPos is the shared measure of
 * its height: Stack and PutOnTop raise it, while pouring, the umbrella and the limit in HasRoom go
 * by it.
 */
#include "games/canteen/dragable-food-topping.h"

#include "games/canteen/animal.h"
#include "games/canteen/food-decoration-controller.h"
#include "games/canteen/sounds.h"
#include "stage/pointer.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/patience.h"
#include "toolkit/hints/shown-way.h"
#include "toolkit/looks/looks.h"

namespace Yumvale::AnimalCanteen
{
// ---- Carried ----

void DragableFoodTopping::Taken()
{
    animal = FindAny<Animal>();
    // True only with an animal at hand, so WantedAt can follow the reference without a check of
    // its own.
    mayBeFed = animal && !animal->IsBusy() && (isAskedFor || Held::WantedAt());
}

void DragableFoodTopping::Dragged()
{
    Held::Dragged();
    constexpr float near = 2;
    if (isHeld && animal)
        animal->guest->OpenMouth(isMainFood ||
                                 glm::distance(object.Position(), animal->guest->mouth->Position()) < near);
}

void DragableFoodTopping::Finished()
{
    if (animal)
        animal->guest->OpenMouth(false);
}

bool DragableFoodTopping::Used()
{
    if (glm::distance(object.LocalPosition(), *home) < 0.2f) // only tapped, but a high tower reaches to the eater
        return false;
    // FoodBelow can find the carried pudding itself, so the pudding goes on to the hits further
    // down. For a piece over the food the answer is final, even when the tower has no room.
    if (Ref<DragableFoodTopping> food = Table()->FoodBelow(object); food && !isMainFood)
        return food->Takes(*this); // a full tower hides the eater
    for (Vec3 place : {object.Position(), Pointer::World()})
        for (const Hit& hit : HitsAt(place))
            if (IsTakenBy(hit.Owner()))
                return true;
    return false;
}

bool DragableFoodTopping::Takes(DragableFoodTopping& piece)
{
    if (!HasRoom())
        return false;
    Stack(piece);
    return true;
}

bool DragableFoodTopping::IsTakenBy(Object& thing)
{
    Ref<DragableFoodTopping> below = thing.Get<DragableFoodTopping>();
    if (below && !below->IsAway() && below->Takes(*this)) // else it may be falling, and take the pudding along
        return true;
    Ref<Animal> eater = thing.Get<Animal>();
    if (!eater || eater->IsBusy())
        return false;
    eater->Eat(this);
    return true;
}

// The food itself at once only when the hand would lead it there: else more may still be put on it.
std::optional<Vec2> DragableFoodTopping::WantedAt() const
{
    if (isMainFood)
        return mayBeFed ? Common::MiddleInView(*animal->guest->mouth) : std::nullopt;
    Ref<DragableFoodTopping> food = Table()->MainFood();
    return food && food->HasRoom() ? Common::MiddleInView(food->object) : std::nullopt;
}

bool DragableFoodTopping::HasRoom() const
{
    constexpr float highest = 3; // in the view
    // Looks at the top before the new piece is added: at 2.9 there is still room, and a piece of
    // 0.2 may then end above the limit.
    return !IsFalling() && Top().y < highest;
}

void DragableFoodTopping::Unwanted()
{
    Held::Unwanted();
    bool getsMore = Common::ShownWay::IsMeantAt(Pointer::World());
    if (!isMainFood || getsMore || !(IsDecorated() || Held::WantedAt()))
        return;
    Common::GoesWell();
    GoUnlessMoreFollows();
}

// Who taps the food amid all the bottles may not have meant it: then the next touch comes soon. And the mouth may be
// full.
Routine DragableFoodTopping::GoUnlessMoreFollows()
{
    constexpr float pause = 0.9f;
    // rested holds the rest time seen in the frame before. It grows while no finger comes, so a
    // smaller value means a new touch, and the food stays. After 0.9 seconds it goes, or later if
    // the animal is still busy.
    for (float rested = 0; rested < pause || (animal && animal->IsBusy()); rested = Pointer::RestedFor())
    {
        co_await NextFrame();
        if (Pointer::RestedFor() < rested)
            co_return;
    }
    // Set just around SendOff, for Taken to read: it lets the food be fed although Held::WantedAt
    // names no place.
    isAskedFor = true;
    SendOff();
    isAskedFor = false;
}

void DragableFoodTopping::Missed()
{
    constexpr float hop = 1;
    if (!isMainFood)
        return Held::Missed();
    object.JumpLocalTo(*home, hop, 0.5f).Then([this] { PutDown(); });
}

// ---- Stacked ----

void DragableFoodTopping::Stack(DragableFoodTopping& piece)
{
    piece.PutDown();
    piece.Get<Collider>()->SwitchOff();
    // A piece with stackDis 0.2 that carries 0.4 itself, laid on bare food, sits at 0.2 and leaves
    // layerPos at 0.6.
    Lay(piece.object, piece.stackDis);
    layerPos += piece.layerPos;
    topSize = piece.topSize;
    // Null when the piece is bare: the next pour then starts a new layer on it instead of growing
    // the one that is now covered.
    topLayer = piece.topLayer;
    topNumber = piece.topNumber;
    Table()->HasStacked(piece.isMainFood);
    isMainFood |= piece.isMainFood;
    if (piece.umbrella)
        umbrella = piece.umbrella;
    RaiseUmbrella();
    // Destroys the component alone, while its object stays as part of this tower. What is taken
    // over from the piece has to be read before.
    Destroy(Ref<Component>(piece));
    UpdateColliderSize();
    Ripple();
    PlayCommonSoundSpecific(Clip::Stacked);
}

void DragableFoodTopping::Lay(Object& piece, float height)
{
    layerPos += height;
    piece.SetParent(object);
    piece.SetLocalPosition(Vec2(0, layerPos));
}

void DragableFoodTopping::PutOnTop(Object& newUmbrella, const std::vector<Ref<Object>>& hanging)
{
    constexpr float thick = 0.2f;
    // The piece collected last hangs lowest, so it is laid first. Three pieces on bare food lie at
    // 0.2, 0.4 and 0.6, and the umbrella stands at 0.8.
    for (auto piece = hanging.rbegin(); piece != hanging.rend(); ++piece)
        Lay(**piece, thick);
    umbrella = &newUmbrella;
    RaiseUmbrella();
    UpdateColliderSize();
    Ripple();
    Table()->HasStacked(false);
    PlayCommonSoundSpecific(Clip::Stacked);
}

void DragableFoodTopping::RaiseUmbrella()
{
    constexpr float stick = 0.2f; // of it stands in what lies on top
    if (!umbrella)
        return;
    umbrella->SetParent(object);
    umbrella->SetLocalPosition(Vec2(0, layerPos + stick));
}

void DragableFoodTopping::TakeOffUmbrella()
{
    if (umbrella)
        umbrella->SetParent({});
    // The field is emptied at once, so a second call finds nothing while the umbrella still
    // shrinks.
    if (Ref<Object> leaves = std::exchange(umbrella, nullptr))
        leaves->ScaleTo(0, 0.2f).Then([leaves] { Destroy(leaves); });
}

void DragableFoodTopping::UpdateColliderSize()
{
    Area bounds = Common::BoundsOf(object);
    Ref<BoxCollider> box = Get<BoxCollider>();
    // The bounds are measured in the world, the box in the object's own units: at scale 0.5 a
    // width of 2 needs a box of 4.
    float scale = object.WorldScale().x;
    box->size = Vec2(bounds.width, bounds.height) / scale;
    box->offset = (bounds.Centre() - Vec2(object.Position())) / scale;
}

// From the top down.
void DragableFoodTopping::Ripple()
{
    std::vector<Ref<Object>> pieces = object.Children();
    // Four pieces wait 0.375, 0.25, 0.125 and 0 seconds. A piece may be gone by then, hence the
    // check before the punch.
    for (size_t i = 0; i < pieces.size(); ++i)
        After(0.5f * float(pieces.size() - 1 - i) / float(pieces.size()),
              [piece = pieces[i]]
              {
                  if (piece)
                      piece->PunchScale({0.2f, 0.2f, 0}, 0.4f, 2);
              });
}

void DragableFoodTopping::Pour(const Template<Common::Grains>& layer, int toppingNumber, Color color)
{
    // More of the same kind grows the layer, and on the main food that is reported. The pour that
    // starts a new layer raises no event.
    if (topLayer && topNumber == toppingNumber)
    {
        topLayer->Grow(color);
        if (isMainFood)
            Table()->toppingDrope(toppingNumber);
        return;
    }
    topLayer = Create(layer, Top(), object);
    topLayer->object.SetScale(topSize);
    topLayer->Grow(color);
    topNumber = toppingNumber;
}

Ref<FoodDecorationController> DragableFoodTopping::Table() const
{
    return object.GetInParents<FoodDecorationController>();
}

SCENE_TYPE(DragableFoodTopping)
} // namespace Yumvale::AnimalCanteen
