/*
 * Sets a small sum and runs a stored action once it is solved. AddOnParentAccessListener opens the
 * panel and keeps the action; taps collect digits until there are as many as the sum has, then
 * LetIn or Refuse follows. GrownUpsOnly asks through the shared instance, which must exist by
 * then.
 */
#include "menus/grown-up-popup.h"

#include "services/sound-manager.h"
#include "stage/drawing.h"

using Pomerix::GameUtilities::SoundManager;

namespace Menus
{
void GrownUpPopup::Created()
{
    if (instance)
        Destroy(object);
    else
        instance = this;
}

void GrownUpPopup::AddOnParentAccessListener(std::function<void()> newAction)
{
    keyPanel->Show();
    inputText->object.CompleteTweens(false);
    // Also lifts stopClick, in case the panel is reopened during the shake of a wrong answer.
    ClearInput();
    viewEquation->text = GenerateSumEquation();
    onParentAccess = std::move(newAction);
}

std::string GrownUpPopup::GenerateSumEquation()
{
    int a = RandomInt(1, 10), b = RandomInt(1, 10);
    sumOfEquation = a + b;
    return std::to_string(a) + " + " + std::to_string(b) + " = ?";
}

void GrownUpPopup::OnNumberButtonClick(int index)
{
    if (stopClick)
        return;
    SoundManager::instance->PlayButtonSound(0);
    inputText->text += std::to_string(index);
    tempSum = tempSum * 10 + index;
    // For 4 + 8 the tap on 1 returns here; the tap on 2 makes tempSum 1 * 10 + 2 = 12 and goes on
    // to the check.
    if (++count < (sumOfEquation < 10 ? 1 : 2))
        return;
    if (tempSum == sumOfEquation && inputText->text == std::to_string(sumOfEquation))
        LetIn();
    else
        Refuse();
}

void GrownUpPopup::LetIn()
{
    CloseButtonClick();
    count = 0;
    // Runs a copy, because a new request replaces onParentAccess while the action is still
    // running.
    if (auto action = onParentAccess) // which may ask for the next one
        action();
}

void GrownUpPopup::Refuse()
{
    stopClick = true;
    SoundManager::instance->PlaySfxSound(wrongSound);
    inputField->color = wrongColor;
    inputField->TintTo({1, 1, 1, 1}, 0.8f);
    inputText->object.PunchPosition({shake, 0, 0}, 0.2f, 10).Then([this] { ClearInput(); });
}

void GrownUpPopup::ClearInput()
{
    inputText->text.clear();
    count = tempSum = 0;
    stopClick = false;
}

void GrownUpPopup::CloseButtonClick()
{
    SoundManager::instance->PlayButtonSound(0);
    keyPanel->Hide();
}

void GrownUpsOnly::Ask()
{
    // The Ref lets the answer come after this component is gone; then nothing happens.
    GrownUpPopup::instance->AddOnParentAccessListener(
        [self = Ref(*this)]
        {
            if (self)
                self->then();
        });
}

SCENE_TYPE(GrownUpPopup)
SCENE_TYPE(GrownUpsOnly)
} // namespace Menus
