// What the shakers and the sauce bottles share: they slide in, are carried by the finger, and fall out of the view.
#pragma once

#include "games/ramen/ramen-elements.h"
#include "stage/physics.h"

namespace Yumvale::Ramen
{
class SprinkleCollector;

class SeasoningItem : public Component
{
protected:
    Ref<Object> root;
    std::vector<Ref<Picture>> spriteRenderers;
    std::string sortingLayerWhileSelected;
    Ref<Collider> dragCollider;
    Ref<SprinkleCollector> collector; // the pot that it was over last
    Vec2 grabOffset{0, 0};
    bool hasEntered = false; // it is over the pot

    Tween SlideIn();
    void TakeUp();
    void Dragged() override;
    void Fall(float margin); // and is gone that long after it has left the view

    SCENE(SeasoningItem, FIELDS(root, spriteRenderers, sortingLayerWhileSelected, dragCollider))
};
} // namespace Yumvale::Ramen
