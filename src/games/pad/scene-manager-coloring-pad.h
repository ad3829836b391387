#pragma once

#include "games/pad/coloring-activity-controller-normal.h"
#include "games/pad/download-data-from-server.h"

namespace Yumvale::Pad
{
// The pages to choose from: those of the app, then those that came from the server, also while the child looks on.
class SceneManagerColoringPad : public Component
{
    std::vector<LinePicture> allSprite;
    Template<Button> level; // its child Picture shows the page
    Ref<Row> levelParent;
    Ref<DownloadDataFromServer> downloads;
    Ref<ColoringActivityControllerNormal> pad;

    void LoadLevel();
    Routine LoadDownloadedLevel();
    void LoadImage(int number);
    Object& AddPage(const std::string& number, Sprite shown, std::function<LinePicture()> load);

    void FirstFrame() override;

    SCENE(SceneManagerColoringPad, FIELDS(allSprite, level, levelParent, downloads, pad))
};
} // namespace Yumvale::Pad
