// Marks what has grown or was made here: the pond, the mud and the dustbin swallow it.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
class AutoGenerateItemClickChecker : public Component
{
    SCENE(AutoGenerateItemClickChecker)
};

// Something to eat, which can be put onto a pile and straight into a machine below it.
class Food : public AutoGenerateItemClickChecker
{
public:
    bool isNonEdible = false; // as it is: people only hold a jar

    SCENE(Food, FROM(AutoGenerateItemClickChecker), FIELDS(isNonEdible))
};
} // namespace Yumvale::Park
