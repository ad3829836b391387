// Data that scenes share: event channels, variables, sets, element records. One file in an assets folder each (or one
// file with many: see docs), shared by identity, alive for the whole run with its values kept over scene loads.
#pragma once

#include "stage/fields.h"

class DataAsset : public Thing
{
public:
    virtual const TypeInfo& Type() const = 0;
    const std::string& Name() const { return name; } // "ramen/soup-sauce"

private:
    friend class SceneFile;
    friend class DataFolder;
    std::string name;
};

Ref<DataAsset> DataAssetNamed(const std::string& name); // none where there is none
