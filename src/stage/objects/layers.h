// Object layers, by their names in data/settings.json: cameras, hits and contacts choose by them.
#pragma once

#include "stage/fields.h"

int ObjectLayer(const std::string& name);
bool MayTouch(int layer, int otherLayer);

// Some of them: { "Item", "UI" }; all where none is named.
class ObjectLayers
{
public:
    ObjectLayers() = default;
    ObjectLayers(std::initializer_list<std::string> names);
    bool Has(int layer) const { return chosen == 0 || chosen >> layer & 1; }

private:
    friend struct FieldKind<ObjectLayers>;
    uint64_t chosen = 0;
};
template <> struct FieldKind<ObjectLayers>
{
    static void Read(ObjectLayers& layers, const Json& json, const FieldReader& reader);
};
