// The phone's suite for analytics, remote settings, sign-in and messages. Its answers come on the main loop.
#pragma once

#include "stage/event.h"

#include <variant>

namespace Phone
{
// The desktop service fills SignIn and FetchInfo by position, so the order of their fields counts:
// swapping two texts would still compile.
struct AnalyticsParameter
{
    std::string name;
    // A parameter made without a value holds the integer 0, as a variant starts in its first
    // alternative. Readers that ask for index 0 rely on the integer staying first.
    std::variant<std::int64_t, std::string> value;
};

struct FetchInfo
{
    bool isCompleted = true;
    std::string lastFetchStatus; // "Success"
    std::string fetchTime;
};

struct SignIn
{
    std::string userId, error;
    bool isCanceled = false;
};

class Analytics
{
public:
    static Analytics& Service();

    Event<const std::string&> TokenReceived, MessageReceived;

    virtual ~Analytics() = default;
    virtual void CheckAndFixDependencies(std::function<void(const std::string& status)> then) = 0; // "Available"
    virtual void TouchDefaultInstance() = 0;
    virtual void SignInAnonymously(std::function<void(const SignIn&)> then) = 0;

    virtual void FetchSettings(float cacheExpiration, std::function<void(const FetchInfo&)> then) = 0;
    virtual void ActivateSettings(std::function<void()> then) = 0;
    virtual void SetDefault(const std::string& key, int value) = 0;
    virtual std::string TextSetting(const std::string& key) const = 0; // empty where there is none
    virtual bool SwitchSetting(const std::string& key) const = 0;

    // The default for the parameters belongs to this declaration. The desktop override doesn't
    // repeat it, so a call with a name alone works through Analytics.
    virtual void LogEvent(const std::string& name, const std::vector<AnalyticsParameter>& parameters = {}) = 0;
    virtual void SetUserProperty(const std::string& name, const std::string& value) = 0;
};
} // namespace Phone
