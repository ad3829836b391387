/*
 * Fetches a short feed that names one app, stores it in the saved record and gets its picture,
 * from the disk or the server. The path is ReadTextFile, GetText, ReadFeed, SaveGameData, LoadAd,
 * LoadImage, and it starts in the constructor. Its result is adImage: until that is set, requests
 * to show the canvas do nothing. Clicks and refusals go into the record, so the same ad isn't
 * loaded again in later runs.
 */
#include "services/in-house-ads-manager.h"

#include "services/common-callbacks.h"
#include "services/from-outside.h"
#include "services/game-manager.h"
#include "stage/device.h"
#include "stage/texture.h"

#include <charconv>

namespace Pomerix::GameUtilities
{
namespace
{
std::string Trimmed(const std::string& text)
{
    constexpr auto blanks = " \t\r\n";
    size_t first = text.find_first_not_of(blanks);
    return first == text.npos ? "" : text.substr(first, text.find_last_not_of(blanks) + 1 - first);
}

// Empty parts are kept: "7;abc;" gives "7", "abc" and "", and an empty text gives one empty part.
std::vector<std::string> Split(const std::string& text, char at)
{
    std::vector<std::string> parts{""};
    for (char letter : text)
        if (letter == at)
            parts.emplace_back();
        else
            parts.back() += letter;
    return parts;
}

// The whole text must be a number that fits an int: "12" passes, while "", "12x" and " 12" throw.
int WholeNumber(const std::string& text)
{
    int number = 0;
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    if (error != std::errc() || end != text.data() + text.size())
        throw std::invalid_argument("\"" + text + "\" is no whole number");
    return number;
}

bool LeadsToStoreOrWeb(const std::string& link)
{
    return link.starts_with("https://") || link.starts_with("http://") || link.starts_with("market://");
}

GameData& Saved() { return GameManager::instance->gameData; }
} // namespace

InHouseAdsManager::InHouseAdsManager(Component& runner, Ref<Object> inHouseCanvas)
    : runner(runner), inHouseCanvas(inHouseCanvas)
{
    // Without a server nothing is fetched, adImage stays null and the canvas is never shown.
    if (std::string server = Device::Setting("promotionServer"); !server.empty())
    {
        uRL = server + "/wp-content/uploads/AdManager/";
        ReadTextFile();
    }
}

// Adding and removing share one list, so both cover the same events.
void InHouseAdsManager::Listen(bool listens)
{
    CommonCallbacks::OnInhouseAdsRequested.Listen(listens, this, &InHouseAdsManager::ShowInHouseAdCanvas);
    CommonCallbacks::OnInhouseAdsClosed.Listen(listens, this, &InHouseAdsManager::InHouseCanvasClose);
    CommonCallbacks::OnInhouseAdsNeverShow.Listen(listens, this, &InHouseAdsManager::InHouseNeverClick);
    CommonCallbacks::OnInhouseAdsClicked.Listen(listens, this, &InHouseAdsManager::InHouseAdClick);
    CommonCallbacks::OnInhouseAdsImageRequested.Listen(listens, this, &InHouseAdsManager::GetImage);
}

// ---- What to show ----

void InHouseAdsManager::ReadTextFile()
{
    if (Device::IsOnline())
        GetText(*runner);
    else
        LogInfo("No Internet Connection");
}

Routine InHouseAdsManager::GetText(Component&)
{
    WebRequest feed(uRL + fileName);
    feed.maxBytes = 4096; // it goes into the saved record
    WebAnswer answer = co_await Fetched(feed);
    if (!answer.ok)
    {
        LogInfo(answer.error);
        co_return;
    }
    // A bad feed is logged here and leaves the record as it was.
    try
    {
        ReadFeed(Trimmed(answer.body));
    }
    catch (const std::exception& failure)
    {
        LogInfo(answer.body);
        LogInfo("Error in reading the text file: " + std::string(failure.what()));
    }
}

void InHouseAdsManager::ReadFeed(const std::string& text)
{
    auto parts = Split(text, ';');
    if (parts.size() < 2)
        return;
    if (!FromOutside::IsPlainFileName(parts[1])) // its picture will be a file of that name
        throw std::invalid_argument("the app's id can't name a file");
    // "12;com.example.app" has no link, so the address becomes marketId followed by the id; a
    // third part that isn't empty is used instead.
    bool hasLink = parts.size() >= 3 && !parts[2].empty();
    SaveGameData(WholeNumber(parts[0]), parts[1], hasLink ? parts[2] : marketId + parts[1]);
    LoadAd();
}

std::filesystem::path InHouseAdsManager::PictureFile(const std::string& appId) const
{
    return Device::WritableFolder() / (appId + imageExt);
}

void InHouseAdsManager::SaveGameData(int appNo, const std::string& appId, const std::string& url)
{
    // The number alone decides whether the ad is new. With the same number a changed id or link is
    // ignored, and an earlier click still counts.
    if (appNo == Saved().inHouseAdNumber)
        return;
    // The old id comes from the saved file and names a file to delete, so it is checked again. The
    // empty id of a fresh record fails the check, and nothing is removed.
    if (const std::string& last = Saved().inHouseFileId; last != appId && FromOutside::IsPlainFileName(last))
    {
        std::error_code error;
        std::filesystem::remove(PictureFile(last), error);
    }
    // A new number gives a picture that was refused before another chance.
    FromOutside::ForgetRefusal(PictureFile(appId));
    Saved().inHouseFileId = appId;
    Saved().isInHouseAdClicked = false;
    Saved().inHouseAdNumber = appNo;
    Saved().inHouseAdURL = url;
    GameManager::instance->SaveGameData();
}

void InHouseAdsManager::LoadAd()
{
    if (!Saved().isInHouseAdClicked)
        LoadImage(*runner, Saved().inHouseFileId);
}

// The id is taken by value, because the record may change while the routine waits for the
// download.
Routine InHouseAdsManager::LoadImage(Component&, std::string appId)
{
    auto path = PictureFile(appId);
    adImage = FromOutside::KeptPicture(path);
    if (adImage)
        LogInfo("Image found locally at: file://" + path.string());
    else if (!FromOutside::WasRefused(path))
    {
        WebAnswer answer = co_await Fetched(uRL + Device::InLink(appId) + imageExt);
        if (!answer.ok)
        {
            // No file is written here, so a later run tries again, unlike after a picture that
            // can't be decoded.
            LogInfo(answer.error);
            co_return;
        }
        adImage = FromOutside::KeepPicture(path, answer.body);
        if (!adImage)
            LogInfo("Error loading the advertisement image: it can't be decoded");
    }
}

// ---- What the canvas and the menu ask for ----

void InHouseAdsManager::ShowInHouseAdCanvas()
{
    if (adImage)
        inHouseCanvas->Show();
}

void InHouseAdsManager::InHouseAdClick()
{
    // Saved before the link opens, as the app may go to the background then.
    RememberClick();
    std::string link = Saved().inHouseAdURL + UTM_SOURCE_HOME;
    // The link comes from the server, so other schemes are stopped before the phone is asked to
    // open them.
    if (!LeadsToStoreOrWeb(link) || !Device::OpenLink(link))
        LogInfo("Error handling the in-house ad click event: can't open " + link);
    InHouseCanvasClose();
}

void InHouseAdsManager::InHouseNeverClick()
{
    RememberClick();
    InHouseCanvasClose();
}

void InHouseAdsManager::RememberClick()
{
    Saved().isInHouseAdClicked = true;
    GameManager::instance->SaveGameData();
}

void InHouseAdsManager::InHouseCanvasClose() { inHouseCanvas->Hide(); }
} // namespace Pomerix::GameUtilities
