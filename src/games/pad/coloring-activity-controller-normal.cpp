#include "games/pad/coloring-activity-controller-normal.h"

#include "services/common-callbacks.h"
#include "stage/pointer.h"
#include "toolkit/hints/hint.h"

using Common::Hint;
using Pomerix::GameUtilities::CommonCallbacks;

namespace Yumvale::Pad
{
void ColoringActivityControllerNormal::SetBgImage(const LinePicture& picture)
{
    coloringImage->sprite = picture.lines; // a blank page has none
    paper->SetTextures(picture);
    BeginColouring(false);
}

void ColoringActivityControllerNormal::SetNightImage()
{
    nightPaper->ResetBoard();
    BeginColouring(true);
}

void ColoringActivityControllerNormal::BeginColouring(bool atNight)
{
    CommonCallbacks::RaiseInterstitialAdsRequest();
    Common::PlayCommonSoundSpecific(Clip::PageTurned);
    ShowDesk(true);
    BringPage();
    paper->object.Show(!atNight);
    nightPaper->object.Parent()->Show(atNight);
    for (const Ref<Object>& tool : dayTools)
        tool->Show(!atNight);
    for (const Ref<Object>& tool : nightTools)
        tool->Show(atNight);
    paints->SelectColorSection(Section::Colours);
    if (std::exchange(canShowHint, false))
        ShowStroke();
    else
        Hint::Off();
}

// Or where a sticker goes, as long as those are on offer; nothing in the album.
void ColoringActivityControllerNormal::ShowStroke() const
{
    auto point = [this](Vec2 ofStroke, auto ofSticker)
    {
        return Common::HintPoint(
            [=, this]() -> std::optional<Vec2>
            {
                if (!paints->object.IsVisible())
                    return {};
                return paints->OffersStickers() ? ofSticker() : Vec2(page->Position()) + ofStroke;
            });
    };
    Hint::Drag(point({-2, -1}, [this] { return Vec2(FindAny<StickerOnOffer>()->object.Position()); }),
               point({2, 1}, [this] { return Vec2(page->Position()); }));
}

void ColoringActivityControllerNormal::ShowFirstPage() { Hint::Tap(pages->Child(0)); }

// From where it was touched in the pile.
void ColoringActivityControllerNormal::BringPage()
{
    page->CompleteTweens();
    Vec3 place = page->Position();
    page->SetPosition(Vec2(Pointer::World()));
    page->SetScale(0.25f);
    page->MoveTo(place, 0.4f);
    page->ScaleTo(1, 0.4f);
}

void ColoringActivityControllerNormal::GotoSubgameMenu()
{
    ShowDesk(false);
    paper->DestroyTexture();
    stickers->ResetBoard();
    ShowFirstPage();
}

void ColoringActivityControllerNormal::ShowDesk(bool shown)
{
    for (const Ref<Object>& part : imageSelectMenu)
        part->Show(!shown);
    for (const Ref<Object>& part : desk)
        part->Show(shown);
}

SCENE_TYPE(ColoringActivityControllerNormal)
} // namespace Yumvale::Pad
