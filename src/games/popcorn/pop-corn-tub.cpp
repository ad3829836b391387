/*
 * Fills the tub spoon by spoon and pastes stickers on it. The spoon becomes full when it meets a
 * piece while it is held, and it pours if it is let go over the tub or is still full at the end of
 * a trip. Each pour raises fillCount, and at three the tub takes no more.
 */
#include "games/popcorn/pop-corn-tub.h"

#include "games/popcorn/clip.h"
#include "games/popcorn/poped-corn-in-machine-scene.h"
#include "toolkit/fingers/delivery.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/fingers/free-place.h"

namespace Yumvale::Popcorn
{
void PopCornTub::PlayFill()
{
    // Counts first: the first spoon plays Popcorn_Fill_1 and the third Popcorn_Fill_3, with which
    // IsFull turns true.
    tubanim->Play("Popcorn_Fill_" + std::to_string(++fillCount));
    PlayCommonSoundSpecific(Clip::IntoTub, false, 0.4f);
}

void PopCornTub::Tapped()
{
    auto spoon = FindAny<SpoonDraggable>();
    if (spoon && !IsFull() && !spoon->IsHeld() && !spoon->IsPouring())
        spoon->SendOff();
}

void PopCornTub::RatEnterScene()
{
    tubanim->Play("Rat");
    PlayCommonSoundSpecific(Clip::MousePeeps, false, 0.7f);
}

void PopCornTub::Take(Object& sticker)
{
    constexpr Vec2 lowest(-0.88f, -1.1f), highest(0.88f, 0.65f);
    constexpr float apart = 1.25f;
    // Clamps in the space of front, so that the limits move and grow with it: a local (2, 0) comes
    // back as (0.88, 0).
    auto within = [&](Vec2 place)
    { return Vec2(front->ToWorld(Vec3(glm::clamp(Vec2(front->ToLocal(Vec3(place, 0))), lowest, highest), 0))); };
    Vec2 free = Common::FreePlace(sticker.Position(), front->Children(), apart, within);
    // Joins front only after the search, or the sticker would be among the children that it has to
    // keep clear of.
    sticker.SetParent(front);
    sticker.MoveTo(Vec3(free, 0), 0.2f);
    sticker.Get<Picture>()->order = ++stickerCount;
}

// ---- Spoon ----

void SpoonDraggable::Taken()
{
    if (!isFull)
        Get<Animation>()->Play("Down");
}

void SpoonDraggable::Dragged()
{
    Carried::Dragged();
    if (!isHeld || isFull)
        return;
    for (const Hit& hit : HitsInCircle(Vec2(object.Position()), reach))
        if (auto piece = hit.Owner().Get<PopedCornForFlvr>())
            return Scoop(*piece);
}

void SpoonDraggable::Scoop(PopedCornForFlvr& piece)
{
    isFull = true;
    piece.OnSpoonHit();
    Get<Animation>()->Play("FillCorn");
    PlayCommonSoundSpecific(Clip::Scooped);
}

// Let go a little above the tub, it pours as well.
bool SpoonDraggable::IsOverTub() const
{
    constexpr float fall = 3;
    Vec2 bowl = object.Position();
    // The second test looks straight down: from (2, 5) its box covers x 1.5 to 2.5 and y 2 to 5.
    return Common::LiesOn(object, tub->object) || Common::FoundIn<PopCornTub>({bowl.x - 0.5f, bowl.y - fall, 1, fall});
}

bool SpoonDraggable::Used()
{
    if (!isFull || tub->IsFull() || !IsOverTub())
        return false;
    Pour();
    return true;
}

// After a tap it may be filled only at the end of its way, where frames are slow.
void SpoonDraggable::Forgotten()
{
    if (isFull && !tub->IsFull())
        Pour();
    else
        PutDown();
}

Routine SpoonDraggable::Pour()
{
    // Set before the first wait, so that a tap on the tub can't send the spoon off while it pours.
    isPouring = true;
    co_await object.MoveTo(tub->object.Position() + Vec3(aboveTub, 0), 0.2f);
    Get<Animation>()->Play("DropCorn");
    co_await Seconds(0.4f);
    tub->PlayFill();
    co_await Seconds(1);
    isFull = false;
    co_await object.MoveBy({0, -2, 0}, 0.1f);
    isPouring = false;
    PutDown();
}

// ---- Stickers ----

bool StickerPopCorn::Used()
{
    auto tub = Common::DroppedOn<PopCornTub>(object);
    if (tub)
        PasteSticker(*tub);
    return bool(tub);
}

void StickerPopCorn::PasteSticker(PopCornTub& tub)
{
    PlayCommonSoundSpecific(Clip::StickerSticks, true);
    PutDown();
    tub.Take(object);
    TellUsed();
    object.ScaleTo(popScale, snapDuration / 2);
    // Waits for the first scaling: with 0.3 s in all, it grows to 1.2 in 0.15 s and shrinks to 0.6
    // in the next 0.15 s.
    object.ScaleTo(size, snapDuration / 2).Delay(snapDuration / 2);
    Destroy(Ref<Component>(*this)); // it stays there
}

SCENE_TYPE(PopCornTub)
SCENE_TYPE(SpoonDraggable)
SCENE_TYPE(StickerPopCorn)
} // namespace Yumvale::Popcorn
