// Servers that mean harm: whatever they send, the saved record stays, nothing is written elsewhere, nothing is shown.
#include "app.h"
#include "fresh-folder.h"
#include "menus/more-apps.h"
#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "small-server.h"
#include "stage/device.h"
#include "stage/texture.h"
#include "stage/time/frame.h"

#include <gtest/gtest.h>

using Pomerix::GameUtilities::CommonCallbacks;
using Pomerix::GameUtilities::GameManager;
using namespace std::string_literals;

namespace
{
const std::string feed = "/wp-content/uploads/AdManager/android_yumvales.txt",
                  picture = "/wp-content/uploads/AdManager/cake.png", list = "/api/yumvale_logo_json/",
                  logo = "/public/logos/logo.png";

// A real picture of one colour, so that in the cases below its size is the thing that matters.
std::string Png(int width, int height)
{
    auto png = Texture(width, height, {255, 0, 0, 255}).AsPng();
    return {png.begin(), png.end()};
}

// Who takes the marker without a length for one that has it passes over the real size and finds a small one.
std::string JpgWithTwoSizes(int width, int height)
{
    // The two paddings are computed from the two ways to read the start. Who takes the four digits
    // ffe1 for a length, counted from byte 4, lands at 0xffe1 + 4, on the small size. Who reads
    // properly takes ffff, counted from byte 6, and lands at 0xffff + 6, where the real picture
    // goes on without its own first two bytes.
    auto jpg = Texture(width, height, {255, 0, 0, 255}).AsJpg();
    std::string start = "\xff\xd8\xff\x01\xff\xe1\xff\xff"s, small = "\xff\xc0\0\x11\x08\0\x10\0\x10"s;
    start.resize(0xffe1 + 4, ' ');
    start += small + std::string(10, ' ') + "\xff\xda\0\x02"s;
    start.resize(0xffff + 6, ' ');
    return start + std::string(jpg.begin() + 2, jpg.end());
}

// Repeats the same entry count times, so a list of 50000 needs no other text than a list of one.
std::string Apps(const std::string& logoName, int count = 1)
{
    std::string apps;
    for (int i = 0; i < count; ++i)
        apps += (i ? ", " : "") + R"({"ads_img": ")"s + logoName + R"(", "android_link": "market://details?id=a"})";
    return R"({"success": true, "code": 200, "data": [)" + apps + "]}";
}

// Puts a header before each body, in the copy that was passed in. The length is taken before the
// header is added and counts bytes, so zeros inside a picture or a name are sent as well.
SmallServer::Answers Answers(std::map<std::string, std::string> bodies)
{
    for (auto& [path, body] : bodies)
        body = "HTTP/1.1 200 OK\r\nContent-Length: " + std::to_string(body.size()) + "\r\n\r\n" + body;
    return bodies;
}

// Gives paths relative to the folder, with those of inner folders, so they can be compared with
// names such as "logos/logo.png".
std::set<std::string> FilesIn(const std::filesystem::path& folder)
{
    std::set<std::string> files;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder))
        if (entry.is_regular_file())
            files.insert(entry.path().lexically_relative(folder));
    return files;
}
} // namespace

// Each case replaces one of four harmless answers and goes through two starts of the app and a
// third: save a record offline, meet the server, then read the record again.
TEST(HostileAnswers, HarmNothing)
{
    struct Case
    {
        const char* what;
        std::string path, body; // in place of the harmless answer
        bool isPromotionShown;
        size_t logos;
    };
    // The first case changes nothing and must show the promotion and one logo; without it, the
    // zeros and falses below could also come from a server that is never reached. The other cases
    // show that harm in the feed leaves the list of apps working, and the other way round. The
    // suffix s keeps the zero at the end of a name, which a plain literal would lose.
    const Case cases[] = {
        {"none", "", "", true, 1},
        {"a name that ends early", feed, "7;gameData.dat\0"s, false, 1},
        {"a name in another folder", feed, "7;../cake", false, 1},
        {"a number without end", feed, std::string(40, '9') + ";cake", false, 1},
        {"a feed without end", feed, "7;" + std::string(1 << 20, 'a'), false, 1},
        {"a huge picture", picture, Png(2, 30000), false, 1},
        {"a huge picture that claims to be small", picture, JpgWithTwoSizes(3000, 8), false, 1},
        {"no picture", picture, "<html>not found</html>", false, 1},
        {"a logo in another folder", list, Apps("../gameData.dat"), true, 0},
        {"a list nested without end", list, R"({"data": )" + std::string(100000, '['), true, 0},
        {"a list without end", list, Apps("logo.png", 50000), true, 0},
        {"a list of something else", list, R"({"success": 1, "code": [], "data": {"ads_img": 3}})", true, 0},
        {"a huge logo", logo, Png(30000, 2), true, 0},
    };
    for (const Case& one : cases)
    {
        SCOPED_TRACE(one.what);
        std::map<std::string, std::string> bodies{
            {feed, "7;cake"}, {picture, Png(3, 2)}, {list, Apps("logo.png")}, {logo, Png(8, 8)}};
        if (!one.path.empty())
            bodies[one.path] = one.body;
        // A folder for each case, made before the app starts, so that files of an earlier case are
        // neither loaded nor counted.
        FreshFolder folder;
        SmallServer server(Answers(bodies));
        // Offline, so the record is saved before any answer can arrive.
        Device::SetOnline(false);
        StartApp("Outside");
        RunFrame(1 / 60.f, false);
        GameManager::instance->gameData.language = 3;
        GameManager::instance->SaveGameData();
        EndStage();

        Device::SetOnline(true);
        Device::SetSetting("promotionServer", server.At(""));
        Device::SetSetting("moreAppsServer", server.At(""));
        StartApp("Outside");
        // The server answers in real time while frames only count their own, so each frame is
        // followed by a millisecond of sleep. That gives the answers at least 0.3 seconds, and the
        // app 5 seconds of its own time.
        for (int i = 0; i < 300; ++i, usleep(1000))
            RunFrame(1 / 60.f, false);
        // Asked for after the frames, when feed and picture have had their time to arrive.
        CommonCallbacks::RaiseInhouseAdsRequest();

        EXPECT_EQ(FindObject("InHouseAds") != nullptr, one.isPromotionShown);
        EXPECT_EQ(FindAll<MoreApps::TapOnAds>().size(), one.logos);
        EXPECT_EQ(GameManager::instance->gameData.language, 3);
        for (const std::string& file : FilesIn(folder.path))
            EXPECT_TRUE(std::set<std::string>({"gameData.dat", "cake.png", "MoreAppsdata.json", "logos/logo.png"})
                            .contains(file))
                << file;
        EndStage();
        // A new start has to take the record from the folder, so this also catches a file that was
        // damaged while the value in memory stayed right.
        StartApp("Outside");
        RunFrame(1 / 60.f, false);
        EXPECT_EQ(GameManager::instance->gameData.language, 3) << "what was saved";
        EndStage();
    }
    // The servers of the cases are gone by now, so later tests must not be sent to them.
    Device::SetOnline({});
    for (const char* setting : {"promotionServer", "moreAppsServer"})
        Device::SetSetting(setting, {});
}
