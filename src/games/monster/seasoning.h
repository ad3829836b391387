// Sauce, salt and pepper lie where they fell, and are eaten along.
#pragma once

#include "stage/component.h"

namespace Yumvale::RadararEdiziz
{
Ref<Object> FoodOn(Object& thing); // the uppermost on the burger, or in the utensil that is in use
Object& LeaveOn(Object& food, const Template<>& splash);
} // namespace Yumvale::RadararEdiziz
