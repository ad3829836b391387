// Scenes and time.
#pragma once

#include "stage/component.h"

// The seconds that this frame took, in game time; the clocks since the start.
float FrameTime();
float RealFrameTime();
double GameTime();
double RealTime();
int FrameNumber();
float TimeScale();
void SetTimeScale(float scale); // 0 stops game time, physics and clips; frames and touches go on

enum class LoadMode
{
    Single,
    Additive
};

// Takes place at the end of the frame; `then` hears whether it worked, when the old scene's objects are gone. An
// unknown scene leaves the old one running.
void LoadScene(const std::string& name, LoadMode mode = LoadMode::Single, std::function<void(bool)> then = {});
bool IsLoading();
// Its pictures, while something else is still to be seen. Without a window nothing is read.
void ReadAhead(const std::string& scene);
bool IsReadingAhead(); // worth waiting for, but not for long
void UnloadScene(const std::string& name, std::function<void()> then = {});
std::string ActiveScene();
void SetActiveScene(const std::string& name);
std::vector<std::string> LoadedScenes();
bool SceneExists(const std::string& name);
void KeepOverScenes(Object& object); // with its whole tree
