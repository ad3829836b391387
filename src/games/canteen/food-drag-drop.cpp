/*
 * Lets the paper umbrella gather pieces of food and then be eaten from, or crown the pudding.
 * pieces holds what hangs from it, the first one collected on top; while it is empty the umbrella
 * rests tilted, otherwise upright with its home raised. Collect, Feed and a miss end in
 * ReturnToDefaultPosition, which works out box, angle and home from the count of pieces, while
 * Crown hands the umbrella over to the food.
 */
#include "games/canteen/food-drag-drop.h"

#include "games/canteen/animal.h"
#include "games/canteen/food-decoration-controller.h"
#include "games/canteen/sounds.h"
#include "stage/pointer.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/looks/looks.h"

namespace Yumvale::AnimalCanteen
{
void FoodDragDrop::FirstFrame()
{
    // Both are measured while nothing hangs below, and ReturnToDefaultPosition reckons from them
    // each time, so that repeated trips do not add up.
    ground = object.LocalPosition();
    roof = Get<BoxCollider>()->size.y;
    object.SetAngle(lies);
}

void FoodDragDrop::Taken()
{
    object.TurnTo({0, 0, 0}, 0.2f);
    isOffered =
        std::any_of(pieces.begin(), pieces.end(),
                    [](const Ref<Object>& piece) { return Common::BoundsOf(*piece).Contains(Pointer::World()); });
}

void FoodDragDrop::Dragged()
{
    Held::Dragged();
    constexpr float near = 2;
    if (Ref<Animal> animal = FindAny<Animal>(); animal && isHeld && !pieces.empty())
        animal->guest->OpenMouth(glm::distance(object.Position(), animal->guest->mouth->Position()) < near);
}

std::optional<Vec2> FoodDragDrop::WantedAt() const
{
    if (auto food = Common::PlaceOfNearest(object.Position(), &DragableFoodTopping::TakesUmbrella);
        food && pieces.empty())
        return food;
    auto next = Common::PlaceOfNearest(object.Position(), &DragableFoodTopping::IsPiece);
    if (pieces.empty() || (next && !isOffered && int(pieces.size()) < most))
        return next;
    Ref<Animal> animal = FindAny<Animal>();
    return animal && !animal->IsBusy() ? Common::MiddleInView(*animal->guest->mouth) : std::nullopt;
}

bool FoodDragDrop::Used()
{
    // A loaded umbrella tries the animal first, then the pudding, then another piece; an empty one
    // passes the animal by.
    auto animal = Common::DroppedOn<Animal>(object);
    if (animal && !animal->IsBusy() && !pieces.empty())
    {
        Feed(animal);
        return true;
    }
    if (auto food = FindAny<FoodDecorationController>()->FoodBelow(object); food && food->TakesUmbrella())
    {
        Crown(*food);
        return true;
    }
    auto piece = Common::DroppedOn<DragableFoodTopping>(object);
    if (!piece || !piece->IsPiece() || int(pieces.size()) == most)
        return false;
    Collect(*piece);
    return true;
}

void FoodDragDrop::Crown(DragableFoodTopping& food)
{
    constexpr float leans = -8; // degrees
    PutDown();
    Get<Collider>()->SwitchOff();
    object.TurnTo({0, 0, leans}, 0.2f);
    food.PutOnTop(object, pieces);
    // The object stays on the food as its umbrella. Only this component goes, and with it the
    // carrying.
    Destroy(Ref<Component>(*this)); // another one grows in its place
}

void FoodDragDrop::Collect(DragableFoodTopping& piece)
{
    // Moved before the new piece is hung on, so that those already there rise above it. For the
    // third piece the umbrella stands 3 * 0.36 = 1.08 over its top.
    object.SetPosition(piece.Top() + Vec3(0, stackOffset * float(pieces.size() + 1), 0));
    piece.Get<Collider>()->SwitchOff();
    piece.object.SetParent(object);
    piece.object.SetChildIndex(0); // behind those above it
    pieces.push_back(piece.object);
    Destroy(Ref<Component>(piece)); // another one grows in its place
    PlayCommonSoundSpecific(Clip::Stacked);
    ReturnToDefaultPosition();
}

Routine FoodDragDrop::Feed(Ref<Animal> animal)
{
    // pieces is emptied before the wait, so the umbrella goes home as a bare one when the animal
    // has finished.
    co_await animal->EatFrom(object, std::exchange(pieces, {}));
    ReturnToDefaultPosition();
}

void FoodDragDrop::ReturnToDefaultPosition()
{
    float hanging = stackOffset * float(pieces.size());
    Ref<BoxCollider> box = Get<BoxCollider>();
    // Keeps the upper edge in place while the box grows downwards. With roof at 1, a second piece
    // takes the height from 1.36 to 1.72 and the middle down by 0.18. This needs the old height,
    // so the size is set afterwards.
    box->offset.y -= (roof + hanging - box->size.y) / 2;
    box->size.y = roof + hanging;
    object.TurnTo({0, 0, pieces.empty() ? lies : 0}, 0.5f);
    home = ground + Vec3(0, hanging, 0);
    GoHome();
}

SCENE_TYPE(FoodDragDrop)
} // namespace Yumvale::AnimalCanteen
