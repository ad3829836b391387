// What the loading screen shows: one of its pictures, another each time.
#pragma once

#include "stage/component.h"

namespace Common
{
class Loading : public Component
{
    std::vector<Ref<Object>> allLoadingPrefabs; // hidden until it is their turn
    int index = 0;

    void Created() override;
    void Enabled() override;
    void Disabled() override { allLoadingPrefabs.at(size_t(index))->Hide(); }

    SCENE(Loading, FIELDS(allLoadingPrefabs))
};
} // namespace Common
