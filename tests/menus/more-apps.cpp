// The lists of other apps. What a server names must never harm the files of the app.
#include "grown-up.h"
#include "menus/lower-infinite-scroll.h"
#include "services/game-manager.h"
#include "stage/device.h"
#include "stage/texture.h"
#include "stage/widgets.h"

#include <gtest/gtest.h>

using Pomerix::GameUtilities::GameManager;

namespace
{
const std::string server = "https://apps.test", appList = server + "/api/yumvale_logo_json/";

std::string Logo(int width = 8, int height = 8)
{
    auto png = Texture(width, height, {255, 0, 0, 255}).AsPng();
    return {png.begin(), png.end()};
}

// The store link carries the name of the logo, so a test can tell from an opened link that it
// belongs to one of these apps.
std::string App(const std::string& logo)
{
    return R"({"ads_img": ")" + logo + R"(", "android_link": "https://store.test/app?id=)" + logo +
           R"(", "ios_link": null})";
}

std::string AppList(std::vector<std::string> logos)
{
    std::string apps;
    for (const std::string& logo : logos)
        apps += (apps.empty() ? "" : ", ") + App(logo);
    return R"({"success": true, "code": 200, "data": [)" + apps + "]}";
}

// Sets the server before a test body creates its child, so the app knows the address from its
// first frame on, and takes it back when the test is over.
class OtherApps : public testing::Test
{
protected:
    OtherApps() { Device::SetSetting("moreAppsServer", server); }
    ~OtherApps() override { Device::SetSetting("moreAppsServer", {}); }

    // The strip stands in the settings.
    static void Looks(Child& child)
    {
        Device::SetPreference("HomeRatingShow", 1); // no other window in the way
        GameManager::instance->gameData.isInHouseAdClicked = true;
        child.Opens("1_Mainmenu");
        child.Waits(0.5f);
        // Looks is called several times in a test, and the welcome need not be there each time.
        if (child.Sees("Start"))
            child.Taps("Start");
        child.Taps("SettingsButton");
        child.Waits(0.5f);
        PassesTheGate(child);
        child.Waits(1);
    }
    // Tells a missing file, which gives no value, from an empty one, which gives "".
    static std::optional<std::string> Stored(const std::string& name)
    {
        return Device::ReadFile(Device::WritableFolder() / name);
    }
};
} // namespace

// Four visits with one child, each building on the files that the one before has left: fetch all,
// fetch the list alone, fetch nothing, and fetch a shorter list.
TEST_F(OtherApps, AreShownFromTheServerAndKept)
{
    Child child("0_Splash", {.web = {{appList, AppList({"a.png", "b.png"})},
                                     {server + "/public/logos/a.png", Logo()},
                                     {server + "/public/logos/b.png", Logo()}}});
    Looks(child);
    EXPECT_EQ(child.Count("AppLogo"), 2);
    child.Taps("AppLogo");
    ASSERT_EQ(child.links.size(), 1u);
    EXPECT_TRUE(child.links[0].ends_with(".png&referrer=utm_source%3DYumvale%26utm_term%3DMoreAppsSection"));

    child.web = {{appList, AppList({"a.png", "b.png"})}}; // the logos are not asked for again
    Looks(child);
    EXPECT_EQ(child.Count("AppLogo"), 2);

    child.web.clear(); // offline
    Looks(child);
    EXPECT_EQ(child.Count("AppLogo"), 2);

    // The shorter list names b.png alone. Its logo isn't served here, so it has to survive from
    // the first visit while a.png is removed.
    child.web = {{appList, AppList({"b.png"})}};
    Looks(child);
    EXPECT_FALSE(Stored("logos/a.png")) << "nothing names it any more";
    EXPECT_TRUE(Stored("logos/b.png"));
}

TEST_F(OtherApps, ALargeLogoIsShownSmaller)
{
    Child child("0_Splash",
                {.web = {{appList, AppList({"large.png"})}, {server + "/public/logos/large.png", Logo(2048, 1024)}}});
    Looks(child);
    ASSERT_EQ(child.Count("AppLogo"), 1);
    // A sprite has 100 texels to a unit, so the factor turns its size back into texels. 2048 by
    // 1024 is brought down to a quarter on each side, and the proportions stay.
    EXPECT_EQ(child.Finds<Picture>("AppLogo")->sprite.Size() * 100.f, Vec2(512, 256));
}

TEST_F(OtherApps, CannotWriteOutsideTheirFolderNorStoreWhatIsNoPicture)
{
    // Two names lead out of the folder, one brings a web page in place of a picture, and one is
    // good. The good one comes last, so the others must not stop the rest of the list.
    Child child("0_Splash", {.web = {{appList, AppList({"../evil.png", "..", "text.png", "good.png"})},
                                     {server + "/public/logos/../evil.png", Logo()},
                                     {server + "/public/logos/text.png", "<html>not found</html>"},
                                     {server + "/public/logos/good.png", Logo()}}});
    Looks(child);
    EXPECT_EQ(child.Count("AppLogo"), 1);
    EXPECT_FALSE(Stored("evil.png"));
    EXPECT_EQ(Stored("logos/text.png"), "") << "refused for good";
    EXPECT_TRUE(Stored("logos/good.png"));
}

TEST_F(OtherApps, AFaultyListLeavesTheKeptOneAlone)
{
    // Each answer stands with a part of the message it must cause. The second is well-formed JSON,
    // closed after 1000 levels, so it is refused for its depth and not for its grammar.
    const std::pair<std::string, const char*> faulty[] = {
        {"<html>maintenance</html>", "parse error"},
        {R"({"data": )" + std::string(1000, '[') + std::string(1000, ']') + "}", "nested too deeply"},
        {AppList(std::vector<std::string>(5000, "a.png")), "too"},
    };
    Child child("0_Splash", {.web = {{appList, AppList({"a.png"})}, {server + "/public/logos/a.png", Logo()}}});
    Looks(child);
    // Compared byte for byte after each faulty answer; the check that it exists keeps two missing
    // files from passing as equal.
    auto kept = Stored("MoreAppsdata.json");
    EXPECT_TRUE(kept);

    for (const auto& [answer, error] : faulty)
    {
        child.web[appList] = answer;
        // The message has to be announced before the visit that causes it.
        child.Expects(error);
        Looks(child);
        EXPECT_EQ(Stored("MoreAppsdata.json"), kept);
    }

    // A list that is long but not absurd is accepted and cut: of 60 entries, 50 are shown. One
    // logo serves them all, as entries may share a name.
    child.web[appList] = AppList(std::vector<std::string>(60, "a.png"));
    Looks(child);
    EXPECT_EQ(child.Count("AppLogo"), 50);
}
