/*
 * Keeps rectangles fitted to their parents. A widget's place is the object's local position, while
 * its size comes from anchors, size delta and a stored copy of the parent's rectangle. Setters
 * change these through Reshape, which holds the anchored place and hands the new rectangle down to
 * the children. The tweens go through the same setters, so children follow at each step.
 */
#include "stage/widgets.h"

// Gives none below a Stand, which is how a figure's parts stay out of the layout.
Ref<Widget> Widget::Below(const Ref<Object>& parent)
{
    return parent && !parent->Get<Stand>() ? parent->Get<Widget>() : Ref<Widget>();
}

Widget::Widget()
{
    if (Ref<Widget> above = Below(object.Parent()))
        outer = above->Rect();
}

Area Widget::Rect() const
{
    // The pivot is the zero point: size 100 by 100 with pivot (0.5, 0.5) begins at (-50, -50),
    // with pivot (0, 0) at (0, 0).
    Vec2 size = Size(), corner = -pivot * size;
    return {corner.x, corner.y, size.x, size.y};
}

Vec2 Widget::Origin() const
{
    return Vec2(outer.x, outer.y) + Vec2(outer.width, outer.height) * (anchorMin + (anchorMax - anchorMin) * pivot);
}

Vec2 Widget::Anchored() const { return Vec2(object.LocalPosition()) - Origin(); }

void Widget::SetAnchored(Vec2 place) { object.SetLocalPosition(Origin() + place); }

// Anchors 0 to 1 in a parent 400 wide with a delta of -20 give 380; where the anchors are alike,
// the delta is the size.
Vec2 Widget::Size() const { return (anchorMax - anchorMin) * Vec2(outer.width, outer.height) + sizeDelta; }

// The anchored place stays, the children are fitted into the new rectangle.
template <class Change> void Widget::Reshape(Change change)
{
    // Must be read before the change, as the origin depends on the same fields.
    Vec2 anchored = Anchored();
    Area before = Rect();
    change();
    SetAnchored(anchored);
    Area now = Rect();
    // Ends the way down the tree: children of an unchanged rectangle have nothing to adapt to.
    if (now == before)
        return;
    for (const Ref<Object>& child : object.Children())
        if (Ref<Widget> widget = child->Get<Widget>())
            widget->FitInto(now);
}

void Widget::FitInto(Area newOuter)
{
    if (outer != newOuter)
        Reshape([&] { outer = newOuter; });
}

// With a size of 400 made of a span of 300 and a delta of 100, asking for 350 sets the delta to
// 50.
void Widget::SetSize(Vec2 size) { SetSizeDelta(sizeDelta + (size - Size())); }

void Widget::SetSizeDelta(Vec2 more)
{
    if (sizeDelta != more)
        Reshape([&] { sizeDelta = more; });
}

void Widget::SetAnchors(Vec2 min, Vec2 max)
{
    if (anchorMin == min && anchorMax == max)
        return;
    // Both in one change, so the children aren't fitted to a rectangle halfway between.
    Reshape(
        [&]
        {
            anchorMin = min;
            anchorMax = max;
        });
}

void Widget::SetPivot(Vec2 newPivot)
{
    if (pivot != newPivot)
        Reshape([&] { pivot = newPivot; });
}

void Widget::TakeNaturalSize(const Sprite& sprite)
{
    if (sprite)
        SetSize(sprite.Size() * 100.f);
    else if (Below(object.Parent()))
    {
        SetAnchors({0, 0}, {1, 1});
        SetSizeDelta({0, 0});
    }
}

void Widget::MakeWidgets(Object& made)
{
    if (!Below(made.Parent()) || made.Get<Widget>())
        return;
    // The parent comes before its children, whose constructors read its rectangle.
    auto& widget = made.Add<Widget>();
    Ref<Picture> picture = made.Get<Picture>();
    if (picture || made.Get<Label>())
        widget.TakeNaturalSize(picture ? picture->sprite : Sprite());
    for (const Ref<Object>& child : made.Children())
        MakeWidgets(*child);
}

void Widget::Settle(Object& moved, bool keepSize)
{
    Ref<Widget> above = Below(moved.Parent()), widget = moved.Get<Widget>();
    if (!widget)
        return;
    // Taken before the fitting, which changes a stretched widget. One 300 wide moved into a parent
    // 500 wide becomes 500; with keepSize its delta turns to -200 and it stays 300.
    Vec2 size = widget->Size();
    widget->FitInto(above ? above->Rect() : Area());
    if (keepSize)
        widget->SetSize(size);
}

// ---- In the world ----

Area Widget::WorldRect() const
{
    Area rect = Rect();
    Vec2 a = object.ToWorld({rect.x, rect.y, 0}), b = object.ToWorld({rect.x + rect.width, rect.y + rect.height, 0});
    // A mirrored object swaps its corners; the minimum and the absolute value keep the size
    // positive.
    Vec2 corner = glm::min(a, b), size = glm::abs(a - b);
    return {corner.x, corner.y, size.x, size.y};
}

Vec3 Widget::WorldCentre() const { return object.ToWorld(Vec3(Rect().Centre(), 0)); }

Vec2 Widget::PointAt(Vec2 world) const
{
    // Only what the eye sees of the plane, so that turned cards are hit where they are drawn.
    const glm::mat4& matrix = object.ToWorld();
    glm::mat2 seen{Vec2(matrix[0]), Vec2(matrix[1])};
    // Seen from the edge or scaled to nothing, the matrix has no inverse.
    if (std::abs(glm::determinant(seen)) < 1e-12f)
        return Vec2(1e9f);
    return glm::inverse(seen) * (world - Vec2(matrix[3]));
}

Ref<Canvas> Widget::OnCanvas() const { return object.GetInParents<Canvas>(); }

// ---- Tweens ----

Tween Widget::MoveTo(Vec2 anchored, float seconds)
{
    return TweenTo(
        this, anchored, seconds, [this] { return Anchored(); }, [this](Vec2 now) { SetAnchored(now); });
}

Tween Widget::MoveXTo(float x, float seconds)
{
    return TweenTo(
        this, x, seconds, [this] { return Anchored().x; },
        [this](float now) {
            SetAnchored({now, Anchored().y});
        });
}

Tween Widget::MoveYTo(float y, float seconds)
{
    return TweenTo(
        this, y, seconds, [this] { return Anchored().y; },
        [this](float now) {
            SetAnchored({Anchored().x, now});
        });
}

Tween Widget::MoveBy(Vec2 offset, float seconds)
{
    return TweenTo(
        this, offset, seconds, [] { return Vec2(0); },
        [this, done = Vec2(0)](Vec2 now) mutable { SetAnchored(Anchored() + now - std::exchange(done, now)); });
}

Tween Widget::SizeTo(Vec2 size, float seconds)
{
    return TweenTo(
        this, size, seconds, [this] { return Size(); }, [this](Vec2 now) { SetSize(now); });
}

Tween Widget::AnchorsTo(Vec2 min, Vec2 max, float seconds)
{
    using Anchors = std::pair<Vec2, Vec2>;
    return TweenTo(
        this, 1.f, seconds, [] { return 0.f; },
        [this, min, max, from = std::optional<Anchors>()](float part) mutable
        {
            // Read at the first step instead of when the tween is made, so a delay sees the
            // anchors as they are then.
            from = from.value_or(Anchors(anchorMin, anchorMax));
            SetAnchors(glm::mix(from->first, min, part), glm::mix(from->second, max, part));
        });
}

Fade& Fade::Of(Object& object)
{
    Ref<Fade> own = object.Get<Fade>();
    return own ? *own : object.Add<Fade>();
}

Tween Fade::FadeTo(float to, float seconds)
{
    return TweenTo(
        this, to, seconds, [this] { return alpha; }, [this](float now) { alpha = now; });
}

void Stand::Created()
{
    if (!std::exchange(isEnlarged, true))
        object.SetScale(object.Scale() * Vec3(100, 100, 1));
}

SCENE_TYPE(Widget)
SCENE_TYPE(Stand)
SCENE_TYPE(Fade)
SCENE_TYPE(ToggleGroup)
SCENE_TYPE(Window)
