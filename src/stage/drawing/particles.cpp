/*
 * Lets small figures fly from an object. LateFrame moves and ages those in flying, drops the old
 * ones and adds new ones through Emit; Draw and Bounds read the list. With inWorld, Emit turns
 * place, speed and size into the world once, so a figure stays behind when its object moves;
 * without it they stay in the object's own space and Draw and Bounds turn them each time. Play and
 * Stop set flags that the next LateFrame acts on.
 */
#include "stage/drawing/brush.h"
#include "stage/scene.h"
#include "stage/widgets.h"

namespace
{
constexpr float gravityOfBodies = 9.81f;

// The object's directions and size, without the scale that a canvas brings. Those of a figure on it are as large as
// the figure.
struct Axes
{
    explicit Axes(const Object& object)
    {
        const glm::mat4& matrix = object.ToWorld();
        Vec2 x = matrix[0], y = matrix[1];
        auto canvas = object.GetInParents<Stand>() ? Ref<Canvas>() : object.GetInParents<Canvas>();
        float canvasScale = canvas ? std::abs(canvas->object.WorldScale().y) : 1;
        // On a canvas scaled by 0.01, a y axis 0.02 long gives a scale of 2.
        scale = glm::length(y) / std::max(canvasScale, 1e-6f);
        right = glm::length(x) > 1e-6f ? glm::normalize(x) : Vec2(1, 0);
        up = glm::length(y) > 1e-6f ? glm::normalize(y) : Vec2(0, 1);
    }
    Vec3 Turned(Vec3 local) const { return Vec3(right * local.x + up * local.y, 0) * scale; }

    Vec2 right, up;
    float scale;
};

float Random(Vec2 range) { return RandomFloat(range.x, range.y); }

Vec3 Towards(float angle, float length)
{
    return Vec3(std::cos(angle / degrees), std::sin(angle / degrees), 0) * length;
}
} // namespace

void Particles::ReadFields(const Json& record, const FieldReader& reader)
{
    constexpr float most = 10000;
    Renderer::ReadFields(record, reader);
    // A burst of 100 and a rate of 50 with lives up to 4 count as 300.
    if (float(burst) + rate * std::max(life.x, life.y) > most)
        reader.Fail("lets more than 10000 fly at once");
}

void Particles::Enabled()
{
    flying.clear();
    playing = false;
    starts = true;
}

void Particles::Play()
{
    playing = hasPlayed = true;
    starts = false;
    playedFor = 0;
    due = float(burst); // flies with the next frame, when the object is where it shall be
}

void Particles::Stop() { playing = starts = false; }

void Particles::Clear() { flying.clear(); }

bool Particles::IsPlaying() const { return playing; }

void Particles::Emit()
{
    Axes axes(object);
    Flying one{};
    one.place = {RandomFloat(-area.x / 2, area.x / 2), RandomFloat(-area.y / 2, area.y / 2), 0};
    one.speed = Towards(angle + RandomFloat(-spread, spread), Random(speed));
    // Draw divides by the life, so it may not be 0.
    one.life = std::max(Random(life), 0.01f);
    one.size = Random(size);
    one.spin = Random(spin);
    if (!colors.empty())
        one.color = OneOf(colors);
    if (inWorld)
    {
        one.place = object.Position() + axes.Turned(one.place);
        one.speed = axes.Turned(one.speed);
        one.size *= axes.scale;
    }
    flying.push_back(one);
}

void Particles::LateFrame()
{
    // After Enabled, playing waits until here; a Play or Stop in between takes back starts.
    if (std::exchange(starts, false) && playAtStart)
        Play();
    float time = FrameTime();
    for (Flying& one : flying)
    {
        one.age += time;
        one.speed.y -= gravity * gravityOfBodies * time;
        one.place += one.speed * time;
        one.angle += one.spin * time;
    }
    std::erase_if(flying, [](const Flying& one) { return one.age >= one.life; });

    bool emits = playing && rate > 0 && (duration <= 0 || playedFor < duration);
    if (emits)
        due += rate * time;
    playedFor += time;
    // The fraction stays in due: 50 a second at 0.016 seconds gives 0.8, none yet, and then 1.6,
    // one with 0.6 left over.
    for (; playing && due >= 1; --due)
        Emit();
    // Asked after the new ones have been let out. Before that, a burst without a rate would count
    // as over in the frame in which it starts.
    if (!emits && flying.empty())
        playing = false;
    if (onceOnly && hasPlayed && !playing && flying.empty())
        Destroy(Ref<Object>(object));
}

void Particles::Draw(Brush& brush) const
{
    if (flying.empty())
        return;
    if (sprite)
        brush.Take(sprite);
    else
        brush.TakePlain();
    brush.UseWorldPlaces();
    Axes axes(object);
    // The longer side becomes 1, so 200 by 100 gives 1 by 0.5, and size is that of the longer
    // side.
    Vec2 shape = sprite ? sprite.Size() / std::max({sprite.Size().x, sprite.Size().y, 1e-6f}) : Vec2(1);
    for (const Flying& one : flying)
    {
        float age = one.age / one.life, length = one.size * Lerp(1, endSize, age) / 2;
        Vec2 place = one.place, x = Vec2(Towards(one.angle, length)) * shape.x;
        Vec2 y = Vec2(Towards(one.angle + 90, length)) * shape.y;
        if (!inWorld)
        {
            place = object.Position() + axes.Turned(one.place);
            x = axes.Turned(Vec3(x, 0));
            y = axes.Turned(Vec3(y, 0));
        }
        Color shown = colors.empty() ? color : one.color.WithAlpha(one.color.a * color.a);
        // Full up to half the life, then down to nothing: at 0.75 of it half the alpha is left.
        if (fade)
            shown.a *= std::min(1.f, 2 * (1 - age));
        std::array<Brush::Corner, 4> corners = {{{place - x - y, {0, 0}, shown},
                                                 {place + x - y, {1, 0}, shown},
                                                 {place + x + y, {1, 1}, shown},
                                                 {place - x + y, {0, 1}, shown}}};
        brush.Fan(corners.data(), 4);
    }
}

Area Particles::Bounds() const
{
    Axes axes(object);
    Vec2 min = object.Position(), max = min;
    for (const Flying& one : flying)
    {
        Vec2 place = inWorld ? Vec2(one.place) : Vec2(object.Position() + axes.Turned(one.place));
        // The larger of first and last size is taken, whatever the age. In the world the scale is
        // already in size. With none flying the area is a point at the object.
        float half = one.size * std::max(1.f, endSize) * (inWorld ? 1 : axes.scale) / 2;
        min = glm::min(min, place - half);
        max = glm::max(max, place + half);
    }
    return {min.x, min.y, max.x - min.x, max.y - min.y};
}

SCENE_TYPE(Particles)
