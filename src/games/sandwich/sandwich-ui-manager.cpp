#include "games/sandwich/sandwich-ui-manager.h"

#include "stage/scene.h"

namespace Yumvale::Sandwich
{
void SandwichUIManager::FirstFrame()
{
    spriteMask->SetScale(Vec3(defScal, 0));
    Prepare(lButton, ENUM::Button::Back, lbDefScal);
    Prepare(rButton, ENUM::Button::Next, rbDefScal);
    Prepare(hintBtn, ENUM::Button::Hint, hbDefScal);
    Prepare(breadBtn, ENUM::Button::Hint1, bbDefScal);
}

void SandwichUIManager::Prepare(Ref<Button> button, ENUM::Button name, Vec2& scale)
{
    scale = button->object.Scale();
    button->object.Hide();
    button->Clicked.Add(this, [this, button, name, scale] { Press(button, name, scale); });
}

void SandwichUIManager::Press(Ref<Button> button, ENUM::Button name, Vec2 scale)
{
    StopPulse(button->object, scale);
    if (name != ENUM::Button::Hint)
        button->object.Hide();
    PlayCommonSound(Clip::Tap);
    ButtonPress(name);
}

Vec3 SandwichUIManager::Activate(Ref<Button> button, Vec2 scale, bool isActive)
{
    Object& place = button->object;
    StopPulse(place, scale);
    place.Show(isActive);
    if (isActive)
        place.ScaleTo(Vec3(1.2f * scale, 0), 0.5f).Loop(forever, LoopType::BackAndForth);
    return place.Position();
}

void SandwichUIManager::StopPulse(Object& button, Vec2 scale)
{
    button.StopTweens();
    button.SetScale(Vec3(scale, 1));
}

void SandwichUIManager::CutScene(std::function<void()> OnActivity)
{
    transition->Show();
    spriteMask->ScaleTo(Vec3(0), 1)
        .Then(
            [this, OnActivity]
            {
                if (OnActivity)
                    OnActivity();
                spriteMask->ScaleTo(Vec3(defScal, 0), 1);
            });
}

void SandwichUIManager::GameOver()
{
    After(0.5f, [this] { SceneLoad(); });
}

void SandwichUIManager::SceneLoad() { LoadScene(ActiveScene()); }

SCENE_TYPE(SandwichUIManager)
} // namespace Yumvale::Sandwich
