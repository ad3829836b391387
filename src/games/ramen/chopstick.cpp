// The chopsticks carry the noodles from the bowl to the customer's mouth.
#include "games/ramen/eating.h"
#include "games/ramen/tool.h"

namespace Yumvale::Ramen
{
// Carries noodles in one of two ways, set by dragChopstickToBowlToCollectNoodle. With it off, Fill
// and PickFrom glide to the bowl and take a portion; with it on, Dragged fills them on contact.
// Both ways end in Empty and Feed.
class Chopstick : public Tool
{
public:
    // Changes whether they can be carried; no collider is touched here, despite the name.
    void CanTurnOnCollider(bool state) { canBeCarried = state; } // after a bite

private:
    // Whether the noodles hang on them as soon as they touch the bowl, and are eaten where they are let go.
    bool dragChopstickToBowlToCollectNoodle = false;
    Ref<Picture> hangingNoodles;
    Ref<NoodleBaseElementVariableSO> selectedNoodleBase;

    void FirstFrame() override { Tint(*hangingNoodles, selectedNoodleBase); }
    void Dragged() override;
    bool Fill() override;
    bool Empty() override;
    Ref<Collider> Source() const override { return ColliderOf<NoodlePickerFormBowl>(); }
    Ref<Collider> Goal() const override { return ColliderOf<CharacterEatingRamen>(); }
    Routine PickFrom(Ref<NoodlePickerFormBowl> bowl);
    Routine Feed(Ref<CharacterEatingRamen> customer);
    void ShowNoodles(float seconds);

    LOCAL_SCENE(Chopstick, FROM(Tool), FIELDS(dragChopstickToBowlToCollectNoodle, hangingNoodles, selectedNoodleBase),
                CALLS(CanTurnOnCollider))
};

void Chopstick::Dragged()
{
    Tool::Dragged();
    // isFull stops further drags over the bowl from starting the fade again.
    if (!dragChopstickToBowlToCollectNoodle || isFull || !Over<NoodlePickerFormBowl>())
        return;
    isFull = true;
    // ShowNoodles grows this parent to 1, so it needs a small size to start from.
    hangingNoodles->object.Parent()->SetScale(0.3f);
    ShowNoodles(1);
}

bool Chopstick::Fill()
{
    auto bowl = Over<NoodlePickerFormBowl>();
    if (!bowl || bowl->IsEmpty())
        return false;
    // Not awaited: Fill answers true while the move to the bowl is still to be finished.
    PickFrom(bowl);
    return true;
}

Routine Chopstick::PickFrom(Ref<NoodlePickerFormBowl> bowl)
{
    co_await object.MoveTo(fillingPlace, 0.3f);
    DrawAsBefore(); // behind the rim
    isFull = true;
    // The mouth is looked up at each pick, so a customer must already be in the scene. Feed moves
    // to this place later.
    emptyingPlace = FindAny<CharacterEatingRamen>()->MouthPivot()->Position();
    ShowNoodles(0.5f);
    // Only this way of filling calls PickNoodle; Dragged shows the noodles without taking any from
    // the bowl.
    bowl->PickNoodle();
    GoHome(1);
}

bool Chopstick::Empty()
{
    auto customer = Over<CharacterEatingRamen>();
    if (customer)
        Feed(customer);
    return bool(customer);
}

Routine Chopstick::Feed(Ref<CharacterEatingRamen> customer)
{
    // In the drag mode they feed from where they were let go, and PickFrom has not set
    // emptyingPlace.
    if (!dragChopstickToBowlToCollectNoodle)
        co_await object.MoveTo(emptyingPlace, 0.3f);
    customer->Eat();
    isFull = false;
    // The noodles stay in sight for 0.2 seconds after the bite begins, though isFull is already
    // false.
    co_await RealSeconds(0.2f);
    hangingNoodles->object.Hide();
    if (dragChopstickToBowlToCollectNoodle)
        LetTouch();
    else
        GoHome();
}

void Chopstick::ShowNoodles(float seconds)
{
    // Made transparent before being shown, so that they fade in and don't flash up at full
    // strength.
    hangingNoodles->color.a = 0;
    hangingNoodles->object.Show();
    hangingNoodles->FadeTo(1, seconds);
    hangingNoodles->object.Parent()->ScaleTo(1, seconds);
}
} // namespace Yumvale::Ramen
