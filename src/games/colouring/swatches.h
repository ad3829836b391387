// What the child colours with: the strip of brushes, and beside it the colours, patterns or glitters for the chosen
// one.
#pragma once

#include "games/colouring/callbacks.h"
#include "stage/data-asset.h"
#include "stage/widgets.h"

namespace ColouringGame
{
class BrushPanelUI : public Component
{
public:
    void SelectBrush(BrushType type);
    void ForceActiveCrayonBrush(); // without a sound
    void Reset();                  // to the first tools

private:
    static constexpr float ERASER_TIME = 5; // seconds

    Ref<Toggle> crayonBrushToggle;
    BrushType lastSelectedBrush = BrushType::Crayon;
    bool isForcedOn = false;
    double rubbedAt = 0; // or just taken

    void OnColorSelected(Color) { ResetBrush(); }
    void ResetBrush(); // nobody chooses a colour to erase with

    void Created() override;
    void Frame() override;

    SCENE(BrushPanelUI, FIELDS(crayonBrushToggle), CALLS(SelectBrush))
};

class ColorSwatchProfileSO : public DataAsset
{
public:
    std::vector<Color> colorSet;
    std::vector<Sprite> patternSet, glitterSet;
    Template<Button> rainbowButton, colorButton, patternButton;

    DESCRIBED(ColorSwatchProfileSO, FIELDS(colorSet, patternSet, glitterSet, rainbowButton, colorButton, patternButton))
};

// One of its buttons is ticked.
class ButtonGroup : public Component
{
public:
    Button& AddButton(const Template<Button>& original, std::function<void()> onClick);
    void ResetToFirstButton() { OnButtonClicked(buttons.at(0)); }

private:
    void OnButtonClicked(Ref<Button> clicked);

    std::vector<Ref<Button>> buttons;

    SCENE(ButtonGroup)
};

class SwatchUIController : public Component
{
public:
    void ForceActiveRainbowButton(); // without a sound, with the first pattern and glitter

private:
    Ref<ColorSwatchProfileSO> swatchProfile;
    Ref<ButtonGroup> colorPanel, patternPanel, glitterPanel;

    void ActivateContent(BrushType type);
    void AddPatterns(ButtonGroup& panel, const std::vector<Sprite>& patterns);

    void Created() override;

    SCENE(SwatchUIController, FIELDS(swatchProfile, colorPanel, patternPanel, glitterPanel))
};
} // namespace ColouringGame
