// Further pictures come from a server that can't be trusted.
#include "app.h"
#include "fresh-folder.h"
#include "games/pad/download-data-from-server.h"
#include "small-server.h"
#include "stage/device.h"
#include "stage/time/frame.h"

#include <gtest/gtest.h>

using namespace Yumvale::Pad;

namespace
{
const std::string onServer = "/wp-content/uploads/Lumaro/ColoringBook/";

std::string AsText(const std::vector<unsigned char>& file) { return {file.begin(), file.end()}; }
const std::string jpg = AsText(Texture(60, 45, {255, 255, 255, 255}).AsJpg());
const std::string png = AsText(Texture(60, 45, {10, 20, 30, 255}).AsPng());

// The claimed length may differ from the body's, which lets a test send a file that is cut off or
// lies about its size.
std::string Answer(const std::string& body, size_t claimed)
{
    return "HTTP/1.1 200 OK\r\nContent-Length: " + std::to_string(claimed) + "\r\n\r\n" + body;
}
std::string Answer(const std::string& body) { return Answer(body, body.size()); }
const std::string missing = "HTTP/1.1 404 Not Found\r\nContent-Length: 0\r\n\r\n";
// Without a length the end of the connection is the end of the file, so the receiver can't tell by
// counting that something is lacking.
std::string WithoutLength(const std::string& body) { return "HTTP/1.1 200 OK\r\n\r\n" + body; }

class Downloads : public testing::Test
{
protected:
    // The stage ends first, while the settings and the folder are still in place; members are
    // destroyed after this body.
    ~Downloads() override
    {
        EndStage();
        Device::SetOnline({});
        Device::SetSetting("colouringPagesServer", {});
    }

    // One visit to the pad; what it then offers beyond the app's own pages.
    std::vector<int> Visit(const std::string& count, const SmallServer::Answers& answers = {})
    {
        EndStage();
        SmallServer::Answers onlyThose{{onServer + "0.txt", Answer(count)}};
        for (const auto& [path, answer] : answers)
            onlyThose[onServer + path] = answer;
        // Whatever a test doesn't mention is answered with 404. try_emplace leaves the answers
        // given above as they are. An empty kind makes "12.jpg", the other one "Mask_12.png".
        for (int number = 11; number < 20; ++number)
            for (const char* kind : {"", "Mask_"})
                onlyThose.try_emplace(onServer + kind + std::to_string(number) + (*kind ? ".png" : ".jpg"), missing);
        SmallServer server(onlyThose);
        Device::SetOnline(true);
        Device::SetSetting("colouringPagesServer", server.At(""));
        StartApp("ColouringPad");
        // Gives the app five seconds of its own time, and the downloads at least 0.3 seconds of
        // real time, as each frame sleeps a millisecond.
        for (int i = 0; i < 300; ++i, usleep(1000))
            RunFrame(1 / 60.f, false);
        std::vector<int> offered;
        for (int number = 11; number < 20; ++number)
            if (FindObject("Page" + std::to_string(number)))
                offered.push_back(number);
        return offered;
    }
    // Puts a file where the app keeps its downloads, as if an earlier visit had left it.
    static void Store(const std::string& name, const std::string& content)
    {
        Device::WriteFile(Device::WritableFolder() / "ColouringPages" / name, content);
    }

    FreshFolder folder;
};

using Pictures = std::vector<int>;
} // namespace

TEST_F(Downloads, FetchWhatIsMissingAndKeepIt)
{
    Store("11.jpg", jpg);
    Store("Mask_11.png", png);
    Store("12.jpg", jpg); // its mask never came
    Store("thumbs.db", "not ours");
    Store("12.jpg.7.part", "cut");
    Store("Mask_14.png", png);
    EXPECT_EQ(Visit("14\n", {{"Mask_12.png", Answer(png)},
                             {"13.jpg", Answer(jpg)},
                             {"Mask_13.png", Answer(png)},
                             {"14.jpg", Answer(jpg)}}),
              (Pictures{11, 12, 13, 14}));
    // The server now has nothing but the count, so all four pages must come from the folder.
    EXPECT_EQ(Visit("14"), (Pictures{11, 12, 13, 14}));

    // Whatever size they came in, they are as large as a page.
    LinePicture picture = FindAny<DownloadDataFromServer>()->Load(13);
    EXPECT_EQ(picture.lines.Size(), Vec2(12, 9));
}

TEST_F(Downloads, OfferNothingThatIsNotWhole)
{
    // A page needs both its files. Apart from 15, which has no mask, each page up to 16 has one
    // spoilt file beside a whole one; 17 alone is complete.
    EXPECT_EQ(Visit("17", {{"11.jpg", Answer(jpg.substr(0, jpg.size() / 2), jpg.size())}, // cut off
                           {"Mask_11.png", Answer(png)},
                           {"12.jpg", WithoutLength(jpg.substr(0, jpg.size() - 30))}, // cut off unnoticed
                           {"Mask_12.png", Answer(png)},
                           {"13.jpg", Answer(jpg)},
                           {"Mask_13.png", WithoutLength(png.substr(0, png.size() - 20))},
                           {"14.jpg", Answer("<html>Please log in</html>")}, // no picture
                           {"Mask_14.png", Answer(png)},
                           {"15.jpg", Answer(jpg)},
                           {"16.jpg", Answer(jpg, 1 << 30)}, // lies about its size
                           {"Mask_16.png", Answer(png)},
                           {"17.jpg", Answer(jpg)},
                           {"Mask_17.png", Answer(png)}}),
              Pictures{17});
    // Sends just the missing halves: 11, 13 and 15 are complete only if their whole files were
    // kept from the first visit. 12, 14 and 16 get nothing new and stay away.
    EXPECT_EQ(Visit("17", {{"11.jpg", Answer(jpg)}, {"Mask_13.png", Answer(png)}, {"Mask_15.png", Answer(png)}}),
              (Pictures{11, 13, 15, 17}))
        << "what failed is asked for again";
}

TEST_F(Downloads, NeedACountThatMakesSense)
{
    SmallServer::Answers answers{{"11.jpg", Answer(jpg)}, {"Mask_11.png", Answer(png)}};
    // Page 11 is there in full, so a count wrongly read as 11 or more would offer it. "11 or so"
    // catches a reader that stops at the first letter, the row of nines one that overflows. "10"
    // is sound but adds nothing to the app's own pages.
    for (const char* count : {"eleven", "", "11 or so", "99999999999999999999", "100000", "-11", "10"})
        EXPECT_EQ(Visit(count, answers), Pictures{}) << count;
}
