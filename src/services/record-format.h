// The saved record in the binary object format that it is published in (MS-NRBF), readable by others.
#pragma once

#include "services/game-data.h"

#include <string_view>

namespace Pomerix::GameUtilities
{
std::string ToRecordFormat(const GameData& data);
GameData FromRecordFormat(std::string_view file); // throws where it is anything but one whole record
} // namespace Pomerix::GameUtilities
