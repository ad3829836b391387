/*
 * Uncovers copies of the first child step by step: grains fall into place, while a single blob is
 * scaled up. That child stays hidden as the pattern, so it has to exist from the start, and grain
 * i is child i + 1.
 */
#include "toolkit/pouring/grains.h"

#include "stage/drawing.h"

namespace Common
{
void Grains::Created()
{
    Ref<Object> original = object.Child(0);
    while (object.ChildCount() <= count) // a copy of the food has them already
        CopyShown(*original, object).Hide();
    original->Hide();
}

bool Grains::Grow(std::optional<Color> color, std::optional<int> order)
{
    if (grown >= steps && !isEndless)
        return false;
    // The steps join without gaps: 10 grains in 4 steps end at 2, 5, 7 and 10. An endless one goes
    // past count, so it needs more copies.
    int first = count * grown / steps, last = count * ++grown / steps;
    while (object.ChildCount() <= last)
        CopyShown(*object.Child(0), object).Hide();
    for (int i = 1; i < object.ChildCount(); ++i)
        LookLike(*object.Child(i), color, order);
    if (IsBlob())
        Spread(*object.Child(1));
    else
        for (int i = first; i < last; ++i)
            Fall(*object.Child(i + 1), FallsAfter(i - first, last - first));
    return true;
}

void Grains::LookLike(Object& piece, std::optional<Color> color, std::optional<int> order)
{
    Picture& picture = *piece.Get<Picture>();
    if (order)
        picture.order = *order;
    // Grains that already lie there keep their look, while a blob takes the new one.
    if (piece.IsShown() && !IsBlob())
        return;
    if (!colors.empty())
        picture.color = OneOf(colors);
    else if (color)
        picture.color = *color;
    if (!shapes.empty())
        picture.sprite = OneOf(shapes);
}

void Grains::Spread(Object& blob)
{
    Vec3 full = object.Child(0)->Scale();
    if (!blob.IsShown())
        blob.SetScale(0);
    else if (!growth.empty())
        blob.SetScale(0.85f * full);
    blob.Show();
    // grown was already raised, so the first step takes entry 0; at() throws if a step has none.
    if (!growth.empty())
        blob.Get<Picture>()->sprite = growth.at(size_t(grown - 1));
    blob.ScaleTo(growth.empty() ? full * float(grown) / float(steps) : full, 0.5f).Ease(Ease::OutBack);
}

void Grains::Fall(Object& grain, float delay)
{
    // The root spreads them evenly, else they would crowd in the middle. Half of it, because area
    // is the full width and height.
    float angle = RandomFloat(0, 2 * glm::pi<float>()), out = std::sqrt(RandomFloat(0, 1)) / 2;
    Vec3 place(area * out * Vec2(std::cos(angle), std::sin(angle)), 0);
    grain.SetLocalPosition(place + Vec3(0, 0.8f, 0));
    grain.SetAngle(RandomFloat(0, 360));
    After(delay,
          [fallen = Ref<Object>(grain), place]
          {
              fallen->Show();
              fallen->MoveLocalTo(place, 0.2f).Ease(Ease::InQuad);
          });
}

SCENE_TYPE(Grains)
} // namespace Common
