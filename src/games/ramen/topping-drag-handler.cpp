// Carries a topping from the list to the bowl.
#include "games/ramen/ghost.h"
#include "games/ramen/topping-into-bowl.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Ramen
{
class ToppingDragHandler : public Ghost
{
    Ref<ToppingElementVariableSO> selectedTopping;
    Ref<Vector3VariableSO> toppingPosition; // where the bowl lays it

    Vec3 originalScale{1}; // away from the bowl
    bool overBowl = false;
    Tween scaleTween;

    Sprite Chosen() override { return Keep(selectedTopping); }
    std::optional<Vec2> WantedAt() const override { return PlaceOfNearest<ToppingIntoBowl>(root->Position()); }
    void Taken() override;
    void Dragged() override;
    bool Dropped() override;
    void TellPlace() { toppingPosition->value = Vec3(Vec2(root->Position()), 0); }

    LOCAL_SCENE(ToppingDragHandler, FROM(Ghost), FIELDS(selectedTopping, toppingPosition))
};

void ToppingDragHandler::Taken()
{
    overBowl = false;
    originalScale = root->Scale();
    TweenValue(this, Vec3(offset, 0), Vec3(0), 0.5f, [this](Vec3 now) { offset = now; }); // it comes under the finger
}

void ToppingDragHandler::Dragged()
{
    Ghost::Dragged();
    TellPlace();
    auto bowl = FoundAt<ToppingIntoBowl>(Pointer::World());
    if (bool(bowl) == overBowl)
        return;
    overBowl = bool(bowl);
    scaleTween.Stop();
    scaleTween = root->ScaleTo(bowl ? bowl->object.WorldScale() * 0.9f : originalScale, 0.2f);
}

bool ToppingDragHandler::Dropped()
{
    TellPlace(); // others may be on their way, too
    return overBowl && Ghost::Dropped();
}
} // namespace Yumvale::Ramen
