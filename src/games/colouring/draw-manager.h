// Turns the way of a finger into colour on the sprite that is painted just now.
#pragma once

#include "games/colouring/brushes.h"
#include "games/colouring/line-drawing.h"
#include "stage/drawing.h"

namespace ColouringGame
{
// A stroke is made of stamps so close together that they never show as dots, however fast the finger is.
class SimplePixelColoring : public Component
{
public:
    // The eraser gives back `original`; without one, the picture as it is now.
    void SetRendererToDrawOn(Ref<Picture> renderer, std::shared_ptr<const Texture> original = nullptr);
    void SetBrush(BrushType type);
    void SetBrushColor(Color color);
    void SetBrushSize(int texels) { brush->SetBrushSize(texels); }
    void SetStartPosition(Vec2 place) { previousPosition = place - Vec2(pointStepSize * 1.01f, 0); } // a tap is a dot
    std::vector<Vec2> Draw(Vec2 to); // the places of its stamps on the paper
    bool IsOnPaper(Vec2 place) const;
    Color ColorOfNextStroke(); // for what isn't painted

private:
    void SelectPattern(Sprite pattern);
    void EnableRainbowColor() { allowRainbowColor = true; }
    Color RainbowColor() const;

    Ref<BrushProfileSO> brushProfile;
    float pointStepSize = 0.08f; // world units between two stamps

    Ref<Picture> renderer;
    std::shared_ptr<Texture> canvas;
    std::shared_ptr<const Texture> eraserTexture = std::make_shared<const Texture>(0, 0);
    std::shared_ptr<PixelBrush> brush;
    std::shared_ptr<PatternBrush> patternBrush, glitterBrush; // keep what was chosen for them
    Vec2 previousPosition{0, 0};
    Color brushColor{1, 0, 0, 1};
    bool allowRainbowColor = false;
    float hue = 0; // 0 to 1

    void Created() override { SetBrush(BrushType::Crayon); }
    void Listen(bool listens);
    void Enabled() override { Listen(true); }
    void Disabled() override { Listen(false); }

    SCENE(SimplePixelColoring, FIELDS(brushProfile, pointStepSize))
};

// Follows the finger over what is painted just now, and tells what becomes of its strokes. A finger that comes from a
// button never paints.
class DrawManager : public Component
{
public:
    Event<> OnStrokeStarted;
    Event<Vec2> OnDrawing, OnErasing; // for each stamp
    Event<> OnDrawingEnded;           // and erasing

    void SetDrawableRenderer(Ref<Picture> renderer, std::shared_ptr<const Texture> original = nullptr);
    void SetDrawBrushSize(int texels) { drawHandler->SetBrushSize(texels); }
    void DrawByItself(const std::vector<Vec2>& way); // until a finger comes
    bool DrawsByItself() const { return byItself.IsRunning(); }
    bool IsErasing() const { return isEraserSelected; }
    void Rest(); // nothing is painted until another picture is given

private:
    void OnBrushSelected(BrushType type);
    void Pause() { isPaused = true; }
    void Resume() { isPaused = false; }
    void Follow(Vec2 tip, bool isDown);
    void DrawAlongPath(Vec2 to);
    void OnDrawingStopped();

    Ref<SimplePixelColoring> drawHandler;
    Ref<LineDrawing> threads;
    Color threadColor;
    bool isResting = true, isPaused = false, isEraserSelected = false, isThreadSelected = false;
    bool mayPaint = false, isPainting = false; // the finger that is down
    Tween byItself;                            // of this object, along a way

    void Created() override;
    void Listen(bool listens);
    void Enabled() override { Listen(true); }
    void Frame() override;
    void Disabled() override { Listen(false); }

    SCENE(DrawManager, FIELDS(threads))
};
} // namespace ColouringGame
