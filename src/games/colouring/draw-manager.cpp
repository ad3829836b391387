/*
 * Paints stamps of the chosen brush into the texture of a picture, along the way of a finger or
 * along a given list of points. Each frame the manager decides whether the finger may paint, and
 * passes its way on to the colouring component, which returns the places it has stamped; these go
 * out as events. Threads take another road and are drawn as lines over the paper. A finger and a
 * self-drawn way can run at the same time, so the end is announced only when neither goes on. A
 * picture must be set before anything is painted.
 */
#include "games/colouring/draw-manager.h"

#include "services/sound-manager.h"
#include "stage/device.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/painting/painted-picture.h"

using Pomerix::GameUtilities::SoundManager;

namespace ColouringGame
{
namespace
{
constexpr float watercolour = 0.3f; // how much a stamp of it gives
} // namespace

// ---- The brush on the paper ----

void SimplePixelColoring::Listen(bool listens)
{
    UICallback::OnColorSelected.Listen(listens, this, &SimplePixelColoring::SetBrushColor);
    UICallback::OnRainbowColorRequested.Listen(listens, this, &SimplePixelColoring::EnableRainbowColor);
    UICallback::OnPatternSelected.Listen(listens, this, &SimplePixelColoring::SelectPattern);
}

void SimplePixelColoring::SetRendererToDrawOn(Ref<Picture> newRenderer, std::shared_ptr<const Texture> original)
{
    renderer = newRenderer;
    // The stamps go straight into the texels of this sprite. The eraser therefore needs a texture
    // of its own: a mere reference to the canvas would change with every stroke and give nothing
    // back.
    canvas = renderer->sprite.Texels2D();
    eraserTexture = original ? original : std::make_shared<const Texture>(*canvas);
    if (auto eraser = std::dynamic_pointer_cast<EraserBrush>(brush))
        eraser->SetPattern(eraserTexture);
}

void SimplePixelColoring::SetBrush(BrushType type)
{
    auto shape = [this](size_t index)
    { return std::make_shared<ShapeBrush>(brushProfile->shapes.at(index), brushProfile->size); };
    auto pattern = [this](std::shared_ptr<PatternBrush>& kept, const Sprite& first)
    {
        // Made at first use and then kept, so that a pattern chosen for this brush is still there
        // when the child comes back to it.
        if (!kept)
            kept = std::make_shared<PatternBrush>(first.Texels2D(), brushProfile->size);
        return kept;
    };
    switch (type)
    {
    case BrushType::Eraser: brush = std::make_shared<EraserBrush>(eraserTexture, brushProfile->eraserSize); break;
    case BrushType::Crayon: brush = shape(0); break;
    case BrushType::Pencil: brush = shape(1); break;
    case BrushType::WaterColor:
        brush = shape(0);
        brush->blendWeight = watercolour;
        break;
    case BrushType::Round: brush = std::make_shared<RoundBrush>(brushProfile->size * 2 / 3); break;
    case BrushType::Square: brush = std::make_shared<SquareBrush>(brushProfile->size * 4 / 3); break;
    // The brush before it stays in place, so the calls that use the brush without asking for null
    // still find one.
    case BrushType::Thread: break; // lies on the paper
    case BrushType::Pattern: brush = pattern(patternBrush, brushProfile->defaultPatternBrush); break;
    case BrushType::Glitter: brush = pattern(glitterBrush, brushProfile->defaultGlitterBrush); break;
    }
    // This goes straight to the brush, since SetBrushColor of this class would also end the
    // rainbow.
    brush->SetBrushColor(brushColor);
}

void SimplePixelColoring::SetBrushColor(Color color)
{
    allowRainbowColor = false;
    brushColor = color;
    brush->SetBrushColor(color);
}

void SimplePixelColoring::SelectPattern(Sprite pattern)
{
    if (brush == patternBrush || brush == glitterBrush)
        std::static_pointer_cast<PatternBrush>(brush)->SetPattern(pattern.Texels2D());
}

float SimplePixelColoring::BrushWidth() const
{
    const Sprite& sprite = renderer->sprite;
    // Texels become world units by way of the sprite: 20 texels on a sprite 200 texels and 2 units
    // wide, at scale 0.5, are 0.1. A mirrored figure has a negative scale, hence the absolute
    // value.
    return float(brush->Width()) * sprite.Size().x / sprite.Texels().width * std::abs(renderer->object.WorldScale().x);
}

Color SimplePixelColoring::ColorOfNextStroke()
{
    if (!allowRainbowColor)
        return brushColor;
    constexpr float next = 0.15f;
    hue = std::fmod(hue + next, 1.f);
    return RainbowColor();
}

bool SimplePixelColoring::IsOnPaper(Vec2 place) const
{
    // Without a picture there is no canvas either, so this test must come before the texels are
    // read.
    if (!renderer || !renderer->object.IsVisible())
        return false;
    auto isPaper = [this, middle = Common::TexelAt(*renderer, place)](glm::ivec2 beside)
    {
        glm::ivec2 at = middle + beside;
        bool isWithin = at.x >= 0 && at.y >= 0 && at.x < canvas->Width() && at.y < canvas->Height();
        return isWithin && canvas->At(at.x, at.y).a > 0;
    };
    // Who follows the outline is often a little beside it; the brush still touches the paper there.
    const int reach = brushProfile->size / 3;
    return isPaper({0, 0}) || isPaper({reach, 0}) || isPaper({-reach, 0}) || isPaper({0, reach}) ||
           isPaper({0, -reach});
}

// The hue at full saturation and value.
Color SimplePixelColoring::RainbowColor() const
{
    // Each channel is the same curve, shifted by a third of the circle. Hue 0 gives 1, 0, 0, which
    // is red; hue 1/3 gives 0, 1, 0, which is green.
    auto part = [this](float from) { return std::clamp(std::abs(std::fmod(hue * 6 + from, 6.f) - 3) - 1, 0.f, 1.f); };
    return {part(0), part(4), part(2)};
}

std::vector<Vec2> SimplePixelColoring::Draw(Vec2& from, Vec2 to)
{
    std::vector<Vec2> stamped;
    Vec2 way = to - from;
    const float length = glm::length(way);
    // What is left of the way, shorter than a step, stays in `from` for the next call, so the
    // spacing holds across frames. With a step of 0.08, a way from 0 to 0.2 is stamped at 0 and
    // 0.08 and leaves `from` at 0.16. Places beside the paper are passed over, but still use up
    // their step.
    for (; glm::distance(from, to) >= pointStepSize; from += way * (pointStepSize / length))
    {
        Vec2 place = from;
        if (!IsOnPaper(place))
            continue;
        if (allowRainbowColor)
        {
            // The hue moves on with each stamp, not once a frame: at 60 frames a second, 60 stamps
            // go once round the circle.
            hue = std::fmod(hue + FrameTime(), 1.f);
            brush->SetBrushColor(RainbowColor());
        }
        brush->DrawBrush(*canvas, Common::TexelAt(*renderer, place));
        stamped.push_back(place);
    }
    return stamped;
}

// ---- The finger ----

void DrawManager::Created()
{
    drawHandler = Get<SimplePixelColoring>();
    OnErasing.Add(threads.Get(), &LineDrawing::Erase);
}

void DrawManager::Listen(bool listens)
{
    UICallback::OnBrushSelected.Listen(listens, this, &DrawManager::OnBrushSelected);
    UICallback::OnSnapshotRequested.Listen(listens, this, &DrawManager::Pause);
    UICallback::OnGalleryRequested.Listen(listens, this, &DrawManager::Pause);
    UICallback::OnGalleryClosed.Listen(listens, this, &DrawManager::Resume);
    CommonCallbacks::OnGameModeChangeRequested.Listen(listens, this, &DrawManager::FinishBefore);
    Device::WentToBack.Listen(listens, this, &DrawManager::Finish);
}

void DrawManager::OnBrushSelected(BrushType type)
{
    // Before the brush changes, as what is still to be drawn belongs to the old one and to its
    // flags.
    Finish();
    drawHandler->SetBrush(type);
    isEraserSelected = type == BrushType::Eraser;
    isThreadSelected = type == BrushType::Thread;
}

void DrawManager::SetDrawableRenderer(Ref<Picture> renderer, std::shared_ptr<const Texture> original)
{
    // Ends the stroke on the old picture before the canvas is exchanged beneath it.
    Rest();
    drawHandler->SetRendererToDrawOn(renderer, original);
    isResting = false;
}

void DrawManager::Rest()
{
    Finish();
    isResting = true;
}

void DrawManager::Finish()
{
    Lift();
    byItself.Complete();
}

void DrawManager::DrawByItself(const std::vector<Vec2>& way)
{
    constexpr float speed = 90; // points of the way a second
    auto drawUpTo = [this, way, at = way.at(0), next = size_t(1)](float point) mutable
    {
        // A slow frame may pass several points, and all are drawn in turn: at 3.5 the way is
        // complete up to point 3. The way must have at least one point.
        for (; float(next) <= point; ++next)
            DrawAlongPath(at, way.at(next));
    };
    byItself = TweenValue(this, 0, float(way.size() - 1), speed, drawUpTo).BySpeed().Ease(Ease::Linear);
    byItself.Then([this] { OnDrawingStopped(); });
    OnStrokeStarted();
}

void DrawManager::Frame()
{
    const Touch& finger = Pointer::First();
    if (finger.pressed)
    {
        Lift();
        // Decided once, at the press: a finger that slides from a button onto the paper still
        // doesn't paint.
        mayPaint = !Pointer::IsOverWidget(finger.screen);
    }
    if (!isResting && !isPaused && mayPaint)
        Follow(finger.World(), finger.held);
}

void DrawManager::Follow(Vec2 finger, bool isDown)
{
    if (!isDown)
        Lift();
    else if (isPainting)
        DrawAlongPath(fingerAt, finger);
    else if (drawHandler->IsOnPaper(finger))
    {
        // A finger may come down beside the paper and begin where it reaches it. After that the
        // stroke goes on until it is lifted, even across gaps.
        isPainting = true;
        fingerAt = drawHandler->StartAt(finger);
        threadColor = drawHandler->ColorOfNextStroke();
        OnStrokeStarted();
    }
}

void DrawManager::DrawAlongPath(Vec2& from, Vec2 to)
{
    if (isThreadSelected)
    {
        threads->DrawLine(to, threadColor);
        return;
    }
    std::vector<Vec2> stamped = drawHandler->Draw(from, to);
    for (Vec2 place : stamped)
        isEraserSelected ? OnErasing(place) : OnDrawing(place);
    if (!stamped.empty() && !Pointer::IsOverWidget(Pointer::First().screen))
        SoundManager::instance->PlaySfxSound(SoundManager::instance->sketchingSound);
}

void DrawManager::Lift()
{
    // The flag is cleared first, because OnDrawingStopped reads it. Without a stroke nothing
    // happens, so Follow can call this in every frame without a finger.
    if (!std::exchange(isPainting, false))
        return;
    threads->ResetCurrentLine();
    OnDrawingStopped();
}

void DrawManager::OnDrawingStopped()
{
    if (isPainting || DrawsByItself()) // one of the two goes on
        return;
    SoundManager::instance->StopSfx(SoundManager::instance->sketchingSound);
    OnDrawingEnded();
}

SCENE_TYPE(SimplePixelColoring)
SCENE_TYPE(DrawManager)
} // namespace ColouringGame
