// Brushes that paint a texture, a stamp at a time. None of them paints where there is no paper, or changes its edge.
#pragma once

#include "games/colouring/callbacks.h"
#include "stage/data-asset.h"
#include "stage/texture.h"

namespace ColouringGame
{
class BrushProfileSO : public DataAsset
{
public:
    Sprite defaultPatternBrush, defaultGlitterBrush; // what those brushes paint with until another is chosen
    std::vector<Sprite> shapes;                      // the stamps of crayon and pencil; only their alpha counts
    int size = 60, eraserSize = 60;                  // texels

    DESCRIBED(BrushProfileSO, FIELDS(defaultPatternBrush, defaultGlitterBrush, shapes, size, eraserSize))
};

class PixelBrush
{
public:
    virtual ~PixelBrush() = default;
    void DrawBrush(Texture& canvas, glm::ivec2 at) const;
    virtual void SetBrushSize(int texels) = 0;
    virtual void SetBrushColor(Color) {}
    int Width() const; // texels that it covers: a pencil's point is finer than its stamp

    float blendWeight = 1;

protected:
    int brushSize = 0;
    std::vector<unsigned char> stamp; // how much of each texel is covered, row by row

private:
    virtual Texel PaintAt(glm::ivec2 texel) const = 0; // of the canvas
};

// Crayon, pencil and, with little weight, watercolour.
class ShapeBrush : public PixelBrush
{
public:
    ShapeBrush(const Sprite& shape, int size);
    void SetBrushSize(int texels) override;
    void SetBrushColor(Color color) override { brushColor = ToTexel(color); }

private:
    Texel PaintAt(glm::ivec2) const override { return brushColor; }

    Sprite shape;
    Texel brushColor;
};

// A felt pen: it covers at once.
class RoundBrush : public PixelBrush
{
public:
    explicit RoundBrush(int size) { SetBrushSize(size); }
    void SetBrushSize(int texels) override;
    void SetBrushColor(Color color) override { brushColor = ToTexel(color); }

private:
    Texel PaintAt(glm::ivec2) const override { return brushColor; }

    Texel brushColor;
};

// A paint roller.
class SquareBrush : public RoundBrush
{
public:
    explicit SquareBrush(int size) : RoundBrush(size) { SetBrushSize(size); }
    void SetBrushSize(int texels) override;
};

// Lays a pattern bare that lies still under the paper, whichever way the finger comes from.
class PatternBrush : public PixelBrush
{
public:
    PatternBrush(std::shared_ptr<const Texture> pattern, int size);
    void SetPattern(std::shared_ptr<const Texture> newPattern) { pattern = std::move(newPattern); }
    void SetBrushSize(int texels) override;

private:
    Texel PaintAt(glm::ivec2 texel) const override;

    std::shared_ptr<const Texture> pattern;
};

// The same with the paper as it was.
class EraserBrush : public PatternBrush
{
public:
    using PatternBrush::PatternBrush;
};
} // namespace ColouringGame
