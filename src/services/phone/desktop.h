// What stands in for the phone's services on a desktop: it logs what it is asked, in order, and has no ads to show.
// A test can tell it to answer otherwise.
#pragma once

#include "services/phone/ads.h"
#include "services/phone/analytics.h"
#include "services/phone/sharing.h"

#include <map>

namespace Phone
{
struct DesktopAnswers
{
    std::string consentError, consentFormError;
    bool canRequestAds = true;
    bool answersLater = false; // to questions for consent: when the next line is called
    void Answer() { std::exchange(answer, nullptr)(); }
    std::function<void()> answer;
    float bannerHeight = 0; // 0: no banner comes

    std::string dependencies = "Available", fetchStatus = "Success";
    std::map<std::string, std::string> settings; // what was set for the app from afar
    SignIn signIn{"desktop", "", false};

    ReviewTicket reviewTicket;
};
DesktopAnswers& Desktop();
} // namespace Phone
