// A finger follows an outline.
//
//     trace.Begin(PointsAround(*shape, 0.5f), true);
//     HandTutorialManager::instance->Follow(...) shows the way; `Dragged` answers:
//     if (trace.Follow(Pointer::World(), 1)) trace.Draw(*line, *arrow);
#pragma once

#include "stage/drawing.h"

namespace Common
{
// The line around what a picture shows, in the world, and so far within it.
std::vector<Vec2> PointsAround(const Picture& picture, float apart, float inside = 0);

class Trace
{
public:
    // In order: a point counts when all before it have been passed, and only for a finger that moves.
    void Begin(std::vector<Vec2> points, bool inOrder = false);
    void BeginAround(std::vector<Vec2> outline); // in order, too, but from wherever the finger starts, and either way
    void Finish();                               // as if all of it had been followed

    // On from where the finger was in the frame before. True when it has passed something new.
    bool Follow(Vec2 finger, float reach);
    void Forget(Vec2 finger, float reach); // under an eraser
    void Lift(float enough = 1); // the next touch begins elsewhere; after that part the rest follows by itself
    // For a child who only taps: point by point, and each time it calls that.
    void GoOnByItself(Component& runner, std::function<void()> passed);

    bool IsDone() const { return !Next(); }
    std::optional<Vec2> Next() const; // the first that was not passed
    std::vector<Vec2> Left() const;   // all of them
    std::vector<Vec2> Passed() const;
    void Draw(Line& passed, Object& arrow) const; // which shows where it goes on

private:
    struct Point
    {
        Vec2 place;
        bool isPassed = false;
    };
    Vec2 From(Vec2 finger);
    bool FollowInOrder(Vec2 from, Vec2 to, float reach);
    void TurnTo(Vec2 finger);
    std::vector<Vec2> Places(bool arePassed) const;
    Routine PassOneAfterTheOther(Component& runner, std::function<void()> passed);

    std::vector<Point> points;
    bool isInOrder = false, isClosed = false;
    float gone = 0; // by the finger, since it passed the last point
    std::optional<Vec2> last;
    Routine byItself;
};
} // namespace Common
