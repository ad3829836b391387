/*
 * Keeps the loaded scenes and runs the stage one frame at a time: registered steps and component
 * callbacks in a fixed order, then destroying, drawing, loading and unloading. Loads, unloads and
 * timed destroying are queued when asked for, and RunFrame works them off at fixed points near its
 * end. ScheduleFrames fills the lists that FrameCalls walks, while objects and components that
 * have ended stay in memory until Object::DropEnded. All of them share the unlocked variables at
 * the top, so the order within RunFrame is what keeps pointers valid.
 */
#include "stage/scene.h"

#include "stage/objects/scene-file.h"
#include "stage/objects/scene-tree.h"
#include "stage/time/frame.h"
#include "stage/touch/input.h"

#include <map>

namespace
{
struct Loading
{
    std::string name;
    LoadMode mode;
    std::function<void(bool)> then;
};

struct Doomed
{
    // Empties when the object is gone before its time, so an entry here doesn't keep anything
    // alive.
    Ref<Object> object;
    double due;
};

// Components by the callbacks that they answer, in the order in which they became active.
struct Schedule
{
    std::vector<Component*> firstFrames, frames, lateFrames, physicsSteps;
};

// In the order of loading. Each scene is allocated on its own, so active stays valid when the list
// grows.
std::vector<std::unique_ptr<Scene>> scenes;
// Not in the list of scenes: Loaded and LoadedScenes don't find it, and a single load leaves it
// alone.
Scene kept("", true); // what stays over scene changes
Scene* active = nullptr;

std::vector<Loading> loads;
std::vector<std::pair<std::string, std::function<void()>>> unloads;
std::vector<Doomed> doomed;
std::vector<Object*> endedObjects;
std::vector<Component*> endedComponents;
Schedule schedule;

double gameTime = 0, realTime = 0;
float gameFrame = 0, realFrame = 0, timeScale = 1;
float frameBefore = 0; // as long as it really was
int frameNumber = 0;

// Static inside the function because FrameStep objects of other files register before main, in an
// order that isn't fixed between files; a plain global might not be constructed yet. Steps of the
// same phase run in the order in which they registered.
std::multimap<Phase, void (*)()>& Steps()
{
    static std::multimap<Phase, void (*)()> steps;
    return steps;
}

std::vector<void (*)()>& SceneChangeSteps()
{
    static std::vector<void (*)()> steps;
    return steps;
}

void RunSteps(Phase phase)
{
    auto [first, last] = Steps().equal_range(phase);
    for (auto step = first; step != last; ++step)
        Guarded(nullptr, "a step of the frame", step->second);
}

// Of two loaded scenes with the same name, the one loaded earlier is found.
Scene* Loaded(const std::string& name)
{
    for (auto& scene : scenes)
        if (scene->name == name)
            return scene.get();
    return nullptr;
}
} // namespace

FrameStep::FrameStep(Phase phase, void (*run)()) { Steps().emplace(phase, run); }

SceneChangeStep::SceneChangeStep(void (*run)()) { SceneChangeSteps().push_back(run); }

void LogFailure(const Thing* where, const char* callback, const std::exception& failure)
{
    // Stays empty when there is no place to tell: the cast of a null pointer gives null.
    std::string place;
    if (auto* component = dynamic_cast<const Component*>(where))
        place = component->object.Name() + ":" + component->Type().name + ", ";
    else if (auto* object = dynamic_cast<const Object*>(where))
        place = object->Name() + ", ";
    LogError(place + callback + ": " + failure.what());
}

// ---- Callbacks of each frame ----

void ScheduleFrames(Component& component)
{
    if (component.scheduled)
        return;
    unsigned answers = component.Type().callbacks;
    // Frame and LateFrame components are listed here too, because Each passes over those that
    // haven't had their first frame.
    bool hasFirstFrame =
        answers & (callbacks::FirstFrame | callbacks::Frame | callbacks::LateFrame | callbacks::Fingers);
    component.scheduled = hasFirstFrame || answers & callbacks::PhysicsStep;
    if (hasFirstFrame)
        schedule.firstFrames.push_back(&component);
    if (answers & callbacks::Frame)
        schedule.frames.push_back(&component);
    if (answers & callbacks::LateFrame)
        schedule.lateFrames.push_back(&component);
    if (answers & callbacks::PhysicsStep)
        schedule.physicsSteps.push_back(&component);
}

void UnscheduleFrames(Component& component)
{
    if (!component.scheduled)
        return;
    // Entries are blanked, not erased: this may happen in the middle of a walk by index, and
    // erasing would shift the rest and skip one.
    for (auto* list : {&schedule.firstFrames, &schedule.frames, &schedule.lateFrames, &schedule.physicsSteps})
        std::replace(list->begin(), list->end(), &component, static_cast<Component*>(nullptr));
}

// Each phase of a frame calls the components one by one; lists may grow meanwhile.
class FrameCalls
{
public:
    static void FirstFrames()
    {
        std::vector<Component*> waiting;
        // The size is asked anew each time, so a component scheduled by another's first frame
        // still gets its own in this pass. Those that aren't active wait for a later pass.
        for (size_t i = 0; i < schedule.firstFrames.size(); ++i)
        {
            Component* component = schedule.firstFrames[i];
            if (!component || component->Ended())
                continue;
            if (!component->IsActive())
            {
                waiting.push_back(component);
                continue;
            }
            // Set before the call, so that the component counts as begun even when its first frame
            // fails.
            component->hadFirstFrame = true;
            Guarded(component, "first frame", [&] { component->FirstFrame(); });
        }
        schedule.firstFrames = waiting;
    }
    static void Frames()
    {
        Each(schedule.frames, "frame", [](Component& component) { component.Frame(); });
    }
    static void LateFrames()
    {
        Each(schedule.lateFrames, "late frame", [](Component& component) { component.LateFrame(); });
    }
    static void PhysicsSteps()
    {
        // Physics runs before first frames in RunFrame, so these steps don't wait for them.
        Each(
            schedule.physicsSteps, "physics step", [](Component& component) { component.PhysicsStep(); }, false);
    }

private:
    template <class Call>
    static void Each(std::vector<Component*>& list, const char* name, Call call, bool begun = true)
    {
        // The count is taken once: components added during the walk wait for the next one. Going
        // by index stays valid when the list is reallocated; the blanked entries go after the
        // walk.
        for (size_t i = 0, count = list.size(); i < count; ++i)
            if (Component* component = list[i];
                component && component->IsActive() && (component->hadFirstFrame || !begun))
                Guarded(component, name, [&] { call(*component); });
        std::erase(list, nullptr);
    }
};

void RunPhysicsStepCallbacks() { FrameCalls::PhysicsSteps(); }

// ---- Time ----

float FrameTime() { return gameFrame; }
float RealFrameTime() { return realFrame; }
double GameTime() { return gameTime; }
double RealTime() { return realTime; }
int FrameNumber() { return frameNumber; }
float TimeScale() { return timeScale; }

// At 0 the game time stands still while the real time goes on.
void SetTimeScale(float scale) { timeScale = std::max(scale, 0.f); }

// ---- Destroying ----

void DestroyLater(Object& object, float afterSeconds)
{
    // Counted in game time, so a time scale of 0 holds it up. Asked at 10 with 2 seconds, it is
    // due at 12. Without a delay the tree ends at once, but its memory stays until DropEnded.
    if (afterSeconds > 0)
    {
        doomed.push_back({object, gameTime + afterSeconds});
        return;
    }
    if (object.EndTree())
        endedObjects.push_back(&object);
}

void DropAtEndOfFrame(Component& component) { endedComponents.push_back(&component); }

namespace
{
void DestroyDue()
{
    // Moved out first, since callbacks of destroyed objects may call DestroyLater and change the
    // list.
    std::vector<Doomed> due;
    std::erase_if(doomed,
                  [&](Doomed& one)
                  {
                      if (one.object && one.due > gameTime)
                          return false;
                      due.push_back(std::move(one));
                      return true;
                  });
    for (Doomed& one : due)
        Destroy(one.object);
}
} // namespace

void Object::DropEnded()
{
    LetGoOfEndedRoutines();
    // Components go before objects, because each is found through the object that owns it. The
    // list is emptied beforehand, so that whatever ends meanwhile lands in a fresh one.
    for (Component* component : std::exchange(endedComponents, {}))
        std::erase_if(component->object.components, [&](auto& one) { return one.get() == component; });
    auto ended = std::exchange(endedObjects, {});
    // Sorted out before the first object is freed; afterwards a parent pointer might lead nowhere.
    std::erase_if(ended, [](Object* object) { return object->parent && object->parent->Ended(); }); // go with it
    for (Object* object : ended)
        object->TakeOut();
}

// ---- Scenes ----

Scene::~Scene() { End(); }

void Scene::Begin(std::vector<std::unique_ptr<Object>> objects)
{
    running = true;
    // All roots are put into the scene before the first wakes, so callbacks can find the later
    // ones. Refs, because waking one may destroy another.
    std::vector<Ref<Object>> inOrder;
    for (auto& object : objects)
    {
        inOrder.push_back(object.get());
        Object& root = *object;
        root.PutInto(std::move(object), nullptr, this);
    }
    for (const Ref<Object>& object : inOrder)
        if (object)
            object->Wake();
}

void Scene::End()
{
    running = false;
    // Asked anew each time, since callbacks may make roots and put one below another.
    auto first = [this](auto isLeft) -> Object*
    {
        auto found = std::find_if(roots.begin(), roots.end(), [&](const auto& root) { return isLeft(*root); });
        return found == roots.end() ? nullptr : found->get();
    };
    // All are disabled before the first is gone, so that they can still say goodbye to each other.
    while (Object* seen = first([](const Object& root) { return root.IsVisible(); }))
        seen->SetVisible(false);
    while (Object* alive = first([](const Object& root) { return !root.Ended(); }))
        alive->EndTree();
    // Has to come before the roots are cleared: the lists of ended objects and components may
    // still point into this scene.
    Object::DropEnded();
    roots.clear();
}

// Without an active scene, new objects go where they outlast scene changes.
Scene& SceneForNewObjects() { return active ? *active : kept; }

// Those of the active scene first, then the other scenes in the order of loading, then the kept
// ones.
std::vector<Ref<Object>> RootObjects()
{
    std::vector<Ref<Object>> all;
    auto add = [&](const Scene& scene)
    {
        for (const auto& root : scene.roots)
            if (!root->Ended())
                all.push_back(root.get());
    };
    if (active)
        add(*active);
    for (const auto& scene : scenes)
        if (scene.get() != active)
            add(*scene);
    add(kept);
    return all;
}

void LoadScene(const std::string& name, LoadMode mode, std::function<void(bool)> then)
{
    ReadAhead(name);
    loads.push_back({name, mode, std::move(then)});
}

// Already false when then is called, unless another load has been asked for, because RunFrame
// empties the list before it loads.
bool IsLoading() { return !loads.empty(); }

void UnloadScene(const std::string& name, std::function<void()> then) { unloads.emplace_back(name, std::move(then)); }

std::string ActiveScene() { return active ? active->name : std::string(); }

void SetActiveScene(const std::string& name)
{
    if (Scene* scene = Loaded(name))
        active = scene;
    else
        LogError("No scene named " + name + " is loaded");
}

std::vector<std::string> LoadedScenes()
{
    std::vector<std::string> names;
    for (const auto& scene : scenes)
        names.push_back(scene->name);
    return names;
}

void KeepOverScenes(Object& object)
{
    // The whole tree moves with its root, even if only a part deep below was named.
    Object& root = object.Root();
    if (&root.InScene() != &kept)
        root.PutInto(root.TakeOut(), nullptr, &kept);
}

namespace
{
void EndScenes()
{
    for (auto& scene : scenes)
        scene->End(); // all before the first is gone: what ends may look around
    active = nullptr;
    scenes.clear();
}

void Load(const Loading& loading)
{
    std::vector<std::unique_ptr<Object>> objects;
    try
    {
        // Read before anything is ended, so a scene that can't be read leaves the present ones
        // playing.
        objects = ReadScene(loading.name);
    }
    catch (const std::exception& failure)
    {
        LogError("The scene " + loading.name + " can't be loaded: " + failure.what());
        if (loading.then)
            Guarded(nullptr, "after a failed load", [&] { loading.then(false); });
        return;
    }
    if (loading.mode == LoadMode::Single)
    {
        EndScenes();
        // Reset between the old scenes and the new one, so that what the new objects set while
        // waking isn't overwritten.
        timeScale = 1;
        for (auto* step : SceneChangeSteps())
            Guarded(nullptr, "a scene change", step);
    }
    Scene& scene = *scenes.emplace_back(std::make_unique<Scene>(loading.name));
    // Before Begin, so objects made while the scene wakes find an active scene. An added scene
    // doesn't take over from one that is active already.
    if (!active)
        active = &scene;
    scene.Begin(std::move(objects));
    if (loading.then)
        Guarded(nullptr, "after a load", [&] { loading.then(true); });
}

void Unload(const std::string& name, const std::function<void()>& then)
{
    if (Scene* scene = Loaded(name))
    {
        scene->End(); // while it can still be looked for
        if (active == scene)
            active = nullptr;
        std::erase_if(scenes, [&](auto& one) { return one.get() == scene; });
        // The scene loaded last of those that remain takes over.
        if (!active && !scenes.empty())
            active = scenes.back().get();
    }
    // Called even if no scene of that name was loaded.
    if (then)
        Guarded(nullptr, "after an unload", then);
}
} // namespace

void RunFrame(float seconds, bool draw)
{
    // What was touched while the game stood still is no longer what the child saw. On a device on which every frame is
    // long, it is.
    constexpr float tooLong = 0.25f;
    // Compared with the frame before as well: after one of 0.016, a frame of 0.3 forgets the
    // presses; after another of 0.3 the limit is 0.6 and they stay.
    if (seconds > std::max(tooLong, 2 * std::exchange(frameBefore, seconds)))
        Input::ForgetPresses();
    ++frameNumber;
    // A pause of 3 seconds advances both clocks by 0.1 at most (at normal speed), which also
    // bounds the physics steps that have to catch up.
    realFrame = std::min(seconds, 0.1f);
    gameFrame = realFrame * timeScale;
    realTime += realFrame;
    gameTime += gameFrame;

    RunSteps(Phase::Input);
    RunSteps(Phase::Physics);
    RunSteps(Phase::Start);
    FrameCalls::FirstFrames();
    RunSteps(Phase::Widgets);
    RunSteps(Phase::Pointer);
    // Once more, for components that the widget and pointer steps have brought in; otherwise
    // Frames would pass over them.
    FrameCalls::FirstFrames();
    FrameCalls::Frames();
    RunSteps(Phase::Frames);
    RunSteps(Phase::Timers);
    RunSteps(Phase::Tweens);
    RunSteps(Phase::Animation);
    RunSteps(Phase::Late);
    FrameCalls::LateFrames();
    RunSteps(Phase::EndOfFrame);
    DestroyDue();
    Object::DropEnded();
    if (draw) // before a new scene comes: that isn't to be seen until its first frame has prepared it
        RunSteps(Phase::Drawing);
    // Taken out of the list first: a load asked for by a callback in here waits for the next
    // frame.
    for (const Loading& loading : std::exchange(loads, {}))
        Load(loading);
    for (const auto& [name, then] : std::exchange(unloads, {}))
        Unload(name, then);
}

void EndStage()
{
    // Dropped without calling their then.
    loads.clear();
    unloads.clear();
    EndScenes();
    kept.End();
    // End has switched it off, but this scene is used again if the stage goes on.
    kept.running = true;
    ForgetRoutines();
    ForgetOriginals();
}
