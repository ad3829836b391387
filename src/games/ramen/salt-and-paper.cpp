#include "games/ramen/salt-and-paper.h"

#include "games/ramen/sprinkle-collector.h"

namespace Yumvale::Ramen
{
void SaltAndPaper::Pressed()
{
    isDragging = true;
    TakeUp();
    sprinkleEffect->sortingLayer = sortingLayerWhileSelected;
    root->TurnTo({0, 0, 130}, 0.3f).Ease(Ease::OutSine).Then([this] { sprinkleEffect->object.Show(isDragging); });
    Raise(mouseDownOnSaltEvent);
}

void SaltAndPaper::Touched(const Contact& contact)
{
    Ref<SprinkleCollector> pot = contact.other.Get<SprinkleCollector>();
    if (!pot)
        return;
    hasEntered = true;
    collector = pot;
    LetGrainsFall(0.4f, {}); // into the pot, behind its rim
    if (std::exchange(isAdded, true))
        return;
    collector->AddSalt(*this);
    PlayVaried(sprinkleClip);
    Raise(sprinkleIntoBowlEvent);
}

void SaltAndPaper::Parted(const Contact& contact)
{
    if (!contact.other.Get<SprinkleCollector>())
        return;
    hasEntered = false;
    TakeGrainsAway();
    LetGrainsFall(0.7f, sortingLayerWhileSelected);
}

void SaltAndPaper::Released()
{
    isDragging = false;
    root->TurnTo(Vec3(0), 0.3f).Ease(Ease::OutSine);
    sprinkleEffect->object.Hide();
    if (hasEntered)
        TakeGrainsAway();
    Raise(fallingDownEvent);
    Fall(0.3f);
    Raise(mouseUpFromSaltEvent);
}

void SaltAndPaper::LetGrainsFall(float seconds, SortingLayer layer)
{
    sprinkleEffect->life = {seconds, seconds};
    sprinkleEffect->sortingLayer = layer;
}

void SaltAndPaper::TakeGrainsAway()
{
    if (std::exchange(isAdded, false) && collector)
        collector->RemoveSalt();
}

SCENE_TYPE(SaltAndPaper)
} // namespace Yumvale::Ramen
