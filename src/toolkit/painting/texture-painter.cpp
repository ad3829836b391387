#include "toolkit/painting/texture-painter.h"

#include "stage/physics.h"
#include "stage/pointer.h"
#include "toolkit/sounds/game-sounds.h"

namespace Common
{
void TexturePainter2D::Created()
{
    surface = drawn = Get<Picture>()->sprite;
    TextureCleanUp();
    OnTextureCreated();
}

void TexturePainter2D::TextureCleanUp()
{
    Get<Picture>()->sprite = surface;
    icing.Begin(*Get<Picture>());
    icing.SetBrush(brushStrategy);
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
    surface =
        Sprite::From(whole.Scaled(width, height), {0, 0, float(width), float(height)}, drawn.Pivot() / drawn.Size());
    TextureCleanUp();
    OnTextureCreated();
}

void TexturePainter2D::SetBrush(Ref<BrushStrategyBase> newBrush)
{
    if (!newBrush)
        return;
    brushStrategy = std::move(newBrush);
    icing.SetBrush(brushStrategy);
}

// ---- Under the finger ----

void TexturePainter2D::Pressed()
{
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

void TexturePainter2D::Paint(Vec2 place)
{
    if (!icing.Pour(place, brushSize, PenColor))
        return;
    hasPainted = true;
    PlayWithOthers(drawing, false, 0);
}

void TexturePainter2D::Stop()
{
    if (!std::exchange(isDrawing, false))
        return;
    icing.Stop();
    OnPaintingStopped();
    if (hasPainted)
        onPaintingStopped();
}

SCENE_TYPE(TexturePainter2D)
} // namespace Common
