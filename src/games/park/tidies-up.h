// Machines, trees and shelves give new things without end. When too many of them lie about, the one that has been
// forgotten for longest is gone with a puff. What the scene brought stays, and so does every pet.
#pragma once

#include "games/park/entity.h"

namespace Yumvale::Park
{
class TidiesUp : public Component
{
    int mostLying = 40;
    Template<> puffPartical;

    std::vector<Ref<Entity>> stays, lying; // in the order in which they were left

    void FirstFrame() override;
    void LookAround();
    void Tidy();
    static bool Lies(const Entity& item); // on the ground, alone

    SCENE(TidiesUp, FIELDS(mostLying, puffPartical))
};
} // namespace Yumvale::Park
