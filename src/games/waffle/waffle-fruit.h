// A fruit in the smasher.
#pragma once

#include "stage/drawing.h"
#include "stage/physics.h"

namespace Yumvale::Waffle
{
class WaffleFruit : public Component
{
public:
    Color FruitSmatchColor; // its juice

    void StoreData(Sprite sprite);
    void SmatchEffect();

private:
    Template<Particles> particle1, particle2;

    void Splash(const Template<Particles>& particles);
    void Burst();

    SCENE(WaffleFruit, FIELDS(particle1, particle2))
};
} // namespace Yumvale::Waffle
