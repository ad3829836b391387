/*
 * Paints by mixing a square stamp of coverage into a block of the canvas, which is read, changed
 * and written back whole. The derived brushes supply the stamp and the paint for each texel.
 * SetBrushSize has to keep brushSize and stamp in step, with brushSize squared entries, because
 * DrawBrush and Width index by it; the constructors call it for that reason.
 */
#include "games/colouring/brushes.h"

namespace ColouringGame
{
namespace
{
std::vector<unsigned char> Disc(int size)
{
    std::vector<unsigned char> stamp;
    float radius = float(size) / 2;
    for (int i = 0; i < size * size; ++i)
    {
        // Measured from the texel's centre, so the rim fades over one texel. With size 4 the
        // radius is 2: the second texel of the first row lies 1.58 away and gets 106, the corner
        // lies 2.12 away and gets 0.
        Vec2 place = Vec2(i % size, i / size) + 0.5f - radius;
        stamp.push_back((unsigned char)(255 * std::clamp(radius - glm::length(place), 0.f, 1.f)));
    }
    return stamp;
}
} // namespace

void PixelBrush::DrawBrush(Texture& canvas, glm::ivec2 at) const
{
    // Near an edge the stamp is moved inwards, so that it stays whole where it can.
    auto placed = [this](int middle, int side)
    { return side < brushSize ? middle - brushSize / 2 : std::clamp(middle - brushSize / 2, 0, side - brushSize); };
    glm::ivec2 corner{placed(at.x, canvas.Width()), placed(at.y, canvas.Height())};

    std::vector<Texel> block = canvas.Block(corner.x, corner.y, brushSize, brushSize);
    const int weight = int(blendWeight * 256);
    for (int i = 0; i < brushSize * brushSize; ++i)
    {
        Texel& texel = block[size_t(i)];
        if (texel.a == 0 || stamp[size_t(i)] == 0)
            continue;
        Texel paint = PaintAt(corner + glm::ivec2(i % brushSize, i / brushSize));
        // Full cover, opaque paint and a blendWeight of 0.5 give 128, which takes a channel from
        // 100 to 150 on its way to 200. At weight 1 it is 256, and the paint replaces the old
        // colour exactly.
        int part = stamp[size_t(i)] * paint.a * weight / 255 / 255; // of 256
        auto blend = [part](unsigned char& now, unsigned char to)
        { now = (unsigned char)(now + (to - now) * part / 256); };
        blend(texel.r, paint.r);
        blend(texel.g, paint.g);
        blend(texel.b, paint.b);
    }
    canvas.SetBlock(corner.x, corner.y, brushSize, brushSize, block);
}

int PixelBrush::Width() const
{
    auto middle = stamp.begin() + brushSize / 2 * brushSize;
    return int(std::count_if(middle, middle + brushSize, [](unsigned char covered) { return covered > 127; }));
}

ShapeBrush::ShapeBrush(const Sprite& shape, int size) : shape(shape) { SetBrushSize(size); }

void ShapeBrush::SetBrushSize(int texels)
{
    brushSize = std::max(texels, 1);
    const auto scaled = std::as_const(*shape.Texels2D()).Scaled(brushSize, brushSize);
    stamp.clear();
    for (const Texel& texel : std::as_const(*scaled).Texels())
        stamp.push_back(texel.a);
}

void RoundBrush::SetBrushSize(int texels)
{
    brushSize = std::max(texels, 1);
    stamp = Disc(brushSize);
}

// The base constructor has already made a disc, since a virtual call there does not reach this
// override; SquareBrush's own constructor calls it again to replace that.
void SquareBrush::SetBrushSize(int texels)
{
    brushSize = std::max(texels, 1);
    stamp.assign(size_t(brushSize * brushSize), 255);
}

PatternBrush::PatternBrush(std::shared_ptr<const Texture> pattern, int size) : pattern(std::move(pattern))
{
    SetBrushSize(size);
}

void PatternBrush::SetBrushSize(int texels)
{
    brushSize = std::max(texels, 1);
    stamp = Disc(brushSize);
}

Texel PatternBrush::PaintAt(glm::ivec2 texel) const
{
    if (pattern->Width() == 0 || pattern->Height() == 0)
        return {};
    // The canvas place is wrapped, not the place in the stamp: with a pattern 64 wide, canvas
    // column 70 takes column 6 in every stamp, so overlapping stamps agree.
    return pattern->At(texel.x % pattern->Width(), texel.y % pattern->Height());
}

SCENE_TYPE(BrushProfileSO)
} // namespace ColouringGame
