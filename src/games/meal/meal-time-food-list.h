// The food on offer for one of the stations.
#pragma once

#include "toolkit/lists/side-list.h"

namespace Yumvale::MealTime
{
class MealTimeScrollViewItems : public Common::ListEntry
{
    void Choose();
    void Tapped() override { Choose(); }
    void PulledOut(Vec3, Vec3) override { Choose(); }

    SCENE(MealTimeScrollViewItems, FROM(ListEntry))
};

class MealTimeFoodScrolView : public Common::SideList
{
public:
    bool IsIn() const { return isIn; }

private:
    void Frame() override; // a finger on it makes everybody curious

    SCENE(MealTimeFoodScrolView, FROM(SideList))
};
} // namespace Yumvale::MealTime
