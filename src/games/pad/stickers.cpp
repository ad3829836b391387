/*
 * Places stickers on the page, stacks them and throws them away. A tap and a pull both go through
 * Make, which creates the sticker under the sheet, lifts it over the others and hides the hint.
 * The sticker looks for that sheet among its parents when it is created, and later asks it for the
 * dustbin, the next order and the limits of the page.
 */
#include "games/pad/stickers.h"

#include "games/pad/audio-library.h"
#include "stage/drawing.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/fingers/free-place.h"

namespace Yumvale::Pad
{
// ---- One sticker ----

void MoveStickerNormal::Created() { sheet = object.GetInParents<StickerSheet>(); }

void MoveStickerNormal::Taken()
{
    sheet->dustbin->object.Show();
    sheet->BringToFront(*this);
}

bool MoveStickerNormal::Used()
{
    Vec2 place = object.Position();
    // The box reaches half a unit to each side of the sticker's middle: at (2, 1) it spans 1.5 to
    // 2.5 across and 0.5 to 1.5 up.
    bool isThrownAway = bool(Common::FoundIn<ColoringGameDustbin>({place.x - 0.5f, place.y - 0.5f, 1, 1}));
    sheet->dustbin->object.Hide();
    if (isThrownAway)
    {
        PlaySound("ThrownAway");
        object.ScaleTo(0, 0.2f).Then([this] { Destroy(object); });
    }
    return isThrownAway;
}

void MoveStickerNormal::Missed()
{
    PutDown();
    PlaySound("Stuck");
    object.MoveLocalTo(Vec3(sheet->OnPage(object.LocalPosition()), 0), 0.2f);
}

// ---- All of them ----

void StickerSheet::SelectSticker(Sprite sticker)
{
    constexpr float apart = 2;
    Vec2 middle = object.Position();
    // OnPage counts from the middle of the sheet, so the middle is taken off before and added
    // again after. With a page of 5.4, a place 7 to the right comes back to 5.4.
    Vec2 free = Common::RoomiestPlace(middle, object.Children(), apart,
                                      [=, this](Vec2 place) { return middle + OnPage(place - middle); });
    Object& made = Make(std::move(sticker)).object;
    made.SetPosition(Vec3(free, 0));
    made.PunchScale(Vec3(0.25f), 0.3f, 2);
    PlaySound("Stuck", true);
}

void StickerSheet::PullOut(Sprite sticker)
{
    Object& pulled = Make(std::move(sticker)).object;
    pulled.SetPosition(Pointer::World());
    Pointer::HandTo(pulled);
}

MoveStickerNormal& StickerSheet::Make(Sprite sticker)
{
    MoveStickerNormal& made = Create(stickerPrefab, object);
    made.Get<Picture>()->sprite = std::move(sticker);
    BringToFront(made);
    hint->Hide();
    return made;
}

void StickerSheet::ResetBoard()
{
    for (const Ref<Object>& sticker : object.Children())
        Destroy(sticker);
    dustbin->object.Hide(); // one may have been carried
}

// The counter goes up with each call, so the sticker made or taken last lies on top.
void StickerSheet::BringToFront(MoveStickerNormal& sticker) { sticker.Get<Picture>()->order = stickerLayer++; }

Vec2 StickerSheet::OnPage(Vec2 place) const { return glm::clamp(place, -page, page); }

void StickerOnOffer::WidgetDragBegin(PointerEvent&) { FindAny<StickerSheet>()->PullOut(Get<Picture>()->sprite); }

SCENE_TYPE(ColoringGameDustbin)
SCENE_TYPE(MoveStickerNormal)
SCENE_TYPE(StickerSheet)
SCENE_TYPE(StickerOnOffer)
} // namespace Yumvale::Pad
