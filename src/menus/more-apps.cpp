/*
 * Fetches a list of apps from a server, keeps it on disk with its logos, and adds a picture that
 * can be tapped for each logo it can get. FirstFrame leads to CheckForUpdates, which reaches
 * LoadList through DownloadList or, offline, straight from the kept file; LoadList then starts
 * FetchLogos. The strip and its title stay hidden until the first logo is there, so a failure on
 * the way leaves no empty strip.
 */
#include "menus/more-apps.h"

#include "services/from-outside.h"
#include "stage/device.h"
#include "stage/drawing.h"
#include "stage/json.h"
#include "stage/widgets.h"

namespace fs = std::filesystem;
namespace FromOutside = Pomerix::GameUtilities::FromOutside;

namespace MoreApps
{
namespace
{
std::string Text(const Json& entry, const char* key)
{
    // A missing key or a value that is no string, null included, becomes an empty string, so one
    // odd entry does not spoil the list.
    auto found = entry.find(key);
    return found != entry.end() && found->is_string() ? found->get<std::string>() : std::string();
}

constexpr size_t mostApps = 50;
constexpr int largestLogo = 512; // texels a side: many are shown at once

std::shared_ptr<Texture> NoLarger(const std::shared_ptr<Texture>& logo)
{
    int side = std::max(logo->Width(), logo->Height());
    // Both sides shrink by the same ratio: 1024 x 256 becomes 512 x 128. The lower bound of 1
    // matters for thin pictures, as 3 x 2000 would otherwise get a width of 0.
    auto shrunk = [=](int length) { return std::max(length * largestLogo / side, 1); };
    return side <= largestLogo ? logo : logo->Scaled(shrunk(logo->Width()), shrunk(logo->Height()));
}

// Throws where the text is no such list.
Response Parsed(const std::string& text)
{
    Json json = FromOutside::ParseList(text);
    // success and code may be missing, but at() below throws without "data". Entries after the
    // first 50 are passed over.
    Response response{json.value("success", false), json.value("code", 0), Text(json, "updated_at"), {}};
    for (const Json& entry : json.at("data"))
        if (response.data.size() < mostApps)
            response.data.push_back({Text(entry, "ads_img"), Text(entry, "package_name"), Text(entry, "android_link"),
                                     Text(entry, "ios_link"), Text(entry, "app_name")});
    return response;
}
} // namespace

void TapOnAds::SetData(std::shared_ptr<Texture> logo, const std::string& newUrl)
{
    rawImage->sprite = Sprite::Finished(logo);
    url = newUrl;
}

void TapOnAds::OnTap() { Device::OpenLink(url + UTM_SOURCE_MOREAPPS); }

void MoreAppsView::SpawnLogo(std::shared_ptr<Texture> tex, const std::string& url)
{
    Create(logoBase, content->object).SetData(tex, url);
}

void MoreAppsView::EnableScrollView(Ref<ScrollView> scrollview, Ref<Object> title)
{
    scrollview->object.Show();
    title->Show();
}

void MoreAppsController::Created()
{
    moreAppsText->Hide();
    scrollview->object.Hide();
    view = MoreAppsView(logoBase, content);
}

void MoreAppsController::FirstFrame()
{
    std::string server = Device::Setting("moreAppsServer");
    // Without a server nothing is read or fetched, and the strip stays as Created hid it.
    if (server.empty())
        return;
    apiUrl = server + "/api/yumvale_logo_json/";
    logoUrl = server + "/public/logos/";
    localJsonFilePath = Device::WritableFolder() / "MoreAppsdata.json";
    localLogoPath = Device::WritableFolder() / "logos";
    // With an error code the call does not throw; a folder that exists already is no error either.
    std::error_code error;
    fs::create_directories(localLogoPath, error);
    LogInfo(Device::WritableFolder().string());
    CheckForUpdates();
}

void MoreAppsController::CheckForUpdates()
{
    if (Device::IsOnline())
    {
        DownloadList();
        return;
    }
    LogInfo("No internet connection");
    if (auto kept = Device::ReadFile(localJsonFilePath))
        LoadList(*kept);
}

Routine MoreAppsController::DownloadList()
{
    WebAnswer answer = co_await Fetched({apiUrl, 15, FromOutside::longestList});
    if (!answer.ok)
    {
        LogError(answer.error);
        co_return;
    }
    // Without a kept file this optional is empty and equals no body, so the first list is always
    // written.
    auto kept = Device::ReadFile(localJsonFilePath);
    if (kept == answer.body)
        LogInfo("Local JSON is up to date.");
    else
    {
        // Parsing comes before writing: a body that is no list throws here, and the kept file
        // stays as it was.
        for (const DataItem& app : Parsed(answer.body).data) // nothing but a list replaces the kept one
            if (FromOutside::IsPlainFileName(app.ads_img))
                FromOutside::ForgetRefusal(localLogoPath / app.ads_img); // the server may have mended it
        LogInfo(kept ? "New JSON found, updating local file..." : "No local JSON found, saving new JSON...");
        Device::WriteFile(localJsonFilePath, answer.body);
    }
    // An unchanged list is loaded too, since it has not been shown in this scene yet.
    LoadList(answer.body);
}

void MoreAppsController::LoadList(const std::string& json)
{
    responseData = Parsed(json);
    logoNames.clear();
    for (const DataItem& app : responseData.data)
        logoNames.push_back(app.ads_img);
    FromOutside::KeepOnly(localLogoPath, {logoNames.begin(), logoNames.end()});
    FetchLogos();
}

Routine MoreAppsController::FetchLogos()
{
    // The index is used on responseData.data again after a wait, so neither list may change while
    // this routine is suspended.
    for (size_t i = 0; i < logoNames.size(); ++i)
    {
        std::string name = logoNames.at(i);
        // The name comes from the list and becomes part of a path, so anything but a plain file
        // name is skipped.
        if (!FromOutside::IsPlainFileName(name))
            continue;
        fs::path path = localLogoPath / name;
        auto logo = FromOutside::KeptPicture(path);
        // A refused logo is not asked for again until a changed list makes DownloadList forget the
        // refusal.
        if (!logo && !FromOutside::WasRefused(path))
        {
            WebAnswer answer = co_await Fetched(logoUrl + Device::InLink(name));
            logo = answer.ok ? FromOutside::KeepPicture(path, answer.body) : nullptr;
        }
        // One logo that cannot be had costs only its own place; the rest still follow.
        if (!logo)
            continue;
        view.SpawnLogo(NoLarger(logo), responseData.data.at(i).android_link);
        view.EnableScrollView(scrollview, moreAppsText);
        co_await NextFrame(); // reading them all at once would be felt
    }
}

SCENE_TYPE(TapOnAds)
SCENE_TYPE(MoreAppsController)
} // namespace MoreApps
