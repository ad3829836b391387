/*
 * Lets the customer roll to the fridge and back, and run after food within runs. While runs is
 * empty, a press goes to Guest, and a drag or release does nothing. Otherwise a drag moves it with
 * the finger, and a tap sends it to the end of the way that is shown, if there is one.
 */
#include "games/sandwich/sandwich-character.h"

#include "games/sandwich/sandwich-assets.h"
#include "games/sandwich/sandwich-fridge.h"
#include "stage/drawing.h"
#include "stage/pointer.h"
#include "toolkit/hints/patience.h"
#include "toolkit/hints/shown-way.h"

namespace Yumvale::Sandwich
{
void SandwichThought::SetItemsOnBreadScene(const std::vector<Sprite>& sandwich)
{
    // There must be a sprite for each place, else at throws; those beyond are left out.
    for (size_t i = 0; i < items.size(); ++i)
        items[i]->sprite = sandwich.at(i);
    object.Show();
}

void SandwichCharacter::Move(Ref<Object> place)
{
    object.SetPosition(place->Position());
    object.SetScale(place->Scale());
    Get<SortingGroup>()->order = 1;
}

Routine SandwichCharacter::PushToFridge(Ref<SandwichFridge> fridge)
{
    float start = object.Position().x;
    who->Play("Rotation");
    PlayCommonSound(Clip::Spin);
    co_await object.MoveXTo(fridge->object.Position().x - 2, 0.6f);
    fridge->Open();
    co_await object.MoveXTo(start, 0.7f);
    Get<SortingGroup>()->order = -21; // behind the fridge: wide ears hide no food
    who->Play("RotationEnd");
    co_await Seconds(1);
}

// ---- Running after food ----

void SandwichCharacter::Pressed()
{
    if (!runs)
        return Guest::Pressed();
    // Else a run still under way would pull it from the finger.
    object.StopTweens();
    // Keeps it from jumping to the finger: standing at 3 with the finger at 2.5 gives 0.5, so a
    // finger at 4 puts it at 4.5.
    offset = object.Position().x - Pointer::World().x;
    who->Play("Run");
}

void SandwichCharacter::Dragged()
{
    if (runs)
        StandAt(Pointer::World().x + offset);
}

void SandwichCharacter::StandAt(float x)
{
    object.SetPosition(Vec2(std::clamp(x, runs->x, runs->y), object.Position().y));
}

void SandwichCharacter::Released()
{
    if (!runs)
        return;
    who->Play("HandUpIdle");
    std::optional<Vec2> toCatch = Common::ShownWay::EndFor(object, {});
    if (Pointer::Current().mayBeTap && toCatch)
        RunTo(toCatch->x);
}

void SandwichCharacter::RunTo(float x)
{
    Common::GoesWell();
    who->Play("Run");
    object.MoveXTo(std::clamp(x, runs->x, runs->y), 0.35f)
        .Then(
            [this]
            {
                // runs may have been emptied during the 0.35 seconds; then the pose is left alone.
                if (runs)
                    who->Play("HandUpIdle");
            });
}

SCENE_TYPE(SandwichThought)
SCENE_TYPE(SandwichCharacter)
} // namespace Yumvale::Sandwich
