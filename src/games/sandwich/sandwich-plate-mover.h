// The sandwich on the served plate: a finger brings it to the customer's mouth.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Sandwich
{
class SandwichPlate;

class SandwichPlateMover : public Common::Carried
{
public:
    void BackToDefault(bool isDone) // done: it can't be taken any more
    {
        GoHome(0.5f, [this, isDone] { IsCollider(!isDone); });
    }
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }

private:
    Ref<SandwichPlate> plate;
    Ref<Collider> coll;

    void Enabled() override { StoreData(); }
    void Taken() override;
    bool Used() override;
    void Missed() override;

    void StoreData();

    SCENE(SandwichPlateMover, FROM(Carried))
};
} // namespace Yumvale::Sandwich
