// Brings the empty bowl and the tongs.
#pragma once

#include "games/ramen/ramen-elements.h"

namespace Yumvale::Ramen
{
// Two independent slides, one for the bowl and one for the tongs, set up through FIELDS and
// started through CALLS.
class BowlAndTongsTween : public Component
{
public:
    void SlideInEmptyBowlAndTongsIntoView();

private:
    Ref<Object> bowl, tongs;
    Sound itemAppearClip;
    // The end of the bowl's slide: the bowl sets off from wherever it stands.
    Ref<Object> bowlStartPoint;
    float bowlSlideInDuration = 1;
    Ease bowlSlideInEase = Ease::Linear;
    Ref<Object> tongsStartPoint;
    float tongsSlideInDuration = 1;
    Ease tongsSlideInEase = Ease::Linear;
    // Running state and not a setting, hence absent from FIELDS.
    bool tongAppearClipPlayed = false;

    SCENE(BowlAndTongsTween,
          FIELDS(bowl, tongs, itemAppearClip, bowlStartPoint, bowlSlideInDuration, bowlSlideInEase, tongsStartPoint,
                 tongsSlideInDuration, tongsSlideInEase),
          CALLS(SlideInEmptyBowlAndTongsIntoView))
};
} // namespace Yumvale::Ramen
