// The phone's share sheet and the store's question for a review. Their answers come on the main loop.
#pragma once

#include "stage/basics.h"

namespace Phone
{
class ShareSheet
{
public:
    static std::unique_ptr<ShareSheet> Make();

    virtual ~ShareSheet() = default;
    virtual void AddFile(const std::string& path) = 0;
    virtual void SetSubject(const std::string& subject) = 0;
    virtual void SetText(const std::string& text) = 0;
    virtual void SetCallback(std::function<void(const std::string& result, const std::string& target)> then) = 0;
    virtual void SetUrl(const std::string& url) = 0;
    virtual void Open() = 0;
};

// What the store hands out for one review; empty where it refuses.
using ReviewTicket = std::string;

class StoreReview
{
public:
    static std::unique_ptr<StoreReview> Make();

    virtual ~StoreReview() = default;
    virtual void RequestFlow(std::function<void(const ReviewTicket&)> then) = 0;
    virtual void LaunchFlow(const ReviewTicket& ticket, std::function<void()> then) = 0;
};
} // namespace Phone
