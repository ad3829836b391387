// The ladle: it scoops soup out of the pot and pours it into the bowl.
#include "games/ramen/soup.h"
#include "games/ramen/tool.h"
#include "stage/animation.h"

namespace Yumvale::Ramen
{
// Alternates between filling at the pot and emptying at the bowl. Each half is a routine that
// moves the ladle and starts an animation; the two public callbacks finish what the routines leave
// open.
class LadleHandler : public Tool
{
public:
    // ScoopFrom never calls LetTouch itself, so the scoop animation has to report its end here.
    void OnLadleScoopAnimationCompleted() { LetTouch(); }
    // Likewise the way home after pouring: PourInto stops at the bowl.
    void OnLadlePourAnimationCompleted() { GoHome(); }

private:
    Ref<Animation> animator;
    std::vector<Ref<Picture>> scoopSpriteRenderers; // the soup in it
    std::vector<Ref<Particles>> particleSystems;
    Ref<SauceElementVariableSO> selectedSauce;

    bool Fill() override;
    bool Empty() override;
    Ref<Collider> Source() const override { return ColliderOf<SoupFromPot>(); }
    Ref<Collider> Goal() const override { return ColliderOf<SoupIntoBowl>(); }
    Routine ScoopFrom(Ref<SoupFromPot> pot);
    Routine PourInto(Ref<SoupIntoBowl> bowl);

    LOCAL_SCENE(LadleHandler, FROM(Tool), FIELDS(animator, scoopSpriteRenderers, particleSystems, selectedSauce),
                CALLS(OnLadleScoopAnimationCompleted, OnLadlePourAnimationCompleted))
};

bool LadleHandler::Fill()
{
    auto pot = Over<SoupFromPot>();
    // Returning false leaves the ladle unfilled when it isn't over the pot or the pot can't be
    // scooped now.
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
    // Tinted at each scoop, so the soup takes the sauce chosen at that moment.
    Tint(scoopSpriteRenderers, selectedSauce, Opacity::Kept);
    Tint(particleSystems, selectedSauce, Opacity::Kept);
    animator->Play("Ladle_Scoop");
    // The pot is given the clip's length so that its own change can last as long as the scoop.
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
    // With BySpeed the 5 is a speed, so a longer way takes longer.
    co_await object.MoveTo(emptyingPlace, 5).BySpeed();
    DrawAsBefore();
    isFull = false;
    animator->Play("Ladle_Pour");
    bowl->Pour();
    // Asked after the pour: at 2 of 3 pours the ladle can be carried again, at 3 of 3 it can't.
    canBeCarried = bowl->PourCount() < bowl->MaxPourCount();
}
} // namespace Yumvale::Ramen
