// Another look for the mixing bowl: out of the list, and onto the bowl.
#pragma once

#include "games/pancake/pancake-elements.h"
#include "stage/pointer.h"

namespace Yumvale::Pancake
{
class BowlSelector : public Component // on the mixing bowl
{
public:
    void Select(Ref<BowlElement> bowl);

private:
    Ref<Picture> frontRenderer, backRenderer;
    Ref<BowlElement> defaultBowl; // none: as it was chosen before
    Ref<BowlElementVariableSO> selectedBowl;
    Ref<GameEvents> bowlSelectedEvent;

    void Created() override;
    void Wear();

    SCENE(BowlSelector, FIELDS(frontRenderer, backRenderer, defaultBowl, selectedBowl, bowlSelectedEvent))
};

class BowlLook : public Held
{
public:
    const Ref<BowlElement>& Element() const { return element; }

private:
    Ref<BowlElement> element;

    void Created() override { Get<Picture>()->sprite = element->fullSprite; }
    bool Used() override;

    SCENE(BowlLook, FROM(Held), FIELDS(element))
};

// In the list: a tap is enough.
class BowlLookEntry : public ListEntry
{
private:
    void Tapped() override;
    void LetGo() override
    {
        if (Pointer::IsOverWidget()) // hardly pulled
            Tapped();
    }

    SCENE(BowlLookEntry, FROM(ListEntry))
};
} // namespace Yumvale::Pancake
