// The coloured parts of all characters, by name: what the child has kept (also in files), what it has coloured for one
// play only, and how the parts were before.
#pragma once

#include "stage/component.h"

#include <filesystem>
#include <future>
#include <map>

class Texture;

namespace ColouringGame
{
class CharacterSO;

struct TextureData
{
    std::string name;
    int width = 0, height = 0;
    std::vector<unsigned char> data; // a PNG
};

// The spare copy of each part's file, in a shorter form: a line about the picture, and its bytes. It is read where that
// is damaged.
class SaveLoadManager
{
public:
    static void SaveTextureData(const TextureData& data, const std::filesystem::path& beside);
    static std::optional<TextureData> LoadTexture(const std::filesystem::path& beside);
};

class SpriteDatabase
{
public:
    using Library = std::map<std::string, TextureData>;
    static SpriteDatabase& Instance();

    // Each true where there was such a colouring and the texture has taken it.
    bool GetTextureData(const std::string& textureName, Texture& into) const;
    bool GetCachedTextureData(const std::string& textureName, Texture& into) const;
    bool GetOriginalTextureData(const std::string& textureName, Texture& into) const;

    void StoreOriginalTextureData(const std::string& textureName, const Texture& texture); // the first one stays
    void SaveTexture(const std::string& textureName, const Texture& texture, bool cachedOnly);
    void WriteNextFile(); // of those that were saved; one is enough for a frame
    void WriteAllFiles();
    void ClearCachedTextureLibrary() { cachedTextureData.clear(); }

    // Reads all files and touches nothing else, so that it may run beside the game.
    static Library FetchTextureDataFromStorage(const std::filesystem::path& folder);
    void TakeOver(Library fetched) { textureData = std::move(fetched); }
    static std::filesystem::path Folder();

private:
    Library textureData, cachedTextureData, originalTextureData;
    std::vector<std::string> unwritten;
};

// What the figures of a character show from now on, wherever they stand. Tells of each part whether it was coloured.
enum class Colouring
{
    Original,
    Saved,
    QuickDrawn
};
std::vector<bool> ShowColouring(const CharacterSO& character, Colouring which);
bool IsWhole(const std::vector<bool>& coloured); // and not only begun

// Reads what was kept, once in a run and beside the game, before the characters are seen; writes what is new.
class TextureLoader : public Component
{
public:
    Routine LoadTextures();

private:
    static inline std::filesystem::path loadedFrom;
    std::future<SpriteDatabase::Library> reading;

    void Frame() override { SpriteDatabase::Instance().WriteNextFile(); }
    void Destroyed() override { SpriteDatabase::Instance().WriteAllFiles(); }

    SCENE(TextureLoader)
};
} // namespace ColouringGame
