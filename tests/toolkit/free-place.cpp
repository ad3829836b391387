/*
 * Puts berries on a round plate with a face on it and measures how they spread. A tap sends a
 * berry to the middle, where Used asks FreePlace for a bare spot near it; a pulled berry is
 * expected to stay where the finger left it. The tests take berries one by one, because each has
 * to avoid those already lying there.
 */
#include "toolkit/fingers/free-place.h"
#include "child.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

#include <gtest/gtest.h>

namespace
{
constexpr float size = 1, radius = 2;

// On a round plate.
class Berry : public Common::Held
{
    std::optional<Vec2> WantedAt() const override { return Vec2(0, 0); }
    bool Used() override
    {
        PutDown();
        std::vector<Ref<Object>> others;
        for (const Ref<Berry>& berry : FindAll<Berry>())
            if (berry != this && !berry->IsHeld())
                others.push_back(berry->object);
        others.push_back(FindObject("Face"));
        // Draws a place outside the plate back to within 2 of its middle, so that no berry is put
        // beside it.
        auto within = [](Vec2 near) { return Common::NearestWithin(near, {0, 0}, radius); };
        object.SetPosition(Vec3(Common::FreePlace(object.Position(), others, size, within), 0));
        return true;
    }
    LOCAL_SCENE(Berry, FROM(Held))
};
} // namespace

// The face is on the right half of the plate, the berries stand below it.
class FreePlaceTest : public testing::Test
{
protected:
    Vec2 PlaceOf(int berry) const { return child.Finds<Object>("Berry" + std::to_string(berry))->Position(); }

    Child child{"Plate", {.services = false}};
};

TEST_F(FreePlaceTest, WhatIsTappedSpreadsOverAllThatIsBare)
{
    Area face = child.Finds<Picture>("Face")->Bounds();
    // Both start at the opposite ends, so the first berry sets them.
    Vec2 lowest(radius), highest(-radius);
    for (int i = 1; i <= 6; ++i)
    {
        child.Taps("Berry" + std::to_string(i));
        child.Waits(1);
        Vec2 place = PlaceOf(i);
        EXPECT_LE(glm::length(place), radius + 0.01f);
        EXPECT_FALSE(face.Contains(place)) << "berry " << i;
        for (int other = 1; other < i; ++other)
            EXPECT_GT(glm::distance(place, PlaceOf(other)), 0.7f * size) << "berries " << other << " and " << i;
        lowest = glm::min(lowest, place);
        highest = glm::max(highest, place);
    }
    // The plate is 4 across, so six berries must spread over more than 2.4 in each direction.
    EXPECT_GT(highest.y - lowest.y, 1.2f * radius);
    EXPECT_GT(highest.x - lowest.x, 1.2f * radius);
}

// Small children don't stop when the plate is full.
TEST_F(FreePlaceTest, OnAFullPlateNothingHidesAnother)
{
    // The plate's area is about 12.6, too little for 45 berries of size 1 side by side. They may
    // overlap, but their middles must stay more than 0.2 apart.
    constexpr int many = 45;
    for (int i = 1; i <= many; ++i)
    {
        child.Taps("Berry" + std::to_string(i));
        child.Waits(1);
        for (int other = 1; other < i; ++other)
            EXPECT_GT(glm::distance(PlaceOf(i), PlaceOf(other)), 0.2f * size) << "berries " << other << " and " << i;
    }
}

TEST_F(FreePlaceTest, WhatIsPulledStaysWhereItWasPut)
{
    child.DragsTo("Berry1", Vec2(-1, -0.5f));
    EXPECT_NEAR(glm::distance(PlaceOf(1), Vec2(-1, -0.5f)), 0, 0.01f);
    child.DragsTo("Berry2", Vec2(-1, -0.5f));
    EXPECT_NEAR(glm::distance(PlaceOf(2), Vec2(-1, -0.5f)), 0, 0.01f) << "on top of the other one";
}
