// A test that plays a whole round. It runs on screens of every shape, and `./film sandwich` shows what they saw.
//
//     TEST_P(Round, EndsWithTheNextCustomer)
//     {
//         SandwichPlayer child(screen);
//     }
//     INSTANTIATE_TEST_SUITE_P(Sandwich, Round, everyScreen, ScreenName);
#pragma once

#include "child.h"

#include <gtest/gtest.h>

struct RoundScreen
{
    std::string name;
    float aspect;
    friend void PrintTo(const RoundScreen& screen, std::ostream* out) { *out << screen.name; }
};

class Round : public testing::TestWithParam<RoundScreen>
{
protected:
    const ChildOptions screen{.aspect = GetParam().aspect};
};

inline const auto everyScreen =
    testing::Values(RoundScreen{"4x3", 4 / 3.f}, RoundScreen{"16x9", 16 / 9.f}, RoundScreen{"20x9", 20 / 9.f});
inline std::string ScreenName(const testing::TestParamInfo<RoundScreen>& info) { return info.param.name; }
