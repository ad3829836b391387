// The sandwich on the served plate: a finger brings it to the customer's mouth.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/physics.h"

namespace Yumvale::Sandwich
{
class SandwichPlate;

class SandwichPlateMover : public Component
{
public:
    SoundRequest CommonSound;

    void BackToDefault(bool isDone); // done: it can't be taken any more
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }

private:
    Ref<SandwichPlate> plate;
    Vec3 defPos{0}, offSet{0};
    Ref<Collider> coll;

    void Enabled() override { StoreData(); }
    void Pressed() override;
    void Dragged() override;
    void Released() override;

    void StoreData();

    SCENE(SandwichPlateMover)
};
} // namespace Yumvale::Sandwich
