#include "games/ramen/bowl-and-tongs-tween.h"

namespace Yumvale::Ramen
{
void BowlAndTongsTween::SlideInEmptyBowlAndTongsIntoView()
{
    bowl->MoveTo(bowlStartPoint->Position(), bowlSlideInDuration).Ease(bowlSlideInEase);
    tongs->MoveTo(tongsStartPoint->Position(), tongsSlideInDuration)
        .Ease(tongsSlideInEase)
        .OnUpdate([this] { PlayWhenSeen(itemAppearClip, *tongs, tongAppearClipPlayed); });
}

SCENE_TYPE(BowlAndTongsTween)
} // namespace Yumvale::Ramen
