// The coloured parts of all characters, by name: what the child has kept (also in files), what it has coloured for one
// play only or not finished yet, and how the parts were before.
#pragma once

#include "stage/component.h"

#include <filesystem>
#include <future>
#include <map>
#include <set>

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

// All coloured parts of a figure in one short file, which is written whole or not at all: however the game ends, a
// picture is never half of the new one and half of the last. It is also read in a moment.
class SaveLoadManager
{
public:
    static bool SaveTextureData(const std::vector<TextureData>& figure, const std::filesystem::path& file);
    static std::vector<TextureData> LoadTexture(const std::filesystem::path& file);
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
    void KeepCachedTexture(const std::string& textureName); // saves what was cached only
    void WriteNextFile();                                   // of those that were saved; one is enough for a frame
    void WriteAllFiles();
    void ClearCachedTextureLibrary() { cachedTextureData.clear(); }

    // Reads all files and touches nothing else, so that it may run beside the game.
    static Library FetchTextureDataFromStorage(const std::filesystem::path& folder);
    void TakeOver(Library fetched) { textureData = std::move(fetched); }
    static std::filesystem::path Folder();

private:
    Library textureData, cachedTextureData, originalTextureData;
    std::set<std::string> unwrittenFigures, unwrittenParts;
    std::set<std::string> refusedFigures; // by a full disk, say: tried again whenever all files are written

    void Keep(TextureData part);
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
    static bool IsReading() { return reading.valid(); }

private:
    static inline std::filesystem::path readFrom;
    static inline std::future<SpriteDatabase::Library> reading; // goes on when the child leaves meanwhile

    void Frame() override { SpriteDatabase::Instance().WriteNextFile(); }
    void Destroyed() override { SpriteDatabase::Instance().WriteAllFiles(); }

    SCENE(TextureLoader)
};
} // namespace ColouringGame
