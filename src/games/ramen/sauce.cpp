#include "games/ramen/sauce.h"

#include "games/ramen/sprinkle-collector.h"
#include "stage/animation.h"

namespace Yumvale::Ramen
{
void Sauce::Enabled()
{
    dragCollider->SwitchOff();
    SlideIn().Then([this] { dragCollider->SwitchOn(); });
}

void Sauce::Pressed()
{
    isSelected = true;
    TakeUp();
    Raise(mouseDownOnSauceEvent);
}

void Sauce::Touched(const Contact& contact)
{
    Ref<SprinkleCollector> pot = contact.other.Get<SprinkleCollector>();
    if (!isSelected || !pot)
        return;
    hasEntered = true;
    collector = pot;
}

void Sauce::Parted(const Contact& contact)
{
    if (isSelected && contact.other.Get<SprinkleCollector>())
        hasEntered = false;
}

void Sauce::Released()
{
    isSelected = false;
    if (hasEntered)
    {
        dragCollider->SwitchOff();
        Raise(sauceGettingReadyForAddingEvent);
        root->MoveLocalTo(pouringPositionLS, 0.5f).Ease(Ease::OutSine).Then([this] { Pour(); });
    }
    else
    {
        FallDown();
        Raise(sauceRejectEvent);
    }
    Raise(mouseUpFromSauceEvent);
}

void Sauce::Pour()
{
    animator->Play(startAnimStateName);
    AfterReal(addSauceDelay,
              [this]
              {
                  collector->AddSauce(*this);
                  PlayVaried(pourClip, 1);
              });
}

void Sauce::FallDown()
{
    if (!std::exchange(isFallingDown, true))
        Fall(0.1f);
}

SCENE_TYPE(Sauce)
} // namespace Yumvale::Ramen
