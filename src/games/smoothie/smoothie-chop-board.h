// The chopping board: gathers the fruits that fall onto it, those that lie on others too.
#pragma once

#include "games/smoothie/smoothie-assets.h"
#include "stage/physics.h"

namespace Yumvale::Smoothie
{
class SmoothieItem;

class SmoothieChopBoard : public Component
{
public:
    Event<> EmptyList;                           // the last fruit has rolled off
    Event<ENUM::Item, Ref<Object>> ThrowRespone; // the first fruit has landed
    bool isFirst = false;                        // there has been one since it was empty

    float DefYPos() const { return defYPos; }
    std::vector<Ref<SmoothieItem>> GetFruits();     // one of each kind; from now on they stay
    void Move(ENUM::Direction dir, float duration); // Up onto the table, Down out of sight
    void IsCollider(bool isEnabled) { coll->SwitchOn(isEnabled); }

private:
    Ref<Collider> coll;
    float defYPos = 0;
    bool forOneTime = false; // the fruits have been taken
    std::vector<Ref<SmoothieItem>> storeItem;

    void FirstFrame() override;
    void Touched(const Contact& contact) override;
    void Parted(const Contact& contact) override;

    std::vector<Ref<SmoothieItem>> GetConnectedSmoothieItems(Ref<SmoothieItem> root) const;

    SCENE(SmoothieChopBoard)
};
} // namespace Yumvale::Smoothie
