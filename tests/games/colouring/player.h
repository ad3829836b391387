// A child that colours: it finds its way by what it sees.
#pragma once

#include "child.h"
#include "games/colouring/drawable-character.h"
#include "games/colouring/main-menu.h"
#include "games/colouring/sprite-database.h"
#include "stage/scene.h"

#include <gtest/gtest.h>

using namespace ColouringGame;

class ColouringPlayer : public Child
{
public:
    explicit ColouringPlayer(Options options = {}) : Child("CharacterColouring", options) { WaitsForScene("MainMenu"); }

    void WaitsForScene(const std::string& scene)
    {
        WaitsFor("the curtain to open on " + scene,
                 [&]
                 {
                     Ref<Animation> curtain = Finds<Animation>("Curtain");
                     return ActiveScene() == scene && curtain->IsPlaying("Open") && curtain->Progress() >= 1;
                 });
    }

    // Goes along the dots that are left, a little inside them.
    void ColoursPart()
    {
        WaitsFor("the dots", [this] { return Sees("Dot"); });
        Waits(1.2f); // the camera comes near
        for (int stroke = 0; Sees("Dot") && stroke < 60; ++stroke)
        {
            auto dots = All("Dot");
            Vec2 middle = dots.at(0)->Parent()->Get<Picture>()->Bounds().Centre();
            auto inside = [&](size_t dot) {
                return glm::mix(Vec2(dots.at(std::min(dot, dots.size() - 1))->Position()), middle,
                                0.1f + 0.01f * float(stroke));
            };
            Swipes(inside(0), inside(3), 0.15f);
        }
    }
    void ColoursCharacter(const std::string& name)
    {
        Taps(name);
        WaitsForScene("DrawingScene");
        while (!Sees("GameButton"))
        {
            ColoursPart();
            Waits(2.5f);
        }
    }
    void TapsHastily(const std::string& thing) // the second time where it was
    {
        Vec2 place = Camera::Main()->ToWorld(MiddleOnScreen(*Finds<Object>(thing)));
        Taps(thing);
        TapsAt(place);
    }
    void TurnsWheel()
    {
        TapsAt({2, -4.5f});
        WaitsFor("the next page", [this] { return Sees("Owl"); });
        Waits(2);
    }
    Vec2 BesideCharacter() const { return Camera::Main()->ToWorld({200, 300}); }

    bool IsColoured(const std::string& name) const { return IsColoured(*this, name); }
    static bool IsColoured(const Child& child, const std::string& name)
    {
        for (const Ref<Picture>& part : child.Finds<Button>(name)->object.GetInChildren<CharacterFigure>()->Parts())
            for (const Texel& texel : std::as_const(*part->sprite.Texels2D()).Texels())
                if (texel.a == 255 &&
                    std::max({texel.r, texel.g, texel.b}) - std::min({texel.r, texel.g, texel.b}) > 100)
                    return true;
        return false;
    }
};
