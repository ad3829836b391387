// The round's end, when the cake is eaten: coins, a thought of another treat, and a button for who wants to bake again
// at once.
#pragma once

#include "stage/component.h"

namespace Yumvale::Baking
{
class CakeReward : public Component
{
public:
    Routine AfterCompletCakeEating();
    void HideThought() { thoughtAppearPos->Hide(); } // of whoever leaves

private:
    Ref<Object> replayButton, coinCanvas;
    std::vector<Template<Object>> allSceneThoughtbubble;
    Ref<Object> thoughtAppearPos;

    void NextSceneThought();

    SCENE(CakeReward, FIELDS(replayButton, coinCanvas, allSceneThoughtbubble, thoughtAppearPos))
};
} // namespace Yumvale::Baking
