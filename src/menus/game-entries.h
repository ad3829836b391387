// The games that the chooser offers. Each brings its entries in its own data/games/<game>/settings.json:
//
//     "chooser": [ { "scene": "WaffleMaking", "picture": "waffle/chooser", "order": 3 } ]
#pragma once

#include "stage/fields.h"

namespace Menus
{
struct GameEntry
{
    std::string scene;
    Sprite picture;
    int order = 0; // among the others

    RECORD(GameEntry, FIELDS(scene, picture, order))
};

std::vector<GameEntry> AllGames(); // in their order; none whose scene doesn't exist yet
} // namespace Menus
