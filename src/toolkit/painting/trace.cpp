/*
 * Keeps the points of an outline, with a mark on those that a finger has passed. Begin or
 * BeginAround fills them, Follow marks them as the finger moves, and Left, Passed and Draw tell
 * how far it is. Follow and Forget share the finger's last place, so each call covers the way
 * since the one before, until Lift forgets it. A new Begin also stops the routine that passes
 * points by itself.
 */
#include "toolkit/painting/trace.h"

#include "stage/physics.h"
#include "toolkit/hints/patience.h"

namespace Common
{
static float DistanceToWay(Vec2 point, Vec2 from, Vec2 to)
{
    return glm::distance(point, NearestOnLine(from, to, point));
}

static auto FirstLeft(auto& points)
{
    return std::find_if(points.begin(), points.end(), [](const auto& point) { return !point.isPassed; });
}

std::vector<Vec2> PointsAround(const Picture& picture, float apart, float inside)
{
    std::vector<Vec2> edge;
    // The sprite's points are in its own units, so the distance is divided by the scale: 0.5 at
    // scale 2 becomes 0.25 there, and 0.5 again in the world.
    for (Vec2 point : ::PointsAround(picture.sprite, apart / std::abs(picture.object.WorldScale().x)))
        edge.emplace_back(picture.object.ToWorld(Vec3(point, 0)));
    std::vector<Vec2> points;
    for (size_t i = 0; i < edge.size(); ++i)
    {
        // From the previous neighbour to the next. At the rightmost point of a circle this runs
        // along (0, 1), and turned left that is (-1, 0), towards the middle.
        Vec2 along = edge[(i + 1) % edge.size()] - edge[(i + edge.size() - 1) % edge.size()];
        float length = std::max(glm::length(along), 0.001f);
        points.push_back(edge[i] + Vec2(-along.y, along.x) * (inside / length)); // they run counter-clockwise
    }
    return points;
}

void Trace::Begin(std::vector<Vec2> newPoints, bool inOrder)
{
    points.clear();
    for (Vec2 place : newPoints)
        points.push_back({place});
    isInOrder = inOrder;
    isClosed = false;
    gone = 0;
    last.reset();
    byItself.Stop();
}

void Trace::BeginAround(std::vector<Vec2> outline)
{
    Begin(std::move(outline), true);
    isClosed = true;
}

void Trace::Finish()
{
    for (Point& point : points)
        point.isPassed = true;
}

void Trace::Lift(float enough)
{
    last.reset();
    // With 20 points and 0.8, 16 passed ones are enough to mark the other four, too.
    if (float(Passed().size()) >= enough * float(points.size()))
        Finish();
}

void Trace::GoOnByItself(Component& runner, std::function<void()> passed)
{
    if (!IsDone() && !byItself.IsRunning())
        byItself = PassOneAfterTheOther(runner, std::move(passed));
}

Routine Trace::PassOneAfterTheOther(Component&, std::function<void()> passed)
{
    constexpr float seconds = 0.8f; // for all of it
    float pause = seconds / float(points.size());
    while (!IsDone())
    {
        co_await Seconds(pause);
        // A finger may have finished it during the pause, and then there is no point left to mark.
        if (IsDone())
            break;
        FirstLeft(points)->isPassed = true;
        GoesWell();
        passed();
    }
}

Vec2 Trace::From(Vec2 finger)
{
    Vec2 from = last.value_or(finger);
    last = finger;
    return from;
}

bool Trace::Follow(Vec2 finger, float reach)
{
    Vec2 from = From(finger);
    // Before FollowInOrder, as it settles which point comes next.
    if (isClosed)
        TurnTo(finger);
    bool hasPassed = isInOrder && FollowInOrder(from, finger, reach);
    if (!isInOrder)
        for (Point& point : points)
            if (!point.isPassed && DistanceToWay(point.place, from, finger) <= reach)
                point.isPassed = hasPassed = true;
    if (hasPassed)
        GoesWell();
    return hasPassed;
}

// What has been passed stands first, and what comes next is the end of it that is nearer to the finger.
void Trace::TurnTo(Vec2 finger)
{
    auto isNearer = [finger](const Point& a, const Point& b)
    { return glm::distance(a.place, finger) < glm::distance(b.place, finger); };
    auto next = FirstLeft(points);
    // Nothing is passed yet, so the nearest point becomes the first.
    if (next == points.begin())
        std::rotate(points.begin(), std::min_element(points.begin(), points.end(), isNearer), points.end());
    else if (next != points.end() && isNearer(points.back(), *next))
    {
        // With A and B passed of A to E and the finger nearer to E than to C, this gives B A E D
        // C: E comes next, and A, its neighbour on the closed line, stands before it.
        std::reverse(points.begin(), next);
        std::reverse(next, points.end());
    }
}

// From one point to the next the finger has to go half the way at least: else one that rests would trace whatever is
// smaller than its reach. A tap may close the last gap.
bool Trace::FollowInOrder(Vec2 from, Vec2 to, float reach)
{
    // Kept from call to call, so slow moves add up. With points 0.5 apart each one uses up 0.25,
    // and a long move may pass several.
    gone += glm::distance(from, to);
    bool hasPassed = false;
    for (size_t i = 0; i < points.size(); ++i)
    {
        if (points[i].isPassed)
            continue;
        float way = i > 0 && i + 1 < points.size() ? glm::distance(points[i - 1].place, points[i].place) / 2 : 0;
        bool isReached = DistanceToWay(points[i].place, from, to) <= reach;
        if (!isReached)
            gone = std::min(gone, way); // scribbling elsewhere is no start
        if (!isReached || gone < way)
            break;
        gone -= way;
        points[i].isPassed = hasPassed = true;
    }
    return hasPassed;
}

void Trace::Forget(Vec2 finger, float reach)
{
    Vec2 from = From(finger);
    for (Point& point : points)
        if (DistanceToWay(point.place, from, finger) <= reach)
            point.isPassed = false;
}

std::optional<Vec2> Trace::Next() const
{
    auto next = FirstLeft(points);
    return next == points.end() ? std::nullopt : std::optional(next->place);
}

std::vector<Vec2> Trace::Places(bool arePassed) const
{
    std::vector<Vec2> places;
    for (const Point& point : points)
        if (point.isPassed == arePassed)
            places.push_back(point.place);
    return places;
}

std::vector<Vec2> Trace::Left() const { return Places(false); }
std::vector<Vec2> Trace::Passed() const { return Places(true); }

void Trace::Draw(Line& passed, Object& arrow) const
{
    passed.points.clear();
    for (Vec2 point : Passed())
        passed.points.emplace_back(point, 0);
    std::vector<Vec2> left = Left();
    // The arrow needs two points for its direction; with fewer it stays as it was.
    if (left.size() < 2)
        return;
    arrow.SetPosition(left[0]);
    arrow.SetAngle(AngleOf(left[1] - left[0]));
}
} // namespace Common
