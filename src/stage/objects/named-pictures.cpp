// What a scene will show, as its texts tell it, while nothing of it is there yet.
#include "stage/device/settings.h"
#include "stage/objects/scene-file.h"

#include <fstream>
#include <set>

// Prefers the fine one; the result is empty where neither folder has the picture.
std::string PictureFile(const std::string& name)
{
    std::string fine = DataFile(name, "fine", ".png"); // with more texels
    return fine.empty() ? DataFile(name, "pictures", ".png") : fine;
}

// Needs only the head of the file: a PNG has its width at byte 16 and its height at byte 20,
// highest byte first, so 0, 0, 1, 0 is 256.
Vec2 SizeOfPicture(const std::string& file)
{
    std::array<unsigned char, 24> start{}; // of a PNG
    std::ifstream png(file, std::ios::binary);
    if (!png.read(reinterpret_cast<char*>(start.data()), start.size()))
        throw std::runtime_error(file + " is no picture");
    auto number = [&](size_t at)
    { return float(start[at] << 24 | start[at + 1] << 16 | start[at + 2] << 8 | start[at + 3]); };
    return {number(16), number(20)};
}

namespace
{
// Walks through JSON texts and follows the names in them into further texts, calling found for a
// picture when its name is first met.
class NamedPictures
{
public:
    using Found = std::function<void(const std::string& name, bool isHidden)>;

    explicit NamedPictures(const Found& found) : found(found) {}

    void In(const std::string& file, bool isHidden) { In(ReadJson(file), isHidden); }
    void In(const Json& json, bool isHidden)
    {
        if (json.is_string())
            return Meant(json.get<std::string>(), isHidden);
        // Hides what stands below this object too, but not its siblings, since isHidden is a copy.
        if (json.is_object())
            if (auto hidden = json.find("hidden"); hidden != json.end() && *hidden == true)
                isHidden = true;
        if (json.is_structured())
            for (const Json& part : json)
                In(part, isHidden);
    }

private:
    void Meant(std::string name, bool isHidden)
    {
        // In this example the bracket is at 11 of 22 letters, so 9 are kept from 12 on: pizza/Cat.
        if (name.ends_with(')')) // a response, "Game.Choose(pizza/Cat)"
            name = name.substr(name.find('(') + 1, name.size() - name.find('(') - 2);
        // Each name is followed once, which ends circles of templates that name each other. So the
        // first mention decides whether it counts as hidden.
        if (name.find('/') == name.npos || !known.insert(name).second)
            return;
        if (!PictureFile(name).empty())
            found(name, isHidden);
        for (const char* part : {"templates", "machines", "clips"})
            if (std::string file = DataFile(name, part, ".json"); !file.empty())
                In(file, isHidden);
        if (auto asset = assets.find(name); asset != assets.end())
            In(asset->second, isHidden);
    }

    // A key takes its folder from the file and its name from the entry: Red in ui/buttons becomes
    // ui/Red. The first of equal keys stays.
    static std::map<std::string, Json> AllAssets()
    {
        std::map<std::string, Json> all;
        for (const std::string& file : AllNamed("assets", ".json"))
            for (const Json& entries : ReadJson(DataFile(file, "assets", ".json")))
                for (const auto& [name, fields] : entries.items())
                    all.emplace(file.substr(0, file.find('/') + 1) + name, fields);
        return all;
    }

    // Only refers to the caller's function, which must outlive this object.
    const Found& found;
    std::set<std::string> known;
    const std::map<std::string, Json> assets = AllAssets(); // by "folder/name", whatever their class
};
} // namespace

void EachPictureNamed(const std::string& scene,
                      const std::function<void(const std::string& name, bool isHidden)>& found)
{
    NamedPictures pictures(found);
    auto in = [&](const std::string& one, bool isHidden)
    { pictures.In(DataFile(SceneWithFolder(one), "scenes", ".json"), isHidden); };
    // The scene goes first, so the settings can't mark its pictures as hidden.
    in(scene, false);
    // What lives for the whole run and what the settings name, like the houses of the village, is never far.
    for (const Json& settings : AllSettings())
    {
        if (auto start = settings.find("startScene"); start != settings.end())
            in(*start, true);
        pictures.In(settings, true);
    }
}
