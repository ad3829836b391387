/*
 * Pours icing where a finger or a given way goes, on the object's own picture and on layers over
 * the pictures that stand on it. Touches and Follow both end in Paint, which moves the place onto
 * the picture and gives it to the topmost surface that shows there. They share isDrawing and last,
 * so one stroke has to be stopped before another begins. Created fills the surfaces with the own
 * one last, and OnPicture and TextureResize rely on that.
 */
#include "toolkit/painting/texture-painter.h"

#include "stage/physics.h"
#include "stage/pointer.h"
#include "toolkit/sounds/game-sounds.h"

namespace Common
{
void TexturePainter2D::Created()
{
    constexpr int onTop = 900; // of all that lies there
    for (const Ref<Picture>& other : others)
    {
        Picture& layer = CreateObject("Icing", other->object).Add<Picture>();
        layer.order = onTop;
        surfaces.push_back({layer, other->sprite, {}});
    }
    drawn = Get<Picture>()->sprite;
    surfaces.push_back({Get<Picture>(), drawn, {}});
    TextureCleanUp();
    OnTextureCreated();
}

void TexturePainter2D::TextureCleanUp()
{
    for (Surface& surface : surfaces)
    {
        surface.picture->sprite = surface.clean;
        surface.icing.Begin(*surface.picture);
        surface.icing.SetBrush(brushStrategy);
    }
    hasPainted = false;
}

void TexturePainter2D::TextureResize(int width, int height)
{
    if (width < 1 || height < 1)
        return LogError("Width or Height cannot be less than 1. Resizing failed...");
    Area part = drawn.Texels();
    Texture whole(int(part.width), int(part.height));
    whole.SetBlock(0, 0, whole.Width(), whole.Height(),
                   drawn.Texels2D()->Block(int(part.x), int(part.y), whole.Width(), whole.Height()));
    // Cut afresh from the scene's sprite each time, so that repeated resizing doesn't add up its
    // losses. The pivot is passed as a fraction, since the size changes.
    surfaces.back().clean =
        Sprite::From(whole.Scaled(width, height), {0, 0, float(width), float(height)}, drawn.Pivot() / drawn.Size());
    TextureCleanUp();
    OnTextureCreated();
}

void TexturePainter2D::SetBrush(Ref<BrushStrategyBase> newBrush)
{
    if (!newBrush)
        return;
    brushStrategy = std::move(newBrush);
    for (Surface& surface : surfaces)
        surface.icing.SetBrush(brushStrategy);
}

// ---- Under the finger ----

void TexturePainter2D::Pressed()
{
    // Follow may be cut off in the middle, and without Stop the new stroke would go on from its
    // last place.
    StopRoutines();
    Stop();
    if (tool && CanDraw)
        tool->Show();
    Dragged();
}

void TexturePainter2D::Dragged()
{
    if (tool)
        tool->SetPosition(Vec2(Pointer::World()));
    if (!CanDraw || !Get<Collider>()->Contains(Pointer::World()))
        return Stop();
    Paint(Pointer::World());
    if (!std::exchange(isDrawing, true))
        OnPaintingStarted();
}

void TexturePainter2D::Released()
{
    if (tool)
        tool->Hide();
    Stop();
}

void TexturePainter2D::Draw(std::vector<Vec2> way)
{
    StopRoutines();
    Stop();
    Follow(std::move(way));
}

Routine TexturePainter2D::Follow(std::vector<Vec2> way)
{
    // Set here and not by Dragged: OnPaintingStarted isn't raised for such a way, yet Released
    // finds a stroke to stop.
    isDrawing = true;
    if (tool)
        tool->Show();
    for (Vec2 place : way)
    {
        if (tool)
            tool->SetPosition(place);
        Paint(place);
        co_await NextFrame();
    }
    Released();
}

// So far inside that no line is cut off at the edge.
Vec2 TexturePainter2D::OnPicture(Vec2 place) const
{
    const PouredLayer& own = surfaces.back().icing;
    Vec2 middle = object.Position(), way = middle - place;
    float length = glm::length(way);
    constexpr float step = 0.05f;
    // The place tested lies one brushSize further out than the one returned. With 0.15 and a
    // finger 0.4 beside the edge, the search ends at about 0.55, which is 0.15 inside.
    for (float in = 0; in < length; in += step)
        if (Vec2 inwards = way / length; own.Shows(place + (in - brushSize) * inwards))
            return place + in * inwards;
    return place;
}

// The topmost surface gets it. From one to the next, both draw the way over the edge.
void TexturePainter2D::Paint(Vec2 finger)
{
    Vec2 place = OnPicture(finger);
    bool isCovered = false, hasLanded = false;
    for (Surface& surface : surfaces)
    {
        bool isUnderTool = !isCovered && surface.icing.Shows(place);
        // Needed only on arrival: this surface has no beginning for its line yet, so it gets the
        // place before.
        if (isUnderTool && !surface.isUnderTool && last)
            surface.icing.Pour(*last, brushSize, PenColor);
        if (isUnderTool || surface.isUnderTool)
            hasLanded |= surface.icing.Pour(place, brushSize, PenColor);
        if (!isUnderTool)
            surface.icing.Stop();
        surface.isUnderTool = isUnderTool;
        isCovered |= isUnderTool;
    }
    last = place;
    if (!hasLanded)
        return;
    hasPainted = true;
    PlayWithOthers(drawing, false, 0);
}

void TexturePainter2D::Stop()
{
    // Pressed, Draw and Dragged call this without knowing whether a stroke runs; the events come
    // only if one did.
    if (!std::exchange(isDrawing, false))
        return;
    last.reset();
    for (Surface& surface : surfaces)
    {
        surface.icing.Stop();
        surface.isUnderTool = false;
    }
    OnPaintingStopped();
    if (hasPainted)
        onPaintingStopped();
}

SCENE_TYPE(TexturePainter2D)
} // namespace Common
