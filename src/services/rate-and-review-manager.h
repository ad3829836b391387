// Lets the store ask for a review, within the app.
#pragma once

#include "stage/component.h"

namespace Pomerix::GameUtilities
{
class RateAndReviewManager
{
public:
    explicit RateAndReviewManager(Component& runner) : runner(runner) {}
    void AddListener();
    void RemoveListener();
    void ShowIngameReviewPopup() { Review(*runner); }

private:
    Routine Review(Component& runner);

    Ref<Component> runner;
};
} // namespace Pomerix::GameUtilities
