// On what grows or is cooked: whether a child has taken it already.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
class AutoGenerateItemClickChecker : public Component
{
public:
    bool isClick = false;

protected:
    bool isSapling = false; // touching doesn't count

    void Pressed() override { isClick |= !isSapling; }

    SCENE(AutoGenerateItemClickChecker, FIELDS(isSapling))
};

// Marks what can be eaten.
class Food : public AutoGenerateItemClickChecker
{
    SCENE(Food, FROM(AutoGenerateItemClickChecker))
};
} // namespace Yumvale::Park
