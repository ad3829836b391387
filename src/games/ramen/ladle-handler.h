// The ladle: it scoops soup out of the pot and pours it into the bowl.
#pragma once

#include "games/ramen/tool.h"

class Animation;

namespace Yumvale::Ramen
{
class SoupFromPot;
class SoupIntoBowl;

class LadleHandler : public Tool
{
public:
    void OnLadleScoopAnimationCompleted() { LetTouch(); }
    void OnLadlePourAnimationCompleted() { GoHome(); }

private:
    Ref<Animation> animator;
    std::vector<Ref<Picture>> scoopSpriteRenderers; // the soup in it
    std::vector<Ref<Particles>> particleSystems;
    Ref<SauceElementVariableSO> selectedSauce;

    bool Fill() override;
    bool Empty() override;
    Routine ScoopFrom(Ref<SoupFromPot> pot);
    Routine PourInto(Ref<SoupIntoBowl> bowl);

    SCENE(LadleHandler, FROM(Tool), FIELDS(animator, scoopSpriteRenderers, particleSystems, selectedSauce),
          CALLS(OnLadleScoopAnimationCompleted, OnLadlePourAnimationCompleted))
};
} // namespace Yumvale::Ramen
