// The game chooser.
#pragma once

#include "stage/component.h"

class ScrollView;

namespace Yumvale
{
class Submenu : public Component
{
public:
    static inline bool showAdValue = false; // the first visit goes without an advertisement

    void SceneLoad(const std::string& sceneName);
    void MoreAppsClick();

private:
    Sound bgMusic;
    Ref<ScrollView> games;
    Ref<Object> row; // of the buttons
    Template<> gameButton;

    void Created() override;
    void FirstFrame() override;

    SCENE(Submenu, FIELDS(bgMusic, games, row, gameButton), CALLS(SceneLoad, MoreAppsClick))
};
} // namespace Yumvale
