/*
 * Gathers the chooser's entries from all settings that have any, drops those whose scene doesn't
 * exist and sorts the rest by order.
 */
#include "menus/game-entries.h"

#include "stage/device/settings.h"
#include "stage/objects/scene-file.h"

namespace Menus
{
std::vector<GameEntry> AllGames()
{
    std::vector<GameEntry> games;
    for (const Json& settings : AllSettings())
        if (auto entries = settings.find("chooser"); entries != settings.end())
            ReadFor(nullptr, "chooser in the settings",
                    [&](const FieldReader& reader)
                    {
                        // Filled completely before it is joined to the others, so a read that
                        // throws leaves no half list behind.
                        std::vector<GameEntry> read;
                        ReadField(read, *entries, reader);
                        games.insert(games.end(), read.begin(), read.end());
                    });
    std::erase_if(games, [](const GameEntry& game) { return !SceneExists(game.scene); });
    // Stable, so games with equal order stay as they were read.
    std::stable_sort(games.begin(), games.end(),
                     [](const GameEntry& one, const GameEntry& other) { return one.order < other.order; });
    return games;
}
} // namespace Menus
