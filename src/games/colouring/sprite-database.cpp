#include "games/colouring/sprite-database.h"

#include "games/colouring/characters.h"
#include "stage/device.h"
#include "stage/json.h"
#include "stage/texture.h"

namespace ColouringGame
{
namespace
{
// The art may have been drawn anew since: what doesn't fit it any more is passed over.
bool Decode(const SpriteDatabase::Library& library, const std::string& name, Texture& into)
{
    auto found = library.find(name);
    if (found == library.end() || found->second.width != into.Width() || found->second.height != into.Height())
        return false;
    auto decoded = Texture::Decoded(found->second.data);
    if (!decoded || decoded->Width() != into.Width() || decoded->Height() != into.Height())
        return false;
    into.Texels() = std::as_const(*decoded).Texels();
    return true;
}

TextureData Encoded(const std::string& name, const Texture& texture)
{
    return {name, texture.Width(), texture.Height(), texture.AsPng()};
}

std::optional<TextureData> FromRecord(const Json& record)
{
    try
    {
        const Json& data = record.at("data");
        std::vector<unsigned char> bytes;
        if (data.is_binary())
            bytes = data.get_binary();
        else
            data.get_to(bytes);
        return TextureData{record.at("name"), record.at("width"), record.at("height"), std::move(bytes)};
    }
    catch (const Json::exception&)
    {
        return std::nullopt;
    }
}
} // namespace

SpriteDatabase& SpriteDatabase::Instance()
{
    static SpriteDatabase instance;
    return instance;
}

bool SpriteDatabase::GetTextureData(const std::string& textureName, Texture& into) const
{
    return Decode(textureData, textureName, into);
}

bool SpriteDatabase::GetCachedTextureData(const std::string& textureName, Texture& into) const
{
    return Decode(cachedTextureData, textureName, into);
}

bool SpriteDatabase::GetOriginalTextureData(const std::string& textureName, Texture& into) const
{
    return Decode(originalTextureData, textureName, into);
}

void SpriteDatabase::StoreOriginalTextureData(const std::string& textureName, const Texture& texture)
{
    if (!originalTextureData.contains(textureName))
        originalTextureData[textureName] = Encoded(textureName, texture);
}

std::vector<bool> ShowColouring(const CharacterSO& character, Colouring which)
{
    SpriteDatabase& store = SpriteDatabase::Instance();
    std::vector<bool> coloured;
    for (const Ref<Picture>& part : character.figure.Original().Parts())
    {
        std::string name = character.PartName(*part);
        Texture& texture = *part->sprite.Texels2D();
        store.StoreOriginalTextureData(name, texture);
        bool found = (which == Colouring::Saved && store.GetTextureData(name, texture)) ||
                     (which == Colouring::QuickDrawn && store.GetCachedTextureData(name, texture));
        if (!found && texture.IsOwnPicture())
            store.GetOriginalTextureData(name, texture);
        coloured.push_back(found);
    }
    return coloured;
}

bool IsWhole(const std::vector<bool>& coloured)
{
    return std::all_of(coloured.begin(), coloured.end(), [](bool part) { return part; });
}

// ---- Files: one record of JSON for each part ----

std::filesystem::path SpriteDatabase::Folder() { return Device::WritableFolder() / "data" / "TextureData"; }

void SpriteDatabase::SaveTexture(const std::string& textureName, const Texture& texture, bool cachedOnly)
{
    (cachedOnly ? cachedTextureData : textureData)[textureName] = Encoded(textureName, texture);
    if (!cachedOnly)
        unwritten.push_back(textureName);
}

void SpriteDatabase::WriteNextFile()
{
    if (unwritten.empty())
        return;
    const TextureData& next = textureData.at(unwritten.back());
    unwritten.pop_back();
    Json record = {{"name", next.name}, {"width", next.width}, {"height", next.height}, {"data", next.data}};
    Device::WriteFile(Folder() / next.name, record.dump(0, ' ', true));
    SaveLoadManager::SaveTextureData(next, Folder() / next.name);
}

void SpriteDatabase::WriteAllFiles()
{
    while (!unwritten.empty())
        WriteNextFile();
}

SpriteDatabase::Library SpriteDatabase::FetchTextureDataFromStorage(const std::filesystem::path& folder)
{
    Library fetched;
    std::error_code none;
    for (const auto& file : std::filesystem::directory_iterator(folder, none))
    {
        if (file.path().has_extension()) // a spare copy, or left over by a write that never ended
            continue;
        auto data = FromRecord(ParseKept(Device::ReadFile(file.path()).value_or("")));
        if (!data)
            data = SaveLoadManager::LoadTexture(file.path());
        if (data) // else it costs its own part only
            fetched[data->name] = std::move(*data);
    }
    return fetched;
}

// ---- Spare copies ----

namespace
{
std::filesystem::path SpareOf(std::filesystem::path file) { return file.replace_extension("spare"); }
} // namespace

void SaveLoadManager::SaveTextureData(const TextureData& data, const std::filesystem::path& beside)
{
    Json record = {{"name", data.name}, {"width", data.width}, {"height", data.height}};
    Device::WriteFile(SpareOf(beside), record.dump() + '\n' + std::string(data.data.begin(), data.data.end()));
}

std::optional<TextureData> SaveLoadManager::LoadTexture(const std::filesystem::path& beside)
{
    std::string file = Device::ReadFile(SpareOf(beside)).value_or("");
    size_t end = file.find('\n');
    Json record = ParseKept(file.substr(0, end));
    if (record.is_object() && end != file.npos)
        record["data"] = Json::binary({file.begin() + long(end) + 1, file.end()});
    return FromRecord(record);
}

Routine TextureLoader::LoadTextures()
{
    if (loadedFrom != SpriteDatabase::Folder())
    {
        std::filesystem::path folder = SpriteDatabase::Folder();
        reading = std::async(std::launch::async, &SpriteDatabase::FetchTextureDataFromStorage, folder);
        co_await Until([this] { return reading.wait_for(std::chrono::seconds(0)) == std::future_status::ready; });
        SpriteDatabase::Instance().TakeOver(reading.get());
        loadedFrom = folder; // not before: a child who leaves meanwhile finds its pictures on the next visit
    }
    CommonCallbacks::OnAllTexturesLoaded();
}

SCENE_TYPE(TextureLoader)
} // namespace ColouringGame
