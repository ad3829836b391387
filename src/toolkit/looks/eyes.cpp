#include "toolkit/looks/eyes.h"

#include "stage/pointer.h"
#include "stage/scene.h"

namespace Common
{
namespace
{
Vec2 Shortened(Vec2 way, float longest)
{
    float length = glm::length(way);
    return length > longest ? way * (longest / length) : way;
}
} // namespace

void Eyes::LateFrame()
{
    Vec2 finger = Pointer::World();
    auto isTouched = [&](const Ref<Picture>& eye)
    { return glm::distance(finger, eye->Bounds().Centre()) < eye->Bounds().width / 2; };
    bool looksAhead = pause || std::any_of(eyes.begin(), eyes.end(), isTouched);
    looks.resize(eyes.size());
    for (size_t i = 0; i < eyes.size(); ++i)
    {
        Area eye = eyes[i]->Bounds();
        Vec2 wish = looksAhead ? Vec2(0) : Shortened(finger - eye.Centre(), eye.width * eyeRadius);
        looks[i] += Shortened(wish - looks[i], eyeMoveSpeed * FrameTime());
        pupils.at(i)->SetPosition(eye.Centre() + looks[i]);
    }
}

SCENE_TYPE(Eyes)
} // namespace Common
