// The handles of the pot: a finger slides it to the left and to the right.
#pragma once

#include "toolkit/events/handler-helpers.h"

namespace Yumvale::Ramen
{
class NoodlePotDragger : public Component
{
private:
    float dragPadding = 1; // from the sides of the view
    Ref<Object> root;      // what slides
    Ref<GameEvents> noodlePotDragEvent;
    float grabOffset = 0;
    float lastRootPosition = 0; // when the event was raised last

    void Pressed() override;
    void Dragged() override;

    SCENE(NoodlePotDragger, FIELDS(dragPadding, root, noodlePotDragEvent))
};
} // namespace Yumvale::Ramen
