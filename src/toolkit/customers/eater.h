// Whoever takes food from a finger.
#pragma once

namespace Common
{
class Eater
{
public:
    virtual ~Eater() = default;
    virtual void OpenMouth(bool open) = 0; // for something good that comes near
    virtual bool IsBusy() const = 0;       // takes nothing now
};
} // namespace Common
