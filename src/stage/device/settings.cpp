#include "stage/device/settings.h"

#include "stage/device.h"
#include "stage/objects/scene-file.h"

const std::vector<Json>& AllSettings()
{
    static const std::vector<Json> settings = []
    {
        std::vector<Json> read;
        auto readFrom = [&](const std::filesystem::path& folder)
        {
            if (std::filesystem::path file = folder / "settings.json"; std::filesystem::exists(file))
                read.push_back(ReadJson(file.string()));
        };
        for (const auto& root : Device::DataFolders())
            readFrom(root);
        for (const auto& root : Device::DataFolders())
        {
            std::vector<std::filesystem::path> folders;
            for (const auto& entry : std::filesystem::exists(root) ? std::filesystem::directory_iterator(root)
                                                                   : std::filesystem::directory_iterator())
                if (entry.is_directory())
                    folders.push_back(entry.path());
            std::sort(folders.begin(), folders.end());
            for (const auto& folder : folders)
                readFrom(folder);
        }
        return read;
    }();
    return settings;
}
