// The games that the chooser offers. Each brings its entries in its own data/games/<game>/settings.json:
//
//     "chooser": [ { "scene": "WaffleMaking", "house": "street/Waffle", "order": 3 } ]
#pragma once

#include "stage/fields.h"

namespace Menus
{
struct GameEntry
{
    std::string scene;
    Template<> house; // in the village
    int order = 0;    // among the others

    RECORD(GameEntry, FIELDS(scene, house, order))
};

std::vector<GameEntry> AllGames(); // in their order; none whose scene doesn't exist yet
} // namespace Menus
