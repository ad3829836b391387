// A scene with one of each, and notes of what it answers.
#pragma once

#include "child.h"
#include "stage/animation.h"
#include "stage/json.h"
#include "stage/objects/scene-file.h"
#include "stage/scene.h"
#include "stage/widgets.h"

#include <gtest/gtest.h>

class Notebook : public Component
{
public:
    std::string text;
    void Write(std::string more) { text += more; }
    LOCAL_SCENE(Notebook, CALLS(Write))
};

class ToolkitScene : public testing::Test
{
protected:
    // What has been written since the last look.
    std::string Notes() { return std::exchange(child.Finds<Notebook>("Notes")->text, ""); }

    // Calls an operation as the scene would: Run("Timer.StartTimer").
    void Run(const std::string& response)
    {
        std::string name = response.substr(0, response.find_first_of(".:"));
        Responses responses;
        ReadFor(FindObject(name).Get(), response,
                [&](const FieldReader& reader) { ReadField(responses, Json(response), reader); });
        responses();
    }

    Child child{"Toolkit", {.services = false}};
};
