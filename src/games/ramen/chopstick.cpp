#include "games/ramen/chopstick.h"

#include "games/ramen/eating.h"

namespace Yumvale::Ramen
{
void Chopstick::Dragged()
{
    Tool::Dragged();
    if (!dragChopstickToBowlToCollectNoodle || isFull || !Over<NoodlePickerFormBowl>())
        return;
    isFull = true;
    hangingNoodles->object.Parent()->SetScale(0.3f);
    ShowNoodles(1);
}

bool Chopstick::Fill()
{
    auto bowl = Over<NoodlePickerFormBowl>();
    if (!bowl || bowl->IsEmpty())
        return false;
    PickFrom(bowl);
    return true;
}

Routine Chopstick::PickFrom(Ref<NoodlePickerFormBowl> bowl)
{
    co_await object.MoveTo(fillingPlace, 0.3f);
    DrawAsBefore(); // behind the rim
    isFull = true;
    ShowNoodles(0.5f);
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
    if (!dragChopstickToBowlToCollectNoodle)
        co_await object.MoveTo(customer->MouthPivot()->Position(), 0.3f);
    customer->Eat();
    isFull = false;
    co_await RealSeconds(0.2f);
    hangingNoodles->object.Hide();
    if (dragChopstickToBowlToCollectNoodle)
        LetTouch();
    else
        GoHome();
}

void Chopstick::ShowNoodles(float seconds)
{
    hangingNoodles->color.a = 0;
    hangingNoodles->object.Show();
    hangingNoodles->FadeTo(1, seconds);
    hangingNoodles->object.Parent()->ScaleTo(1, seconds);
}

SCENE_TYPE(Chopstick)
} // namespace Yumvale::Ramen
