// The loaded scenes from inside. Part of the stage; games use scene.h.
#pragma once

#include "stage/component.h"

class Scene
{
public:
    explicit Scene(std::string name, bool running = false) : name(std::move(name)), running(running) {}
    ~Scene();

    void Begin(std::vector<std::unique_ptr<Object>> objects); // created and enabled in the order of the file
    void End();

    std::string name;
    std::vector<std::unique_ptr<Object>> roots;
    bool running;
};

Scene& SceneForNewObjects();

// Components that answer callbacks of each frame.
void ScheduleFrames(Component& component);
void UnscheduleFrames(Component& component);
void RunPhysicsStepCallbacks();

void DestroyLater(Object& object, float afterSeconds);
void DropAtEndOfFrame(Component& component);
