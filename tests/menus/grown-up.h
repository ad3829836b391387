// A grown-up beside the child, who can add.
#pragma once

#include "child.h"
#include "stage/drawing.h"

#include <cstdio>

// Reads the sum from the label itself: "7 + 5" gives 12.
inline int SumOfTheGate(const Child& child)
{
    int a = 0, b = 0;
    std::sscanf(child.Finds<Label>("Equation")->text.c_str(), "%d + %d", &a, &b);
    return a + b;
}

// Taps one key for each decimal digit, from the left: 12 taps Number1, then Number2.
inline void TypesAtTheGate(Child& child, int number)
{
    for (char digit : std::to_string(number))
        child.Taps(std::string("Number") + digit);
}

inline void PassesTheGate(Child& child) { TypesAtTheGate(child, SumOfTheGate(child)); }
