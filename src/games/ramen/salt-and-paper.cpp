/*
 * Tips a shaker while it is carried and tells the pot below when salting begins and ends. ComeOver
 * keeps the two calls in pairs, whether the shaker moves on or is dropped.
 */
#include "games/ramen/salt-and-paper.h"

#include "games/ramen/sprinkle-collector.h"

namespace Yumvale::Ramen
{
void SaltAndPaper::Taken()
{
    DrawAsBefore(); // its grains fall behind the rim
    // It may have been let go during the turn, so isHeld is asked at the end.
    Whole().TurnTo({0, 0, 130}, 0.3f).Ease(Ease::OutSine).Then([this] { sprinkleEffect->object.Show(isHeld); });
}

void SaltAndPaper::Dragged()
{
    SeasoningItem::Dragged();
    ComeOver(PotBelow());
}

void SaltAndPaper::ComeOver(Ref<SprinkleCollector> pot)
{
    Ref<SprinkleCollector> before = std::exchange(collector, pot);
    // Dragged calls this again and again; only a change of pot counts.
    if (pot == before)
        return;
    if (before)
        before->RemoveSalt();
    if (!pot)
        return;
    pot->AddSalt(*this);
    PlayVaried(sprinkleClip);
    Raise(sprinkleIntoBowlEvent);
}

void SaltAndPaper::Missed()
{
    ComeOver({});
    Whole().TurnTo(Vec3(0), 0.3f).Ease(Ease::OutSine);
    sprinkleEffect->object.Hide();
    SeasoningItem::Missed();
    Raise(fallingDownEvent);
}

SCENE_TYPE(SaltAndPaper)
} // namespace Yumvale::Ramen
