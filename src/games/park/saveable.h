// On what stays in its place and is still changed by a child: what a bed has grown, where the car was left.
#pragma once

#include "stage/json.h"

namespace Yumvale::Park
{
class ISaveable
{
public:
    virtual ~ISaveable() = default;
    virtual Json CaptureState() const = 0;
    virtual void RestoreState(const Json& state) = 0; // which may be damaged
};
} // namespace Yumvale::Park
