/*
 * Cuts a picture into a grid of pieces whose edges fit. DrawEdges settles the edges, CreatePuzzle
 * makes a place for each cell with a piece in it, and Scatter sends the pieces away; each one that
 * is fixed again sets off Ripple. The list of pieces and the places under this object belong
 * together, so ClearBoard empties both before a new cut.
 */
#include "games/jigsaw/jigsaw-puzzle-generator.h"

#include "stage/drawing.h"

namespace Jigsaw_Puzzle
{
std::vector<PuzzleElement> JigsawPuzzleGenerator::DrawEdges(int cols, int rows)
{
    // Turns 0 or 1 into -1 or 1; 0 itself is left for the straight edges of the border.
    auto knobOrHole = [] { return RandomInt(0, 2) * 2 - 1; };
    std::vector<PuzzleElement> puzzleGrid(size_t(cols * rows));
    for (int row = 0; row < rows; ++row)
        for (int col = 0; col < cols; ++col)
        {
            auto index = size_t(row * cols + col);
            PuzzleElement& element = puzzleGrid.at(index);
            // Going row by row, the neighbours above and to the left are already drawn, so their
            // edge is taken over with its sign turned: 1 on one side meets -1 on the other.
            element.top = row == 0 ? 0 : -puzzleGrid.at(index - size_t(cols)).bottom;
            element.left = col == 0 ? 0 : -puzzleGrid.at(index - 1).right;
            element.bottom = row == rows - 1 ? 0 : knobOrHole();
            element.right = col == cols - 1 ? 0 : knobOrHole();
        }
    return puzzleGrid;
}

void JigsawPuzzleGenerator::CreatePuzzle(const Sprite& picture, const PuzzleShape& shape)
{
    ClearBoard();
    const std::shared_ptr<Texture> image = picture.Texels2D();
    const glm::ivec2 whole{image->Width(), image->Height()}, grid{shape.cols, shape.rows};
    const std::vector<PuzzleElement> puzzleGrid = DrawEdges(grid.x, grid.y);
    // For a picture 900 texels wide in 3 columns, a knobWidth of 0.3 asks for 90 texels; a knob
    // drawn 60 wide is scaled by 1.5.
    const Knob knob(*subElement.Texels2D(), knobWidth * float(whole.x) / float(grid.x) / subElement.Texels().width);
    for (int row = 0; row < grid.y; ++row)
        for (int col = 0; col < grid.x; ++col)
        {
            const glm::ivec2 cell{col, grid.y - 1 - row}; // texels are counted from below
            // Both borders are rounded from the whole, so neighbours meet without a gap: 1000
            // texels in 3 columns start at 0, 333 and 666 and are 333, 333 and 334 wide.
            const glm::ivec2 corner = whole * cell / grid, size = whole * (cell + 1) / grid - corner;
            // One piece is added on each pass, so the size of the list is this cell's index in the
            // grid.
            auto cut = puzzleGrid.at(pieces.size()).Cut(*image, corner, size, knob);

            constexpr float texels = 100; // of a unit
            const std::string name = std::to_string(col) + "x" + std::to_string(row);
            Object& place = CreateObject("place_" + name, object);
            // The cell's middle, measured from the picture's middle: the first of 3 columns in 900
            // texels lies at (0 + (300 - 900) / 2) / 100 = -3.
            place.SetLocalPosition((Vec2(corner) + Vec2(size - whole) / 2.f) / texels);
            PieceMover& piece = Create(piecePrefab, Ref<Object>(place));
            piece.object.SetName("piece_" + name);
            piece.SetShape(Sprite::Finished(cut), Vec2(size) / texels);
            piece.considerableDistance = shape.considerableDistance;
            piece.Fixed.Add(this, &JigsawPuzzleGenerator::Ripple);
            pieces.emplace_back(piece);
        }
}

void JigsawPuzzleGenerator::Scatter(const PuzzleShape& shape)
{
    std::vector<Vec2> places = shape.sufflePos;
    Shuffle(places);
    for (size_t i = 0; i < pieces.size(); ++i)
        pieces[i]->FlyTo(object.ToWorld(Vec3(InTurn(places, i), 0)));
}

void JigsawPuzzleGenerator::ClearBoard()
{
    pieces.clear();
    for (const Ref<Object>& place : object.Children())
        Destroy(place);
}

int JigsawPuzzleGenerator::StepCount() const
{
    return int(std::count_if(pieces.begin(), pieces.end(), [](const auto& piece) { return !piece->IsFixed(); }));
}

Ref<PieceMover> JigsawPuzzleGenerator::FrontPiece() const
{
    for (int i = object.ChildCount() - 1; i >= 0; --i)
        if (Ref<Object> place = object.Child(i))
            if (Ref<PieceMover> piece = place->GetInChildren<PieceMover>(); piece && !piece->IsFixed())
                return piece;
    return {};
}

// Through all that are in.
void JigsawPuzzleGenerator::Ripple(PieceMover& fixed)
{
    // The last piece makes the stronger ripple. A place 4 units away from the fixed piece starts
    // 0.25 seconds later.
    const float height = StepCount() == 0 ? 0.12f : 0.05f, pace = 16; // units a second
    for (const Ref<PieceMover>& piece : pieces)
        if (piece->IsFixed())
        {
            Object& place = *piece->object.Parent();
            // Ends a punch that is still running, so that the new one does not build on a swollen
            // scale.
            place.CompleteTweens();
            place.PunchScale(Vec3(height, height, 0), 0.4f, 3)
                .Delay(glm::distance(fixed.object.Position(), place.Position()) / pace);
        }
}

SCENE_TYPE(PuzzleShape)
SCENE_TYPE(JigsawPuzzleGenerator)
} // namespace Jigsaw_Puzzle
