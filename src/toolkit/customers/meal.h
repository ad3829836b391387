// Food that is carried to a Guest and eaten bite by bite: a SortingGroup with `Bites` and a collider. While somebody
// chews it goes home, and so it does between the bites. Before a face it gets small enough to leave that to be seen.
// Without `Bites` it is gone in one.
#pragma once

#include "toolkit/customers/guest.h"
#include "toolkit/fingers/carrying.h"

namespace Common
{
class Meal : public Carried
{
public:
    Event<Guest&> Bitten; // after each bite, the last one too
    Event<> Eaten;        // nothing is left

protected:
    void Dragged() override;
    bool Used() override;
    void Missed() override;

private:
    OfferedFood offered;
    std::optional<Vec3> fullSize; // while it is small, before a mouth

    void BeSmallFor(Ref<Guest> guest); // none: as large as before
    Routine BeEaten(Ref<Guest> guest);
    Routine BeSwallowed(Ref<Guest> guest);

    SCENE(Meal, FROM(Carried))
};
} // namespace Common
