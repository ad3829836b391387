#include "games/ramen/seasoning-item.h"

#include "games/ramen/sprinkle-collector.h"
#include "stage/pointer.h"

namespace Yumvale::Ramen
{
Tween SeasoningItem::SlideIn() { return root->MoveLocalXTo(0, 1).Ease(Ease::OutSine); }

void SeasoningItem::TakeUp()
{
    grabOffset = root->Position() - Pointer::World();
    for (const auto& part : spriteRenderers)
        part->sortingLayer = sortingLayerWhileSelected;
}

void SeasoningItem::Dragged() { root->SetPosition(Vec3(Vec2(Pointer::World()) + grabOffset, 0)); }

void SeasoningItem::Fall(float margin)
{
    constexpr float weight = 5;
    dragCollider->SwitchOff();
    Ref<Body> body = root->Get<Body>();
    if (!body)
        body = root->Add<Body>();
    body->SwitchOn();
    body->gravity = weight;
    body->SetVelocity({0, 0});
    float height = 2 * Camera::Main()->size;
    Destroy(root, std::sqrt(2 * height / (9.81f * weight)) + margin);
}

SCENE_TYPE(SeasoningItem)
} // namespace Yumvale::Ramen
