/*
 * Turns a ring of coloured pipes one place at a time and pours from the one in the middle. A tap
 * makes a pipe fire one of the ring's two turn events; every joined pipe listens to both, so all
 * change their state together and glide to the neighbouring place. The places are recorded in the
 * first frame and found again by state, so no turn may come before it. Colliders are off during a
 * glide, which holds pouring back until the pipe has landed.
 */
#include "toolkit/pouring/pipe-ring.h"

#include "stage/physics.h"
#include "stage/pointer.h"
#include "stage/scene.h"

namespace Common
{
// ---- The ring ----

void PipeRing::FirstFrame()
{
    // The list must follow the order of PositionState, because places is indexed by state later: a
    // pipe in state right goes to places[2].
    for (const auto& pipe : topPipeList)
    {
        places.push_back(pipe->object.LocalPosition());
        pipe->Get<TopPipe>()->Join(*this);
    }
    // Without a duration, so the ring waits up at height 5 until EntryTopPipes brings it down.
    ExitTopPipes(0);
}

void PipeRing::EntryTopPipes()
{
    AssignPipeSprite();
    topPipesParent->MoveYTo(topPipeMovePosition, 1.2f).Ease(Ease::Linear);
}

void PipeRing::ExitTopPipes(float moveSpeed)
{
    topPipesParent->StopTweens(); // a quick child goes on while they still come
    topPipesParent->MoveYTo(5, moveSpeed).Ease(Ease::Linear);
}

Ref<Object> PipeRing::PipeWith(Color juice) const
{
    // Compares the colours of the last deal exactly. If none matches, the caller gets an empty Ref
    // and has to check for it.
    for (const Ref<Picture>& pipe : topPipeList)
        if (pipe->color == juice)
            return pipe->object;
    return {};
}

void PipeRing::AssignPipeSprite()
{
    ShfflePipe();
    // Both lists need at least as many entries as there are pipes, or at() throws. They may have
    // more: with seven colours and five pipes, two sit out until the next deal.
    for (size_t i = 0; i < topPipeList.size(); ++i)
    {
        Color color = waterColorList.at(i);
        topPipeList[i]->sprite = pipeSpriteList.at(i);
        topPipeList[i]->color = color;
        topPipeList[i]->Get<TopPipe>()->waterDropColor = color;
        basePipeList.at(i)->color = color;
    }
}

// Each picture keeps its colour.
void PipeRing::ShfflePipe()
{
    int count = int(std::min(pipeSpriteList.size(), waterColorList.size()));
    for (int i = 0; i < count; ++i)
    {
        auto other = size_t(RandomInt(0, count));
        std::swap(pipeSpriteList[size_t(i)], pipeSpriteList[other]);
        std::swap(waterColorList[size_t(i)], waterColorList[other]);
    }
}

// ---- A pipe ----

void TopPipe::Join(PipeRing& newRing)
{
    ring = newRing;
    ring->colliderStatusTopPipes.Add(this, &TopPipe::ColliderStatus);
    ring->OnTopPipePositionChangedClockWise.Add(this, &TopPipe::ChangePositionClockWise);
    ring->OnTopPipePositionChangedAntiClockWise.Add(this, &TopPipe::ChangePositionAntiClockWise);
}

void TopPipe::Pressed()
{
    if (positionState != PositionState::center)
        ComeToTheMiddle();
    ring->Choose(*this);
    Dragged(); // a tap may be over before the next frame
}

// The ring turns on until it is there: from behind, two places.
Routine TopPipe::ComeToTheMiddle()
{
    // The side decides the shorter way: from backLeft it goes anticlockwise over left to center,
    // from backRight clockwise over right.
    bool isAtTheLeft = positionState == PositionState::left || positionState == PositionState::backLeft;
    auto& turn = isAtTheLeft ? ring->OnTopPipePositionChangedAntiClockWise : ring->OnTopPipePositionChangedClockWise;
    turn();
    if (positionState != PositionState::center)
    {
        // The second turn interrupts the first glide, which takes a second; MovePipes then goes on
        // from wherever the pipe is.
        co_await Seconds(0.4f);
        turn();
    }
    co_await PourALittle();
}

// Small children tap. Whoever holds it pours as long as they like.
Routine TopPipe::PourALittle()
{
    constexpr float little = 0.4f; // seconds
    // Also ends when another turn has taken the pipe out of the middle. Then the loop below
    // doesn't run at all.
    co_await Until([this] { return Get<Collider>()->IsOn() || positionState != PositionState::center; });
    // Stops as soon as a finger holds on, since Dragged pours from then on and the two would add
    // up. At 60 frames a second a tap gives about 24 calls of Pour.
    for (float time = 0; time < little && !Pointer::Held() && positionState == PositionState::center;
         time += FrameTime())
    {
        ring->Pour(*this);
        co_await NextFrame();
    }
}

// As soon as it has come to the middle.
void TopPipe::Dragged()
{
    if (positionState == PositionState::center && Get<Collider>()->IsOn())
        ring->Pour(*this);
}

void TopPipe::ChangePositionClockWise()
{
    // A place has the same layer whichever way the ring turns: backLeft 8, backRight 9, right 10,
    // center 11, left 12. Only the step between left and backLeft, the widest jump, changes the
    // layer later than the state.
    switch (positionState)
    {
    case PositionState::left: ChangePosition(PositionState::backLeft, 8, 0.1f); break;
    case PositionState::center: ChangePosition(PositionState::left, 12, 0); break;
    case PositionState::right: ChangePosition(PositionState::center, 11, 0); break;
    case PositionState::backLeft: ChangePosition(PositionState::backRight, 9, 0); break;
    case PositionState::backRight: ChangePosition(PositionState::right, 10, 0); break;
    }
}

void TopPipe::ChangePositionAntiClockWise()
{
    // The exact reverse of the clockwise table, so a turn and its opposite lead back to the same
    // state and layer.
    switch (positionState)
    {
    case PositionState::left: ChangePosition(PositionState::center, 11, 0); break;
    case PositionState::center: ChangePosition(PositionState::right, 10, 0); break;
    case PositionState::right: ChangePosition(PositionState::backRight, 9, 0); break;
    case PositionState::backLeft: ChangePosition(PositionState::left, 12, 0.5f); break;
    case PositionState::backRight: ChangePosition(PositionState::backLeft, 8, 0); break;
    }
}

void TopPipe::ChangePosition(PositionState place, int layerValue, float duration)
{
    // The state names the goal at once, while the object still travels. A turn that comes
    // meanwhile counts on from the goal.
    positionState = place;
    Changedlayer(layerValue, duration);
    MovePipes(ring->places.at(size_t(place)), place == PositionState::center ? 1.1f : 1);
}

void TopPipe::Changedlayer(int layerValue, float duration)
{
    // A late change would otherwise overwrite a newer one: backLeft to left sets 12 after 0.5
    // seconds, but the next turn sets 11 for center after 0.4.
    layering.Cancel();
    layering = After(duration, [this, layerValue] { Get<Picture>()->order = layerValue; });
}

void TopPipe::MovePipes(Vec3 movePos, float scale)
{
    ColliderStatus(false);
    object.StopTweens();
    object.ScaleTo(scale, 1);
    object.MoveLocalTo(movePos, 1).Ease(Ease::OutBounce).Then([this] { ColliderStatus(true); });
}

void TopPipe::ColliderStatus(bool status) { Get<Collider>()->SwitchOn(status); }

SCENE_TYPE(PipeRing)
SCENE_TYPE(TopPipe)
} // namespace Common
