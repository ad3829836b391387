#include "games/ramen/ladle-handler.h"

#include "games/ramen/soup.h"
#include "stage/animation.h"

namespace Yumvale::Ramen
{
bool LadleHandler::Fill()
{
    auto pot = Over<SoupFromPot>();
    if (!pot || !pot->CanScoop())
        return false;
    ScoopFrom(pot);
    return true;
}

Routine LadleHandler::ScoopFrom(Ref<SoupFromPot> pot)
{
    co_await object.MoveTo(fillingPlace, 0.5f).Ease(Ease::OutSine);
    DrawAsBefore(); // behind the rim
    isFull = true;
    Tint(scoopSpriteRenderers, selectedSauce, Opacity::Kept);
    Tint(particleSystems, selectedSauce, Opacity::Kept);
    animator->Play("Ladle_Scoop");
    pot->Scoop(animator->Length("Ladle_Scoop"));
}

bool LadleHandler::Empty()
{
    auto bowl = Over<SoupIntoBowl>();
    if (bowl)
        PourInto(bowl);
    return bool(bowl);
}

Routine LadleHandler::PourInto(Ref<SoupIntoBowl> bowl)
{
    co_await object.MoveTo(emptyingPlace, 5).BySpeed();
    DrawAsBefore();
    isFull = false;
    animator->Play("Ladle_Pour");
    bowl->Pour();
    canBeCarried = bowl->PourCount() < bowl->MaxPourCount();
}

SCENE_TYPE(LadleHandler)
} // namespace Yumvale::Ramen
