/*
 * Runs the award from the opening panel to the last star counted. The stars pop in at a fixed
 * beat, then fly to the total strictly one after the other, and each raises starCounter by one.
 */
#include "games/cafe/star-award.h"

#include "games/cafe/audio-clip-so.h"

namespace Yumvale::DodozedAzer
{
Routine StarAward::StarAwardImplement()
{
    Play(Clip::popUpOpenAudio);
    for (const Ref<Object>& star : allStar)
        star->Hide();
    starAwardPannel->Show();
    starAwardPannel->SetScale(0.6f);
    starAwardPannel->ScaleTo(1, 0.4f).Ease(Ease::OutBack);
    co_await Seconds(1);
    for (size_t i = 0; i < allStar.size(); ++i)
    {
        Appear(allStar[i]);
        co_await Seconds(0.5f);
    }
    co_await Seconds(0.5f);
    for (size_t i = 0; i < allStar.size(); ++i)
        co_await FlyToTotal(allStar[i]);
    co_await Seconds(1);
    starAwardPannel->Hide();
}

// The size is read before the star is blown up to three times, so it shrinks back to exactly what
// it had.
Routine StarAward::Appear(Ref<Object> star)
{
    Play(Clip::starAppearAudio);
    Vec3 size = star->Scale();
    star->SetScale(size * 3.f);
    star->Show();
    co_await star->ScaleTo(size, 0.2f).Ease(Ease::InOutBack);
    Create(starParticle, star->Position());
}

Routine StarAward::FlyToTotal(Ref<Object> star)
{
    Play(Clip::starMoveAudio);
    // A copy flies and is destroyed; the star itself is only hidden, keeping its place and size
    // for the next award.
    Object& flying = Copy(*star, star->Position(), star->Parent());
    star->Hide();
    flying.ScaleTo(0.4f, 0.4f);
    flying.MoveTo(starPointTxt->object.Position(), 0.4f).Then([copy = Ref(flying)] { Destroy(copy); });
    // Longer than the flight of 0.4 seconds, so the number changes once the star is there.
    co_await Seconds(0.5f);
    starPointTxt->SetText(std::to_string(++starCounter));
    starPointTxt->object.PunchScale({0.3f, 0.3f, 0}, 0.3f);
}

SCENE_TYPE(StarAward)
} // namespace Yumvale::DodozedAzer
