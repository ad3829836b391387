/*
 * Turns taps on brushes, colours and patterns into UICallback events, and listens to some of those
 * events itself. A chosen brush goes out as OnBrushSelected, which SwatchUIController answers by
 * showing the matching panel. A chosen colour or the rainbow comes back to BrushPanelUI, which
 * then gives up the eraser. The panels are filled once, in Created, and a later reset relies on
 * the order in which their buttons were added.
 */
#include "games/colouring/swatches.h"

#include "services/sound-manager.h"
#include "stage/pointer.h"
#include "stage/scene.h"

using Pomerix::GameUtilities::SoundManager;

namespace ColouringGame
{
// ---- Brushes ----

void BrushPanelUI::Created()
{
    UICallback::OnColorSelected.Add(this, &BrushPanelUI::OnColorSelected);
    UICallback::OnRainbowColorRequested.Add(this, &BrushPanelUI::ResetBrush);
}

void BrushPanelUI::SelectBrush(BrushType type)
{
    if (!isForcedOn)
        SoundManager::instance->PlayButtonSound(0);
    lastSelectedBrush = type;
    // Taking a brush counts as rubbing. Otherwise an eraser taken after a long time without a
    // stroke would be put down in the next frame.
    rubbedAt = RealTime();
    UICallback::OnBrushSelected(type);
}

void BrushPanelUI::ForceActiveCrayonBrush()
{
    // The flag must be up while the toggle is set, since SelectBrush reads it to leave out the
    // button sound.
    isForcedOn = true;
    crayonBrushToggle->Set(true);
    isForcedOn = false;
}

void BrushPanelUI::Reset() { object.GetInParents<ScrollView>()->SetVerticalPlace(1); }

// Hands that rest put the eraser down: the hint hand soon shows the way to colour, and nobody gets on with an eraser.
// So do those that go on tapping instead of rubbing.
void BrushPanelUI::Frame()
{
    const Touch& finger = Pointer::First();
    if (finger.held && !finger.mayBeTap)
        rubbedAt = RealTime();
    // With ERASER_TIME at 5, the eraser goes after 5 seconds without a touch, or after 10 in which
    // no finger did more than tap. With another brush in hand ResetBrush does nothing, so it may
    // be called in every frame.
    if (Pointer::RestedFor() > ERASER_TIME || RealTime() - rubbedAt > 2 * ERASER_TIME)
        ResetBrush();
}

void BrushPanelUI::ResetBrush()
{
    if (lastSelectedBrush == BrushType::Eraser)
        ForceActiveCrayonBrush();
}

// ---- Colours and patterns ----

Button& ButtonGroup::AddButton(const Template<Button>& original, std::function<void()> onClick)
{
    Ref<Button> button = Create(original, object);
    buttons.push_back(button);
    button->Clicked.Add(this, std::function<void()>(
                                  [this, button, onClick = std::move(onClick)]
                                  {
                                      // The tick moves before the button's own action runs.
                                      OnButtonClicked(button);
                                      onClick();
                                  }));
    return *button;
}

void ButtonGroup::OnButtonClicked(Ref<Button> clicked)
{
    for (const Ref<Button>& button : buttons)
        button->object.Child("Tick")->Show(button == clicked);
}

void SwatchUIController::Created()
{
    // The rainbow has to be added first: ForceActiveRainbowButton ticks whatever stands at the
    // front of this panel.
    colorPanel->AddButton(swatchProfile->rainbowButton, [] { UICallback::OnRainbowColorRequested(); });
    for (Color color : swatchProfile->colorSet)
        colorPanel->AddButton(swatchProfile->colorButton, [color] { UICallback::OnColorSelected(color); })
            .Get<Picture>()
            ->color = color;
    AddPatterns(*patternPanel, swatchProfile->patternSet);
    AddPatterns(*glitterPanel, swatchProfile->glitterSet);
    UICallback::OnBrushSelected.Add(this, &SwatchUIController::ActivateContent);
    ActivateContent(BrushType::Crayon);
}

void SwatchUIController::AddPatterns(ButtonGroup& panel, const std::vector<Sprite>& patterns)
{
    for (const Sprite& pattern : patterns)
        panel.AddButton(swatchProfile->patternButton, [pattern] { UICallback::OnPatternSelected(pattern); })
            .object.Child("Pattern")
            ->Get<Picture>()
            ->sprite = pattern;
}

void SwatchUIController::ActivateContent(BrushType type)
{
    // Any brush but these two gets the colours, the eraser too, so a tap on a colour can lead from
    // erasing back to the crayon.
    Ref<ButtonGroup> shown = type == BrushType::Pattern   ? patternPanel
                             : type == BrushType::Glitter ? glitterPanel
                                                          : colorPanel;
    for (const Ref<ButtonGroup>& panel : {colorPanel, patternPanel, glitterPanel})
        panel->object.Show(panel == shown);
    Get<ScrollView>()->SetContent(shown->Get<Widget>());
}

void SwatchUIController::ForceActiveRainbowButton()
{
    // ResetToFirstButton only moves the tick and doesn't run the button's action, so the rainbow
    // is requested here by hand. It takes buttons.at(0), which throws on an empty group: each of
    // the three panels needs at least one button.
    UICallback::OnRainbowColorRequested();
    colorPanel->ResetToFirstButton();
    patternPanel->ResetToFirstButton();
    glitterPanel->ResetToFirstButton();
    Get<ScrollView>()->SetVerticalPlace(1);
}

SCENE_TYPE(BrushPanelUI)
SCENE_TYPE(ColorSwatchProfileSO)
SCENE_TYPE(ButtonGroup)
SCENE_TYPE(SwatchUIController)
} // namespace ColouringGame
