/*
 * Teaches the common test child the moves of the jigsaw: choosing a picture, putting pieces in and
 * going back. Piece and Left ask the generator anew at each call, so they follow the puzzle that
 * is on the table.
 */
#pragma once

#include "child.h"
#include "games/jigsaw/jigsaw-puzzle-generator.h"

#include <gtest/gtest.h>

class JigsawPlayer : public Child
{
public:
    explicit JigsawPlayer(Options options = {}) : Child("Jigsaw", options) {}

    // The difficulties are named by the number of pieces.
    void Chooses(const std::string& picture, const std::string& difficulty, Where where = Where::current())
    {
        WaitsFor(
            "the pictures", [&] { return Sees(picture); }, 10, where);
        // The difficulty comes first because the tap on the picture starts the puzzle.
        Taps(difficulty, where);
        Taps(picture, where);
        WaitsForPieces(where);
    }
    void WaitsForPieces(Where where = Where::current())
    {
        // A piece can be there before it can be touched, so its collider has to be active as well.
        WaitsFor(
            "loose pieces", [this] { return Piece() && Piece()->Get<Collider>()->IsActive(); }, 10, where);
        Waits(0.2f, where);
    }
    Ref<Jigsaw_Puzzle::PieceMover> Piece() const { return Generator().FrontPiece(); }
    int Left() const { return Generator().StepCount(); }

    void PutsIn(const Jigsaw_Puzzle::PieceMover& piece, Where where = Where::current())
    {
        DragsTo(piece.object.Name(), Vec2(piece.object.Parent()->Position()), where);
        Waits(0.2f, where);
    }
    void GoesBackToThePictures() // the first press only wakes the button
    {
        PressesBack();
        EXPECT_TRUE(Sees("Table"));
        PressesBack();
    }
    // The front piece is looked up again for each drag, and the loop ends only when each piece put
    // in has lowered the count to zero.
    void Solves(Where where = Where::current())
    {
        while (Left() > 0)
            PutsIn(*Piece(), where);
    }

private:
    static const Jigsaw_Puzzle::JigsawPuzzleGenerator& Generator()
    {
        return *FindAny<Jigsaw_Puzzle::JigsawPuzzleGenerator>();
    }
};
