// Brings the next shaker or bottle each time it is switched on.
#include "stage/component.h"
#include "toolkit/events/handler-helpers.h"

using Common::Deal;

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

    LOCAL_SCENE(SauceAndPapperGenerator, FIELDS(spawnLocalPosition, container, prefabs), CALLS(Spawn))
};

void SauceAndPapperGenerator::Spawn()
{
    if (spawnedIndices.empty())
        for (int i = 0; i < int(prefabs.size()); ++i)
            spawnedIndices.push_back(i);
    Object& item = Create(prefabs.at(size_t(Deal(spawnedIndices))), container);
    item.SetLocalPosition(spawnLocalPosition);
}
} // namespace Yumvale::Ramen
