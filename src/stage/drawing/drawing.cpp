/*
 * Merges the sorting layers of all settings into one order from back to front, and turns their
 * names into numbers and back. The order is worked out once, at the first use, and then kept. The
 * tweens of a renderer's colour are made here too.
 */
#include "stage/drawing.h"

#include "stage/device.h"
#include "stage/device/settings.h"
#include "stage/objects/scene-file.h"

namespace
{
struct Layers
{
    std::vector<std::string> names; // from back to front
    int middle = 0;                 // "Default"
};

const Layers& SortingLayers()
{
    static const Layers layers = []
    {
        Layers read;
        for (const Json& settings : AllSettings())
        {
            // A game's own come right behind the one that it names before them: ["UI", "OverTheButtons"].
            auto behind = read.names.begin();
            // With Back, Default and UI known, the list [UI, Over] finds UI at 2, so that Over
            // goes in at 3. An unknown name at the start of a list goes to the very back.
            for (const std::string& name : settings.value("sortingLayers", std::vector<std::string>()))
            {
                auto known = std::find(read.names.begin(), read.names.end(), name);
                // An insertion makes older iterators invalid, so behind is taken from its result
                // and known is looked up again for each name.
                behind = 1 + (known == read.names.end() ? read.names.insert(behind, name) : known);
            }
        }
        auto middle = std::find(read.names.begin(), read.names.end(), "Default");
        if (middle == read.names.end())
            throw std::runtime_error("data/settings.json names no sorting layer \"Default\"");
        read.middle = int(middle - read.names.begin());
        return read;
    }();
    return layers;
}
} // namespace

SortingLayer::SortingLayer(const std::string& name)
{
    const Layers& layers = SortingLayers();
    auto found = std::find(layers.names.begin(), layers.names.end(), name);
    if (found == layers.names.end())
        throw std::runtime_error("there is no sorting layer " + name);
    // Counted from Default, which is 0: with Back, Default and UI these are -1, 0 and 1.
    index = int(found - layers.names.begin()) - layers.middle;
}

const std::string& SortingLayer::Name() const
{
    const Layers& layers = SortingLayers();
    return layers.names.at(size_t(index + layers.middle));
}

void FieldKind<SortingLayer>::Read(SortingLayer& layer, const Json& json, const FieldReader& reader)
{
    std::string name;
    ReadField(name, json, reader);
    layer = SortingLayer(name);
}

Tween Renderer::TintTo(Color to, float seconds)
{
    return TweenTo(
        this, to, seconds, [this] { return color; }, [this](Color now) { color = now; });
}

// Sets alpha alone, while TintTo writes the whole colour, alpha included.
Tween Renderer::FadeTo(float alpha, float seconds)
{
    return TweenTo(
        this, alpha, seconds, [this] { return color.a; }, [this](float now) { color.a = now; });
}

SCENE_TYPE(Renderer)
SCENE_TYPE(Mask)
SCENE_TYPE(SortingGroup)
