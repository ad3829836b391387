#include "services/file-data.h"

#include "services/record-format.h"
#include "stage/device.h"

namespace Pomerix::GameUtilities
{
namespace
{
constexpr size_t longestFile = 64 << 10;

std::string SaveFilePath() { return Device::WritableFolder().string() + "/gameData.dat"; }

GameData ReadRecord(const std::string& path)
{
    if (std::filesystem::file_size(path) > longestFile)
        throw std::runtime_error("it is too long");
    auto content = Device::ReadFile(path);
    if (!content)
        throw std::runtime_error("it can't be opened");
    return FromRecordFormat(*content);
}
} // namespace

FileDataSaver::FileDataSaver() : saveFilePath(SaveFilePath()) {}

void FileDataSaver::SaveGameData(const GameData& data) { Device::WriteFile(saveFilePath, ToRecordFormat(data)); }

FileDataLoader::FileDataLoader() : saveFilePath(SaveFilePath()) {}

std::optional<GameData> FileDataLoader::LoadGameData()
{
    std::error_code error;
    if (!std::filesystem::exists(saveFilePath, error))
    {
        LogWarning("Save file not found.");
        return std::nullopt;
    }
    try
    {
        return ReadRecord(saveFilePath);
    }
    catch (const std::exception& failure)
    {
        std::string beside = saveFilePath + ".unreadable";
        LogWarning("The save file can't be read and is kept as " + beside + ": " + failure.what());
        std::filesystem::rename(saveFilePath, beside, error);
        return std::nullopt;
    }
}
} // namespace Pomerix::GameUtilities
