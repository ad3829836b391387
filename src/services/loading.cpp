/*
 * Lifts its renderers into the "UI" layer, adding 100 to keep their relative order, and shows a
 * random prefab at each enabling.
 */
#include "services/loading.h"

#include "stage/drawing.h"

namespace Common
{
void Loading::Created()
{
    for (const Ref<Renderer>& renderer : object.GetAllInChildren<Renderer>(true))
    {
        renderer->sortingLayer = SortingLayer("UI");
        renderer->order += 100;
    }
}

void Loading::Enabled()
{
    index = RandomInt(0, int(allLoadingPrefabs.size()));
    allLoadingPrefabs.at(size_t(index))->Show();
}

SCENE_TYPE(Loading)
} // namespace Common
