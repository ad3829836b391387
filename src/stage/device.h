// The device that the app runs on.
#pragma once

#include "stage/event.h"

#include <ctime>
#include <filesystem>

class Component;

namespace Device
{
// Files. The writable folder survives; the data folder is read-only.
std::filesystem::path WritableFolder();
const std::vector<std::filesystem::path>& DataFolders(); // as written, and as built from that
// A file of that name in them, and after it those that the folders in there bring for themselves:
// data/texts/french.json, then data/games/colouring/texts/french.json.
std::vector<std::filesystem::path> DataFiles(const std::string& name);
std::optional<std::string> ReadFile(const std::filesystem::path& path);
// Writes beside, flushes and renames: the old file stays whole until the new one is. False, and logged, when it can't.
bool WriteFile(const std::filesystem::path& path, std::string_view content);
void DeleteUnfinishedFiles(); // which an app left that was killed while it wrote

// Small values kept by name.
int Preference(const std::string& key, int otherwise);
void SetPreference(const std::string& key, int value);
std::string Preference(const std::string& key, const std::string& otherwise);
void SetPreference(const std::string& key, const std::string& value);
bool HasPreference(const std::string& key);

bool IsOnline();
// Hands the link to the system; only http, https, mailto and market. False when it is none of these or empty.
bool OpenLink(const std::string& link);
std::string InLink(const std::string& text);      // as a part of a link: "a b" is "a%20b"
bool OpenFile(const std::filesystem::path& file); // or folder, with what the system has for it
// For addresses of the settings, never for those of a server: a link, or a page that comes with the game, as
// "site/privacy.html", which is beside the data folder.
bool OpenAddress(const std::string& address);
std::optional<std::filesystem::path> OwnPage(const std::string& address);

Vec3 Tilt(); // accelerometer, in g; the arrow keys on a desktop
std::string AppVersion();
inline Event<> WentToBack; // another app is in front: this one may never go on, so what must not be lost is kept now
void Quit();               // after this frame
bool TakeQuit();           // whether that was asked for since the last look
void AskPermission(const std::string& permission);
std::tm LocalTime();
// A value of data/settings.json or of a folder's own: texts, links, addresses. Empty where it is not set.
std::string Setting(const std::string& name);
} // namespace Device

// Fetches an address over http or https.
struct WebAnswer
{
    bool ok = false; // a success status, whole and within the limits
    int status = 0;
    std::string body, error;
};
struct WebRequest
{
    WebRequest(std::string address, float patience = 15, size_t maxBytes = 8 << 20,
               std::vector<std::string> headers = {})
        : address(std::move(address)), patience(patience), maxBytes(maxBytes), headers(std::move(headers))
    {
    }
    std::string address;
    float patience; // seconds in which nearly nothing comes
    size_t maxBytes;
    std::vector<std::string> headers;
};
// Calls back on the main loop; the call is dropped when its owner is gone.
void Fetch(Component& owner, WebRequest request, std::function<void(const WebAnswer&)> then);
// In a routine: WebAnswer answer = co_await Fetched(request);
class Fetched
{
public:
    explicit Fetched(WebRequest request);
    bool IsReady() const;
    WebAnswer Result() const;

private:
    struct State;
    std::shared_ptr<State> state;
};

// What a test puts in place of the world outside. An empty function, or none, gives the real thing back.
namespace Device
{
void OnLink(std::function<bool(const std::string& link)> open);
void OnPermission(std::function<void(const std::string& permission)> ask);
void OnFetch(std::function<WebAnswer(const WebRequest&)> answer);
void SetOnline(std::optional<bool> online);
void SetSetting(const std::string& name, const std::optional<std::string>& value);
} // namespace Device
