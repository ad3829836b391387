// The tongs: they take a portion of noodles out of the pot and drop it into the bowl.
#include "games/ramen/noodle-portions.h"
#include "games/ramen/tool.h"
#include "stage/animation.h"

namespace Yumvale::Ramen
{
// Carries noodles from the pot to the bowl. Fill and Empty look for a pot or bowl under the tongs,
// start the matching routine and answer without waiting for it to end. The routines change isFull:
// TakeFrom sets it, DropInto clears it.
class TongsColliderHandler : public Tool
{
private:
    Ref<Animation> animator;
    Ref<Picture> ghostPickedNoodle; // between the tips
    Ref<Object> waterDroplet;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;

    void Created() override { waterDroplet->Hide(); }
    bool Fill() override;
    bool Empty() override;
    Ref<Collider> Source() const override { return ColliderOf<NoodleBoilerPot>(); }
    Ref<Collider> Goal() const override { return ColliderOf<NoodleCollectorBowl>(); }
    Routine TakeFrom(Ref<NoodleBoilerPot> pot);
    Routine DropInto(Ref<NoodleCollectorBowl> bowl);

    LOCAL_SCENE(TongsColliderHandler, FROM(Tool), FIELDS(animator, ghostPickedNoodle, waterDroplet, selectedNoodleBase))
};

bool TongsColliderHandler::Fill()
{
    auto pot = Over<NoodleBoilerPot>();
    if (pot)
        TakeFrom(pot);
    return bool(pot);
}

Routine TongsColliderHandler::TakeFrom(Ref<NoodleBoilerPot> pot)
{
    constexpr int behindRim = 39;
    co_await object.MoveTo(fillingPlace, 0.25f);
    DrawAmong(behindRim);
    // When the pot gives nothing, the tongs stay empty and still go home, although Fill has
    // already answered true.
    if (pot->TryPickNoodle())
    {
        isFull = true;
        animator->Play("Tongs_Hold");
        Tint(*ghostPickedNoodle, selectedNoodleBase);
        // Cleared after the tint, so that the fade starts from nothing whatever alpha the tint
        // leaves.
        ghostPickedNoodle->color.a = 0;
        ghostPickedNoodle->object.Show();
        ghostPickedNoodle->FadeTo(1, 0.5f).Ease(Ease::InOutSine);
        waterDroplet->Show();
    }
    GoHome(0.75f);
}

bool TongsColliderHandler::Empty()
{
    auto bowl = Over<NoodleCollectorBowl>();
    if (bowl)
        DropInto(bowl);
    return bool(bowl);
}

Routine TongsColliderHandler::DropInto(Ref<NoodleCollectorBowl> bowl)
{
    // Cleared before the move, so the tongs already count as empty while they still show their
    // noodles on the way.
    isFull = false;
    co_await object.MoveTo(emptyingPlace, 0.75f).Ease(Ease::InOutSine);
    // No wait lies between hiding this picture and DropNoodle, so the handover happens in one
    // step.
    ghostPickedNoodle->object.Hide();
    waterDroplet->Hide();
    animator->Play("Tongs_Open");
    bowl->DropNoodle();
    // For a moment the noodles hang between the arms of the tongs.
    DrawAsBefore();
    bowl->ChangeHangingNoodleSortingOrderToBetweenTongLayer();
    co_await Seconds(0.3f);
    bowl->ChangeHangingNoodleSortingOrderToDefault();
    // Once the bowl takes no more, this routine doesn't send the tongs home.
    if (bowl->CanDropMoreNoddles())
        GoHome(0.75f);
}
} // namespace Yumvale::Ramen
