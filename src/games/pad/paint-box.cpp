/*
 * Keeps the brush, the drawer and the marks on the tools in step. Choosing a section opens its
 * panel and takes its first paint: TakePaint brings the drawer out, TakeInHand swaps the tool, and
 * Use fills the brush. The papers read the brush through InHand and report their strokes to
 * HearStroke. TakeInHand ends erasing and magic, so whoever wants either must switch it on
 * afterwards.
 */
#include "games/pad/paint-box.h"

#include "games/pad/audio-library.h"
#include "stage/pointer.h"
#include "toolkit/looks/by-screen.h"
#include "toolkit/sounds/game-sounds.h"

namespace Yumvale::Pad
{
namespace
{
void MoveMark(Ref<Object>& marked, Ref<Object> to)
{
    // Hiding comes first, so a tool that is chosen again keeps its mark. An empty target only
    // takes the mark away.
    if (marked)
        marked->Child("Chosen")->Hide();
    if (to)
        to->Child("Chosen")->Show();
    marked = to;
}
} // namespace

// Reckoned from the resting place, so repeated calls don't add up: from 100 with a way of 30 it
// goes to 70 each time.
void Paint::TakeOut(bool taken) { Get<Widget>()->MoveXTo(place - (taken ? way : 0), 0.2f); }

// ---- The drawer ----

void PaintBox::Open(Ref<Object> panel, const std::string& tool)
{
    if (colortab)
        colortab->Hide();
    colortab = panel;
    colortab->Show();
    MoveMark(selectedIemHint, itemBtns->Child(tool));
    for (const Ref<Collider>& area : coloringAreas)
        area->SwitchOn(panel != stickertab);
}

Ref<Object> PaintBox::PanelOf(Section section) const
{
    // Fill and Marker share the panel of Colours; only the brush flags tell them apart.
    bool hasItsOwn = section == Section::Glitter || section == Section::Patterns;
    return drower->object.Child(NameOf(hasItsOwn ? section : Section::Colours));
}

void PaintBox::SelectColorSection(Section section)
{
    // Remembered so that eraser, magic and PutAside can come back to this section.
    penId = section;
    brush.shouldFloodFill = section == Section::Fill;
    brush.isMarker = section == Section::Marker;
    Open(PanelOf(section), NameOf(section));
    TakePaint(colortab->GetInChildren<Paint>());
}

void PaintBox::StickerSelection()
{
    // The hand is empty, but the brush keeps its values. It is Open that switches the colouring
    // areas off.
    TakeInHand({});
    DisapearDrawer();
    Open(stickertab, "Stickers");
}

void PaintBox::PutAside()
{
    // Open alone is used, since SelectColorSection would put the panel's first paint in place of
    // the last one used.
    if (colortab == stickertab)
        Open(PanelOf(penId), NameOf(penId));
    if (isMagic || !inHand)
        TakeInHand(lastPaint->object);
    DisapearDrawer();
}

void PaintBox::AppearDrower()
{
    drower->object.StopTweens();
    drower->MoveXTo(drowerDefaultPos - 100, 0.5f).Ease(Ease::Linear);
}

void PaintBox::DisapearDrawer()
{
    float stillInReach = Common::ByScreen(60.f, 0.f, 0.f); // a short screen would only show the tips
    drower->object.StopTweens();
    drower->MoveXTo(drowerDefaultPos - stillInReach, 0.5f).Ease(Ease::Linear);
}

// ---- What is in the hand ----

void PaintBox::SelectColor(Ref<Paint> paint)
{
    // Children count from 0, the clips from 1.
    PlaySound("Colour" + std::to_string(paint->object.ChildIndex() + 1));
    TakePaint(paint);
}

void PaintBox::TakePaint(Ref<Paint> paint)
{
    AppearDrower();
    TakeInHand(paint->object);
    Use(paint);
}

void PaintBox::SelectEraser()
{
    SelectColorSection(penId == Section::Fill ? Section::Colours : penId); // the next pencil paints strokes
    TakeInHand(eraser);
    brush.erase = true;
}

void PaintBox::SelectMagic()
{
    SelectColorSection(penId);
    TakeInHand(magic);
    isMagic = true;
}

void PaintBox::ChangePaintBrusSize(int radius)
{
    DisapearDrawer();
    brush.coloringRadius = radius;
}

void PaintBox::TakeInHand(Ref<Object> tool)
{
    // The old paint goes back and the new one comes out. If both are the same, it is told to stay
    // out twice.
    for (const Ref<Object>& one : {inHand, tool})
        if (Ref<Paint> paint = one ? one->Get<Paint>() : nullptr)
            paint->TakeOut(one == tool);
    MoveMark(inHand, tool);
    isMagic = brush.erase = false;
}

void PaintBox::Use(Ref<Paint> paint)
{
    lastPaint = paint;
    brush.color = paint->Get<Picture>()->color;
    brush.pattern = paint->pattern ? paint->pattern.Texels2D() : nullptr;
}

void PaintBox::Frame()
{
    if (!isMagic || !Pointer::Released())
        return;
    // Changes the paint only when the finger lifts, so a stroke keeps its colour. Use leaves the
    // hand alone, and the magic tool stays in it.
    Use(ChooseRandomPaint());
    PlaySound("Magic");
}

Ref<Paint> PaintBox::ChooseRandomPaint() const
{
    std::vector<Ref<Paint>> others = colortab->GetAllInChildren<Paint>();
    // The last paint is left out to make the change visible, unless it is the only one to choose
    // from.
    if (others.size() > 1)
        std::erase(others, lastPaint);
    return OneOf(others);
}

void PaintBox::HearStroke()
{
    Sound stroke = SoundOf(brush.erase ? "Eraser" : "Crayon");
    Common::PlayLooped(stroke);
    // Each call puts the silence off again, so the loop ends 0.15 seconds after the last movement.
    strokeRests.Cancel();
    strokeRests = After(0.15f, [stroke] { Common::Silence(stroke); });
}

SCENE_TYPE(Paint)
SCENE_TYPE(PaintBox)
} // namespace Yumvale::Pad
