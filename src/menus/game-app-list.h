// Other apps to show, as a data asset.
#pragma once

#include "stage/data-asset.h"

namespace ColouringGame
{
struct GameAppData
{
    Sprite icon;
    std::string androidURL; // its store page

    RECORD(GameAppData, FIELDS(icon, androidURL))
};

class GameAppListSO : public DataAsset
{
public:
    std::vector<GameAppData> gameAppData;

    DESCRIBED(GameAppListSO, FIELDS(gameAppData))
};
} // namespace ColouringGame
