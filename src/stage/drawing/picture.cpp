/*
 * Draws a sprite in one of four ways: in one rectangle, with borders that do not stretch, in
 * tiles, or swept like a clock. Picture::Draw first settles where it goes and which part of the
 * sprite it shows, both as areas, and turns that part round for a flip. The helpers cut place and
 * part by the same shares, so a partial fill hides some of the picture and does not squeeze it.
 * PlaceOf works out the same place without a brush, for Bounds.
 */
#include "stage/bodies/shapes.h"
#include "stage/drawing/brush.h"
#include "stage/drawing/sprite-data.h"
#include "stage/widgets.h"

namespace
{
// A piece of the picture at its place, both by their edges.
struct Piece
{
    Area at, part;
};

// {10, 0, 100, 50} cut by {0.25, 0, 0.5, 1} is {35, 0, 50, 50}. A negative width works too, which
// a flip relies on: {1, 0, -1, 1} cut to its first quarter starts at 1 and runs back to 0.75.
Area Cut(const Area& whole, const Area& by) // `by` in parts of the whole
{
    return {whole.x + by.x * whole.width, whole.y + by.y * whole.height, whole.width * by.width,
            whole.height * by.height};
}

Area KeepingShape(const Area& frame, Vec2 size)
{
    // A square in a frame 200 by 100 becomes 100 by 100, with 50 free on either side.
    float scale = std::min(frame.width / std::max(size.x, 1e-6f), frame.height / std::max(size.y, 1e-6f));
    Vec2 fitted = size * scale, corner = frame.Centre() - fitted / 2.f;
    return {corner.x, corner.y, fitted.x, fitted.y};
}

// The corners keep their size, the edges stretch one way, the middle both. A texel is a canvas unit.
std::vector<Piece> Stretched(const Area& at, Vec2 texels, const std::array<float, 4>& borders)
{
    auto [left, bottom, right, top] = borders;
    // Where the borders do not fit, all four shrink alike: 40 of borders in a width of 30 gives
    // 0.75. The parts u and v keep the full borders, so a corner is shown whole, only smaller.
    float squeeze =
        std::min({1.f, at.width / std::max(left + right, 1e-6f), at.height / std::max(bottom + top, 1e-6f)});
    std::array<float, 4> x = {0, left * squeeze, at.width - right * squeeze, at.width};
    std::array<float, 4> y = {0, bottom * squeeze, at.height - top * squeeze, at.height};
    std::array<float, 4> u = {0, left / texels.x, 1 - right / texels.x, 1};
    std::array<float, 4> v = {0, bottom / texels.y, 1 - top / texels.y, 1};
    std::vector<Piece> pieces;
    for (size_t row = 0; row < 3; ++row)
        for (size_t column = 0; column < 3; ++column)
            if (x[column + 1] > x[column] && y[row + 1] > y[row])
                pieces.push_back({{at.x + x[column], at.y + y[row], x[column + 1] - x[column], y[row + 1] - y[row]},
                                  {u[column], v[row], u[column + 1] - u[column], v[row + 1] - v[row]}});
    return pieces;
}

std::vector<Piece> Tiled(const Area& at, Vec2 tile)
{
    std::vector<Piece> pieces;
    // A tile of size 0 would never end the loops below. Such tiles, and more than 10000 of them,
    // give way to one stretched piece.
    if (tile.x < 1e-3f || tile.y < 1e-3f || at.width / tile.x * at.height / tile.y > 10000)
        return {{at, {0, 0, 1, 1}}};
    for (float y = 0; y < at.height; y += tile.y)
        for (float x = 0; x < at.width; x += tile.x)
        {
            // The last ones are cut off, not squeezed: 250 filled with tiles of 100 gives 100, 100
            // and 50, the last showing half its width.
            float width = std::min(tile.x, at.width - x), height = std::min(tile.y, at.height - y);
            pieces.push_back({{at.x + x, at.y + y, width, height}, {0, 0, width / tile.x, height / tile.y}});
        }
    return pieces;
}

// What a fill leaves of the whole, by its edges.
Area Filled(const Area& whole, float fill, Picture::FillFrom from)
{
    switch (from)
    {
    case Picture::FillFrom::Left: return Cut(whole, {0, 0, fill, 1});
    case Picture::FillFrom::Right: return Cut(whole, {1 - fill, 0, fill, 1});
    case Picture::FillFrom::Bottom: return Cut(whole, {0, 0, 1, fill});
    case Picture::FillFrom::Top: return Cut(whole, {0, 1 - fill, 1, fill});
    case Picture::FillFrom::Clockwise: break;
    }
    return whole;
}

Piece Within(const Piece& piece, const Area& limits)
{
    float left = std::max(piece.at.x, limits.x), bottom = std::max(piece.at.y, limits.y);
    float right = std::min(piece.at.x + piece.at.width, limits.x + limits.width);
    float top = std::min(piece.at.y + piece.at.height, limits.y + limits.height);
    // An empty piece has width 0, by which Draw leaves it out.
    if (right <= left || top <= bottom)
        return {};
    Area by{(left - piece.at.x) / piece.at.width, (bottom - piece.at.y) / piece.at.height,
            (right - left) / piece.at.width, (top - bottom) / piece.at.height};
    return {{left, bottom, right - left, top - bottom}, Cut(piece.part, by)};
}

// Like a clock's hand that sweeps from 12.
void DrawClockwise(Brush& brush, const Area& at, const Area& part, float fill, Color color)
{
    std::vector<Brush::Corner> corners;
    auto add = [&](Vec2 place) { // -1 to 1
        Vec2 along = (place + 1.f) / 2.f;
        corners.push_back({{at.x + along.x * at.width, at.y + along.y * at.height},
                           {part.x + along.x * part.width, part.y + along.y * part.height},
                           color});
    };
    add({0, 0});
    add({0, 1});
    constexpr std::array<Vec2, 4> edges = {{{1, 1}, {1, -1}, {-1, -1}, {-1, 1}}};
    // The hand passes the corners at 0.125, 0.375, 0.625 and 0.875. At 0.3 the first has been
    // passed, so the fan runs centre, top, top right and then the hand.
    for (size_t i = 0; i < 4; ++i)
        if (fill > 0.125f + 0.25f * float(i))
            add(edges[i]);
    float angle = fill * 360 / degrees;
    Vec2 hand{std::sin(angle), std::cos(angle)};
    // Stretched until it meets the edge of the square: at 0.125 the hand (0.71, 0.71) becomes (1,
    // 1).
    add(hand / std::max(std::abs(hand.x), std::abs(hand.y)));
    brush.Fan(corners.data(), int(corners.size()));
}
} // namespace

Area SpritePlace(const Sprite& sprite, const std::optional<Area>& frame)
{
    if (frame)
        return *frame;
    Vec2 size = sprite.Size(), pivot = sprite.Pivot();
    return {-pivot.x, -pivot.y, size.x, size.y};
}

Area InWorld(const Object& object, const Area& area)
{
    Vec2 min(1e9f), max(-1e9f);
    for (Vec2 corner : {Vec2(0, 0), Vec2(1, 0), Vec2(0, 1), Vec2(1, 1)})
    {
        Vec2 at = object.ToWorld(Vec3(area.x + corner.x * area.width, area.y + corner.y * area.height, 0));
        min = glm::min(min, at);
        max = glm::max(max, at);
    }
    return {min.x, min.y, max.x - min.x, max.y - min.y};
}

std::optional<Area> FrameOf(const Object& object)
{
    auto widget = object.Get<Widget>();
    return widget ? std::optional(widget->Rect()) : std::nullopt;
}

// Has to follow the same rules as Draw, or Bounds would not fit what is seen. A flip mirrors about
// the pivot: -1 to 3 becomes -3 to 1.
Area PlaceOf(const Picture& picture)
{
    auto frame = FrameOf(picture.object);
    Area at = SpritePlace(picture.sprite, frame);
    if (frame && picture.keepShape)
        at = KeepingShape(at, picture.sprite.Size());
    if (!frame && picture.flipX)
        at.x = -at.x - at.width;
    if (!frame && picture.flipY)
        at.y = -at.y - at.height;
    return at;
}

Area Picture::Bounds() const { return InWorld(object, sprite ? PlaceOf(*this) : Area()); }

Tween Picture::FillTo(float to, float seconds)
{
    return TweenTo(
        this, to, seconds, [this] { return fill; }, [this](float now) { fill = now; });
}

void Picture::Draw(Brush& brush) const
{
    if (!sprite || fill <= 0)
        return;
    const Sprite& over = sprite.Shared()->over;
    // Place and size still come from sprite, even when over is the one shown.
    brush.Take(over && brush.IsUpsideDown() ? over : sprite);
    Area at = SpritePlace(sprite, brush.frame), whole{0, 0, 1, 1};
    if (brush.frame && keepShape)
        at = KeepingShape(at, sprite.Size());
    // A flipped one turns about its pivot, on a widget about the middle.
    if (flipX)
    {
        whole = {1, whole.y, -1, whole.height};
        at.x = brush.frame ? at.x : -at.x - at.width;
    }
    if (flipY)
    {
        whole = {whole.x, 1, whole.width, -1};
        at.y = brush.frame ? at.y : -at.y - at.height;
    }

    if (fillFrom == FillFrom::Clockwise && fill < 1)
    {
        DrawClockwise(brush, at, whole, fill, color);
        return;
    }
    bool hasBorders = borders != std::array<float, 4>{};
    if (!brush.frame || (!tiled && !hasBorders))
    {
        Area limits = fill < 1 ? Filled({0, 0, 1, 1}, fill, fillFrom) : Area{0, 0, 1, 1};
        brush.Rectangle(Cut(at, limits), Cut(whole, limits), color);
        return;
    }
    Vec2 texels = sprite.Size() * texelsPerUnit;
    // These limits are in the units of at, not in parts of 1 as above. fill is held to 1, since
    // more would make them larger than the picture.
    Area limits = Filled(at, std::min(fill, 1.f), fillFrom);
    // Tiles win where borders are set as well.
    for (const Piece& piece : tiled ? Tiled(at, texels) : Stretched(at, texels, borders))
        if (Piece seen = Within(piece, limits); seen.at.width > 0)
            brush.Rectangle(seen.at, Cut(whole, seen.part), color);
}

SCENE_TYPE(Picture)
