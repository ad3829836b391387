// How the app begins.
#pragma once

#include <functional>
#include <string>

// Loads the scene that holds the services of the whole run ("startScene" in the settings, if any), then this one.
void StartApp(const std::string& firstScene, std::function<void(bool loaded)> then = {});
