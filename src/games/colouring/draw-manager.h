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
    float BrushWidth() const;                                                         // in the world
    Vec2 StartAt(Vec2 place) const { return place - Vec2(pointStepSize * 1.01f, 0); } // a tap is a dot
    std::vector<Vec2> Draw(Vec2& from, Vec2 to); // on to there; tells the places of its stamps on the paper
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
    Event<> OnDrawingEnded;           // and erasing: nothing draws any more

    void SetDrawableRenderer(Ref<Picture> renderer, std::shared_ptr<const Texture> original = nullptr);
    void SetDrawBrushSize(int texels) { drawHandler->SetBrushSize(texels); }
    float BrushWidth() const { return drawHandler->BrushWidth(); }
    bool CanDrawByItself() const { return !isEraserSelected && !isPaused && !DrawsByItself(); }
    void DrawByItself(const std::vector<Vec2>& way); // to its end, whatever a finger draws meanwhile
    bool DrawsByItself() const { return byItself.IsRunning(); }
    void Finish();                             // at once, what is being drawn
    void Rest();                               // nothing is painted until another picture is given
    bool IsPaused() const { return isPaused; } // by the album, or a new photo

private:
    void OnBrushSelected(BrushType type);
    void Pause() { isPaused = true, byItself.Pause(); }
    void Resume() { isPaused = false, byItself.Pause(false); }
    void FinishBefore(GameMode) { Finish(); }
    void Follow(Vec2 finger, bool isDown);
    void Lift();
    void DrawAlongPath(Vec2& from, Vec2 to);
    void OnDrawingStopped();

    Ref<SimplePixelColoring> drawHandler;
    Ref<LineDrawing> threads;
    Color threadColor;
    bool isResting = true, isPaused = false, isEraserSelected = false, isThreadSelected = false;
    bool mayPaint = false, isPainting = false; // the finger that is down
    Vec2 fingerAt{0, 0};                       // so far it has painted
    Tween byItself;

    void Created() override;
    void Listen(bool listens);
    void Enabled() override { Listen(true); }
    void Frame() override;
    void Disabled() override { Listen(false); }

    SCENE(DrawManager, FIELDS(threads))
};
} // namespace ColouringGame
