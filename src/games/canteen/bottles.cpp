/*
 * Bottles that aim for the pudding, pour grains onto the food they are shaken over, and run dry.
 * WantedAt gives the place to go to, Poured hands the layer to the food and counts, and Emptied
 * lets a derived bottle fade what can be seen in it.
 */
#include "games/canteen/bottles.h"

#include "games/canteen/food-decoration-controller.h"
#include "stage/animation.h"

namespace Yumvale::AnimalCanteen
{
std::optional<Vec2> DraggableRotatable2DObject::WantedAt() const
{
    Ref<DragableFoodTopping> food = FindAny<FoodDecorationController>()->MainFood();
    return food && !isEmpty ? Common::MiddleInView(food->object) : std::nullopt;
}

bool DraggableRotatable2DObject::Poured(Object& onto, Vec2 at)
{
    Ref<DragableFoodTopping> food = onto.Get<DragableFoodTopping>();
    if (!food || isEmpty)
        return false;
    food->Pour(souceOnTopping, toppingNumber, Contents());
    Create(souceDropParticle, Vec3(at.x, food->Top().y + 0.2f, 0)).color = Lerp(Color(), Contents(), 0.7f);
    // Counts before it compares: with mostDrops at 20, the twenty-first pour still lands and then
    // empties the bottle.
    isEmpty = ++totalDrop > mostDrops;
    if (isEmpty)
        Emptied();
    return true;
}

// Each kind is worth a star once: what a tap has poured makes way for another one, too, and takes no more taps.
void DraggableRotatable2DObject::Forgotten()
{
    if (totalDrop == 0)
        return GoHome();
    Missed();
    Get<Collider>()->SwitchOff();
}

void DraggableRotatableSaltbtl::Frame()
{
    // Upright gives 0, on its side 0.5, upside down 1; with room at 0.42 the content shifts by 0,
    // 0.21 or 0.42.
    float turned = (1 - std::cos(object.WorldAngle() / degrees)) / 2;
    showSalt->object.Parent()->SetLocalPosition(Vec2(0, room * turned));
}

void DraggableRotatableSaltbtl::Emptied() { showSalt->FadeTo(0, 1); }

void DragableRotableTopingBtl::Dragged()
{
    DraggableRotatableSaltbtl::Dragged();
    objAnimator->Play(isHeld && stream->IsPlaying() ? "Pour" : "Rest");
}

SCENE_TYPE(DraggableRotatable2DObject)
SCENE_TYPE(DraggableRotatableSaltbtl)
SCENE_TYPE(DragableRotableTopingBtl)
} // namespace Yumvale::AnimalCanteen
