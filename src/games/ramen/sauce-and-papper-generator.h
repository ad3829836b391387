// Brings the next shaker or bottle each time it is switched on.
#pragma once

#include "stage/component.h"

namespace Yumvale::Ramen
{
class SauceAndPapperGenerator : public Component
{
public:
    void Spawn();

private:
    Vec3 spawnLocalPosition{0}; // from there it slides in
    Ref<Object> container;
    std::vector<Template<>> prefabs;
    std::vector<int> spawnedIndices; // of those still to come

    void Enabled() override { Spawn(); }

    SCENE(SauceAndPapperGenerator, FIELDS(spawnLocalPosition, container, prefabs), CALLS(Spawn))
};
} // namespace Yumvale::Ramen
