// Data that scenes share: event channels, variables, sets, element records. They stand in the files of an assets folder
// (see data-files.cpp), are shared by identity, and keep their values over scene loads, for the whole run.
#pragma once

#include "stage/fields.h"

class DataAsset : public Thing
{
public:
    virtual const TypeInfo& Type() const = 0;
    const std::string& Name() const { return name; } // "ramen/soup-sauce"

private:
    friend class DataFolder;
    std::string name;
};

Ref<DataAsset> DataAssetNamed(const std::string& name); // none where there is none
