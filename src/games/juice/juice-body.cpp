/*
 * Paints the drops in a jar as one smooth body of juice. When created, it makes a texture for the
 * inside of the jar and measures how much free room each spot of a coarse grid has around it.
 * Later, in each frame in which drops have moved, it spreads their amount and colour over the grid
 * and blends that up to the finer texels. The room has to be measured before the first painting,
 * which divides by it and takes the size of the grid from it.
 */
#include "games/juice/juice-body.h"

#include "stage/texture.h"

namespace Yumvale::JuiceMaker
{
namespace
{
constexpr Area inside{-1.95f, -2.25f, 3.9f, 4.25f}; // of a jar
constexpr float coarse = 10;                        // spots a unit
// That makes 39 columns and 42 rows, as the half row of 42.5 is cut off, and a texture of 117 by
// 126 texels.
constexpr int columns = int(inside.width * coarse), rows = int(inside.height * coarse);
constexpr int finer = 3; // texels a spot

// Calls with each spot in reach of a place on the grid, and how near it is: 1 there, 0 at the edge.
template <class Call> void Around(Vec2 middle, Call call)
{
    constexpr float reach = 0.6f * coarse;
    // The range is kept within the grid, so a place far outside gives an empty loop and no call.
    int left = std::max(int(middle.x - reach), 0), right = std::min(int(middle.x + reach), columns - 1);
    int bottom = std::max(int(middle.y - reach), 0), top = std::min(int(middle.y + reach), rows - 1);
    for (int y = bottom; y <= top; ++y)
        for (int x = left; x <= right; ++x)
        {
            Vec2 away = (Vec2(x, y) + 0.5f - middle) / reach;
            if (float near = 1 - glm::dot(away, away); near > 0)
                call(size_t(y * columns + x), near * near);
        }
}
} // namespace

void JuiceBody::Created()
{
    texels = std::make_shared<Texture>(columns * finer, rows * finer);
    Get<Picture>()->sprite = Sprite::From(texels);
    object.SetLocalPosition(inside.Centre());
    object.SetScale(inside.width / Get<Picture>()->sprite.Size().x);
    MeasureRoom();
}

void JuiceBody::MeasureRoom()
{
    const Sprite& shape = glass->sprite;
    auto isInside = [&, picture = shape.Texels2D()](Vec2 place)
    {
        Vec2 at = (place + shape.Pivot()) / shape.Size();
        Area part = shape.Texels();
        return at.x > 0 && at.x < 1 && at.y > 0 && at.y < 1 &&
               picture->At(int(part.x + at.x * part.width), int(part.y + at.y * part.height)).a > 127;
    };
    std::vector<bool> free;
    // The middle of each spot is turned from jar coordinates into those of the glass, which is
    // where isInside expects it.
    for (int i = 0; i < columns * rows; ++i)
        free.push_back(isInside(Vec2(inside.x, inside.y) + (Vec2(i % columns, i / columns) + 0.5f) / coarse -
                                Vec2(glass->object.LocalPosition())));
    for (int i = 0; i < columns * rows; ++i)
    {
        float all = 0, left = 0;
        Around(Vec2(i % columns, i / columns) + 0.5f,
               [&](size_t spot, float near)
               {
                   all += near;
                   left += free[spot] ? near : 0;
               });
        constexpr float least = 0.3f;
        // LateFrame divides by this. The lower bound keeps a spot deep in the glass from
        // multiplying its juice by more than about 3.3.
        room.push_back(std::max(left / all, least));
    }
}

bool JuiceBody::HaveDropsMoved()
{
    std::vector<Vec2> places;
    for (const Ref<Object>& drop : drops->Children())
        places.emplace_back(drop->LocalPosition());
    auto isThere = [](Vec2 one, Vec2 other) { return glm::distance(one, other) < 0.01f; }; // they never quite rest
    // Different counts are unequal too, so a drop that was added or taken away also leads to a new
    // painting.
    if (std::equal(places.begin(), places.end(), seen.begin(), seen.end(), isThere))
        return false;
    // Kept only when something moved: a slow drift is measured from the last painting and adds up
    // until it counts.
    seen = std::move(places);
    return true;
}

void JuiceBody::LateFrame()
{
    if (!HaveDropsMoved())
        return;
    spots.assign(room.size(), {});
    for (const Ref<Object>& drop : drops->Children())
    {
        Vec2 place = drop->LocalPosition();
        Picture& single = *drop->Get<Picture>();
        single.SwitchOn(!inside.Contains(place));
        Around((place - Vec2(inside.x, inside.y)) * coarse,
               [&, color = single.color](size_t spot, float near)
               {
                   spots[spot].juice += near / room[spot];
                   spots[spot].color += near / room[spot] * Vec3(color.r, color.g, color.b);
               });
    }

    constexpr float surface = 1.3f, edge = 0.25f, shine = 1.4f;
    std::vector<Texel>& shown = texels->Texels();
    for (size_t i = 0; i < shown.size(); ++i)
    {
        // The juice becomes visible above 1.3 and is opaque from 1.55 on. At the surface it is 40%
        // on the way to white, which fades out by 2.7. Dividing the colour by the amount gives the
        // mean of the drops nearby, and a spot without juice must not be divided.
        auto [juice, color] = Between((Vec2(int(i) % texels->Width(), int(i) / texels->Width()) + 0.5f) / float(finer));
        float depth = juice - surface;
        Vec3 lit = Lerp(juice > 0 ? color / juice : Vec3(1), Vec3(1), 0.4f * std::clamp(1 - depth / shine, 0.f, 1.f));
        shown[i] = ToTexel({lit.x, lit.y, lit.z, std::clamp(depth / edge, 0.f, 1.f)});
    }
}

JuiceBody::Spot JuiceBody::Between(Vec2 place) const
{
    // Values belong to the middles of the spots, hence the half. The upper bound keeps the corner
    // at column 37 and row 40 at most, so that its neighbours to the right and above still exist.
    Vec2 from = glm::clamp(place - 0.5f, Vec2(0), Vec2(columns - 1.001f, rows - 1.001f));
    size_t corner = size_t(int(from.y) * columns + int(from.x));
    Vec2 part = glm::fract(from);
    Spot mixed;
    for (auto [spot, weight] : {std::pair(corner, (1 - part.x) * (1 - part.y)),
                                {corner + 1, part.x * (1 - part.y)},
                                {corner + columns, (1 - part.x) * part.y},
                                {corner + columns + 1, part.x * part.y}})
    {
        mixed.juice += weight * spots[spot].juice;
        mixed.color += weight * spots[spot].color;
    }
    return mixed;
}

SCENE_TYPE(JuiceBody)
} // namespace Yumvale::JuiceMaker
