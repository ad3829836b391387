#include "toolkit/looks/looks.h"

#include "stage/objects/scene-file.h"

#include <gtest/gtest.h>

using namespace Common;

TEST(Looks, OfAWholeTreeChangeAtOnceButNotWhatAGroupOrders)
{
    auto table = ReadObjects(Json::parse(R"([{ "name": "Plate", "at": [5, 3], "sprite": "common/white", "order": 3,
        "children": [
          { "name": "Pea", "hidden": true, "at": [9, 0], "sprite": "common/white", "order": 4 },
          { "name": "Bite", "Mask": { "custom": true, "fromOrder": 3, "toOrder": 4 } },
          { "name": "Cake", "at": [2, 0], "SortingGroup": { "order": 5 }, "sprite": "common/white", "children": [
            { "name": "Cherry", "at": [0, 1], "sprite": "common/white", "order": 1 } ] } ] }])"),
                             "Table");
    Object& plate = *table.at(0);
    auto picture = [&](const char* name) { return FindPart(plate, name)->Get<Picture>(); };
    auto mask = FindPart(plate, "Bite")->Get<Mask>();
    auto group = FindPart(plate, "Cake")->Get<SortingGroup>();

    ShiftOrders(plate, 10);
    EXPECT_EQ(plate.Get<Picture>()->order, 13);
    EXPECT_EQ(picture("Pea")->order, 14);
    EXPECT_EQ(std::pair(mask->fromOrder, mask->toOrder), std::pair(13, 14));
    EXPECT_EQ(group->order, 15);
    EXPECT_EQ(picture("Cherry")->order, 1);

    PutOnLayer(plate, SortingLayer("TopLayer"));
    EXPECT_EQ(picture("Pea")->sortingLayer.Name(), "TopLayer");
    EXPECT_EQ(mask->fromLayer.Name() + mask->toLayer.Name() + group->sortingLayer.Name(), "TopLayerTopLayerTopLayer");
    EXPECT_EQ(picture("Cherry")->sortingLayer.Name(), "Default");

    MaskAll(plate, Masking::Outside);
    TintAll(plate, {1, 0, 0, 1});
    EXPECT_EQ(picture("Cherry")->masking, Masking::Outside);
    EXPECT_EQ(picture("Pea")->color, (Color{1, 0, 0, 1}));

    Vec2 half = picture("Cherry")->sprite.Size() / 2.f;
    Area seen = BoundsOf(plate);
    EXPECT_NEAR(seen.x, 5 - half.x, 1e-4f) << "not from the origin";
    EXPECT_NEAR(seen.width, 2 + 2 * half.x, 1e-4f) << "without the hidden pea";
    EXPECT_NEAR(seen.height, 1 + 2 * half.y, 1e-4f);
    EXPECT_EQ(BoundsOf(mask->object), (Area{5, 3, 0, 0}));
}
