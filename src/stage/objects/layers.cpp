/*
 * Numbers the layer names and answers which layers may touch and which belong to a set. A number
 * is the position of a name in one table, built from the settings at its first use and unchanged
 * from then on. Sets of layers are bit masks over these numbers, so layer 3 is the bit 8.
 */
#include "stage/objects/layers.h"

#include "stage/device.h"
#include "stage/device/settings.h"
#include "stage/objects/scene-file.h"

namespace
{
struct Layers
{
    std::vector<std::string> names;
    std::vector<uint64_t> ignored; // by each of them
};

int IndexOf(const std::vector<std::string>& names, const std::string& name)
{
    auto found = std::find(names.begin(), names.end(), name);
    if (found == names.end())
        throw std::runtime_error("there is no object layer " + name);
    return int(found - names.begin());
}

const Layers& AllLayers()
{
    static const Layers layers = []
    {
        Layers read;
        std::vector<std::pair<std::string, std::string>> ignoredPairs;
        for (const Json& settings : AllSettings())
        {
            for (const std::string& name : settings.value("objectLayers", std::vector<std::string>()))
                if (std::find(read.names.begin(), read.names.end(), name) == read.names.end())
                    read.names.push_back(name);
            for (const auto& pair : settings.value("ignoredPairs", std::vector<std::pair<std::string, std::string>>()))
                ignoredPairs.push_back(pair);
        }
        // Sized only after all settings are read, as a pair may name a layer that a later one
        // adds.
        read.ignored.resize(read.names.size());
        for (const auto& [one, other] : ignoredPairs)
        {
            int a = IndexOf(read.names, one), b = IndexOf(read.names, other);
            // Noted both ways, so MayTouch() needs one look: a pair of layers 0 and 2 sets bit 2
            // for 0 and bit 0 for 2.
            read.ignored[size_t(a)] |= uint64_t(1) << b;
            read.ignored[size_t(b)] |= uint64_t(1) << a;
        }
        return read;
    }();
    return layers;
}
} // namespace

int ObjectLayer(const std::string& name) { return IndexOf(AllLayers().names, name); }

bool MayTouch(int layer, int otherLayer)
{
    const Layers& layers = AllLayers();
    // A first layer past the end of the table touches everything.
    return size_t(layer) >= layers.ignored.size() || !(layers.ignored[size_t(layer)] >> otherLayer & 1);
}

ObjectLayers::ObjectLayers(std::initializer_list<std::string> names)
{
    for (const std::string& name : names)
        chosen |= uint64_t(1) << ObjectLayer(name);
}

void FieldKind<ObjectLayers>::Read(ObjectLayers& layers, const Json& json, const FieldReader& reader)
{
    std::vector<std::string> names;
    ReadField(names, json, reader);
    // Drops the earlier choice; an empty list then means all layers.
    layers = {};
    for (const std::string& name : names)
        layers.chosen |= uint64_t(1) << ObjectLayer(name);
}
