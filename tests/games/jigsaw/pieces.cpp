/*
 * Checks that jigsaw pieces are cut, snap in and can be picked up as they should, and that the
 * pictures offered afterwards follow in a fixed ring. A piece hangs below a parent object that
 * marks where it belongs, so the tests compare the two positions or drag a piece to its parent.
 * The cutting is checked by adding up the opacity of the sprites, the offers by the names of
 * theirs.
 */
#include "player.h"
#include "stage/drawing.h"
#include "stage/physics.h"

#include <gtest/gtest.h>

using Jigsaw_Puzzle::PieceMover;

namespace
{
Vec2 PlaceOf(const PieceMover& piece) { return piece.object.Parent()->Position(); }
// A piece let go closer than this to its place snaps in. With 75 canvas units to the world unit,
// the view is 10 world units high and this distance is about 0.73.
constexpr float nearEnough = 55 / 75.f; // canvas units, of which the view is 750 high
} // namespace

// Wherever a knob stands out, the neighbour lacks exactly that.
TEST(JigsawPieces, MakeUpTheWholePicture)
{
    for (const char* difficulty : {"4", "6", "9", "16"})
    {
        JigsawPlayer child;
        child.Chooses("picture-party", difficulty);
        EXPECT_EQ(child.Left(), std::stoi(difficulty));

        constexpr int width = 900, height = 600;
        // One sum of alpha for each pixel of the whole picture. They are ints because pieces that
        // overlap can add up to more than 255.
        std::vector<int> covered(size_t(width * height));
        for (const Ref<PieceMover>& piece : FindAll<PieceMover>())
        {
            const auto cut = piece->object.GetInChildren<Picture>()->sprite.Texels2D();
            const Vec2 place = piece->object.Parent()->LocalPosition();
            // Places are offsets from the middle of the picture, at 100 pixels to the unit. A cut
            // 300 wide at x = -3 begins at -300 + (900 - 300) / 2 = 0. Rounding keeps a small
            // float error from shifting a piece by a pixel.
            const int left = int(std::lround(place.x * 100 + (width - cut->Width()) / 2.f));
            const int bottom = int(std::lround(place.y * 100 + (height - cut->Height()) / 2.f));
            // Clear pixels are skipped, so an empty margin may reach beyond the picture, while
            // at() throws for a visible pixel above or below it.
            for (int y = 0; y < cut->Height(); ++y)
                for (int x = 0; x < cut->Width(); ++x)
                    if (int alpha = cut->At(x, y).a)
                        covered.at(size_t((bottom + y) * width + left + x)) += alpha;
        }
        // Full cover is 255, and two either way allow for rounding where soft edges meet. A gap
        // lowers the least sum, a double layer raises the most.
        auto [least, most] = std::minmax_element(covered.begin(), covered.end());
        EXPECT_GE(*least, 253) << difficulty;
        EXPECT_LE(*most, 257) << difficulty;
    }
}

TEST(JigsawPieces, SnapInWhereTheyBelongAndStayThere)
{
    JigsawPlayer child;
    child.Chooses("picture-farm", "9");
    Ref<PieceMover> piece = child.Piece();
    const std::string name = piece->object.Name();
    // (-0.6, 0.8) has length 1, so the factors below are exact shares of the distance: 1.05 lies
    // just outside at 0.77, 0.95 just inside at 0.70.
    const Vec2 place = PlaceOf(*piece), aside = Vec2(-0.6f, 0.8f) * nearEnough;

    child.DragsTo(name, place + aside * 1.05f);
    child.Waits(0.5f);
    EXPECT_FALSE(piece->IsFixed());
    EXPECT_NEAR(glm::distance(Vec2(piece->object.Position()), place), nearEnough * 1.05f, 0.02f);
    child.DragsTo(name, place + aside * 0.95f);
    child.Waits(0.5f);
    EXPECT_TRUE(piece->IsFixed());
    EXPECT_EQ(child.Left(), 8);

    child.Swipes(place, {0, -4}, 0.5f);
    child.Waits(0.5f);
    EXPECT_EQ(Vec2(piece->object.Position()), place);
}

TEST(JigsawPieces, CanBeTakenBesideTheirEdges)
{
    JigsawPlayer child;
    child.Chooses("picture-farm", "4");
    Ref<PieceMover> left = child.Piece();
    child.DragsTo(left->object.Name(), {-2, -3});
    // Any piece other than the left one will do as the right one.
    const auto pieces = FindAll<PieceMover>();
    Ref<PieceMover> right = pieces.front() == left ? pieces.back() : pieces.front();
    child.DragsTo(right->object.Name(), {2.1f, -3});

    // The room around the right one lies over the edge of the left one; what is seen there counts.
    child.Swipes({-0.2f, -2.1f}, {-1.2f, -2.1f}, 0.5f);
    // The swipe goes one unit to the left, which takes the left piece from -2 to -3.
    EXPECT_NEAR(left->object.Position().x, -3, 0.1f);
    EXPECT_NEAR(right->object.Position().x, 2.1f, 0.1f);
    // The same starting point now takes the right piece, as the left one has moved away from under
    // it: 2.1 + 1 = 3.1.
    child.Swipes({-0.2f, -2.1f}, {0.8f, -2.1f}, 0.5f);
    EXPECT_NEAR(right->object.Position().x, 3.1f, 0.1f);
}

// Also under the buttons and beyond the edges.
TEST(JigsawPieces, CanBeTakenAgainWhereverTheyAreDropped)
{
    for (float aspect : {4 / 3.f, 16 / 9.f})
    {
        JigsawPlayer child({.aspect = aspect});
        child.Chooses("picture-diner", "16");
        // The corners of the view, at 4:3 about 6.7 to the side and 5 up or down. Solves can only
        // finish if the pieces left there can be picked up again.
        for (float x : {-5 * aspect, 5 * aspect})
            for (float y : {-5, 5})
                child.DragsTo(child.All("Pieces").front()->Child(0)->Child(0)->Name(), {x, y});
        child.Solves();
    }
}

TEST(Jigsaw, OffersThePicturesInARing)
{
    JigsawPlayer child;
    auto offered = [&] { return child.Finds<Picture>("NextImage/Picture")->sprite.Name(); };
    child.Chooses("picture-cabin", "4");
    child.Taps("HintToggle");
    EXPECT_FALSE(child.Sees("Faint"));
    child.Solves();
    EXPECT_TRUE(child.Sees("Whole"));
    child.WaitsFor(
        "the next picture", [&] { return child.Sees("Next"); }, 12);
    child.Waits(1);
    EXPECT_EQ(offered(), "picture-farm");
    EXPECT_EQ(child.Finds<Picture>("NextImage/Frame")->sprite.Name(), "frame-4") << "cut as the last one was";
    child.Taps("Previous");
    EXPECT_EQ(offered(), "picture-cabin");
    child.Taps("Forward");
    // Forward twice from the cabin passes the farm and comes to the noodle bar.
    child.Taps("Forward");
    EXPECT_EQ(offered(), "picture-noodle-bar");
    child.Taps("NextImage");
    child.WaitsForPieces();
    // Switching the hint off holds for the next puzzle too.
    EXPECT_FALSE(child.Sees("Faint"));
    EXPECT_FALSE(child.Sees("Next"));
}

TEST(Jigsaw, AnotherPuzzleEndsTheOneBefore)
{
    JigsawPlayer child;
    child.Chooses("picture-farm", "4");
    child.Solves();
    // Leaves so soon after the last piece that what follows a solved puzzle is still to come. None
    // of it may turn up in the second puzzle.
    child.Waits(0.7f);
    child.GoesBackToThePictures();
    child.Chooses("picture-seaside", "6");
    child.PutsIn(*child.Piece());
    child.Waits(3);
    EXPECT_FALSE(child.Sees("Next"));
    EXPECT_FALSE(child.Sees("Tobble"));
    child.GoesBackToThePictures();
    child.Chooses("picture-party", "9");
    // Pieces left over from the earlier puzzles would be counted here as well.
    EXPECT_EQ(FindAll<PieceMover>().size(), 9u);
}
