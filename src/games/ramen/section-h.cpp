#include "games/ramen/section-h.h"

#include "toolkit/events/handler-helpers.h"

using Common::PlayVaried;

namespace Yumvale::Ramen
{
void SectionH::SlideOutBowlAndChopstick()
{
    for (const auto& thing : {bowl, chopstick})
        thing->MoveLocalXTo(-15, 1).Ease(Ease::OutSine);
}

void SectionH::SlideOutCharacter()
{
    character->MoveLocalXTo(15, 3.5f).Ease(Ease::InSine).Then([this] { onCharacterLeave(); });
}

void SectionH::PlayGameEndCheerSFX() { PlayVaried(gameEndCheerClip); }

void SectionH::PlayGameEndVFX()
{
    Area view = Camera::Main()->View();
    auto burst = [&](const Ref<Particles>& confetti, float x)
    {
        if (!confetti)
            return;
        confetti->object.SetPosition(Vec3(x, view.y, 0));
        confetti->object.Show();
        confetti->Play();
    };
    burst(leftConfettiVFX, view.x);
    burst(rightConfettiVFX, view.x + view.width);
}

SCENE_TYPE(SectionH)
} // namespace Yumvale::Ramen
