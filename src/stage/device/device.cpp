/*
 * Connects the game to the system through SDL, POSIX calls and the standard file library.
 * Preferences rest on ReadFile and WriteFile and are not cached: a read parses the file, and a
 * change writes it whole. Links, permissions, the online state and settings first look at
 * replacements held in the variables at the top, and turn to the real source only where none is
 * set. Folder lists and the accelerometer are looked up at the first call and then kept for the
 * run.
 */
#include "stage/device.h"

#include "stage/device/settings.h"
#include "stage/touch/input.h"

#include <SDL.h>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <fstream>
#include <ifaddrs.h>
#include <map>
#include <net/if.h>
#include <sstream>
#include <unistd.h>

namespace fs = std::filesystem;

namespace
{
std::function<bool(const std::string&)> openLink;
std::function<void(const std::string&)> askPermission;
std::optional<bool> pretendedOnline;
std::map<std::string, std::string> pretendedSettings;
// Stands in for the accelerometer in Tilt where there is none or it can't be read.
Vec2 arrow{0, 0};
bool hasQuit = false;
} // namespace

// ---- Files ----

fs::path Device::WritableFolder()
{
    // Looked up at each call, unlike the folder below, which is settled once. A variable that is
    // set but empty counts as not set.
    if (const char* chosen = std::getenv("KITCHEN_FOLDER"); chosen && *chosen)
        return chosen;
    static const fs::path folder = []
    {
        // SDL allocates this string, so SDL_free has to release it.
        std::unique_ptr<char, decltype(&SDL_free)> path(SDL_GetPrefPath("", "yumvale-kitchen"), &SDL_free);
        if (!path)
            LogError(std::string("There is no folder to write to: ") + SDL_GetError());
        return path ? fs::path(path.get()) : fs::temp_directory_path() / "yumvale-kitchen";
    }();
    return folder;
}

const std::vector<fs::path>& Device::DataFolders()
{
    // KITCHEN_DATA names other ones, separated by ":", for an installed copy or a test's own scenes.
    static const std::vector<fs::path> folders = []
    {
        const char* chosen = std::getenv("KITCHEN_DATA");
        // The default is joined by the compiler from neighbouring literals, so both macros must be
        // string literals.
        std::istringstream list(chosen && *chosen ? chosen : DATA_FOLDER ":" MADE_DATA_FOLDER);
        std::vector<fs::path> all;
        for (std::string folder; std::getline(list, folder, ':');)
        {
            all.emplace_back(folder);
            // Comes directly after its parent: "a:b" gives a, a/games, b, b/games, as far as the
            // games folders exist.
            if (fs::path games = fs::path(folder) / "games"; fs::exists(games)) // named like the folders beside them
                all.push_back(games);
        }
        return all;
    }();
    return folders;
}

std::vector<fs::path> Device::DataFiles(const std::string& name)
{
    // A copy, since folders grows while the loop below walks the original list. The roots stay in
    // front of the folders found inside them.
    std::vector<fs::path> folders = DataFolders();
    for (const fs::path& root : DataFolders())
    {
        size_t first = folders.size();
        // A root that doesn't exist gets an empty iterator, because opening a missing folder would
        // throw.
        for (const auto& entry : fs::exists(root) ? fs::directory_iterator(root) : fs::directory_iterator())
            if (entry.is_directory())
                folders.push_back(entry.path());
        // Directories are listed in no particular order. Sorting just this root's share makes the
        // result repeatable and keeps the order of the roots.
        std::sort(folders.begin() + long(first), folders.end());
    }
    std::vector<fs::path> files;
    for (const fs::path& folder : folders)
        if (fs::exists(folder / name))
            files.push_back(folder / name);
    return files;
}

std::optional<std::string> Device::ReadFile(const fs::path& path)
{
    std::error_code error;
    std::ifstream file(path, std::ios::binary);
    // On some systems a folder can be opened like a file, hence the second check. An empty file
    // gives an empty string, not nullopt.
    if (!file || fs::is_directory(path, error))
        return std::nullopt;
    std::ostringstream content;
    content << file.rdbuf();
    return std::move(content).str();
}

bool Device::WriteFile(const fs::path& path, std::string_view content)
{
    std::error_code error;
    // A failure here isn't looked at, as opening the file below then fails too.
    fs::create_directories(path.parent_path(), error);
    fs::path beside = path;
    // For process 123, park.json is written as park.json.123.part. DeleteUnfinishedFiles looks for
    // this very pattern, so change both together.
    beside += '.' + std::to_string(getpid()) + ".part"; // the app may run twice

    bool written = false;
    if (std::FILE* file = std::fopen(beside.c_str(), "wb"))
    {
        // The order matters: fflush hands the buffer to the system and fsync brings it to the
        // disk. Renaming before that could leave a new name with incomplete content after a power
        // cut.
        written = std::fwrite(content.data(), 1, content.size(), file) == content.size() && std::fflush(file) == 0 &&
                  fsync(fileno(file)) == 0;
        // fclose stands first so that the file is closed even when writing has failed; closing can
        // report an error of its own.
        written = std::fclose(file) == 0 && written;
    }
    // Both names lie in the same folder, so the rename replaces the old file in one step.
    if (written)
        fs::rename(beside, path, error);
    if (written && !error)
        return true;
    LogError("The file " + path.string() + " can't be written");
    fs::remove(beside, error);
    return false;
}

void Device::DeleteUnfinishedFiles()
{
    std::error_code error;
    const auto recently = fs::file_time_type::clock::now() - std::chrono::minutes(1); // another app may write right now
    // Gathered first and removed afterwards, as deleting during the walk could disturb the
    // iterator.
    std::vector<fs::path> unfinished;
    for (fs::recursive_directory_iterator file(WritableFolder(), error), end; !error && file != end;
         file.increment(error))
    {
        std::string process = file->path().stem().extension(); // ".123" of "park.json.123.part"
        // Asks for a number before ".part", so another file such as "song.part" is left alone.
        if (file->path().extension() == ".part" && process.size() > 1 &&
            process.find_first_not_of("0123456789", 1) == process.npos && file->last_write_time(error) < recently)
            unfinished.push_back(file->path());
    }
    for (const fs::path& file : unfinished)
        fs::remove(file, error);
}

// ---- Preferences ----

namespace
{
fs::path PreferencesFile() { return Device::WritableFolder() / "preferences.json"; }

// A missing file is normal and gives an empty object. Content that is no JSON object gives one
// too, with a warning, and the next Keep then replaces that file.
Json Preferences()
{
    auto text = Device::ReadFile(PreferencesFile());
    if (!text)
        return Json::object();
    Json all = ParseKept(*text);
    if (all.is_object())
        return all;
    LogWarning("The preferences can't be read and start anew");
    return Json::object();
}

// Reads all values, changes one and writes everything back, so the other keys survive. Each call
// costs a write through to the disk, too much for something done every frame.
template <class T> void Keep(const std::string& key, const T& value)
{
    Json all = Preferences();
    all[key] = value;
    // With the replace handler, text that isn't valid UTF-8 gets substitute characters; by default
    // dump would throw.
    Device::WriteFile(PreferencesFile(), all.dump(2, ' ', false, Json::error_handler_t::replace));
}
} // namespace

int Device::Preference(const std::string& key, int otherwise)
{
    Json all = Preferences();
    auto found = all.find(key);
    // The type has to fit as well: a value kept as the text "7" or as 1.5 gives otherwise here.
    return found != all.end() && found->is_number_integer() ? found->get<int>() : otherwise;
}

std::string Device::Preference(const std::string& key, const std::string& otherwise)
{
    Json all = Preferences();
    auto found = all.find(key);
    return found != all.end() && found->is_string() ? found->get<std::string>() : otherwise;
}

void Device::SetPreference(const std::string& key, int value) { Keep(key, value); }

void Device::SetPreference(const std::string& key, const std::string& value) { Keep(key, value); }

// Looks at the key alone, so it can be true while Preference still returns otherwise because the
// type differs.
bool Device::HasPreference(const std::string& key) { return Preferences().contains(key); }

// ---- The world outside ----

bool Device::IsOnline()
{
    if (pretendedOnline)
        return *pretendedOnline;
    ifaddrs* first = nullptr;
    if (getifaddrs(&first) != 0)
        return false;
    bool online = false;
    // One running interface with an IPv4 or IPv6 address is enough, apart from loopback. Nothing
    // is sent, so true doesn't mean that a server can be reached.
    for (const ifaddrs* one = first; one; one = one->ifa_next)
        online |= one->ifa_addr && (one->ifa_addr->sa_family == AF_INET || one->ifa_addr->sa_family == AF_INET6) &&
                  (one->ifa_flags & IFF_RUNNING) && !(one->ifa_flags & IFF_LOOPBACK);
    freeifaddrs(first);
    return online;
}

namespace
{
bool HandToSystem(const std::string& link)
{
    LogInfo("Opens " + link);
    return openLink ? openLink(link) : SDL_OpenURL(link.c_str()) == 0; // starts the system's opener without a shell
}
} // namespace

bool Device::OpenLink(const std::string& link)
{
    // Without a colon the scheme is the whole text, and the size check below turns it down. It
    // also turns down "https:", where 5 + 1 is not less than 6.
    std::string scheme = link.substr(0, link.find(':'));
    std::transform(scheme.begin(), scheme.end(), scheme.begin(), [](unsigned char c) { return std::tolower(c); });
    bool allowed = scheme.size() + 1 < link.size() &&
                   (scheme == "http" || scheme == "https" || scheme == "mailto" || scheme == "market") &&
                   std::none_of(link.begin(), link.end(), [](unsigned char c) { return std::iscntrl(c); });
    if (!allowed)
    {
        LogWarning("This is no link to open: \"" + link + "\"");
        return false;
    }
    return HandToSystem(link);
}

bool Device::OpenFile(const fs::path& file)
{
    std::string link = "file://";
    for (const fs::path& part : fs::absolute(file).relative_path())
        link += '/' + InLink(part.string());
    return HandToSystem(link);
}

std::optional<fs::path> Device::OwnPage(const std::string& address)
{
    std::error_code none;
    // Pages are looked for beside each data folder, in the order of DataFolders, and the first
    // regular file wins. The error code keeps a failed look from throwing.
    for (const fs::path& data : DataFolders())
        if (fs::path page = data.parent_path() / address; fs::is_regular_file(page, none))
            return page;
    return std::nullopt;
}

bool Device::OpenAddress(const std::string& address)
{
    // An own page goes first; whatever names no such file has to pass the checks of OpenLink.
    auto page = OwnPage(address);
    return page ? OpenFile(*page) : OpenLink(address);
}

void Device::AskPermission(const std::string& permission)
{
    // Without a replacement, this does nothing on systems other than Android.
    if (askPermission)
        askPermission(permission);
#ifdef __ANDROID__
    else
        SDL_AndroidRequestPermission(permission.c_str());
#endif
}

void Device::OnLink(std::function<bool(const std::string&)> open) { openLink = std::move(open); }

void Device::OnPermission(std::function<void(const std::string&)> ask) { askPermission = std::move(ask); }

void Device::SetOnline(std::optional<bool> online) { pretendedOnline = online; }

// ---- The device itself ----

void Input::HoldArrow(Vec2 direction) { arrow = direction; }

Vec3 Device::Tilt()
{
    static const std::shared_ptr<SDL_Sensor> accelerometer = []
    {
        SDL_Sensor* found = nullptr;
        if (SDL_InitSubSystem(SDL_INIT_SENSOR) == 0)
            for (int i = 0; i < SDL_NumSensors() && !found; ++i)
                if (SDL_SensorGetDeviceType(i) == SDL_SENSOR_ACCEL)
                    found = SDL_SensorOpen(i);
        return found ? std::shared_ptr<SDL_Sensor>(found, &SDL_SensorClose) : nullptr;
    }();
    Vec3 felt{0};
    // Writes three floats from x onwards, so it relies on x, y and z lying next to each other in
    // Vec3.
    if (!accelerometer || SDL_SensorGetData(accelerometer.get(), &felt.x, 3) != 0)
        return Vec3(arrow, 0);
    // The sensor feels what holds the device up, not what pulls it down, and doesn't turn with the picture.
    Vec3 pull = felt / -SDL_STANDARD_GRAVITY;
    // Turns the pull into the axes of the picture. In landscape a pull of (-1, 0, 0) along the
    // device becomes (0, -1, 0), which is down on the screen.
    switch (SDL_GetDisplayOrientation(0))
    {
    case SDL_ORIENTATION_LANDSCAPE: return {-pull.y, pull.x, pull.z};
    case SDL_ORIENTATION_LANDSCAPE_FLIPPED: return {pull.y, -pull.x, pull.z};
    default: return pull;
    }
}

std::string Device::AppVersion() { return APP_VERSION; }

void Device::Quit() { hasQuit = true; }

// Asking clears the wish, so several calls of Quit before one look count as one.
bool Device::TakeQuit() { return std::exchange(hasQuit, false); }

std::tm Device::LocalTime()
{
    std::time_t now = std::time(nullptr);
    std::tm local{};
    // Fills a struct of our own, whereas localtime would share one between all callers.
    localtime_r(&now, &local);
    return local;
}

std::string Device::Setting(const std::string& name)
{
    if (auto pretended = pretendedSettings.find(name); pretended != pretendedSettings.end())
        return pretended->second;
    // The first settings that have the name win. Values other than text come as JSON, so 5 gives
    // "5" and true gives "true".
    for (const Json& settings : AllSettings())
        if (auto found = settings.find(name); found != settings.end())
            return found->is_string() ? found->get<std::string>() : found->dump();
    return {};
}

void Device::SetSetting(const std::string& name, const std::optional<std::string>& value)
{
    // An empty string is a value too and hides the real setting; only nullopt brings that back.
    if (value)
        pretendedSettings[name] = *value;
    else
        pretendedSettings.erase(name);
}
