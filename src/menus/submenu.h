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

    void FirstFrame() override;

    SCENE(Submenu, FIELDS(bgMusic, games), CALLS(SceneLoad, MoreAppsClick))
};

// One game to choose. It is not offered before its scene exists.
class GameButton : public Component
{
    std::string scene;

    void Created() override;
    void FirstFrame() override;

    SCENE(GameButton, FIELDS(scene))
};
} // namespace Yumvale
