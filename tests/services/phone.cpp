// What the services ask of the phone, and in which order.
#include "child.h"
#include "services/ad-manager.h"
#include "services/analytics-manager.h"
#include "services/camera-rect-resizer.h"
#include "services/common-callbacks.h"
#include "services/phone/desktop.h"
#include "stage/device.h"
#include "stage/device/window.h"
#include "stage/drawing.h"

#include <gtest/gtest.h>

using namespace Pomerix::GameUtilities;
using Phone::Desktop;
using Lines = std::vector<std::string>;

namespace
{
// Runs the services against a pretended phone, Desktop, and reads what they asked of it from the
// log. A test changes Desktop first, then calls Start, then raises requests and compares the lines
// that Asked returns.
class PhoneServices : public testing::Test
{
protected:
    PhoneServices()
    {
        Device::SetSetting("bannerAdUnit", "built-in");
        Device::SetSetting("secondInterstitialAdUnit", "second");
        Device::SetSetting("bannerReportingId", "reported");
        Device::SetSetting("storePage", "https://example.org/kitchen");
        // Desktop and the static switches below outlive a test, so each test begins from the same
        // state, whatever ran before it.
        Desktop() = {};
        Desktop().settings = {{"show_ads", "true"}, {"show_bannerAds", "true"}, {"admob_interestitialId", "first"}};
        AnalyticsManager::showAds = AnalyticsManager::showBannerAd = false;
    }
    ~PhoneServices() override
    {
        for (const char* name : {"bannerAdUnit", "secondInterstitialAdUnit", "bannerReportingId", "storePage"})
            Device::SetSetting(name, {});
        Desktop() = {};
    }

    // Listening begins after the scene has been opened, so what is logged while the child is being
    // made does not reach `lines`.
    void Start()
    {
        child.emplace("Playground", ChildOptions{.web = {{"some", "thing"}}});
        ListenToLog([this](LogLevel, const std::string& line) { lines.push_back(line); });
    }
    // What was logged by these since the last look.
    Lines Asked(const std::string& who)
    {
        Lines asked;
        // The exchange empties the whole list, so lines of other speakers are dropped too, and a
        // second call sees only what came later. Asked for "Ads: ", the line "Ads: show first"
        // comes back as "show first".
        for (const std::string& line : std::exchange(lines, {}))
            if (line.starts_with(who))
                asked.push_back(line.substr(who.size()));
        return asked;
    }

    Lines lines;
    std::optional<Child> child;
};
} // namespace

TEST_F(PhoneServices, ShowAdsOnceTheyAreReadyAndAllowed)
{
    Start();
    CommonCallbacks::RaiseInterstitialAdsRequest(); // too early, but it hurries
    // The early request sets off the whole preparation but shows nothing itself. Both banners are
    // loaded and hidden at once, to wait for a request of their own.
    EXPECT_EQ(Asked("Ads: "),
              (Lines{"for children", "initialize", "keep 1 of first", "keep 2 of second", "make bottom banner built-in",
                     "load bottom banner built-in", "hide bottom banner built-in", "make top banner built-in",
                     "load top banner built-in", "hide top banner built-in"}));
    child->Waits(3);
    EXPECT_EQ(Asked("Ads: "), Lines{}) << "it is ready already";
    CommonCallbacks::RaiseInterstitialAdsRequest();
    CommonCallbacks::RaiseBannerAdsRequest();
    CommonCallbacks::RaiseBannerAdsHide();
    // Hiding covers both banners, although only the bottom one was on view.
    EXPECT_EQ(Asked("Ads: "), (Lines{"show first", "show bottom banner built-in", "hide bottom banner built-in",
                                     "hide top banner built-in"}));

    // One ad becomes available and two are asked for: the first request uses it up and the second
    // shows nothing.
    Phone::Ads::Service().CachedAdAvailable("second");
    EXPECT_EQ(AdManager::numberOfInterstitialAdsAvailable, 1);
    CommonCallbacks::RaiseInterstitialAdsRequest2();
    CommonCallbacks::RaiseInterstitialAdsRequest2();
    EXPECT_EQ(Asked("Ads: "), Lines{"show second"});

    // With both switches off, the interstitial, the video and the bottom banner stay away. Only
    // the top banner still answers.
    AnalyticsManager::showAds = AnalyticsManager::showBannerAd = false;
    CommonCallbacks::RaiseInterstitialAdsRequest();
    CommonCallbacks::RaiseBannerAdsRequest();
    CommonCallbacks::RaiseVideoAdsRequest();
    CommonCallbacks::RaiseTopBannerAdsRequest();
    EXPECT_EQ(Asked("Ads: "), Lines{"show top banner built-in"});

    // Both units report a payment, but just the one for "first" is expected among the events.
    Phone::Ads::Service().CachedAdPaid("first", {1500, "EUR", 2});
    Phone::Ads::Service().CachedAdPaid("second", {1500, "EUR", 2});
    EXPECT_EQ(Asked("Analytics: "), Lines{"event paid_ad_impression valuemicros=1500 currency=EUR precision=2 "
                                          "adunitid=first network=admobInterstitial"});
}

TEST_F(PhoneServices, ShowNothingWithoutConsent)
{
    // This must be set before Start, so that no ad is prepared while they still seem to be
    // allowed.
    Desktop().canRequestAds = false;
    Start();
    auto asksForAll = []
    {
        CommonCallbacks::RaiseBannerAdsRequest();
        CommonCallbacks::RaiseTopBannerAdsRequest();
        CommonCallbacks::RaiseInterstitialAdsRequest();
        CommonCallbacks::RaiseInterstitialAdsRequest2();
    };
    child->Waits(3);
    asksForAll();
    EXPECT_EQ(Asked("Ads: "), Lines{});
    // Permission alone is not enough: as long as the consent form ends in an error, nothing is
    // shown.
    Desktop().canRequestAds = true;
    Desktop().consentFormError = "closed";
    asksForAll();
    EXPECT_EQ(Asked("Ads: "), Lines{});
    Desktop().consentFormError.clear();
    CommonCallbacks::RaiseBannerAdsRequest(); // is answered with the question, and from then on with a banner
    // Drops the lines of the preparation, so that the check sees just what the second request
    // caused.
    lines.clear();
    CommonCallbacks::RaiseBannerAdsRequest();
    EXPECT_EQ(Asked("Ads: "), Lines{"show bottom banner built-in"});
}

// A grown-up takes time to answer, and games go on asking for ads meanwhile.
TEST_F(PhoneServices, AskForConsentOnceAtATime)
{
    // The phone now holds its answers back until Answer is called, so the test can raise requests
    // while a question is open.
    Desktop().answersLater = true;
    Start();
    for (int time = 0; time < 3; ++time)
        CommonCallbacks::RaiseBannerAdsRequest();
    child->Waits(3);
    // Three requests and three seconds of waiting lead to a single question.
    EXPECT_EQ(Asked("Consent: "), Lines{"update"});
    Desktop().Answer();
    EXPECT_EQ(Asked("Consent: "), Lines{"show the form if required"});
    // This request comes while the form is open. Neither it nor the answer after it may start
    // another round of questions.
    CommonCallbacks::RaiseInterstitialAdsRequest();
    Desktop().Answer();
    EXPECT_EQ(Asked("Consent: "), Lines{});
}

TEST_F(PhoneServices, CountEachAdOnceHoweverOftenConsentIsGiven)
{
    // Goes through the same steps without and with a connection, each time with a newly made
    // child.
    for (bool online : {false, true})
    {
        Start();
        Device::SetOnline(online);
        for (int time = 0; time < 3; ++time)
        {
            CommonCallbacks::RaiseInterstitialAdsRequest();
            // Reports consent again and again. If each report added its listeners anew, the one ad
            // below would be counted several times and its payment logged several times.
            CommonCallbacks::OnsuccessConsentInfo();
        }
        lines.clear();
        Phone::Ads::Service().CachedAdAvailable("second");
        Phone::Ads::Service().CachedAdPaid("first", {1500, "EUR", 2});
        // The count must be 1 in both rounds, so it may not carry over from the round before.
        EXPECT_EQ(AdManager::numberOfInterstitialAdsAvailable, 1);
        EXPECT_EQ(Asked("Analytics: ").size(), 1u);
        child.reset();
    }
}

TEST_F(PhoneServices, TellWhichGameIsPlayed)
{
    Start();
    CommonCallbacks::RaiseLogEventSceneNameRequested();
    CommonCallbacks::RaiseLogEvent("cake");
    EXPECT_EQ(Asked("Analytics: "), (Lines{"event screen_view screen_name=Playground", "event cake"}));
}

TEST_F(PhoneServices, DoWithoutSettingsFromAfar)
{
    Desktop().fetchStatus = "Failure";
    // There is no child here. The manager fetches as soon as it is made, so listening has to begin
    // before that.
    ListenToLog([this](LogLevel, const std::string& line) { lines.push_back(line); });
    AnalyticsManager analytics;
    EXPECT_FALSE(AnalyticsManager::showAds || AnalyticsManager::showBannerAd);
    EXPECT_EQ(Asked("FetchComplete"), Lines{" was unsuccessful\nLastFetchStatus: Failure"});
    Desktop().fetchStatus = "Success";
    // Leaves out "show_bannerAds" on purpose: a setting that does not arrive counts as false.
    Desktop().settings = {{"show_ads", "true"}};
    analytics.FetchRemoteConfigDataAsync();
    EXPECT_TRUE(AnalyticsManager::showAds && !AnalyticsManager::showBannerAd);
    // The listener refers to this fixture, so it must be gone before the fixture is.
    ListenToLog({});
}

TEST_F(PhoneServices, ShareByMailOrFolder)
{
    Start();
    // Without a picture the share becomes a mail with the store page in its text. With one, the
    // folder that holds the picture is opened, its space written as %20.
    CommonCallbacks::RaiseImageShareRequest("");
    CommonCallbacks::RaiseImageShareRequest("/tmp/my gallery/cat.png");
    EXPECT_EQ(
        child->links,
        (Lines{"mailto:?subject=Yumvale&body=TRY%20THIS%20AWESOME%20YUMVALE.GET%20IT%20ON%20THE%20%20PLAYSTORE%20AT%"
               "20-%20https%3A%2F%2Fexample.org%2Fkitchen",
               "file:///tmp/my%20gallery"}));
}

TEST_F(PhoneServices, ReviewWithATicketOfTheStore)
{
    Desktop().reviewTicket = "ticket";
    Start();
    CommonCallbacks::RaiseIngameReviewRequest();
    // The ticket is not there at once, so the child lets a little time pass before the log is
    // read.
    child->Waits(0.1f);
    EXPECT_EQ(Asked("Store: "), (Lines{"request a review", "review ticket"}));
}

TEST_F(PhoneServices, LeaveTheWholeViewAboveABanner)
{
    // The banner takes 108 of 1080 pixels, a tenth of the height.
    Desktop().bannerHeight = 108;
    Start();
    CommonCallbacks::RaiseBannerAdsRequest();
    auto view = [] { return ViewIn({1920, 1080}); };
    // The first request only starts the preparation, so no room is taken yet.
    EXPECT_EQ(view(), (Area{0, 0, 1920, 1080}));
    CommonCallbacks::RaiseBannerAdsRequest();
    // The open scene keeps its shape: nine tenths of 1080 is 972, nine tenths of 1920 is 1728, and
    // the 192 left over are split into 96 on either side.
    EXPECT_EQ(view(), (Area{96, 108, 1728, 972}));
    child->Opens("Garden"); // the next scene is laid out for what is free
    EXPECT_EQ(view(), (Area{0, 108, 1920, 972}));
    CommonCallbacks::RaiseBannerAdsHide();
    child->Opens("Playground");
    EXPECT_EQ(view(), (Area{0, 0, 1920, 1080}));
}

TEST(Banner, PushesTheViewAside)
{
    Child child("Playground", {.services = false});
    // The resizer is added by hand to a scene without services, so the banner's height is what
    // this test sets.
    auto& resizer = child.Finds<Camera>("Camera")->object.Add<CameraRectResizer>();
    EXPECT_EQ(resizer.GetAdjustedCameraRect(0, BannerPosition::Top), (Area{0, 0, 1, 1}));
    // 270 pixels take a quarter of the height, which leaves 0.75. A top banner leaves the lower
    // edge at 0.
    EXPECT_EQ(resizer.GetAdjustedCameraRect(270, BannerPosition::Top), (Area{0, 0, 1, 0.75f}));
    child.Waits(1);
    AdManager::bannerHeightInPixels = 270; // it came late
    child.Waits(0.6f);
    // Here the view is moved up by a quarter and keeps its full height of 1, instead of being made
    // smaller.
    EXPECT_EQ(child.Finds<Camera>("Camera")->viewport, (Area{0, 0.25f, 1, 1}));
    // The height is static and would otherwise push the view aside in later tests.
    AdManager::bannerHeightInPixels = 0;
}
