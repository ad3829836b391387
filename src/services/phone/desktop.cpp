/*
 * Answers the phone's services on a desktop by writing each request to the log and replying from
 * one shared set of answers. Callers reach the classes through the Service and Make functions at
 * the end, which hand them out as their interfaces. Most replies are given before the request
 * returns, so callers must be ready for their callback at once; questions for consent can be held
 * back instead. Sharing is the exception, as it really opens a folder, page or mail.
 */
#include "services/phone/desktop.h"

#include "stage/device.h"

namespace Phone
{
DesktopAnswers& Desktop()
{
    // Made on the first call and kept until the program ends, so what one test sets stays set for
    // the next unless it is put back.
    static DesktopAnswers answers;
    return answers;
}

namespace
{
// ---- Ads ----

class DesktopBanner : public BannerView
{
public:
    // The name serves the log alone: Top with the unit "x" gives "top banner x", and any other
    // position gives "bottom banner x".
    DesktopBanner(const std::string& adUnitId, AdPosition position)
        : name((position == AdPosition::Top ? "top banner " : "bottom banner ") + adUnitId)
    {
        LogInfo("Ads: make " + name);
    }
    ~DesktopBanner() override { LogInfo("Ads: destroy " + name); }
    void LoadAd() override
    {
        LogInfo("Ads: load " + name);
        // With the usual height of 0 the load is logged and nothing follows, as if no ad came.
        // With a height above 0, Loaded is called before LoadAd returns.
        if (Desktop().bannerHeight > 0)
            Loaded();
    }
    void Show() override { LogInfo("Ads: show " + name); }
    void Hide() override { LogInfo("Ads: hide " + name); }
    // Read anew at each call, so a change to the answers also reaches banners that exist already.
    float HeightInPixels() const override { return Desktop().bannerHeight; }

private:
    std::string name;
};

// The overrides are private here and in the services below, so they can be called through the
// interface only.
class DesktopAds : public Ads
{
    void SetChildDirected(bool isChildDirected) override
    {
        LogInfo(isChildDirected ? "Ads: for children" : "Ads: for everybody");
    }
    void Initialize(std::function<void()> then) override
    {
        LogInfo("Ads: initialize");
        then();
    }
    std::unique_ptr<BannerView> MakeBanner(const std::string& adUnitId, AdPosition position) override
    {
        return std::make_unique<DesktopBanner>(adUnitId, position);
    }
    void FillCache(const std::vector<AdCacheEntry>& entries) override
    {
        for (const AdCacheEntry& entry : entries)
            LogInfo("Ads: keep " + std::to_string(entry.queueSize) + " of " + entry.adUnitId);
    }
    void ShowCachedAd(const std::string& adUnitId) override { LogInfo("Ads: show " + adUnitId); }
};

class DesktopConsent : public Consent
{
    void Update(std::function<void(const std::string&)> then) override
    {
        LogInfo("Consent: update");
        // The callback is copied into the closure, but the error is read when the closure runs. A
        // test can thus still choose the error while the answer is held back.
        Answer([then] { then(Desktop().consentError); });
    }
    void ShowFormIfRequired(std::function<void(const std::string&)> then) override
    {
        LogInfo("Consent: show the form if required");
        Answer([then] { then(Desktop().consentFormError); });
    }
    bool CanRequestAds() const override { return Desktop().canRequestAds; }

    // Runs the answer at once or puts it into the one slot of the shared answers, where a newer
    // question replaces one that still waits. DesktopAnswers::Answer empties the slot before it
    // calls, so an answer may itself ask the next question and fill the slot again.
    static void Answer(std::function<void()> answer)
    {
        if (Desktop().answersLater)
            Desktop().answer = std::move(answer);
        else
            answer();
    }
};

// ---- Analytics ----

class DesktopAnalytics : public Analytics
{
    void CheckAndFixDependencies(std::function<void(const std::string&)> then) override
    {
        LogInfo("Analytics: check dependencies");
        then(Desktop().dependencies);
    }
    void TouchDefaultInstance() override { LogInfo("Analytics: default instance"); }
    void SignInAnonymously(std::function<void(const SignIn&)> then) override
    {
        LogInfo("Analytics: sign in");
        then(Desktop().signIn);
    }
    void FetchSettings(float, std::function<void(const FetchInfo&)> then) override
    {
        LogInfo("Analytics: fetch settings");
        // This record is a temporary that lasts until the callback returns, so a callback that
        // needs it longer must copy it.
        then({true, Desktop().fetchStatus, "now"});
    }
    void ActivateSettings(std::function<void()> then) override
    {
        LogInfo("Analytics: activate settings");
        then();
    }
    void SetDefault(const std::string& key, int value) override
    {
        LogInfo("Analytics: default " + key + " = " + std::to_string(value));
    }
    std::string TextSetting(const std::string& key) const override
    {
        // A lookup with find leaves the map as it is, where the index operator would add an empty
        // entry for each unknown key.
        auto found = Desktop().settings.find(key);
        return found == Desktop().settings.end() ? "" : found->second;
    }
    // Only the exact text "true" is on; "True", "1" and a missing key are all off.
    bool SwitchSetting(const std::string& key) const override { return TextSetting(key) == "true"; }
    void LogEvent(const std::string& name, const std::vector<AnalyticsParameter>& parameters) override
    {
        std::string line = "Analytics: event " + name;
        for (const AnalyticsParameter& parameter : parameters)
        {
            // The pointer is null where the value is the integer, which is then read by its index.
            // An event "level" with count 3 and mode "easy" is logged as "Analytics: event level
            // count=3 mode=easy".
            auto* text = std::get_if<std::string>(&parameter.value);
            line += " " + parameter.name + "=" + (text ? *text : std::to_string(std::get<0>(parameter.value)));
        }
        LogInfo(line);
    }
    void SetUserProperty(const std::string& name, const std::string& value) override
    {
        LogInfo("Analytics: user " + name + "=" + value);
    }
};

// ---- Sharing ----

// A mail to write. A picture can't be attached to it, so its folder is opened instead; nor could a friend open a page
// that is on this disk alone, so that is shown here.
class DesktopShareSheet : public ShareSheet
{
    void AddFile(const std::string& path) override { file = path; }
    void SetSubject(const std::string& newSubject) override { subject = newSubject; }
    void SetText(const std::string& newText) override { text = newText; }
    void SetCallback(std::function<void(const std::string&, const std::string&)> newThen) override
    {
        then = std::move(newThen);
    }
    void SetUrl(const std::string& newUrl) override { url = newUrl; }
    void Open() override
    {
        // A file comes before everything else, even where an address is set too. In the mail,
        // InLink gets the values alone, so the marks that join subject and body stay as they are;
        // the text "Hi" and the address "u" go in together as "Hi u".
        if (!file.empty())
            Tell("folder", Device::OpenFile(std::filesystem::path(file).parent_path()));
        else if (Device::OwnPage(url))
            Tell("page", Device::OpenAddress(url));
        else
            Tell("mail", Device::OpenLink("mailto:?subject=" + Device::InLink(subject) +
                                          "&body=" + Device::InLink(text + " " + url)));
    }
    // The callback runs inside Open and isn't checked, so SetCallback must come first: calling an
    // empty std::function throws.
    void Tell(const std::string& target, bool opened) { then(opened ? "Shared" : "NotShared", target); }

    std::string file, subject, text, url;
    std::function<void(const std::string&, const std::string&)> then;
};

class DesktopStoreReview : public StoreReview
{
    void RequestFlow(std::function<void(const ReviewTicket&)> then) override
    {
        LogInfo("Store: request a review");
        // The ticket is empty unless a test sets one, so a plain desktop run plays through the
        // store's refusal.
        then(Desktop().reviewTicket);
    }
    void LaunchFlow(const ReviewTicket& ticket, std::function<void()> then) override
    {
        // A refused review calls back too; otherwise a routine that waits for the end would wait
        // for ever.
        LogInfo("Store: review " + (ticket.empty() ? "refused" : ticket));
        then();
    }
};
} // namespace

Ads& Ads::Service()
{
    static DesktopAds ads;
    return ads;
}

Consent& Consent::Service()
{
    static DesktopConsent consent;
    return consent;
}

Analytics& Analytics::Service()
{
    static DesktopAnalytics analytics;
    return analytics;
}

// Each call makes a new sheet that the caller owns, so no file or text is carried over from an
// earlier share. The services above are single objects that last.
std::unique_ptr<ShareSheet> ShareSheet::Make() { return std::make_unique<DesktopShareSheet>(); }

std::unique_ptr<StoreReview> StoreReview::Make() { return std::make_unique<DesktopStoreReview>(); }
} // namespace Phone
