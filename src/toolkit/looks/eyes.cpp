/*
 * Each late frame works out how far each pupil should be from the middle of its eye, moves the
 * kept offset towards that and places the pupil. As the offsets are relative, the pupils go along
 * with a moving eye even while paused.
 */
#include "toolkit/looks/eyes.h"

#include "stage/pointer.h"
#include "stage/scene.h"
#include "toolkit/fingers/free-place.h"

namespace Common
{
void Eyes::LateFrame()
{
    Vec2 finger = Pointer::World();
    auto isTouched = [&](const Ref<Picture>& eye)
    { return glm::distance(finger, eye->Bounds().Centre()) < eye->Bounds().width / 2; };
    bool looksAhead = std::any_of(eyes.begin(), eyes.end(), isTouched);
    looks.resize(eyes.size());
    for (size_t i = 0; i < eyes.size(); ++i)
    {
        Area eye = eyes[i]->Bounds();
        // An eye 2 units wide with an eyeRadius of 0.3 lets its pupil go 0.6 from the middle.
        Vec2 wish = looksAhead ? Vec2(0) : NearestWithin(finger, eye.Centre(), eye.width * eyeRadius) - eye.Centre();
        if (!pause)
            looks[i] = NearestWithin(wish, looks[i], eyeMoveSpeed * FrameTime());
        pupils.at(i)->SetPosition(eye.Centre() + looks[i]);
    }
}

SCENE_TYPE(Eyes)
} // namespace Common
