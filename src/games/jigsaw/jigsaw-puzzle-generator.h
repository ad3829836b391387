#pragma once

#include "games/jigsaw/piece-mover.h"
#include "games/jigsaw/puzzle-element.h"

namespace Jigsaw_Puzzle
{
// Into how many pieces a picture is cut. It stands on the button that chooses it.
class PuzzleShape : public Component
{
public:
    int cols = 3, rows = 3;
    std::vector<Vec2> sufflePos;        // where the pieces wait, from the middle of the picture
    float considerableDistance = 0.73f; // that a piece snaps in from
    Sprite frame;                       // of the pictures to choose, with the cuts in it

    SCENE(PuzzleShape, FIELDS(cols, rows, sufflePos, considerableDistance, frame))
};

// Cuts a picture into pieces that lie on it, on its own object.
class JigsawPuzzleGenerator : public Component
{
public:
    void CreatePuzzle(const Sprite& picture, const PuzzleShape& shape);
    void Scatter(const PuzzleShape& shape);
    void ClearBoard();
    int StepCount() const;              // pieces that have still to be put in
    Ref<PieceMover> FrontPiece() const; // of those

private:
    Template<PieceMover> piecePrefab;
    Sprite subElement;      // a knob that points up
    float knobWidth = 0.3f; // as a part of a piece's

    std::vector<Ref<PieceMover>> pieces; // row by row from the top

    static std::vector<PuzzleElement> DrawEdges(int cols, int rows);
    void Ripple(PieceMover& fixed);

    SCENE(JigsawPuzzleGenerator, FIELDS(piecePrefab, subElement, knobWidth))
};
} // namespace Jigsaw_Puzzle
