// The chopping board: gathers the fruits that fall onto it, those that lie on others too.
#pragma once

#include "games/smoothie/smoothie-item.h"

namespace Yumvale::Smoothie
{
class SmoothieChopBoard : public Component
{
public:
    Event<> ThrowRespone; // a fruit has landed
    Event<> EmptyList;    // the last one has gone

    bool Holds(const Sprite& fruit) const;
    std::vector<Ref<SmoothieItem>> GetFruits(); // one of each kind; from now on all stay where they are

private:
    std::vector<Ref<SmoothieItem>> storeItem; // that lie on the board itself

    void Touched(const Contact& contact) override;
    void Parted(const Contact& contact) override;
    std::vector<Ref<SmoothieItem>> GetConnectedSmoothieItems() const;

    SCENE(SmoothieChopBoard)
};
} // namespace Yumvale::Smoothie
