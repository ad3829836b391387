// What all parts of the diner know.
#pragma once

#include "stage/ref.h"

namespace Yumvale::RadararEdiziz
{
class BaseBurger;

struct Constant
{
    static inline Ref<BaseBurger> baseBurger; // the one on the table
    static inline bool isHot = false;         // the last food: it burns in the mouth
};
} // namespace Yumvale::RadararEdiziz
