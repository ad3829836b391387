// Looking into JSON. Kept out of basics.h, since it takes the compiler long.
#pragma once

#include "stage/basics.h"

#include <nlohmann/json.hpp>

// For what was kept or came from outside, and may be damaged. Throws where it is no JSON or nested without end, which
// would end the game as soon as anybody looked into it.
Json ParseCarefully(const std::string& text);
Json ParseKept(const std::string& text); // null instead
