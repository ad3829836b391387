/*
 * Dresses the oven in a chosen design, then works its door, its run and the tray's way in and out.
 * Hiding the outline is what turns IsDesigned true. Door and tray methods are routines that end
 * with their movement, so a caller can await one before starting the next; OvenStart and Finish
 * return at once, and the running sound loops from the first to the second.
 */
#include "games/biscuit/cream-biscuit-micro-oven.h"

#include "games/biscuit/clip.h"
#include "stage/animation.h"

namespace Yumvale::CreamBiscuits
{
void CreamBiscuitMicroOven::FindYumvaleObjects(const YumvaleItemDragfromUI& design)
{
    // Needs a sprite in looks for each part: at() throws when there are fewer, and further ones
    // are ignored.
    for (size_t i = 0; i < parts.size(); ++i)
        parts[i]->sprite = design.looks.at(i);
    outline->Hide();
    Object& look = microOvenAnimator->object;
    look.Show();
    look.SetScale(0.85f);
    look.ScaleTo(1, 0.3f).Ease(Ease::OutBack);
    PlayCommonSoundSpecific(Clip::OvenDesigned);
}

Routine CreamBiscuitMicroOven::MoveDoor(std::string state)
{
    PlayCommonSoundSpecific(Clip::OvenDoor);
    microOvenAnimator->Play(state);
    co_await Seconds(microOvenAnimator->Length(state));
}

Routine CreamBiscuitMicroOven::DoorOpen() { return MoveDoor("Microoven_open"); }
Routine CreamBiscuitMicroOven::DoorClose() { return MoveDoor("Microoven_close"); }

void CreamBiscuitMicroOven::OvenStart()
{
    LoopCommonSound(Clip::OvenRuns);
    microOvenAnimator->Play("Microwave_Start");
}

void CreamBiscuitMicroOven::Finish()
{
    StopCommonSound(Clip::OvenRuns);
    PlayCommonSoundSpecific(Clip::OvenReady);
    microOvenAnimator->Play("Microwave_Start_Red_To_Green");
}

// ---- The tray ----

Routine CreamBiscuitMicroOven::TakeIn(Ref<Object> tray)
{
    PlayCommonSoundSpecific(Clip::TrayEnters);
    tray->ScaleTo(0.5f, 0.3f);
    // Shrinking takes the same 0.3 seconds, so the tray joins dropPoint at half size.
    co_await tray->MoveTo(dropPoint->Position(), 0.3f);
    tray->SetParent(dropPoint);
    tray->Get<SortingGroup>()->order = 6; // between the oven's back and its door
}

Routine CreamBiscuitMicroOven::TrayOut(Ref<Object> tray)
{
    PlayCommonSoundSpecific(Clip::TrayEnters);
    // Back beside the oven, or it would stay tied to dropPoint.
    tray->SetParent(object.Parent());
    tray->Get<SortingGroup>()->order = 40;
    tray->ScaleTo(1, 0.3f).Ease(Ease::OutBack);
    co_await tray->MoveTo(object.Position() + Vec3(-0.4f, -0.35f, 0), 0.3f); // in front of it
}

SCENE_TYPE(CreamBiscuitMicroOven)
} // namespace Yumvale::CreamBiscuits
