#include "toolkit/customers/bites.h"

namespace Common
{
bool Bites::Bite()
{
    if (Left() <= 0)
        return false;
    for (const auto& part : object.GetAllInChildren<Renderer>(true)) // also what the child has laid on it
        if (!plate || !part->object.IsWithin(*plate))
            part->masking = Masking::Outside;
    bites.at(size_t(taken++))->Show();
    return true;
}

Vec3 Bites::Next() const { return bites.at(size_t(taken))->Position(); }

SCENE_TYPE(Bites)
} // namespace Common
