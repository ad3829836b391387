// All that the child colours with: the tools around the page, and the drawer with pencils, glitter and tapes.
#pragma once

#include "stage/physics.h"
#include "stage/widgets.h"

namespace Yumvale::Pad
{
// What the child has in its hand.
struct Brush
{
    Color color;
    std::shared_ptr<const Texture> pattern; // of glitter or a tape, which it paints instead
    bool shouldFloodFill = false, erase = false;
    bool isMarker = false;   // at night, where the others glow
    int coloringRadius = 40; // texels of a page
};

// A pencil, a tube of glitter or a roll of tape.
class Paint : public Component
{
public:
    Sprite pattern; // a pencil has none: it paints in the colour that it is drawn in

    void TakeOut(bool taken); // of the drawer, further than the others

private:
    float way = 30;
    float place = 0;

    void Created() override { place = Get<Widget>()->Anchored().x; }

    SCENE(Paint, FIELDS(pattern, way))
};

// A section of the drawer and a way to use it, named like the tool that opens it.
enum class Section
{
    Colours,
    Glitter,
    Patterns,
    Fill,  // whole regions with the colours
    Marker // at night, with the same
};

class PaintBox : public Component
{
public:
    const Brush& InHand() const { return brush; }

    void SelectColorSection(Section section);
    void SelectColor(Ref<Paint> paint);
    void SelectEraser();
    void SelectMagic(); // takes another paint after every stroke
    void ChangePaintBrusSize(int radius);
    void StickerSelection(); // nothing is painted meanwhile
    void PutAside();         // magic and stickers, for a photo or the album
    void DisapearDrawer();
    void HearStroke(); // told by the paper in each frame in which the brush moves on it

private:
    Ref<Object> itemBtns;                     // the tools that open something
    Ref<Widget> drower;                       // with a panel for each section
    Ref<Object> stickertab;                   // lies beside it
    Ref<Object> eraser, magic;                // the tools
    std::vector<Ref<Collider>> coloringAreas; // they lie nearer to the finger than the stickers

    Brush brush;
    Section penId = Section::Colours;
    bool isMagic = false;
    Ref<Paint> lastPaint;
    Ref<Object> colortab, selectedIemHint, inHand;
    float drowerDefaultPos = 0;
    DelayedCall strokeRests;

    Ref<Object> PanelOf(Section section) const;
    void Open(Ref<Object> panel, const std::string& tool);
    void AppearDrower();
    void TakePaint(Ref<Paint> paint);
    void TakeInHand(Ref<Object> tool);
    void Use(Ref<Paint> paint);
    Ref<Paint> ChooseRandomPaint() const;

    void Created() override { drowerDefaultPos = drower->Anchored().x; }
    void Frame() override;

    SCENE(PaintBox, FIELDS(itemBtns, drower, stickertab, eraser, magic, coloringAreas),
          CALLS(SelectColorSection, SelectColor, SelectEraser, SelectMagic, ChangePaintBrusSize, StickerSelection,
                DisapearDrawer, PutAside))
};
} // namespace Yumvale::Pad
