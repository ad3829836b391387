#pragma once

#include "games/pad/fill-from-mask-texture.h"
#include "games/pad/paint-manager-normal-coloring.h"
#include "games/pad/stickers.h"
#include "toolkit/album/snapshot.h"
#include "toolkit/hints/hand-drag.h"

namespace Yumvale::Pad
{
// The desk: a page is chosen, and lies there to be coloured until the child goes back to the others.
class ColoringActivityControllerNormal : public Component
{
public:
    void SetBgImage(const LinePicture& picture);
    void SetEmptyBgImage() { SetBgImage({{}, blankImage}); }
    void SetNightImage();
    void GotoSubgameMenu(); // with a last photo, if there is anything new on the page
    void ShowFirstPage();   // with the hint hand

private:
    std::vector<Ref<Object>> imageSelectMenu, desk; // what is there while a page is chosen, and while one is coloured
    std::vector<Ref<Object>> dayTools, nightTools;  // that do nothing on the other kind of paper
    Ref<Object> page;                               // with all that lies on it
    Ref<Object> sheet;                              // below the page, taped to the desk
    Ref<Object> pages;                              // to choose from
    Ref<FillFromMaskTexture> paper;
    Ref<Picture> coloringImage; // the lines
    Ref<PaintManagerNormalColoring> nightPaper;
    Ref<PaintBox> paints;
    Ref<StickerSheet> stickers;
    Sprite blankImage;
    Ref<Common::SnapshotController> album;
    Ref<Common::HandDrag> strokeHint;
    Routine opening;
    bool isLeaving = false;

    void Created() override;
    void ShowDesk(bool shown);
    Routine Open(LinePicture picture);
    void BeginColouring(bool atNight);
    void BringPage();
    void LeavePage();

    SCENE(ColoringActivityControllerNormal,
          FIELDS(imageSelectMenu, desk, dayTools, nightTools, page, sheet, pages, paper, coloringImage, nightPaper,
                 paints, stickers, blankImage, album, strokeHint),
          CALLS(SetEmptyBgImage, SetNightImage, GotoSubgameMenu))
};
} // namespace Yumvale::Pad
