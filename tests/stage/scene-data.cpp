/*
 * Checks how ReadObjects turns JSON into objects: which class a bare name means when several bear
 * it, and what a SceneError says about a mistake. The classes for the first test are registered
 * with made-up source paths, because the choice depends on the game's folder in the path and in
 * the scene's name. Registration runs before the tests and holds for both, so the messages on
 * unclear names depend on it as well.
 */
#include "stage/objects/scene-file.h"
#include "stage/widgets.h"

#include <gtest/gtest.h>

namespace here
{
// Shares its short name with there::Twin, so a scene outside the games has to write the namespace.
class Twin : public Component
{
    LOCAL_SCENE(Twin)
};
} // namespace here

namespace there
{
class Twin : public Component
{
    LOCAL_SCENE(Twin)
};
} // namespace there

namespace
{
// A class of that name in a game, as if it stood in that file.
template <const char* name, const char* file> class Own : public Component
{
    using Self = Own;

public:
    // The scene sets it to 2 and a click adds 1, so 3 proves that field and operation reached the
    // same object.
    int waves = 0;
    void Wave() { ++waves; }

    // Name and path come from the template arguments, so each instance has a type of its own.
    // FIELDS and CALLS are what let a scene set waves and a button call Wave.
    static const TypeInfo& Describe()
    {
        static const TypeInfo& info = MakeType<Self>(name, file, 0u, {FIELDS(waves), CALLS(Wave)});
        return info;
    }
    const TypeInfo& Type() const override { return Describe(); }
};
// Named arrays, since a string literal can't be a template argument for a pointer.
constexpr char twin[] = "Twin", slider[] = "Slider";
// One path is absolute and the other relative with a folder more, so the game has to be found in
// either form.
constexpr char tavern[] = "/home/games/yumvale/src/games/tavern/twin.h", bakery[] = "src/games/bakery/parts/twin.h";
// Runs while the program starts. The && stops at the first registration that returns false, and
// those after it would be left out.
const bool areKnown = RegisterType(&Own<twin, tavern>::Describe) && RegisterType(&Own<twin, bakery>::Describe) &&
                      RegisterType(&Own<slider, bakery>::Describe);
} // namespace

TEST(SceneData, AGameMeansItsOwnClassWhereSeveralBearTheName)
{
    // there::Twin stands first on the pot, so "Pot:Twin.Wave" can't simply take the first Twin it
    // meets.
    const char* pot = R"([{ "name": "Pot", "there::Twin": {}, "Twin": { "waves": 2 },
                            "Button": { "onClick": "Pot:Twin.Wave" } }])";
    // own comes in empty and only carries the type to look for. If the pot got another Twin, Get
    // finds nothing and the result is 0 instead of a crash.
    auto waves = [&](auto own, const char* file)
    {
        auto read = ReadObjects(Json::parse(pot), file);
        read.at(0)->Get<Button>()->onClick();
        own = read.at(0)->Get<std::remove_reference_t<decltype(*own)>>();
        return own ? own->waves : 0;
    };
    EXPECT_EQ(waves(Ref<Own<twin, tavern>>(), "tavern/Kitchen"), 3);
    EXPECT_EQ(waves(Ref<Own<twin, bakery>>(), "bakery/Kitchen"), 3);
}

// Whoever writes a scene reads these, so they tell the place and what to do.
TEST(SceneData, MistakesAreTold)
{
    // Each pair holds one object and how its message has to begin: the scene, then the object, a
    // colon before the component and a dot before the field. "Kitchen" names no game, so a bare
    // Twin stays unclear here.
    const std::pair<const char*, const char*> mistakes[] = {
        {R"({ "name": "Pot", "colour": "#ffffff" })", "Kitchen, Pot: has an unknown key colour"},
        {R"({ "name": "Pot", "order": 3 })", "Kitchen, Pot.order: nothing here is drawn"},
        {R"({ "name": "Pot", "copies": 2147483647 })", "Kitchen, copies: must be 1000 at most"},
        {R"({ "name": "Pot", "Particles": { "burst": 2147483647 } })",
         "Kitchen, Pot:Particles: lets more than 10000 fly at once"},
        {R"({ "name": "Pot", "hidden": "yes" })", "Kitchen, Pot.hidden: must be true or false"},
        {R"({ "name": "Pot", "sprite": "common/pott" })", "Kitchen, Pot.sprite: there is no picture common/pott"},
        {R"({ "name": "Pot", "children": [{ "template": "common/Pott" }] })",
         "Kitchen, Pot: there is no template common/Pott"},
        {R"({ "name": "Pot", "Boiler": {} })",
         "Kitchen, Pot: there is no class Boiler (it needs its SCENE line, and SCENE_TYPE in its source file)"},
        {R"({ "name": "Pot", "Twin": {} })",
         "Kitchen, Pot: several classes are called Twin; write here::Twin or there::Twin"},
        {R"({ "name": "Pot", "CircleCollider": { "size": 2 } })",
         "Kitchen, Pot:CircleCollider: has no field size; there are "},
        {R"({ "name": "Pot", "Slider": { "fill": "Pot" } })",
         "Kitchen, Pot:Slider.fill: means Pot, but there is no such object with Picture"},
        {R"({ "name": "Pot", "Button": { "onClick": ["Pot.Boil"] } })",
         "Kitchen, Pot:Button.onClick \"Pot.Boil\": nothing on Pot has an operation Boil"},
        {R"({ "name": "Pot", "Slider": {}, "Button": { "onClick": ["Pot.Set"] } })",
         "Kitchen, Pot:Button.onClick \"Pot.Set\": Set needs a constant"},
        {R"({ "name": "Pot", "Animation": { "Boil": "common/boill" } })",
         "Kitchen, Pot:Animation.Boil: there is no clip common/boill"},
        {R"~({ "name": "Pot", "Animation": { "Boil": null }, "Button": { "onClick": ["Pot.Play(Boill)"] } })~",
         "Kitchen, Pot:Button.onClick \"Pot.Play(Boill)\": there is no animation state Boill"},
    };
    // ReadObjects takes a list, hence the array around each object. The line after it is reached
    // only if nothing was thrown, and only the start of the message is compared, as some go on
    // with a list.
    for (const auto& [object, expected] : mistakes)
        try
        {
            ReadObjects(Json::array({Json::parse(object)}), "Kitchen");
            ADD_FAILURE() << object << " was read";
        }
        catch (const SceneError& failure)
        {
            EXPECT_TRUE(std::string(failure.what()).starts_with(expected)) << failure.what();
        }
}
