/*
 * Reads every settings.json that Device::DataFiles names, once, on the first call, and keeps them
 * in that order.
 */
#include "stage/device/settings.h"

#include "stage/device.h"
#include "stage/objects/scene-file.h"

const std::vector<Json>& AllSettings()
{
    static const std::vector<Json> settings = []
    {
        std::vector<Json> read;
        for (const auto& file : Device::DataFiles("settings.json"))
            read.push_back(ReadJson(file.string()));
        return read;
    }();
    return settings;
}
