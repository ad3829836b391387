// On everything in the park that can be carried: hands what the finger does to its Drag and its Entity.
#pragma once

#include "games/park/base-state.h"

namespace Yumvale::Park
{
class Entity;
class Drag;

class ObjectState : public BaseState
{
public:
    void Enter() override;
    void Drag() override;
    void Exit() override;

private:
    Ref<Park::Drag> drag;
    Ref<Entity> entity;
    bool isTaken = false; // out of a seat, a machine or a hand only when the finger goes on: a tap moves nothing there

    SCENE(ObjectState, FROM(BaseState))
};
} // namespace Yumvale::Park
