// The game chooser: a village with a house for each game.
#pragma once

#include "stage/widgets.h"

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
    std::vector<Ref<Row>> rows; // of houses: the next game's stands in the next row
    float behind = 290;         // what the village has room for after its last house
    Ref<Object> pullHand;

    static inline std::optional<float> lastPlace; // where the child was, from 0 to 1
    Tween glide;

    void Created() override;
    void FirstFrame() override;
    void Frame() override;
    void FitVillage();

    SCENE(Submenu, FIELDS(bgMusic, games, rows, behind, pullHand), CALLS(SceneLoad, MoreAppsClick))
};

// Parts that never move apart become one picture. Drawn part by part, the houses would be half of an old tablet's work.
class DrawnOnce : public Component
{
    std::vector<Ref<Object>> parts;

    void Frame() override;

    SCENE(DrawnOnce, FIELDS(parts))
};

// What is far away: it goes along with a view's content by a part of the way only.
class Distance : public Component
{
    Ref<ScrollView> view;
    float part = 0.5f, start = 0;

    void FirstFrame() override;
    void LateFrame() override;

    SCENE(Distance, FIELDS(view, part))
};
} // namespace Yumvale
