// A finger draws thick icing on what the picture of its object shows, and on what stands there, wherever it is on the
// object's collider; beside the picture it draws along the edge. Nothing is seen of the picture before.
// Pointer::HandTo lets a finger draw that comes from elsewhere.
//
//     { "name": "Icing", "sprite": "pancake/plate-rim", "circle": 3.4,
//       "TexturePainter2D": { "brushStrategy": "common/round-brush", "onPaintingStopped": ["Next.Show"] } }
#pragma once

#include "stage/component.h"
#include "toolkit/painting/brushes.h"
#include "toolkit/pouring/poured-layer.h"

namespace Common
{
class TexturePainter2D : public Component
{
public:
    Event<> OnPaintingStarted, OnPaintingStopped, OnTextureCreated;
    bool CanDraw = true;
    Color PenColor;

    void SetBrush(Ref<BrushStrategyBase> newBrush); // for what is drawn from now on
    const Ref<BrushStrategyBase>& Brush() const { return brushStrategy; }
    void Draw(std::vector<Vec2> way); // by itself, until a finger comes
    void TextureCleanUp();
    void TextureResize(int width, int height); // in texels; it becomes as large as that, and clean
    bool IsDrawing() const { return isDrawing; }
    bool HasPainted() const { return hasPainted; } // since it was clean

private:
    float brushSize = 0.15f; // units to both sides
    Ref<BrushStrategyBase> brushStrategy;
    Responses onPaintingStopped; // when something was drawn
    Sound drawing;
    Ref<Object> tool;                 // on the finger, if there is one
    std::vector<Ref<Picture>> others; // what stands on the picture: icing lies on it, too

    struct Surface
    {
        Ref<Picture> picture;
        Sprite clean;
        PouredLayer icing;
        bool isUnderTool = false;
    };
    std::vector<Surface> surfaces; // from the topmost one down to its own
    Sprite drawn;                  // its own one, as in the scene
    std::optional<Vec2> last;      // of the stroke
    bool isDrawing = false, hasPainted = false;

    void Created() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;
    Routine Follow(std::vector<Vec2> way);
    Vec2 OnPicture(Vec2 place) const;
    void Paint(Vec2 place);
    void Stop();

    SCENE(TexturePainter2D,
          FIELDS(CanDraw, PenColor, brushSize, brushStrategy, onPaintingStopped, drawing, tool, others),
          CALLS(TextureCleanUp))
};
} // namespace Common
