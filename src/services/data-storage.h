// Where the saved record is kept.
#pragma once

#include "services/game-data.h"

#include <optional>

namespace Pomerix::GameUtilities
{
class IDataSaver
{
public:
    virtual ~IDataSaver() = default;
    virtual void SaveGameData(const GameData& data) = 0;
};

class IDataLoader
{
public:
    virtual ~IDataLoader() = default;
    virtual std::optional<GameData> LoadGameData() = 0; // none where nothing usable was saved
};
} // namespace Pomerix::GameUtilities
