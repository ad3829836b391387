/*
 * Plays a guest's scenes around the eating. Two delayed calls also serve as locks, so that
 * reactions or requests in quick succession do not cut into their own kind.
 */
#include "games/donut/tobble-char-donut.h"

using Common::Voice;

namespace Yumvale::DonutMaking
{
Routine TobbleCharDonut::UpFromTable()
{
    Vec3 place = object.Position();
    // He comes up at risesAt and walks sideways to his own place only after the wave.
    object.SetPosition(Vec2(risesAt, place.y - 6));
    co_await Seconds(0.5f);
    co_await object.MoveYTo(place.y, 0.5f).Ease(Ease::OutBack, 1);
    guest->PlayAnimation("Wave", Voice::Arrives);
    co_await Seconds(2.5f);
    co_await guest->Walk(place.x);
}

void TobbleCharDonut::PlayRandomAnimation()
{
    if (reacts.IsWaiting())
        return;
    // The call does nothing; that it is waiting holds further reactions back for 3 seconds.
    reacts = After(3, [] {});
    size_t which = size_t(RandomInt(0, int(randomAllAnimClip.size())));
    // The order of the clips matters: those at even indexes sound surprised, those at odd ones
    // pleased.
    guest->PlayAnimation(randomAllAnimClip.at(which), which % 2 ? Voice::Likes : Voice::Surprised);
}

void TobbleCharDonut::TobbleEattingActivity() { guest->PlayAnimation("MouthOpen", Voice::Surprised); }

Routine TobbleCharDonut::HungryAnimationPlay()
{
    for (;;)
    {
        co_await Seconds(5);
        AskForMore();
    }
}

void TobbleCharDonut::AskForMore()
{
    if (asks.IsWaiting())
        return;
    guest->PlayAnimation("MouthOpen", Voice::Thinks);
    asks = After(1.5f, [this] { guest->OpenMouth(false); });
}

Routine TobbleCharDonut::TobbleEnjoyOnEnding()
{
    StopRoutines(); // he asks for nothing more
    return guest->Feast();
}

SCENE_TYPE(TobbleCharDonut)
} // namespace Yumvale::DonutMaking
