// The paper figures that are coloured, and what the game knows of each.
#pragma once

#include "games/colouring/callbacks.h"
#include "games/colouring/glow.h"
#include "stage/data-asset.h"

namespace ColouringGame
{
// The figure itself. Its parts are the pictures that no layer takes out; lines, eyes and dots lie above them and are
// never painted. One figure is on the menu, is coloured and plays: it shows the same texels everywhere.
class CharacterFigure : public Component
{
public:
    std::vector<Ref<Picture>> Parts() const; // in the order in which they are coloured

private:
    ObjectLayers nonDrawableLayer;
    Template<Glow> glowMaterial; // of one on dark paper

    void Created() override;

    SCENE(CharacterFigure, FIELDS(nonDrawableLayer, glowMaterial))
};

class CharacterSO : public DataAsset
{
public:
    std::string characterName;
    Template<CharacterFigure> figure;
    Sound characterSound;
    bool isGlowable = false;
    bool isColored = false; // as last seen in the store

    CharacterFigure& AddFigureTo(Object& parent) const;
    std::string PartName(const Picture& part) const { return characterName + "_" + part.sprite.Name(); }

    DESCRIBED(CharacterSO, FIELDS(characterName, figure, characterSound, isGlowable))
};

// A page of the menu: its characters, and the stage set around them.
struct BGData
{
    Sprite sprite;
    float scrollSpeed = 0; // of the strip's
    RECORD(BGData, FIELDS(sprite, scrollSpeed))
};

class CharacterPageDataSO : public DataAsset
{
public:
    Sprite icon;
    std::vector<Ref<CharacterSO>> characters;
    BGData back, middle, sides;
    Color BackgroundColor;
    Sound pageUpAudio, pageComeAudio, bgMusic;
    GameCategory category = GameCategory::Food;

    DESCRIBED(CharacterPageDataSO, FIELDS(icon, characters, back, middle, sides, BackgroundColor, pageUpAudio,
                                          pageComeAudio, bgMusic, category))
};

// Where the characters of a category play, and what is won there.
struct GameplayData
{
    GameCategory gameCategory = GameCategory::Food;
    std::string sceneName;
    Sprite trophySprite;
    RECORD(GameplayData, FIELDS(gameCategory, sceneName, trophySprite))
};

class GameplayDataSO : public DataAsset
{
public:
    GameplayData For(GameCategory category) const; // an empty one where there is no entry

private:
    std::vector<GameplayData> gameplayData;

    DESCRIBED(GameplayDataSO, FIELDS(gameplayData))
};
} // namespace ColouringGame
