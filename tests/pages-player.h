// A child that drags things out of the lists of a `Pages` panel.
#pragma once

#include "child.h"
#include "stage/drawing.h"
#include "toolkit/lists/pages.h"

class PagesPlayer : public Child
{
public:
    using Child::Child;

    void WaitsForPage(const std::string& name)
    {
        auto stands = [&]
        {
            auto panel = Finds<Common::Pages>("Panel");
            return panel && panel->IsStanding() && panel->List()->Name() == name;
        };
        WaitsFor("the " + name, stands, 30);
    }
    void Takes(const std::string& page, int entry, const std::string& onto)
    {
        WaitsForPage(page);
        Drags(page + "/View/Entries/Entry" + std::to_string(entry), onto);
    }
    void GoesOn()
    {
        WaitsFor("Next", [&] { return Sees("Next"); });
        Taps("Next");
    }
    void BurstsBall() // of fire, as soon as one is in view
    {
        Waits(0.3f);
        Area view = Camera::Main()->View();
        for (const Ref<Object>& ball : All("FireBubble"))
            if (view.Contains(Vec2(ball->Position())))
                return TapsAt(ball->Position());
    }
};
