// What objects do over time: see object.h.
#include "stage/object.h"

namespace
{
// A z scale of 0 counts as 1, so it doesn't change on the way there.
Vec3 WithDepth(Vec3 scale) { return {scale.x, scale.y, scale.z == 0 ? 1 : scale.z}; }

auto Position(Object* object)
{
    return [object] { return object->Position(); };
}
auto SetPosition(Object* object)
{
    return [object](Vec3 place) { object->SetPosition(place); };
}
auto LocalPosition(Object* object)
{
    return [object] { return object->LocalPosition(); };
}
auto SetLocalPosition(Object* object)
{
    return [object](Vec3 place) { object->SetLocalPosition(place); };
}
auto Angles(Object* object)
{
    return [object] { return object->Angles(); };
}
auto SetAngles(Object* object)
{
    return [object](Vec3 angles) { object->SetAngles(angles); };
}
// Reads a flat scale with a depth of 1, the same depth that ToWorld() gives it.
auto Scale(Object* object)
{
    return [object] { return WithDepth(object->Scale()); };
}
auto SetScale(Object* object)
{
    return [object](Vec3 scale) { object->SetScale(scale); };
}

// ---- Ways ----

auto By(Vec3 offset)
{
    // The offset is for the whole way: {4, 0, 0} at part 0.25 adds 1 along x.
    return [offset](Vec3 from, float part) { return from + offset * part; };
}

// A straight line with a parabola on top for each hop. With 2 jumps, part 0.25 is the middle of
// the first: hop is 0.5, and 4 * height * 0.5 * 0.5 is just height.
auto Jump(Vec3 to, float height, int jumps)
{
    return [=](Vec3 from, float part)
    {
        // Lands exactly on the target, without the rounding of the interpolation.
        if (part == 1)
            return to;
        float hop = part * float(std::max(jumps, 1));
        hop -= std::floor(hop);
        return Lerp(from, to, part) + Vec3(0, 4 * height * hop * (1 - hop), 0);
    };
}

// Through all points, equally fast everywhere.
class Path
{
public:
    Path(std::vector<Vec3> through, bool smooth) : through(std::move(through)), smooth(smooth) {}

    // Finds the stretch that holds the distance gone, then goes on within it. With lengths {0, 3,
    // 7}, part 0.5 is 3.5 gone: next becomes 2, and the place is 0.5 / 4 = 0.125 of the way from
    // the second corner to the third.
    Vec3 operator()(Vec3 from, float part)
    {
        // The start is known only at the first call. It is laid down once, and later values of
        // from are ignored.
        if (corners.empty())
            Lay(from);
        // A length of 0 means no points, or only points at the start.
        if (part == 1 || lengths.back() == 0)
            return corners.back();
        float gone = part * lengths.back();
        size_t next = 1;
        // Stops at the last corner, so that a part beyond 1 still finds a stretch.
        while (next + 1 < corners.size() && lengths[next] <= gone)
            ++next;
        return Lerp(corners[next - 1], corners[next],
                    (gone - lengths[next - 1]) / std::max(lengths[next] - lengths[next - 1], 1e-6f));
    }

private:
    // Turns the points into corners with their distance from the start. A smooth stretch becomes
    // 16 straight pieces whose lengths are measured, because the curve itself doesn't run evenly
    // in t.
    void Lay(Vec3 from)
    {
        through.insert(through.begin(), from);
        corners = {from};
        lengths = {0};
        for (size_t i = 0; i + 1 < through.size(); ++i)
            for (int step = 1, steps = smooth ? 16 : 1; step <= steps; ++step)
            {
                // The last step takes the point itself, so the path passes exactly through it.
                corners.push_back(step == steps ? through[i + 1] : Curve(i, float(step) / float(steps)));
                lengths.push_back(lengths.back() + glm::distance(corners.end()[-2], corners.back()));
            }
    }
    // Catmull-Rom, between that point and the next.
    Vec3 Curve(size_t i, float t) const
    {
        Vec3 a = through[i], b = through[i + 1];
        // The ends lack a neighbour, so one is mirrored: before the points 2 and 5 comes 2 * 2 - 5
        // = -1.
        Vec3 before = i > 0 ? through[i - 1] : a * 2.f - b;
        Vec3 after = i + 2 < through.size() ? through[i + 2] : b * 2.f - a;
        return 0.5f * (2.f * a + (b - before) * t + (2.f * before - 5.f * a + 4.f * b - after) * t * t +
                       (3.f * a - before - 3.f * b + after) * t * t * t);
    }

    std::vector<Vec3> through, corners;
    std::vector<float> lengths; // up to each corner
    bool smooth;
};

// Both come back to where they began.
float Count(float seconds, int aSecond) { return std::max(std::round(seconds * float(aSecond)), 2.f); }

// Picks shrinking random offsets once, then glides from one to the next. At 20 shakes a second,
// 0.5 seconds give a count of 10, and offset 5 has at most half the strength.
auto Shake(Vec3 strength, float seconds, int shakes)
{
    int count = int(Count(seconds, shakes));
    std::vector<Vec3> offsets{Vec3(0)};
    for (int i = 1; i < count; ++i)
    {
        Vec3 size(RandomFloat(0.5f, 1), RandomFloat(0.5f, 1), RandomFloat(0.5f, 1));
        float fading = 1 - float(i) / float(count);
        // x and z change sides at each offset, y at every second one, so the shaking doesn't stay
        // on one diagonal.
        offsets.push_back(strength * size * fading * Vec3(i % 2 ? 1 : -1, i / 2 % 2 ? 1 : -1, i % 2 ? 1 : -1));
    }
    // One zero to end at, and one more to be offsets[i + 1] when part is 1 and i equals count.
    offsets.insert(offsets.end(), 2, Vec3(0));
    return [offsets, count](Vec3 from, float part)
    {
        float at = std::clamp(part, 0.f, 1.f) * float(count); // some eases go beyond both ends
        auto i = size_t(at);
        return from + Lerp(offsets[i], offsets[i + 1], Eased(Ease::InOutSine, at - float(i)));
    };
}

auto Punch(Vec3 by, float seconds, int swings)
{
    // Each count is half a sine wave. Dividing 180 by degrees gives pi, so turns is a multiple of
    // pi and the sine is back at 0 when part is 1.
    float turns = Count(seconds, swings) * 180 / degrees;
    return [=](Vec3 from, float part) { return from + by * (std::sin(part * turns) * (1 - part)); };
}
} // namespace

// The :: picks the functions above, which the members of the same name would hide.
Tween Object::MoveTo(Vec3 position, float seconds)
{
    return TweenTo(this, position, seconds, ::Position(this), ::SetPosition(this));
}
// Reads y and z anew at each step, so another tween can move them at the same time.
Tween Object::MoveXTo(float x, float seconds)
{
    return TweenTo(
        this, x, seconds, [this] { return Position().x; },
        [this](float now) { SetPosition(Vec3(now, Position().y, Position().z)); });
}
Tween Object::MoveYTo(float y, float seconds)
{
    return TweenTo(
        this, y, seconds, [this] { return Position().y; },
        [this](float now) { SetPosition(Vec3(Position().x, now, Position().z)); });
}
Tween Object::MoveLocalTo(Vec3 position, float seconds)
{
    return TweenTo(this, position, seconds, ::LocalPosition(this), ::SetLocalPosition(this));
}
Tween Object::MoveLocalXTo(float x, float seconds)
{
    return TweenTo(
        this, x, seconds, [this] { return place.x; },
        [this](float now) { SetLocalPosition(Vec3(now, place.y, place.z)); });
}
Tween Object::MoveLocalYTo(float y, float seconds)
{
    return TweenTo(
        this, y, seconds, [this] { return place.y; },
        [this](float now) { SetLocalPosition(Vec3(place.x, now, place.z)); });
}
Tween Object::MoveBy(Vec3 offset, float seconds)
{
    return TweenAlong(this, seconds, ::Position(this), ::SetPosition(this), By(offset));
}
Tween Object::ScaleTo(Vec3 to, float seconds)
{
    return TweenTo(this, WithDepth(to), seconds, ::Scale(this), ::SetScale(this));
}
Tween Object::TurnTo(Vec3 to, float seconds) { return TweenTo(this, to, seconds, ::Angles(this), ::SetAngles(this)); }
// Adds plain degrees, so an offset of 720 makes two full turns.
Tween Object::TurnBy(Vec3 offset, float seconds)
{
    return TweenAlong(this, seconds, ::Angles(this), ::SetAngles(this), By(offset));
}
Tween Object::JumpTo(Vec3 position, float height, float seconds, int jumps)
{
    return TweenAlong(this, seconds, ::Position(this), ::SetPosition(this), Jump(position, height, jumps));
}
Tween Object::JumpLocalTo(Vec3 position, float height, float seconds, int jumps)
{
    return TweenAlong(this, seconds, ::LocalPosition(this), ::SetLocalPosition(this), Jump(position, height, jumps));
}
Tween Object::FollowPath(std::vector<Vec3> points, float seconds, bool smooth)
{
    return TweenAlong(this, seconds, ::Position(this), ::SetPosition(this), Path(std::move(points), smooth));
}
Tween Object::FollowLocalPath(std::vector<Vec3> points, float seconds, bool smooth)
{
    return TweenAlong(this, seconds, ::LocalPosition(this), ::SetLocalPosition(this), Path(std::move(points), smooth));
}

// Shakes the local place, so the object still follows a moving parent.
Tween Object::ShakePosition(Vec3 strength, float seconds, int shakes)
{
    return TweenThereAndBack(this, seconds, ::LocalPosition(this), ::SetLocalPosition(this),
                             Shake(strength, seconds, shakes));
}
Tween Object::ShakeAngles(Vec3 strength, float seconds, int shakes)
{
    return TweenThereAndBack(this, seconds, ::Angles(this), ::SetAngles(this), Shake(strength, seconds, shakes));
}
Tween Object::ShakeScale(Vec3 strength, float seconds, int shakes)
{
    return TweenThereAndBack(this, seconds, ::Scale(this), ::SetScale(this), Shake(strength, seconds, shakes));
}
Tween Object::PunchPosition(Vec3 by, float seconds, int swings)
{
    return TweenThereAndBack(this, seconds, ::LocalPosition(this), ::SetLocalPosition(this),
                             Punch(by, seconds, swings));
}
Tween Object::PunchAngles(Vec3 by, float seconds, int swings)
{
    return TweenThereAndBack(this, seconds, ::Angles(this), ::SetAngles(this), Punch(by, seconds, swings));
}
// The swing is added to the scale, not multiplied: by 0.2 with a count of 5 and a scale of 1, part
// 0.1 gives 1 + 0.2 * 1 * 0.9 = 1.18.
Tween Object::PunchScale(Vec3 by, float seconds, int swings)
{
    return TweenThereAndBack(this, seconds, ::Scale(this), ::SetScale(this), Punch(by, seconds, swings));
}
