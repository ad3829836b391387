// The settings that come with the data: data/settings.json, and after it those that a folder brings for itself.
#pragma once

#include "stage/json.h"

const std::vector<Json>& AllSettings();
