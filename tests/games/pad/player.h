// A child at the desk. Places are on the page, whose middle is (0, 0).
#pragma once

#include "child.h"
#include "games/pad/paint-box.h"
#include "stage/scene.h"

#include <gtest/gtest.h>

constexpr Texel white{255, 255, 255, 255};

class PadPlayer : public Child
{
public:
    explicit PadPlayer(Options options = {}) : Child("ColouringPad", options) {}

    void Chooses(const std::string& page)
    {
        WaitsFor("the pages", [&] { return Sees(page); });
        Taps(page);
        Waits(1); // the page comes, and the tools around it
    }
    void Opens(const std::string& section) // of the drawer
    {
        Taps("Bar/" + section);
        Waits(0.6f);
    }
    void Takes(const std::string& tool) { Taps(tool); }
    void TouchesPage(float x, float y) { TapsAt(OnDesk(x, y)); }
    void Strokes(Vec2 from, Vec2 to) { Swipes(OnDesk(from.x, from.y), OnDesk(to.x, to.y), 0.5f); }

    Texel At(float x, float y) const
    {
        Ref<Picture> paper = Finds<Picture>("Paper");
        return std::as_const(*paper->sprite.Texels2D()).At(int((x + 6) * 100), int((y + 4.5f) * 100));
    }
    Texel ColourOf(const std::string& pencil) const { return ToTexel(Finds<Picture>(pencil)->color); }

    static Vec2 OnDesk(float x, float y) { return {x - 0.75f, y - 0.55f}; }
};
