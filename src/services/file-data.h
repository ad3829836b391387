// The saved record as a file of the app's own folder.
#pragma once

#include "services/data-storage.h"

namespace Pomerix::GameUtilities
{
class FileDataSaver : public IDataSaver
{
public:
    FileDataSaver();
    void SaveGameData(const GameData& data) override;

private:
    std::string saveFilePath;
};

class FileDataLoader : public IDataLoader
{
public:
    FileDataLoader();
    std::optional<GameData> LoadGameData() override;

private:
    std::string saveFilePath;
};
} // namespace Pomerix::GameUtilities
