/*
 * Pours kernels from a bowl into the machine, colours them and makes them ready to pop. Drop()
 * creates each kernel as a child of the machine, and the later steps find them there. Colour comes
 * through LayerAlphaSet(), either from butter rubbed over single kernels or from a dish that melts
 * over all of them. HeatKernels() comes after the pouring, since it changes only the kernels that
 * are there.
 */
#include "games/popcorn/kernal-puring.h"

#include "games/popcorn/clip.h"
#include "games/popcorn/corn-pop.h"
#include "stage/animation.h"
#include "stage/drawing.h"
#include "stage/physics.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Popcorn
{
void CornInMachine::LayerAlphaSet(float alpha, Color color)
{
    // The kernel itself keeps a half-strength tint for good, while the layer above shows the full
    // colour for 3 seconds and then fades. Stopping the tweens first keeps an earlier fade from
    // wiping out the new coat.
    Get<Picture>()->color = Lerp(Color(), color, 0.5f);
    color.a = alpha;
    layer->object.StopTweens();
    layer->color = color;
    layer->FadeTo(0, 1).Delay(3);
}

void CornInMachine::Pressed()
{
    Get<Body>()->SetVelocity({RandomFloat(-1, 1), 4});
    PlayCommonSoundSpecific(Clip::KernelTapped, true);
}

// ---- Bowl ----

Routine KernalPuring::DropCornFromBoul()
{
    constexpr Vec3 outside(9, 2, 0);
    Vec3 place = bowl->Position();
    bowl->SetPosition(place + outside);
    PlayCommonSoundSpecific(Clip::Whoosh, false, 0.5f);
    co_await bowl->MoveTo(place, 1).Ease(Ease::OutQuad).Delay(0.5f);
    co_await bowl->TurnTo({0, 0, bowlRotateAngle}, 1);
    PlayCommonSoundSpecific(Clip::KernelsFall);
    for (int i = 0; i < count; ++i)
    {
        Drop();
        // The kernels painted in the bowl vanish in step with the falling ones: with 10 painted
        // and a count of 4, 7 are left after the first drop, then 5, 2 and 0.
        size_t left = sataticCornAll.size() * size_t(count - i - 1) / size_t(count);
        for (size_t k = left; k < sataticCornAll.size(); ++k)
            sataticCornAll[k]->Hide();
        co_await Seconds(cornDropDelay);
    }
    co_await Seconds(1);
    co_await bowl->TurnTo({0, 0, 0}, 0.5f);
    PlayCommonSoundSpecific(Clip::Whoosh);
    co_await bowl->MoveXTo(-15, 1.5f).Ease(Ease::InQuad);
    bowl->Hide();
}

void KernalPuring::Drop()
{
    Object& corn = Create(cornPrefab, cornDropPoint->Position(), object).object;
    corn.SetAngle(RandomFloat(0, 360));
    Ref<Body> body = corn.Get<Body>();
    body->Push({RandomFloat(-0.9f, 0), RandomFloat(0.2f, 0.6f)});
    body->Turn(RandomFloat(-0.01f, 0.1f));
}

void KernalPuring::ChangeColorAllCorn(Color color, float delay) { ChangeColorStepByStep(color, delay); }

Routine KernalPuring::ChangeColorStepByStep(Color color, float delay)
{
    constexpr float melting = 2, alpha = 0.95f;
    co_await Seconds(melting);
    // One kernel after another changes: with a delay of 0.02, fifty of them take at least a second
    // after the 2 seconds of melting.
    for (const Ref<CornInMachine>& corn : object.GetAllInChildren<CornInMachine>())
    {
        corn->LayerAlphaSet(alpha, color);
        co_await Seconds(delay);
    }
}

std::vector<Ref<CornPop>> KernalPuring::HeatKernels()
{
    for (const Ref<CornInMachine>& kernel : object.GetAllInChildren<CornInMachine>(true))
    {
        // Both components sit on the same kernel, so a press no longer tosses it but pops it.
        kernel->SwitchOff();
        kernel->Get<CornPop>()->SwitchOn();
    }
    return object.GetAllInChildren<CornPop>(true);
}

// ---- Butter ----

void DragMaltButter::Dragged()
{
    FromPanel::Dragged();
    if (!isHeld)
        return;
    // The reach shrinks with the butter. Kernels already in the list are skipped, so resting on
    // one doesn't use the butter up.
    for (const Hit& hit : HitsInCircle(Vec2(object.Position()), reach * object.Scale().x))
        if (Ref<CornInMachine> corn = hit.Owner().Get<CornInMachine>();
            corn && std::find(butteredCorns.begin(), butteredCorns.end(), corn) == butteredCorns.end())
            Butter(corn);
}

void DragMaltButter::Butter(Ref<CornInMachine> corn)
{
    butteredCorns.push_back(corn);
    corn->LayerAlphaSet(alphaValue, color);
    PlayCommonSoundSpecific(Clip::ButterMelts);
    TellUsed();
    // Each kernel costs 0.07 of the size: after twelve 0.16 is left, and the thirteenth would
    // leave 0.09, so the butter is gone.
    float size = 1 - 0.07f * float(butteredCorns.size());
    if (size > 0.1f)
        object.ScaleTo(size, 0.25f);
    else
        Destroy(object);
}

bool ButterDragFromUI::Used()
{
    auto machine = Common::DroppedOn<KernalPuring>(object);
    if (machine)
        Melt(machine);
    return bool(machine);
}

Routine ButterDragFromUI::Melt(Ref<KernalPuring> machine)
{
    Get<Animation>()->Play("Melt");
    PlayCommonSoundSpecific(Clip::ButterMelts);
    machine->ChangeColorAllCorn(color, 0.02f);
    // The colouring starts 2 seconds in, so it has run for about one second when the dish reports
    // that it is used.
    co_await Seconds(3);
    TellUsed();
    Missed(); // the empty dish falls away
}

SCENE_TYPE(CornInMachine)
SCENE_TYPE(KernalPuring)
SCENE_TYPE(DragMaltButter)
SCENE_TYPE(ButterDragFromUI)
} // namespace Yumvale::Popcorn
