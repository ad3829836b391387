/*
 * Keeps the pictures of figure parts, encoded as PNG, in three libraries by part name: saved,
 * cached and original. ShowColouring copies from them into the textures of a figure. Saved parts
 * are queued by Keep and written later, one file for each call of WriteNextFile: first a file for
 * the whole figure, then one for each part. TextureLoader reads them back on another thread, and
 * only the finished library is handed to the store.
 */
#include "games/colouring/sprite-database.h"

#include "games/colouring/characters.h"
#include "stage/device.h"
#include "stage/json.h"
#include "stage/texture.h"

#include <sstream>

namespace ColouringGame
{
namespace
{
// The art may have been drawn anew since: what doesn't fit it any more is passed over.
bool Decode(const SpriteDatabase::Library& library, const std::string& name, Texture& into)
{
    // The recorded size is compared first, which spares decoding what can't fit; the decoded one
    // is compared again, as the record may be wrong. Until both fit, the target stays untouched.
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
    // A missing key or a value of the wrong type throws, and the record then counts as absent.
    try
    {
        return TextureData{record.at("name"), record.at("width"), record.at("height"), record.at("data")};
    }
    catch (const Json::exception&)
    {
        return std::nullopt;
    }
}

// A part's name begins with that of its figure.
std::string FigureOf(const std::string& part) { return part.substr(0, part.find('_')); }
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
    // Only the first call stores anything: later the same texture may hold a child's colours,
    // which must not pass for the original.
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
        // Must come before the lookups below, which overwrite the texture.
        store.StoreOriginalTextureData(name, texture);
        bool found = (which == Colouring::Saved && store.GetTextureData(name, texture)) ||
                     (which == Colouring::QuickDrawn && store.GetCachedTextureData(name, texture));
        // Takes away what another colouring left in the texture. The part still counts as not
        // coloured.
        if (!found && texture.IsOwnPicture())
            store.GetOriginalTextureData(name, texture);
        coloured.push_back(found);
    }
    return coloured;
}

bool IsWhole(const std::vector<bool>& coloured)
{
    // True also for an empty list, so a figure without parts counts as whole.
    return std::all_of(coloured.begin(), coloured.end(), [](bool part) { return part; });
}

// ---- Files: one record of JSON for each part, and before them a short one for the whole figure ----

namespace
{
constexpr auto wholeFigure = ".figure";
} // namespace

std::filesystem::path SpriteDatabase::Folder() { return Device::WritableFolder() / "data" / "TextureData"; }

void SpriteDatabase::SaveTexture(const std::string& textureName, const Texture& texture, bool cachedOnly)
{
    // A cached picture stays in memory and reaches the files only if KeepCachedTexture moves it
    // over.
    if (cachedOnly)
        cachedTextureData[textureName] = Encoded(textureName, texture);
    else
        Keep(Encoded(textureName, texture));
}

void SpriteDatabase::KeepCachedTexture(const std::string& textureName)
{
    // Takes the entry out without copying the picture; an unknown name gives an empty handle, and
    // nothing happens.
    if (auto cached = cachedTextureData.extract(textureName))
        Keep(std::move(cached.mapped()));
}

void SpriteDatabase::Keep(TextureData part)
{
    // For "cat_ear" this queues the figure "cat" and the part "cat_ear"; a name without an
    // underscore is its own figure. As these are sets, a part saved twice before writing is
    // written once, with its latest picture.
    unwrittenFigures.insert(FigureOf(part.name));
    unwrittenParts.insert(part.name);
    textureData[part.name] = std::move(part);
}

void SpriteDatabase::WriteNextFile()
{
    // Figures go first, as one such file already holds all their parts.
    if (!unwrittenFigures.empty())
    {
        const std::string figure = unwrittenFigures.extract(unwrittenFigures.begin()).value();
        std::vector<TextureData> parts;
        for (const auto& [name, part] : textureData)
            if (FigureOf(name) == figure)
                parts.push_back(part);
        // Set aside instead of queued again, or the loop in WriteAllFiles would never end while
        // writing fails.
        if (!SaveLoadManager::SaveTextureData(parts, Folder() / (figure + wholeFigure)))
            refusedFigures.insert(figure);
    }
    else if (!unwrittenParts.empty())
    {
        // A queued name is in textureData, since Keep enters it in both.
        const TextureData& part = textureData.at(unwrittenParts.extract(unwrittenParts.begin()).value());
        Json record = {{"name", part.name}, {"width", part.width}, {"height", part.height}, {"data", part.data}};
        Device::WriteFile(Folder() / part.name, record.dump(0, ' ', true));
    }
}

void SpriteDatabase::WriteAllFiles()
{
    // Gives refused figures one more try; those that fail again wait for the next call.
    unwrittenFigures.merge(std::exchange(refusedFigures, {}));
    while (!unwrittenFigures.empty() || !unwrittenParts.empty())
        WriteNextFile();
}

SpriteDatabase::Library SpriteDatabase::FetchTextureDataFromStorage(const std::filesystem::path& folder)
{
    Library fetched;
    // With an error code, a folder that doesn't exist yet gives an empty loop instead of an
    // exception.
    std::error_code none;
    for (const auto& file : std::filesystem::directory_iterator(folder, none))
        if (file.path().extension() == wholeFigure)
            for (TextureData& part : SaveLoadManager::LoadTexture(file.path()))
                fetched[part.name] = std::move(part);
    // The second pass fills in parts that no figure file gave, from their own files. What the
    // first pass found stays.
    for (const auto& file : std::filesystem::directory_iterator(folder, none))
    {
        // One with an extension is something else, or left over by a write that never ended.
        if (file.path().has_extension() || fetched.contains(file.path().filename()))
            continue;
        if (auto part = FromRecord(ParseKept(Device::ReadFile(file.path()).value_or("")))) // else it costs itself only
            fetched.try_emplace(part->name, *part);
    }
    return fetched;
}

// A line about each part, and its bytes.
bool SaveLoadManager::SaveTextureData(const std::vector<TextureData>& figure, const std::filesystem::path& file)
{
    std::string content;
    for (const TextureData& part : figure)
    {
        // The count of bytes tells the reader where the picture ends, as it may contain line
        // breaks itself. The description must therefore stay on one line, which dump without an
        // indent ensures.
        Json about = {{"name", part.name}, {"width", part.width}, {"height", part.height}, {"bytes", part.data.size()}};
        content += about.dump() + '\n';
        content.append(part.data.begin(), part.data.end());
    }
    return Device::WriteFile(file, content);
}

std::vector<TextureData> SaveLoadManager::LoadTexture(const std::filesystem::path& file)
{
    const std::string all = Device::ReadFile(file).value_or("");
    std::istringstream content(all);
    std::vector<TextureData> figure;
    try
    {
        for (std::string line; std::getline(content, line);)
        {
            const Json about = ParseCarefully(line);
            // In a file of 2000 bytes, a claim of 4000000000 reserves 2000 at most. The read then
            // falls short and ends the loop, with the earlier parts kept.
            std::string bytes(std::min(about.at("bytes").get<size_t>(), all.size()),
                              0); // a damaged one may claim any size
            if (!content.read(bytes.data(), std::streamsize(bytes.size())))
                break;
            figure.push_back({about.at("name"), about.at("width"), about.at("height"), {bytes.begin(), bytes.end()}});
        }
    }
    catch (const std::exception&) // the parts that are left have files of their own
    {
    }
    return figure;
}

Routine TextureLoader::LoadTextures()
{
    // These outlast a single loader, so a later one doesn't read the same folder again.
    if (readFrom != SpriteDatabase::Folder())
    {
        readFrom = SpriteDatabase::Folder();
        // The thread fills a library of its own and returns it through the future, so it doesn't
        // touch the shared store.
        reading = std::async(std::launch::async, &SpriteDatabase::FetchTextureDataFromStorage, readFrom);
    }
    if (reading.valid())
    {
        // Asks without waiting, so that frames go on; get would block until the files are read.
        co_await Until([] { return reading.wait_for(std::chrono::seconds(0)) == std::future_status::ready; });
        // After get the future is no longer valid, so later calls go straight to the event below.
        SpriteDatabase::Instance().TakeOver(reading.get());
    }
    CommonCallbacks::OnAllTexturesLoaded();
}

SCENE_TYPE(TextureLoader)
} // namespace ColouringGame
