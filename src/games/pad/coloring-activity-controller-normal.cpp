/*
 * Moves the child between the menu of pages and the desk on which one is coloured. SetBgImage and
 * SetNightImage both end in BeginColouring, which shows the desk with the right paper and tools.
 * GotoSubgameMenu starts the way back, which LeavePage finishes, either at once or when the
 * album's gallery closes.
 */
#include "games/pad/coloring-activity-controller-normal.h"

#include "games/pad/audio-library.h"
#include "services/common-callbacks.h"
#include "stage/pointer.h"
#include "toolkit/hints/hint.h"

using Common::Hint;
using Pomerix::GameUtilities::CommonCallbacks;

namespace Yumvale::Pad
{
void ColoringActivityControllerNormal::Created()
{
    album->GalleryClosed.Add(this, &ColoringActivityControllerNormal::LeavePage);
}

void ColoringActivityControllerNormal::SetBgImage(const LinePicture& picture)
{
    // A page that is still opening must not finish over the one chosen after it.
    opening.Stop();
    opening = Open(picture);
}

Routine ColoringActivityControllerNormal::Open(LinePicture picture)
{
    for (const Sprite& part : {blankImage, picture.lines, picture.mask}) // all in one frame would be felt
    {
        part.Texels2D();
        co_await NextFrame();
    }
    coloringImage->sprite = picture.lines; // a blank page has none
    paper->SetTextures(picture);
    co_await NextFrame();
    BeginColouring(false);
}

void ColoringActivityControllerNormal::SetNightImage()
{
    opening.Stop();
    nightPaper->ResetBoard();
    BeginColouring(true);
}

void ColoringActivityControllerNormal::BeginColouring(bool atNight)
{
    CommonCallbacks::RaiseInterstitialAdsRequest();
    PlaySound("PageTurned");
    ShowDesk(true);
    paper->object.Show(!atNight);
    nightPaper->object.Parent()->Show(atNight);
    for (const Ref<Object>& tool : dayTools)
        tool->Show(!atNight);
    for (const Ref<Object>& tool : nightTools)
        tool->Show(atNight);
    BringPage();
    paints->SelectColorSection(Section::Colours);
    Hint::Off();
}

void ColoringActivityControllerNormal::ShowFirstPage() { Hint::Tap(pages->Child(0)); }

// From where it was touched in the pile.
void ColoringActivityControllerNormal::BringPage()
{
    // The way is looked for in the mask, which only SetTextures provides. BeginColouring has shown
    // or hidden the paper by now, so at night this is skipped.
    if (paper->object.IsVisible())
        std::apply([this](Vec2 from, Vec2 to) { strokeHint->Take(from, to); }, paper->WayInOneRegion());
    album->BeginPage();
    for (const Ref<Object>& part : {page, sheet})
    {
        // Position is read as the goal below. Without this, a page caught halfway would take that
        // spot for its place and stay there.
        part->CompleteTweens();
        Vec3 place = part->Position();
        part->SetPosition(Vec2(Pointer::World()));
        part->SetScale(0.25f);
        part->MoveTo(place, 0.4f);
        part->ScaleTo(1, 0.4f);
    }
}

void ColoringActivityControllerNormal::GotoSubgameMenu()
{
    // Must be set before the offer, because LeavePage does nothing without it.
    isLeaving = true;
    for (const Ref<Object>& part : {page, sheet})
        part->CompleteTweens(); // one that still comes would look like something new
    if (!album->OfferLastPhoto())
        LeavePage();
}

void ColoringActivityControllerNormal::LeavePage()
{
    // The gallery can also close in the middle of colouring. The flag is cleared here, so one
    // request leaves one page.
    if (!std::exchange(isLeaving, false)) // the child goes on
        return;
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
