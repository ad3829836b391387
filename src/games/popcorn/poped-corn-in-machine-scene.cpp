/*
 * Gives the popped corn its look and brings it into the tub. KeepButter hands the colours of the
 * hot kernels to the pieces, then a bottle that has been over the machine flies along a wave while
 * CornColorAll flavours them in turn, and FillTub leads the spoon until the tub is full. The
 * pieces in tub and spoon are coloured along with those in the machine, so that they match when
 * they are seen later.
 */
#include "games/popcorn/poped-corn-in-machine-scene.h"

#include "games/popcorn/clip.h"
#include "games/popcorn/corn-pop.h"
#include "games/popcorn/pop-corn-tub.h"
#include "stage/drawing.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/still-open.h"

namespace Yumvale::Popcorn
{
using Common::Hint;

void PopedCornForFlvr::Pressed()
{
    // A tap during a hop is ignored, or the next shake would start from a shifted place.
    if (object.IsMoving())
        return;
    object.PunchScale(Vec3(0.3f), 0.3f);
    object.ShakePosition({0.1f, 0.1f, 0}, 0.3f);
    PlayCommonSoundSpecific(Clip::PopcornTapped, true);
}

// ---- Flavour ----

void PopedCornForFlvr::AddSprinkles(Color color, const Sprite& look)
{
    popCornSprincle->color = color;
    popCornSprincle->sprite = look;
}

// In the machine where it was. In the tub and the spoon every second piece has it, so that it is seen even if there is
// little.
void PopedCornInMachineScene::KeepButter(const std::vector<Ref<CornPop>>& popped)
{
    auto colour = [](const auto& piece) -> Color& { return piece->template Get<Picture>()->color; };
    // Each piece takes the colour of the kernel nearest to it. The list mustn't be empty, as the
    // nearest one is used without a check.
    for (const Ref<PopedCornForFlvr>& piece : allPopedCorn)
        colour(piece) = colour(Common::NearestOf(popped, piece->object.Position()));
    std::vector<Ref<CornPop>> buttered = popped;
    // The default colour means a kernel without butter.
    std::erase_if(buttered, [&](const auto& one) { return colour(one) == Color(); });
    // Runs on from the tub to the spoon. With two buttered kernels A and B, pieces 1, 3 and 5 have
    // next / 2 at 0, 1 and 2 and so get A, B and A; pieces 2 and 4 stay as they are.
    size_t next = 0;
    for (const Ref<Object>& later : {Ref<Object>(popcornTub->object), Ref<Object>(spoon->object)})
        for (const Ref<PopedCornForFlvr>& piece : later->GetAllInChildren<PopedCornForFlvr>(true))
            if (++next % 2 && !buttered.empty())
                colour(piece) = colour(buttered[next / 2 % buttered.size()]);
}

Routine PopedCornInMachineScene::CornColorAll(Color color, bool isSprinkles)
{
    auto flavour = [=, this](PopedCornForFlvr& piece)
    { isSprinkles ? piece.AddSprinkles(color, OneOf(allSprincle)) : piece.AddKetchap(color); };
    // Tub and spoon come in only with FillTub, so their pieces change at once, without a pause.
    for (const Ref<Object>& later : {Ref<Object>(popcornTub->object), Ref<Object>(spoon->object)})
        for (const Ref<PopedCornForFlvr>& piece : later->GetAllInChildren<PopedCornForFlvr>(true))
            flavour(*piece);
    // The time is shared out among the pieces: sauce on 40 of them waits 2 / 40 = 0.05 s after
    // each.
    for (const Ref<PopedCornForFlvr>& piece : allPopedCorn)
    {
        flavour(*piece);
        co_await Seconds((isSprinkles ? 1.5f : 2.f) / float(allPopedCorn.size()));
    }
}

// It drips as soon as it has come over the machine, and from then on it is meant for that.
void PopCornSauceDragable::Dragged()
{
    FromPanel::Dragged();
    if (!isHeld || isdetectGround)
        return;
    isdetectGround = Common::DroppedOn<PopedCornInMachineScene>(object);
    if (isdetectGround)
        PourOut();
}

bool PopCornSauceDragable::Used()
{
    if (isdetectGround)
        PlayWaveMove(isdetectGround);
    return bool(isdetectGround);
}

void PopCornSauceDragable::PourOut()
{
    auto stream = object.GetInChildren<Particles>();
    stream->color = color;
    stream->Play();
}

Routine PopCornSauceDragable::PlayWaveMove(Ref<PopedCornInMachineScene> machine)
{
    co_await object.MoveTo({-3, 3, 0}, 0.2f);
    PourOut();
    PlayCommonSoundSpecific(isSprinkles ? Clip::SprinklesFall : Clip::SaucePours);
    // Starts with the flight and is awaited after it, so that Next can't come before the last
    // piece has its flavour.
    Routine colouring = machine->CornColorAll(color, isSprinkles);
    co_await object.FollowPath(Wave(), 2).Ease(Ease::Linear);
    object.GetInChildren<Particles>()->Stop();
    co_await colouring;
    TellUsed();
    Missed(); // it falls away
}

// Thirty points from just beyond (-3, 3), where PlayWaveMove has put the bottle, to (3, 3). For
// sauce, with height 1 and 3 waves, point 2 lies at x -2.6 and y 3 + sin(0.4 pi), about 3.95.
std::vector<Vec3> PopCornSauceDragable::Wave() const
{
    constexpr int steps = 30;
    float height = isSprinkles ? 0.5f : 1.f, waves = isSprinkles ? 4.f : 3.f;
    std::vector<Vec3> wave;
    for (int i = 1; i <= steps; ++i)
    {
        float part = float(i) / float(steps);
        wave.emplace_back(-3 + 6 * part, 3 + height * std::sin(2 * glm::pi<float>() * waves * part), 0);
    }
    return wave;
}

// ---- Into the tub ----

Routine PopedCornInMachineScene::FillTub()
{
    Routine tubComes = Enter(popcornTub->object);
    co_await Enter(spoon->object);
    Ref<Component> open = popcornTub->object.Add<Common::StillOpen>(); // one spoon isn't enough
    // Both ends are looked up anew: an empty spoon is shown to the nearest piece and a full one to
    // the tub.
    Hint::Drag([this] { return spoon->IsPouring() ? nullptr : spoon; },
               [this] { return spoon->IsFull() ? Ref<Object>(popcornTub->object) : NextPiece(); });
    // The third fill counts in the middle of a pour, so a full tub alone would let the spoon leave
    // too early.
    co_await Until([this] { return popcornTub->IsFull() && !spoon->IsPouring(); });
    Destroy(open);
    Hint::Off();
    co_await Seconds(1.7f); // to look at it
    co_await Leave(spoon->object);
}

Ref<Object> PopedCornInMachineScene::NextPiece() const
{
    std::vector<Ref<PopedCornForFlvr>> left = allPopedCorn;
    // Scooped pieces are hidden but stay in allPopedCorn, so they are taken out of a copy. With
    // none left the result is null.
    std::erase_if(left, [](const Ref<PopedCornForFlvr>& piece) { return !piece->object.IsShown(); });
    Ref<PopedCornForFlvr> next = Common::NearestOf(left, spoon->object.Position());
    return next ? Ref<Object>(next->object) : nullptr;
}

SCENE_TYPE(PopedCornForFlvr)
SCENE_TYPE(PopedCornInMachineScene)
SCENE_TYPE(PopCornSauceDragable)
} // namespace Yumvale::Popcorn
