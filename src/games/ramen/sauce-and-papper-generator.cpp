#include "games/ramen/sauce-and-papper-generator.h"

#include "toolkit/events/handler-helpers.h"

using Common::Deal;

namespace Yumvale::Ramen
{
void SauceAndPapperGenerator::Spawn()
{
    if (spawnedIndices.empty())
        for (int i = 0; i < int(prefabs.size()); ++i)
            spawnedIndices.push_back(i);
    Object& item = Create(prefabs.at(size_t(Deal(spawnedIndices))), container);
    item.SetLocalPosition(spawnLocalPosition);
}

SCENE_TYPE(SauceAndPapperGenerator)
} // namespace Yumvale::Ramen
