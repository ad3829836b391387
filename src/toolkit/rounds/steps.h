// Whoever leads the child through a round, told as a script. Each step shows the hint hand and goes on when it is done;
// a touch before its turn does nothing:
//
//     class DonutFrying : public Common::Steps
//
//     co_await Enter(mug);
//     co_await Carry(mug, pan);
//     co_await Animate(pan, "Filled");
//     co_await Leave(mug);
//     co_await Tap(pan);
#pragma once

#include "stage/component.h"

namespace Common
{
enum class Edge // of the view
{
    Nearer, // left or right
    Left,
    Right,
    Above,
    Below
};

class Steps : public Component
{
protected:
    // The view closes, the stage changes unseen, and the view opens again, each in so many seconds; between them it
    // rests.
    Seconds Wipe(std::function<void()> change, float seconds = 1, float rest = 0);
    // One station of several, and of their parents, the places, only the one in which it stands.
    static void ShowStation(const std::vector<Ref<Object>>& stations, size_t shown);

    float slideTime = 0.5f; // of what enters or leaves; another one may stand in the scene data
    // From beyond the edge to where the thing stands in the scene data, and out there again.
    Routine Enter(Ref<Object> thing, Edge from = Edge::Nearer, std::optional<float> seconds = {});
    Routine Leave(Ref<Object> thing, Edge to = Edge::Nearer, std::optional<float> seconds = {});

    Routine Tap(Ref<Object> thing);                        // one with a collider
    Routine TapOneOf(std::vector<Ref<Object>> things);     // which, tells `tapped`
    Routine Carry(Ref<Object> thing, Ref<Object> to);      // both with colliders; it stays where it was let go
    Routine Animate(Ref<Object> thing, std::string state); // once through
    // Once the hands rest, it shows what is still open: the vessel itself, or each place that is free by then.
    Until Fill(Ref<Object> vessel, std::function<bool()> isFull);
    // With only a few left, hands that rest for long think that all is full: the game fills those then.
    Until FillAll(std::function<std::vector<Vec2>()> freePlaces, size_t few = 0);

    Ref<Object> tapped;
};
} // namespace Common
