#include "stage/objects/scene-file.h"

#include <gtest/gtest.h>

namespace here
{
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

// Whoever writes a scene reads these, so they tell the place and what to do.
TEST(SceneData, MistakesAreTold)
{
    const std::pair<const char*, const char*> mistakes[] = {
        {R"({ "name": "Pot", "colour": "#ffffff" })", "Kitchen, Pot: has an unknown key colour"},
        {R"({ "name": "Pot", "order": 3 })", "Kitchen, Pot.order: nothing here is drawn"},
        {R"({ "name": "Pot", "hidden": "yes" })", "Kitchen, Pot.hidden: must be true or false"},
        {R"({ "name": "Pot", "sprite": "common/pott" })", "Kitchen, Pot.sprite: there is no picture common/pott"},
        {R"({ "name": "Pot", "children": [{ "template": "common/Pott" }] })",
         "Kitchen, Pot: there is no template common/Pott"},
        {R"({ "name": "Pot", "Boiler": {} })",
         "Kitchen, Pot: there is no component Boiler (a class needs its SCENE line, and SCENE_TYPE in its source file)"},
        {R"({ "name": "Pot", "Twin": {} })",
         "Kitchen, Pot: several components are called Twin; write here::Twin or there::Twin"},
        {R"({ "name": "Pot", "CircleCollider": { "size": 2 } })",
         "Kitchen, Pot:CircleCollider: has no field size; there are "},
        {R"({ "name": "Pot", "Slider": { "fill": "Pot" } })",
         "Kitchen, Pot:Slider.fill: means Pot, but there is no such object with Picture"},
        {R"({ "name": "Pot", "Button": { "onClick": ["Pot.Boil"] } })",
         "Kitchen, Pot:Button.onClick \"Pot.Boil\": nothing on Pot has an operation Boil"},
        {R"({ "name": "Pot", "Animation": { "Boil": "common/boill" } })",
         "Kitchen, Pot:Animation.Boil: there is no clip common/boill"},
        {R"~({ "name": "Pot", "Animation": { "Boil": null }, "Button": { "onClick": ["Pot.Play(Boill)"] } })~",
         "Kitchen, Pot:Button.onClick \"Pot.Play(Boill)\": there is no animation state Boill"},
    };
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
