// Free ground with nothing on it but what a test needs, and fingers of its own.
#pragma once

#include "child.h"
#include "games/park/character.h"
#include "stage/objects/scene-file.h"
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "stage/touch/input.h"

#include <gtest/gtest.h>

using namespace Yumvale::Park;

class Park : public testing::Test
{
protected:
    Entity& Put(const std::string& kind, Vec2 place)
    {
        Entity& item = *Copy(OriginalNamed("park/" + kind), Vec3(place, 0)).Get<Entity>();
        item.object.SetName(kind + std::to_string(++count));
        return item;
    }
    // A finger of its own, so that several can be down at once.
    void Presses(int finger, Vec2 place)
    {
        Input::Down(finger, OnScreen(place));
        child.Waits(0.02f);
    }
    void Carries(int finger, Vec2 from, Vec2 to, float seconds = 0.3f)
    {
        for (int step = 1; step <= 10; ++step)
        {
            Input::Move(finger, OnScreen(glm::mix(from, to, float(step) / 10)));
            child.Waits(seconds / 10);
        }
    }
    void Lifts(int finger, float waits = 0.6f)
    {
        Input::Up(finger);
        child.Waits(waits);
    }
    void Moves(Entity& item, Vec2 to)
    {
        Vec2 from(item.object.Position());
        Presses(5, from);
        Carries(5, from, to);
        child.Waits(0.4f); // holds still there
        Lifts(5);
    }
    static Vec2 OnScreen(Vec2 world) { return Camera::Main()->ToScreen(Vec3(world, 0)); }

    Child child{"ParkTrial"};
    int count = 0;
};
