// Looking into JSON. Kept out of basics.h, since it takes the compiler long.
#pragma once

#include "stage/basics.h"

#include <nlohmann/json.hpp>
