// Lets the finger slide the pot to the left and to the right.
#pragma once

#include "stage/physics.h"
#include "toolkit/events/handler-helpers.h"

namespace Yumvale::Ramen
{
class NoodlePotDragger : public Component
{
private:
    float dragPadding = 1; // from the sides of the view
    Ref<Object> root;
    Ref<Collider> dragCollider;
    Ref<GameEvents> noodlePotDragEvent;
    Vec2 grabOffset{0, 0};
    bool isDragging = false;
    Vec2 lastRootPosition{0, 0}; // when the event was raised last

    void Frame() override;
    void Grab();
    void Slide();

    SCENE(NoodlePotDragger, FIELDS(dragPadding, root, dragCollider, noodlePotDragEvent))
};
} // namespace Yumvale::Ramen
