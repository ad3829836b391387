// A hand that shows the same way again and again. With a Trail below it, the way is seen as well.
#pragma once

#include "stage/drawing.h"

namespace Common
{
class HandDrag : public Component
{
public:
    void Take(Vec2 from, Vec2 to); // this way from now on

private:
    Vec3 startPos{0}, endPos{0};
    float animationTime = 1, animationDelay = 0;
    bool isLocalmove = true; // places count from the parent

    Ref<Trail> trail;

    void Created() override { trail = object.GetInChildren<Trail>(); }
    void Enabled() override;
    void Frame() override;
    void ShowWay();

    SCENE(HandDrag, FIELDS(startPos, endPos, animationTime, animationDelay, isLocalmove))
};
} // namespace Common
