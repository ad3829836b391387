/*
 * Eats food away mask by mask, with taken as both the count of bites so far and the index of the
 * next.
 */
#include "toolkit/customers/bites.h"

namespace Common
{
bool Bites::Bite()
{
    if (Left() <= 0)
        return false;
    // The second bite hides bites[0] and shows bites[1].
    if (whole)
        (taken > 0 ? bites.at(size_t(taken) - 1) : whole)->Hide();
    else
        CutOut();
    bites.at(size_t(taken++))->Show();
    return true;
}

// Also of what the child has laid on it.
void Bites::CutOut()
{
    for (const auto& part : object.GetAllInChildren<Renderer>(true))
        if (!plate || !part->object.IsWithin(*plate))
            part->masking = Masking::Outside;
}

Vec3 Bites::Next() const { return bites.at(size_t(taken))->Position(); }

SCENE_TYPE(Bites)
} // namespace Common
