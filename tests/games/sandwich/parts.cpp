/*
 * Checks single parts of the sandwich scene without playing it through: how a food shrinks with
 * each cut, where the knife comes to rest, which face goes with which name, and how bread and
 * customer are placed on screens of different widths.
 */
#include "games/sandwich/player.h"
#include "games/sandwich/sandwich-item.h"
#include "games/sandwich/sandwich-knif.h"
#include "stage/objects/scene-file.h"

#include <gtest/gtest.h>

// What is left of a food after each tap, in texels.
TEST(SandwichItem, LosesMoreWithEachCut)
{
    SandwichPlayer child;
    child.Waits(0.1f);
    SandwichItem& item = *FindAny<SandwichItem>(true);
    Sprite& sprite = item.Get<Picture>()->sprite;
    // The piece is 300 texels wide and does not begin at the edge of its texture. As a reference,
    // sprite shows the result of each cut: 200 are left after the first and 66 after the second,
    // and further cuts take nothing away.
    sprite = Sprite::From(std::make_shared<Texture>(400, 50), {60, 0, 300, 50});
    std::vector<float> widths;
    for (int cut = 0; cut < 4; ++cut)
    {
        item.CutFromRight();
        widths.push_back(sprite.Texels().width);
    }
    EXPECT_EQ(widths, (std::vector<float>{200, 66, 66, 66}));
}

TEST(SandwichKnif, StaysAboveTheFoodHoweverQuicklyItCuts)
{
    SandwichPlayer child;
    child.Waits(0.1f);
    SandwichKnif& knife = *FindAny<SandwichKnif>(true);
    knife.object.Show();
    float height = knife.object.Position().y;
    for (int cut = 0; cut < 3; ++cut)
    {
        // The next cut is asked for after 0.35 seconds. However they overlap, the knife must end
        // exactly at the height where it began.
        knife.Cutting();
        child.Waits(0.35f);
    }
    child.Waits(1);
    EXPECT_FLOAT_EQ(knife.object.Position().y, height);
}

TEST(SandwichCharacter, HasItsOwnFaceAndVoice)
{
    SandwichPlayer child;
    std::set<std::string> names;
    for (const auto& customer : FindAll<SandwichCharacter>(true))
        if (!customer->object.IsVisible())
        {
            std::string name = NameOf(customer->who->charName), face = name;
            // The folder of the pictures is the name with a small first letter, so Abc would have
            // abc/head.
            face[0] = char(std::tolower(face[0]));
            EXPECT_EQ(FindPart(customer->object, "Head")->Get<Picture>()->sprite.Name(), face + "/head");
            names.insert(name);
        }
    EXPECT_EQ(names.size(), 6u);
}

TEST(Sandwich, FitsTheScreen)
{
    struct Layout
    {
        float aspect, breadScale, besideFridge;
    };
    for (Layout layout : {Layout{1.55f, 0.9f, 48.3f}, Layout{16 / 9.f, 1.1f, 48}, Layout{2, 1.2f, 46}})
    {
        SandwichPlayer child({.aspect = layout.aspect});
        child.Waits(0.1f);
        // The marker is placed according to the width of the screen, and the customer is moved to
        // it to read off where it stands.
        child.Customer().Move(FindObject("BesideFridge"));
        EXPECT_EQ(FindAny<SandwichBread>(true)->object.Scale().x, layout.breadScale) << layout.aspect;
        EXPECT_FLOAT_EQ(child.Customer().object.Position().x, layout.besideFridge) << layout.aspect;
    }
}
