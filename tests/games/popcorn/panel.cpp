/*
 * Tries single stations of the popcorn game with taps where a drag is usual: butter, stickers,
 * scoop, watering and harvest. PopcornPlayer brings each test to its station, and the checks read
 * the state of the things there, such as dry plants or a pouring scoop.
 */
#include "games/popcorn/player.h"
#include "hand.h"
#include "stage/scene.h"

#include <gtest/gtest.h>

TEST(PopcornPanel, ButtersThePopcornAfterOneTap)
{
    PopcornPlayer child;
    child.GrowsCorn();
    child.TapsKernels();
    child.WaitsForPage("Butters");
    child.WaitsForKernels();
    child.Taps("Butters/View/Entries/Entry1");
    child.WaitsFor("the next button", [&] { return child.Sees("Next"); });
    // The first entry butters the popcorn but doesn't fulfil the wish; the second one does.
    EXPECT_FALSE(child.Sees("WishBubble/Heart")) << "another one was wished for";
    child.Taps("Butters/View/Entries/Entry2");
    child.WaitsFor("the answer to the wish", [&] { return child.Sees("WishBubble/Heart"); });
    child.GoesOn();
}

TEST(PopcornTub, HasRoomForManyTappedStickers)
{
    PopcornPlayer child;
    child.MakesPopcorn();
    child.FillsTub();
    child.WaitsForPage("Stickers");
    constexpr int enough = 7;
    for (int i = 0; i < enough; ++i)
    {
        // Goes round the first three entries: 1, 2, 3, 1, 2, 3, 1.
        child.Taps("Stickers/View/Entries/Entry" + std::to_string(1 + i % 3));
        child.Waits(1);
    }
    std::vector<Ref<Object>> stickers = FindObject("Tub/TubLook/Front")->Children();
    ASSERT_EQ(stickers.size(), enough);
    for (size_t i = 0; i < stickers.size(); ++i)
        for (size_t k = 0; k < i; ++k)
            EXPECT_GT(glm::distance(stickers[i]->Position(), stickers[k]->Position()), 0.9f);
}

TEST(PopcornScoop, PoursAfterOneTapAlsoWhereFramesAreSlow)
{
    PopcornPlayer child;
    child.MakesPopcorn();
    child.WaitsFor(
        "the scoop", [&] { return child.Rests("Scoop"); }, 20);
    // At 60 frames a second, 12 / 60 gives 0.2 seconds. It has to be set back to 1 below, or the
    // later waits would run at this speed too.
    SetTimeScale(12); // a fifth of a second a frame
    child.Taps("Scoop");
    Ref<SpoonDraggable> scoop = child.Finds<SpoonDraggable>("Scoop");
    child.WaitsFor("popcorn in the tub", [&] { return scoop->IsPouring(); });
    SetTimeScale(1);

    child.WaitsFor("an empty scoop", [&] { return !scoop->IsPouring(); });
    TapsWhereHandEnds(child);
    child.WaitsFor("what a tap on the popcorn calls", [&] { return scoop->IsFull(); });
    // The full scoop may have begun to pour by itself, and then no tap on the tub is needed.
    if (!scoop->IsPouring())
        child.TapsAt(child.MiddleOf("Tub"));
    child.WaitsFor("what a tap on the tub calls", [&] { return scoop->IsPouring(); });
}

TEST(PopcornField, WatersThePlantThatWasTapped)
{
    PopcornPlayer child;
    for (int field = 0; field < 2; ++field) // the cloud and the bucket take turns
    {
        child.Opens("PopCorn");
        child.WaitsForStation("Farming");
        child.WaitsFor("all plants", [&] { return child.Rests("Plant8"); });
        // Not in the order of the row, so watering simply the next plant wouldn't pass.
        for (const char* plant : {"Plant5", "Plant1"})
        {
            child.Taps(plant);
            child.WaitsFor(
                "water", [&] { return !child.Finds<CornRegrow>(plant)->IsDry(); }, 3);
        }
    }
}

TEST(PopcornField, AnswersEachTap)
{
    PopcornPlayer child;
    child.WaitsForStation("Farming");
    child.WaitsFor("all plants", [&] { return child.Rests("Plant8"); });
    const char* water = child.Sees("RainCloud") ? "RainCloud" : "WaterBucket"; // whose turn it is
    auto dry = []
    { return std::ranges::count_if(FindAll<CornRegrow>(), [](const auto& one) { return one->IsDry(); }); };
    // Each tap must leave fewer plants dry, so eight are enough for the eight plants.
    for (int tap = 0; tap < 8 && dry() > 0; ++tap)
    {
        auto before = dry();
        child.Taps(water);
        child.Waits(5); // until cobs are ripe, to which the hand points from then on
        EXPECT_LT(dry(), before);
    }
    EXPECT_EQ(dry(), 0);
    // With nothing left to water, the tool must still move when tapped. For the bucket it is the
    // Pail that moves.
    child.Taps(water);
    EXPECT_TRUE(FindObject(child.Sees("RainCloud") ? "RainCloud" : "Pail")->IsMoving());
    child.GrowsCorn();
    child.WaitsForStation("Cob");
    for (const char* toy : {"Toy1", "Toy2", "Toy3"})
    {
        child.Taps(toy);
        EXPECT_TRUE(FindObject(toy)->IsMoving()) << toy;
    }
}

TEST(PopcornField, IsHarvestedByQuickTaps)
{
    PopcornPlayer child;
    for (int field = 0; field < 2; ++field) // nobody shows how in the second one
    {
        child.Opens("PopCorn");
        child.WaitsForStation("Farming");
        child.WatersPlants();
        for (int i = 1; i <= 8; ++i)
        {
            std::string plant = "Plant" + std::to_string(i);
            child.WaitsFor("a ripe plant", [&] { return child.Finds<CornRegrow>(plant)->IsRipe(); });
            child.Taps(plant);
            // The plant has to vanish within two seconds of a single tap, without being dragged to
            // the basket.
            child.WaitsFor(
                "the cob in the basket", [&] { return !child.Sees(plant); }, 2);
        }
    }
}
