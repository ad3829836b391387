// Somebody knocks until the child opens.
#pragma once

#include "stage/component.h"

class Animation;
class Collider;

namespace Yumvale::RadararEdiziz
{
class MonsterController;

class DoorController : public Component
{
public:
    void AnimationCompleted(); // it stands open

private:
    Ref<MonsterController> monster; // behind it
    Ref<Animation> animator;
    Ref<Collider> selfCol;

    void Created() override;
    void FirstFrame() override { Knock(); }
    void Pressed() override;
    Routine Knock();

    SCENE(DoorController, FIELDS(monster), CALLS(AnimationCompleted))
};
} // namespace Yumvale::RadararEdiziz
