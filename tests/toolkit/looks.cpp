/*
 * Reads a small tree of pictures from JSON, colours it as a whole and measures the area it fills,
 * with hidden parts and parts without a picture among them.
 */
#include "toolkit/looks/looks.h"

#include "stage/objects/scene-file.h"

#include <gtest/gtest.h>

using namespace Common;

TEST(Looks, OfAWholeTreeChangeAtOnceAndAreMeasured)
{
    auto table = ReadObjects(Json::parse(R"([{ "name": "Plate", "at": [5, 3], "sprite": "common/white", "order": 3,
        "children": [
          { "name": "Pea", "hidden": true, "at": [9, 0], "sprite": "common/white", "order": 4 },
          { "name": "Bite", "Mask": {} },
          { "name": "Cake", "at": [2, 0], "sprite": "common/white", "children": [
            { "name": "Cherry", "at": [0, 1], "sprite": "common/white", "order": 1 } ] } ] }])"),
                             "Table");
    Object& plate = *table.at(0);
    auto picture = [&](const char* name) { return FindPart(plate, name)->Get<Picture>(); };
    // The pea is hidden and still takes the colour, so it is right when it is shown later.
    TintAll(plate, {1, 0, 0, 1});
    EXPECT_EQ(picture("Pea")->color, (Color{1, 0, 0, 1}));

    Vec2 half = picture("Cherry")->sprite.Size() / 2.f;
    // The area runs from the plate at {5, 3} to the cherry at {5 + 2, 3 + 1}, with half a picture
    // added on each side. The pea at x = 14 would stretch the width to more than 9.
    Area seen = BoundsOf(plate);
    EXPECT_NEAR(seen.x, 5 - half.x, 1e-4f) << "not from the origin";
    EXPECT_NEAR(seen.width, 2 + 2 * half.x, 1e-4f) << "without the hidden pea";
    EXPECT_NEAR(seen.height, 1 + 2 * half.y, 1e-4f);
    // Without a picture to measure, the area is empty but still lies at the object's own place.
    EXPECT_EQ(BoundsOf(*FindPart(plate, "Bite")), (Area{5, 3, 0, 0}));
}
