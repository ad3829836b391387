// Brings the empty bowl and the tongs.
#include "games/ramen/ramen-elements.h"

namespace Yumvale::Ramen
{
// Slides the bowl and the tongs to their places when SlideInEmptyBowlAndTongsIntoView is called.
// Both moves start together, each with its own duration and ease.
class BowlAndTongsTween : public Component
{
public:
    void SlideInEmptyBowlAndTongsIntoView();

private:
    Ref<Object> bowl, tongs;
    Sound itemAppearClip;
    Ref<Object> bowlStartPoint;
    float bowlSlideInDuration = 1;
    Ease bowlSlideInEase = Ease::Linear;
    Ref<Object> tongsStartPoint;
    float tongsSlideInDuration = 1;
    Ease tongsSlideInEase = Ease::Linear;
    // Handed to PlayWhenSeen on each update of the tongs' move. No line in this class sets it
    // back, so a second slide begins with whatever it was left at.
    bool tongAppearClipPlayed = false;

    LOCAL_SCENE(BowlAndTongsTween,
                FIELDS(bowl, tongs, itemAppearClip, bowlStartPoint, bowlSlideInDuration, bowlSlideInEase,
                       tongsStartPoint, tongsSlideInDuration, tongsSlideInEase),
                CALLS(SlideInEmptyBowlAndTongsIntoView))
};

void BowlAndTongsTween::SlideInEmptyBowlAndTongsIntoView()
{
    // Despite its name, bowlStartPoint is where this move ends. Its position is read once, at the
    // call.
    bowl->MoveTo(bowlStartPoint->Position(), bowlSlideInDuration).Ease(bowlSlideInEase);
    tongs->MoveTo(tongsStartPoint->Position(), tongsSlideInDuration)
        .Ease(tongsSlideInEase)
        .OnUpdate([this] { PlayWhenSeen(itemAppearClip, *tongs, tongAppearClipPlayed); });
}
} // namespace Yumvale::Ramen
