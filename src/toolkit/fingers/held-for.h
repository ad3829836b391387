// Something out of a list that belongs on one kind of thing; beside that it falls.
//
//     class VegFoodDrag : public Common::HeldFor<TopViewFryingPan>
//     {
//         void DropOn(TopViewFryingPan& pan) override { pan.AddVegetable(Look(), object.Position()); }
//         SCENE(VegFoodDrag, FROM(Held))
//     };
//
// Only on those that answer so: Common::HeldFor<Pot, &Pot::HasRoom>.
#pragma once

#include "toolkit/fingers/carrying.h"
#include "toolkit/fingers/found-at.h"

namespace Common
{
template <class Target, Fitting<Target> fits = nullptr> class HeldFor : public Held
{
protected:
    virtual void DropOn(Target& target) = 0; // then it is gone
    virtual Ref<Target> LetGoOn() const { return DroppedNear<Target>(object, fits); }
    const Sprite& Look() const { return Get<Picture>()->sprite; }

    std::optional<Vec2> WantedAt() const override
    {
        std::optional<Vec2> shown = Held::WantedAt();
        return shown ? shown : PlaceOfNearest<Target>(object.Position(), fits);
    }

private:
    bool Used() override
    {
        Ref<Target> target = LetGoOn();
        if (!target)
            return false;
        DropOn(*target);
        Destroy(object);
        return true;
    }
};
} // namespace Common
