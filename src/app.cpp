/*
 * Clears out unfinished files before the first load, then loads one scene or chains two.
 */
#include "app.h"

#include "stage/device.h"
#include "stage/scene.h"

void StartApp(const std::string& firstScene, std::function<void(bool)> then)
{
    Device::DeleteUnfinishedFiles();
    std::string startScene = Device::Setting("startScene");
    // The first scene follows whatever result the start scene's load reports.
    if (startScene.empty())
        LoadScene(firstScene, LoadMode::Single, std::move(then));
    else
        LoadScene(startScene, LoadMode::Single,
                  [firstScene, then = std::move(then)](bool) { LoadScene(firstScene, LoadMode::Single, then); });
}
