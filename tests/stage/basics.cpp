/*
 * Checks that AnotherOf and InTurn pick from lists of one and three and throw for an empty one.
 */
#include "stage/basics.h"

#include <gtest/gtest.h>

TEST(Basics, ListsAreDrawnFromWhateverTheirLength)
{
    const std::vector<int> none, one{7}, three{1, 2, 3};
    size_t last = SIZE_MAX;
    EXPECT_THROW(AnotherOf(none, last), std::out_of_range);
    EXPECT_THROW(InTurn(none, 5), std::out_of_range);
    for (size_t i = 0; i < 4; ++i)
    {
        EXPECT_EQ(AnotherOf(one, last), 7);
        EXPECT_EQ(InTurn(one, i), 7);
    }
    // Starts over at the end: 4 becomes index 1, which holds 2.
    EXPECT_EQ(InTurn(three, 4), 2);
    last = SIZE_MAX;
    // 0 is not in the list, so the first draw can't count as a repeat.
    for (int i = 0, before = 0; i < 100; ++i)
    {
        int now = AnotherOf(three, last);
        EXPECT_NE(now, before);
        before = now;
    }
}
