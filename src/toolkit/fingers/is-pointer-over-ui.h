// Keeps a tap on a button from also meaning what lies behind it.
#pragma once

#include "stage/pointer.h"

namespace Common
{
class IsPointerOverUI
{
public:
    static bool IsPointerOverUIElement() { return Pointer::IsOverWidget("UI"); }
};
} // namespace Common
