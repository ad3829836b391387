// A child that colours: it finds its way by what it sees.
#pragma once

#include "child.h"
#include "games/colouring/character-pages.h"
#include "games/colouring/drawable-character.h"
#include "games/colouring/food-hopper-play.h"
#include "games/colouring/sprite-database.h"
#include "stage/scene.h"

#include <gtest/gtest.h>

using namespace ColouringGame;

// Drives the colouring game as a child would, with taps, swipes and waits, and reads back what the
// pictures show. The constructor returns once the menu's curtain is open; then a character is
// tapped, its dots are followed part by part, and back on the menu its figure can be checked for
// colour. Methods that lead to another scene wait for its curtain before they return, so that the
// next step finds its dots and buttons. No state is kept here: each decision is read from the
// scene.
class ColouringPlayer : public Child
{
public:
    explicit ColouringPlayer(Options options = {}) : Child("CharacterColouring", options) { WaitsForScene("MainMenu"); }

    void WaitsForScene(const std::string& scene)
    {
        // The scene's name alone is not enough: the opening animation must also have reached its
        // end, or the next tap would come while the curtain still moves.
        WaitsFor("the curtain to open on " + scene,
                 [&]
                 {
                     Ref<Animation> curtain = Finds<Animation>("Curtain");
                     return ActiveScene() == scene && curtain->IsPlaying("Open") && curtain->Progress() >= 1;
                 });
    }

    // Once along the dots, a little inside them.
    void ColoursPart(float inwards = 0.25f)
    {
        WaitsFor("the dots", [this] { return Sees("Dot"); });
        Waits(1.2f); // the camera comes near
        Ref<Picture> part = All("Dot").at(0)->Parent()->Get<Picture>();
        std::vector<Vec2> way = PointsAround(part->sprite, 40 / 100.f);
        auto inside = [&](size_t i)
        {
            // The line between a point's two neighbours, turned by a right angle, leads inwards,
            // or outwards if inwards is negative. It is not normalised: neighbours 0.8 apart and
            // 0.25 shift the point by 0.2. The size is added before 1 is taken away so that the
            // unsigned index does not wrap at i = 0.
            Vec2 along = way[(i + 1) % way.size()] - way[(i + way.size() - 1) % way.size()];
            return Vec2(part->object.ToWorld(Vec3(way[i % way.size()] + Vec2(-along.y, along.x) * inwards, 0)));
        };
        // Strokes join every second point, and inside wraps the index, so the last stroke closes
        // the round. It ends early once the dots are gone.
        for (size_t i = 0; i < way.size() && Sees("Dot"); i += 2)
            Swipes(inside(i), inside(i + 2), 0.1f);
    }
    void ColoursCharacter(const std::string& name)
    {
        Taps(name);
        WaitsForScene("DrawingScene");
        ColoursAllParts();
    }
    void BeginsAnew(const std::string& name)
    {
        Taps(name);
        WaitsFor("the choice that whole figures give", [this] { return Sees("DrawButton"); });
        Waits(1);
        Taps("DrawButton");
        WaitsForScene("DrawingScene");
    }
    void ColoursAllParts()
    {
        // The limit of 8 ends the loop even if the button never comes, so callers check for
        // GameButton themselves.
        for (int part = 0; part < 8 && !Sees("GameButton"); ++part)
        {
            ColoursPart();
            Waits(2.5f);
        }
    }
    void TapsWhereTheHandIs()
    {
        WaitsFor("the hand", [] { return Common::Hint::IsSeen(); });
        Waits(0.5f);
        TapsAt(Common::Hint::Hand::instance->object.Position());
    }
    void QuicklyColours(const std::string& friendOnTheWay)
    {
        Taps(friendOnTheWay);
        WaitsForScene("DrawingScene");
        // The game may leave the scene by itself after the last part, so both the scene and the
        // dots are asked about before each part.
        while (ActiveScene() == "DrawingScene" && Sees("Dot"))
        {
            ColoursPart();
            Waits(2.8f);
        }
        WaitsForScene("FoodHopper");
    }
    void Plays() // with whoever may play where none is chosen
    {
        UICallback::OnGameModeRequested();
        WaitsForScene("FoodHopper");
    }
    void HopsUp() // to the cake above the character
    {
        Vec2 player = Finds<Object>("Player")->Position();
        auto cakes = FindAll<PillerPosition>();
        auto next = std::find_if(cakes.begin(), cakes.end(),
                                 [=](const auto& cake) { return cake->object.Position().y > player.y + 1; });
        TapsAt(Vec2((*next)->object.Position()) + Vec2(-0.9f, 0));
        Waits(1.2f);
    }
    void HopsToTheGoal()
    {
        while (Finds<Picture>("Fill")->fill < 0.999f)
            HopsUp();
        WaitsFor("the trophy", [this] { return Sees("ExitButton"); });
    }
    void TapsHastily(const std::string& thing) // the second time where it was
    {
        // The place is taken before the first tap, because the thing may have moved or gone by the
        // second.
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
    // Static, so that a plain Child, which has no ColouringPlayer methods, can be asked as well.
    static bool IsColoured(const Child& child, const std::string& name)
    {
        // White, grey and black have nearly equal channels, so the spread tells colour from them:
        // white gives 255 - 255 = 0, pure red 255 - 0 = 255. One such opaque texel is enough.
        return std::ranges::any_of(PictureOf(child, name),
                                   [](Texel texel) {
                                       return texel.a == 255 && std::max({texel.r, texel.g, texel.b}) -
                                                                        std::min({texel.r, texel.g, texel.b}) >
                                                                    100;
                                   });
    }
    static std::vector<Texel> PictureOf(const Child& child, const std::string& name) // on the menu, part by part
    {
        std::vector<Texel> picture;
        for (const Ref<Picture>& part : child.Finds<Button>(name)->object.GetInChildren<CharacterFigure>()->Parts())
        {
            // The texels follow each other in the order of the parts, so two results can be
            // compared with ==.
            const std::vector<Texel>& texels = std::as_const(*part->sprite.Texels2D()).Texels();
            picture.insert(picture.end(), texels.begin(), texels.end());
        }
        return picture;
    }
};
