// The four buttons of the sandwich game, and the wipe between its stations.
#pragma once

#include "games/sandwich/sandwich-assets.h"
#include "stage/widgets.h"

namespace Yumvale::Sandwich
{
class SandwichUIManager : public Component
{
public:
    Event<ENUM::Button> ButtonPress;

    // Show or hide a button; they answer where it is.
    Vec3 LeftButtonActivation(bool isActive) { return Activate(lButton, lbDefScal, isActive); }
    Vec3 RightButtonActivation(bool isActive) { return Activate(rButton, rbDefScal, isActive); }
    Vec3 HintButtonActivation(bool isActive) { return Activate(hintBtn, hbDefScal, isActive); }
    Vec3 BreadButtonActivation(bool isActive) { return Activate(breadBtn, bbDefScal, isActive); }
    void HintButtonIteraction(bool isEnabled) { hintBtn->SetAnswers(isEnabled); }

    void CutScene(std::function<void()> OnActivity = {}); // runs while nothing is to be seen
    void GameOver();

private:
    Ref<Button> lButton, rButton, hintBtn, breadBtn; // back, next, hint, bread
    Ref<Object> transition, spriteMask;              // what covers the screen, and the hole in it
    Vec2 lbDefScal{1}, rbDefScal{1}, hbDefScal{1}, bbDefScal{1};
    Vec2 defScal{10};

    void FirstFrame() override;
    void Prepare(Ref<Button> button, ENUM::Button name, Vec2& scale);
    void Press(Ref<Button> button, ENUM::Button name, Vec2 scale);
    Vec3 Activate(Ref<Button> button, Vec2 scale, bool isActive);
    void StopPulse(Object& button, Vec2 scale);
    void SceneLoad();

    SCENE(SandwichUIManager, FIELDS(lButton, rButton, hintBtn, breadBtn, transition, spriteMask))
};
} // namespace Yumvale::Sandwich
