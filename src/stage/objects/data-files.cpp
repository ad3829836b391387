// The files of the data folders: scenes by their names, templates and data assets, which are read once.
#include "stage/device.h"
#include "stage/objects/scene-file.h"

#include <fstream>
#include <map>
#include <set>

namespace fs = std::filesystem;

// The name is split at its first slash: "ramen/soup/soy" with "templates" and ".json" is looked
// for as ramen/templates/soup/soy.json. The first data folder that has it wins; the path is empty
// when none has it or the name has no slash.
std::string DataFile(const std::string& name, const std::string& part, const std::string& ending)
{
    auto slash = name.find('/');
    if (slash == name.npos)
        return {};
    fs::path within = fs::path(name.substr(0, slash)) / part / (name.substr(slash + 1) + ending);
    for (const fs::path& root : Device::DataFolders())
        if (fs::exists(root / within))
            return (root / within).string();
    return {};
}

// The way back from DataFile: each file becomes the name that finds it again. Directories are
// walked in no set order, so the names are sorted.
std::vector<std::string> AllNamed(const std::string& part, const std::string& ending)
{
    std::vector<std::string> names;
    // A root that doesn't exist is walked with an end iterator, as directory_iterator would throw
    // for it.
    for (const fs::path& root : Device::DataFolders())
        for (const auto& folder : fs::exists(root) ? fs::directory_iterator(root) : fs::directory_iterator())
        {
            fs::path within = folder.path() / part;
            if (!fs::is_directory(within))
                continue;
            for (const auto& file : fs::recursive_directory_iterator(within))
                if (std::string path = fs::relative(file.path(), within).string(); path.ends_with(ending))
                    names.push_back(folder.path().filename().string() + "/" +
                                    path.substr(0, path.size() - ending.size()));
        }
    std::sort(names.begin(), names.end());
    return names;
}

Json ReadJson(const std::string& path)
{
    std::ifstream file(path);
    if (!file)
        throw SceneError("there is no file " + path);
    try
    {
        // The last argument lets the files have comments, the one before makes errors throw.
        return Json::parse(file, nullptr, true, true);
    }
    catch (const Json::parse_error& error)
    {
        throw SceneError(path + ": " + error.what());
    }
}

std::string SceneWithFolder(const std::string& name)
{
    // Listed once per run: a scene file added later is not found, and ForgetOriginals doesn't
    // change that.
    static const std::vector<std::string> all = AllNamed("scenes", ".json");
    for (const std::string& known : all)
        if (known.substr(known.find('/') + 1) == name)
            return known;
    return {};
}

namespace
{
std::map<std::string, std::unique_ptr<Object>>& Originals()
{
    static std::map<std::string, std::unique_ptr<Object>> originals;
    return originals;
}
} // namespace

bool SceneExists(const std::string& name) { return !SceneWithFolder(name).empty(); }

std::vector<std::unique_ptr<Object>> ReadScene(const std::string& name)
{
    std::string file = SceneWithFolder(name);
    if (file.empty())
        throw SceneError("there is no scene " + name);
    return ReadObjects(ReadJson(DataFile(file, "scenes", ".json")), file);
}

// Reads a template at the first call and keeps it; the reference is good until ForgetOriginals. A
// null entry goes in before the reading, so a template that is asked for again within its own
// reading is caught instead of recursing without end.
Object& OriginalNamed(const std::string& name)
{
    auto [known, isNew] = Originals().try_emplace(name);
    auto& original = known->second;
    if (original)
        return *original;
    if (!isNew)
        throw std::runtime_error("the template " + name + " contains itself");
    try
    {
        std::string path = DataFile(name, "templates", ".json");
        if (path.empty())
            throw std::runtime_error("there is no template " + name);
        original = std::move(ReadObjects(Json::array({ReadJson(path)}), name).at(0));
    }
    catch (const std::exception&)
    {
        // A left-over null entry would make the next try fail as a template within itself.
        Originals().erase(name);
        throw;
    }
    return *original;
}

// ---- Data assets ----

// All assets of a data folder; the files in it are only for order. A file holds, by class, names with their fields:
//     { "GameEvents": ["dough-dropped"], "SauceElement": { "soy": { "sprite": "ramen/soy", "color": "#7a4a2a" } } }
class DataFolder
{
public:
    static Ref<DataAsset> Asset(const std::string& name)
    {
        auto slash = name.find('/');
        if (slash == name.npos)
            return {};
        auto& assets = Assets();
        std::string folder = name.substr(0, slash);
        // Marked before it is read, so a lookup made during the reading goes to the map and
        // doesn't start over.
        if (Read().insert(folder).second)
            ReadFolder(folder);
        auto found = assets.find(name);
        return found == assets.end() ? Ref<DataAsset>() : Ref<DataAsset>(found->second.get());
    }
    static void Forget()
    {
        // Both go together: a folder still marked as read would not be read again, and its assets
        // would not be found.
        Assets().clear();
        Read().clear();
    }

private:
    static std::map<std::string, std::unique_ptr<DataAsset>>& Assets()
    {
        static std::map<std::string, std::unique_ptr<DataAsset>> assets;
        return assets;
    }
    static std::set<std::string>& Read()
    {
        static std::set<std::string> folders;
        return folders;
    }

    static void ReadFolder(const std::string& folder)
    {
        // Two rounds: all assets are made first and filled afterwards, so a field can name an
        // asset that stands later or in another file of the folder.
        std::vector<std::pair<DataAsset*, Json>> made;
        for (const std::string& file : AllNamed("assets", ".json"))
        {
            if (!file.starts_with(folder + "/"))
                continue;
            const Json classes = ReadJson(DataFile(file, "assets", ".json"));
            for (const auto& [className, entries] : classes.items())
                for (const auto& [key, value] : entries.items())
                {
                    // In a list the value is the name and the key just an index; such an asset
                    // gets no fields.
                    std::string name = folder + "/" + (entries.is_array() ? value.get<std::string>() : key);
                    made.emplace_back(&Make(className, name, file), entries.is_array() ? Json::object() : value);
                }
        }
        // The address handed over is that of the Thing, since ValueWithin casts back from there.
        for (const auto& [asset, fields] : made)
            ReadFor(nullptr, asset->Name(),
                    [&asset = asset, &fields = fields](const FieldReader& reader)
                    { ReadRecord(asset->Type(), static_cast<Thing*>(asset), fields, reader); });
    }

    static DataAsset& Make(const std::string& className, const std::string& name, const std::string& file)
    {
        std::unique_ptr<Thing> made;
        ReadFor(nullptr, file,
                [&](const FieldReader& reader)
                {
                    // make is null for abstract classes and records; made then stays empty and
                    // fails below like a class that is no data asset.
                    if (const TypeInfo& type = reader.TypeMeant(className); type.make)
                        made = type.make();
                });
        auto* asset = dynamic_cast<DataAsset*>(made.get());
        if (!asset)
            throw SceneError(file + ": there is no data asset class " + className);
        // Names count across classes: an entry of the same name under another class in the folder
        // fails too.
        if (Assets().contains(name))
            throw SceneError(file + ": there is another data asset " + name);
        made.release();
        asset->name = name;
        Assets()[name].reset(asset);
        return *asset;
    }
};

Ref<DataAsset> DataAssetNamed(const std::string& name) { return DataFolder::Asset(name); }

void ForgetOriginals()
{
    Originals().clear();
    DataFolder::Forget();
}
