// What the app remembers from one run to the next.
#pragma once

#include <string>

namespace Pomerix::GameUtilities
{
struct GameData
{
    int timesPlayed = 0;
    bool isRateUs = false;
    int language = 0; // a value of LanguageFiles
    bool isMusicOff = false, isSoundOff = false;
    // The maker's other app that is shown now.
    int inHouseAdNumber = 0;
    std::string inHouseFileId, inHouseAdURL;
    bool isInHouseAdClicked = false; // opened or refused for good

    bool operator==(const GameData&) const = default;
};
} // namespace Pomerix::GameUtilities
