// The maker's other app: read from a server, shown on the menu, opened or refused for good.
#include "app.h"
#include "fresh-folder.h"
#include "services/common-callbacks.h"
#include "services/game-manager.h"
#include "small-server.h"
#include "stage/device.h"
#include "stage/texture.h"
#include "stage/time/frame.h"

#include <gtest/gtest.h>

using namespace Pomerix::GameUtilities;
using namespace std::string_literals;

namespace
{
const std::string folderOnServer = "/wp-content/uploads/AdManager/";

// The body has the form of a proper feed, so an app that ignored the status would take up
// promotion 13.
const std::string missing = "HTTP/1.1 404 Not Found\r\nContent-Length: 9\r\n\r\n13;absent";

std::string Answer(const std::string& body)
{
    return "HTTP/1.1 200 OK\r\nContent-Length: " + std::to_string(body.size()) + "\r\n\r\n" + body;
}

// Each Run is a fresh start of the app against a small server of its own. The folder stays the
// same throughout a test, so saved data and pictures last from one Run to the next.
class Promotion : public testing::Test
{
protected:
    Promotion()
    {
        Device::SetOnline(true);
        // Links are collected instead of opened, and true tells the app that opening worked.
        Device::OnLink([this](const std::string& link) { return links.push_back(link), true; });
    }
    ~Promotion() override
    {
        Device::SetOnline({});
        Device::OnLink({});
        Device::SetSetting("promotionServer", {});
    }

    // One run of the app as far as the menu's question whether to show the other app.
    void Run(const SmallServer::Answers& answers)
    {
        // The run before must end first, so that the next start reads its record from the folder
        // again.
        EndStage();
        SmallServer server(answers);
        Device::SetSetting("promotionServer", server.At(""));
        StartApp("Playground");
        // Gives the app 300 frames, five seconds of its own time. The short sleeps add at least
        // 0.3 real seconds, in which the server can answer.
        for (int i = 0; i < 300; ++i, usleep(1000))
            RunFrame(1 / 60.f, false);
        CommonCallbacks::RaiseInhouseAdsRequest();
    }
    // Offers the feed with one picture that exists, 3 by 2 pixels, and one that is missing.
    void Run(const std::string& feed)
    {
        auto png = Texture(3, 2, {255, 0, 0, 255}).AsPng();
        Run({{folderOnServer + "android_yumvales.txt", Answer(feed)},
             {folderOnServer + "cake.app.png", Answer({png.begin(), png.end()})},
             {folderOnServer + "no.picture.png", missing}});
    }
    static bool IsShown() { return FindObject("InHouseAds") != nullptr; }
    static GameData& Saved() { return GameManager::instance->gameData; }

    FreshFolder folder;
    std::vector<std::string> links;
};
} // namespace

TEST_F(Promotion, IsShownUntilItWasOpened)
{
    auto picture = Device::WritableFolder() / "cake.app.png";
    // The space in front and the line end behind must not disturb the reading.
    Run(" 7;cake.app\r\n");
    EXPECT_TRUE(IsShown());
    // The width of 3 shows that this is the picture from the server.
    EXPECT_EQ(CommonCallbacks::RequestInhouseAdsImage()->Width(), 3);
    EXPECT_TRUE(Device::ReadFile(picture));

    // This server has no picture to give, so the app can show only the one it kept.
    Run({{folderOnServer + "android_yumvales.txt", Answer("7;cake.app")}}); // the picture is here already
    EXPECT_TRUE(IsShown());
    CommonCallbacks::RaiseInhouseAdsClick();
    EXPECT_FALSE(IsShown());
    EXPECT_EQ(links, std::vector<std::string>{
                         "market://details?id=cake.app&referrer=utm_source%3DYumvale%26utm_term%3DInHouseAd"});

    // The number is still 7, so the click from the run before holds. Number 8 below counts as a
    // new promotion.
    Run("7;cake.app");
    EXPECT_FALSE(IsShown()) << "never again";
    Run("8;cake.app;https://example.org/cake?a=b");
    EXPECT_TRUE(IsShown()) << "another one may ask anew";
    CommonCallbacks::RaiseInhouseAdsNeverShow();
    EXPECT_TRUE(Saved().isInHouseAdClicked && !IsShown());
    EXPECT_EQ(links.size(), 1u);
    EXPECT_TRUE(Device::ReadFile(picture));
    // A new promotion with another picture clears away the old file, even though its own picture
    // is missing.
    Run("9;no.picture");
    EXPECT_FALSE(Device::ReadFile(picture)) << "not needed any more";
}

TEST_F(Promotion, TakesOnlyWhatItCanRead)
{
    struct Case
    {
        std::string feed;
        int number;
        std::string link;
        bool isShown;
    };
    for (const Case& one : {Case{"", 0, "", false},
                            {"9", 0, "", false},
                            {"nine;cake.app", 0, "", false},
                            {"9 lives;cake.app", 0, "", false},
                            {"9;../cake.app", 0, "", false},
                            {"9;gameData.dat"s + '\0', 0, "", false}, // would end the picture's path there
                            {"9;cake.app;", 9, "market://details?id=cake.app", true},
                            {"10;cake.app;file:///etc/passwd", 10, "file:///etc/passwd", true},
                            {"11;no.picture", 11, "market://details?id=no.picture", false}})
    {
        // Without a record from the case before, a number of 0 means that this feed was refused.
        std::filesystem::remove(Device::WritableFolder() / "gameData.dat");
        Run(one.feed);
        EXPECT_EQ(Saved().inHouseAdNumber, one.number) << one.feed;
        EXPECT_EQ(Saved().inHouseAdURL, one.link) << one.feed;
        EXPECT_EQ(IsShown(), one.isShown) << one.feed;
        // Clicks in every case, shown or not. Three cases have a link, and two links are opened in
        // the end.
        CommonCallbacks::RaiseInhouseAdsClick();
    }
    EXPECT_EQ(links.size(), 2u) << "a file is no link";

    // What is no picture, or claims to be a huge one, is refused once, until there is another promotion.
    auto png = Texture(3, 2).AsPng(), huge = png;
    // A PNG keeps its width in bytes 16 to 19, highest first. 00 00 00 03 becomes 00 00 20 03,
    // which is 8192 + 3.
    huge.at(18) = 0x20; // 8195 wide
    for (const auto& picture : {std::string("no picture"), std::string(huge.begin(), huge.end())})
    {
        // The cases above end at number 11, so the two rounds use 12 and 13, then 14 and 15.
        int number = Saved().inHouseAdNumber + 1;
        std::string feed = Answer(std::to_string(number) + ";a cake"), good(png.begin(), png.end());
        Run({{folderOnServer + "android_yumvales.txt", feed}, {folderOnServer + "a%20cake.png", Answer(picture)}});
        EXPECT_FALSE(IsShown());
        // The number is the same and the picture is good now, but the refusal is remembered. Only
        // the higher number below brings a new try.
        Run({{folderOnServer + "android_yumvales.txt", feed}, {folderOnServer + "a%20cake.png", Answer(good)}});
        EXPECT_FALSE(IsShown()) << "not asked for again";
        feed = Answer(std::to_string(number + 1) + ";a cake");
        Run({{folderOnServer + "android_yumvales.txt", feed}, {folderOnServer + "a%20cake.png", Answer(good)}});
        EXPECT_TRUE(IsShown());
        // Otherwise the next round would find this picture in the folder and never fetch the bad
        // one.
        std::filesystem::remove(Device::WritableFolder() / "a cake.png");
    }

    Run({{folderOnServer + "android_yumvales.txt", missing}});
    // The number stays at 15 from the last round, and the 13 in the body of the error page is not
    // read.
    EXPECT_EQ(Saved().inHouseAdNumber, 15);
}
