/*
 * Keeps numbered pictures with their masks in a folder and fetches those that are missing.
 * DownloadText starts DownloadTxt, which reads from "0.txt" how many there are and then gets one
 * pair after the other. OnDownload is raised once both files of a pair are there. Numbers and Load
 * use the folder alone, so they need no connection.
 */
#include "games/pad/download-data-from-server.h"

#include "services/from-outside.h"
#include "stage/device.h"

#include <charconv>

namespace fs = std::filesystem;
namespace FromOutside = Pomerix::GameUtilities::FromOutside;

namespace Yumvale::Pad
{
namespace
{
constexpr int mostPictures = 1000;
constexpr size_t largestFile = 1 << 20; // bytes: a page has a few hundred thousand
constexpr int pageWidth = 1200, pageHeight = 900;

// White space at the end is dropped, and the rest must be a number to its last character: "12\n"
// gives 12, while "12a" and an empty text give nothing.
std::optional<int> WholeNumber(std::string_view text)
{
    while (!text.empty() && std::isspace((unsigned char)text.back()))
        text.remove_suffix(1);
    int number = 0;
    auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    return error == std::errc() && end == text.data() + text.size() ? std::optional(number) : std::nullopt;
}
} // namespace

// ---- The folder ----

fs::path DownloadDataFromServer::PictureFile(int number) const
{
    return Device::WritableFolder() / DownloadedImageFolder / (std::to_string(number) + ".jpg");
}

fs::path DownloadDataFromServer::MaskFile(int number) const
{
    return Device::WritableFolder() / DownloadedImageFolder / ("Mask_" + std::to_string(number) + ".png");
}

bool DownloadDataFromServer::IsWhole(int number) const
{
    // With an error code, a folder that can't be read counts as a missing file instead of
    // throwing.
    std::error_code none;
    return fs::exists(PictureFile(number), none) && fs::exists(MaskFile(number), none);
}

std::vector<int> DownloadDataFromServer::Numbers() const
{
    std::vector<int> numbers;
    std::error_code none;
    // A missing folder gives an empty list. Building the name again from the number keeps out
    // strangers: "011.jpg" reads as 11, but that picture's file is "11.jpg".
    for (const auto& file : fs::directory_iterator(Device::WritableFolder() / DownloadedImageFolder, none))
        if (auto number = WholeNumber(file.path().stem().string()))
            if (file.path() == PictureFile(*number) && IsWhole(*number))
                numbers.push_back(*number);
    // A directory comes in no particular order.
    std::sort(numbers.begin(), numbers.end());
    return numbers;
}

LinePicture DownloadDataFromServer::Load(int number) const
{
    auto lines = FromOutside::KeptPicture(PictureFile(number)), mask = FromOutside::KeptPicture(MaskFile(number));
    if (!lines || !mask)
        return {};
    // Only the lines are scaled here. The mask is fitted later, in SetTextures, without blending
    // its colours.
    if (lines->Width() != pageWidth || lines->Height() != pageHeight)
        lines = lines->Scaled(pageWidth, pageHeight);
    return {Sprite::From(lines), Sprite::From(mask)};
}

// ---- The server ----

void DownloadDataFromServer::DownloadText()
{
    std::string server = Device::Setting("colouringPagesServer");
    if (!server.empty() && Device::IsOnline())
        DownloadTxt(server + "/wp-content/uploads/" + serverBaseFolder + "/");
}

Routine DownloadDataFromServer::DownloadTxt(std::string folder)
{
    WebAnswer answer = co_await Fetched({folder + "0.txt", 15, 100});
    if (!answer.ok)
    {
        LogError("download error");
        co_return;
    }
    // An answer that is no number counts as 0, so the loop doesn't run. A count above the limit is
    // refused as a whole, not cut down to it.
    int count = WholeNumber(answer.body).value_or(0);
    if (count > mostPictures)
        co_return;
    for (int number = builtIn + 1; number <= count; ++number)
        if (!IsWhole(number))
            co_await DownloadPicture(folder, number); // a slow line brings some, not a piece of each
}

Routine DownloadDataFromServer::DownloadPicture(std::string folder, int number)
{
    fs::path picture = PictureFile(number), mask = MaskFile(number);
    // Both requests run at the same time, so the pair takes as long as its slower half.
    Routine both[] = {DownloadImg(folder + picture.filename().string(), picture),
                      DownloadImg(folder + mask.filename().string(), mask)};
    for (const Routine& one : both)
        co_await one;
    // Either half may have failed. The one that arrived stays, and DownloadImg skips it at the
    // next visit.
    if (IsWhole(number))
        OnDownload(number);
}

Routine DownloadDataFromServer::DownloadImg(std::string mediaUrl, fs::path file)
{
    std::error_code none;
    if (fs::exists(file, none))
        co_return;
    LogInfo(mediaUrl);
    WebAnswer answer = co_await Fetched({mediaUrl, 15, largestFile});
    if (answer.ok && FromOutside::KeepPicture(file, answer.body))
        co_return;
    LogError("download error");
    FromOutside::ForgetRefusal(file); // the next visit asks again: a hotel's Wi-Fi may have answered
}

SCENE_TYPE(DownloadDataFromServer)
} // namespace Yumvale::Pad
