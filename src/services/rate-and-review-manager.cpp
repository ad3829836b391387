/*
 * Turns the app-wide request for a review into a routine that gets a ticket from the store, then
 * launches the review with it, waiting for each answer.
 */
#include "services/rate-and-review-manager.h"

#include "services/common-callbacks.h"
#include "services/phone/sharing.h"

namespace Pomerix::GameUtilities
{
void RateAndReviewManager::AddListener()
{
    CommonCallbacks::OnIngameReviewRequested.Add(this, &RateAndReviewManager::ShowIngameReviewPopup);
}

void RateAndReviewManager::RemoveListener()
{
    CommonCallbacks::OnIngameReviewRequested.Remove(this, &RateAndReviewManager::ShowIngameReviewPopup);
}

Routine RateAndReviewManager::Review(Component&)
{
    // The store may answer after this routine has ended.
    struct Answers
    {
        // An empty ticket is an answer too, so only the optional can tell a refusal from no answer
        // yet.
        std::optional<Phone::ReviewTicket> ticket;
        bool isDone = false;
    };
    // Each callback holds its own share, which keeps this memory alive for it.
    auto answers = std::make_shared<Answers>();
    auto store = Phone::StoreReview::Make();
    store->RequestFlow([answers](const Phone::ReviewTicket& ticket) { answers->ticket = ticket; });
    co_await Until([&] { return answers->ticket.has_value(); });
    store->LaunchFlow(*answers->ticket, [answers] { answers->isDone = true; });
    co_await Until([&] { return answers->isDone; });
}
} // namespace Pomerix::GameUtilities
