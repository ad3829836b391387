/*
 * Keeps the GameData record in one file of the writable folder. Saving and loading both ask
 * IsClosedToUs first, so a file that can't be read is neither replaced nor moved.
 */
#include "services/file-data.h"

#include "services/record-format.h"
#include "stage/device.h"

#include <unistd.h>

namespace Pomerix::GameUtilities
{
namespace
{
constexpr size_t longestFile = 64 << 10;
constexpr int languages = 7;

std::string SaveFilePath() { return Device::WritableFolder().string() + "/gameData.dat"; }

GameData ReadRecord(const std::string& path)
{
    // Checked before reading, so an oversized file never gets into memory. Like a parse failure,
    // this throw ends in the catch of LoadGameData.
    if (std::filesystem::file_size(path) > longestFile)
        throw std::runtime_error("it is too long");
    GameData data = FromRecordFormat(Device::ReadFile(path).value_or(""));
    // Only 0 to 6 are valid: a saved 7 or -1 becomes 0, while the rest of the record is kept.
    if (data.language < 0 || data.language >= languages)
        data.language = 0;
    return data;
}

// Without the right to read it nobody can tell what is in it, so it isn't touched.
bool IsClosedToUs(const std::string& path)
{
    std::error_code error;
    return std::filesystem::exists(path, error) &&
           (std::filesystem::is_directory(path, error) || access(path.c_str(), R_OK) != 0);
}
} // namespace

FileDataSaver::FileDataSaver() : saveFilePath(SaveFilePath()) {}

void FileDataSaver::SaveGameData(const GameData& data)
{
    if (!IsClosedToUs(saveFilePath))
        Device::WriteFile(saveFilePath, ToRecordFormat(data));
}

FileDataLoader::FileDataLoader() : saveFilePath(SaveFilePath()) {}

std::optional<GameData> FileDataLoader::LoadGameData()
{
    std::error_code error;
    if (!std::filesystem::exists(saveFilePath, error))
    {
        LogWarning("Save file not found.");
        return std::nullopt;
    }
    if (IsClosedToUs(saveFilePath))
    {
        LogWarning("The save file can't be opened and stays as it is: " + saveFilePath);
        return std::nullopt;
    }
    try
    {
        return ReadRecord(saveFilePath);
    }
    catch (const std::exception& failure)
    {
        // The next save would overwrite the damaged file, so it is moved aside, replacing an
        // earlier one of that name. With an error code the rename can't throw out of the handler.
        std::string beside = saveFilePath + ".unreadable";
        LogWarning("The save file can't be read and is kept as " + beside + ": " + failure.what());
        std::filesystem::rename(saveFilePath, beside, error);
        return std::nullopt;
    }
}
} // namespace Pomerix::GameUtilities
