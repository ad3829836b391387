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
    Ref<Object> place;            // where none stands until the child has chosen one
    Ref<BowlElement> defaultBowl; // none: as it was chosen before
    Ref<BowlElementVariableSO> selectedBowl;
    Ref<GameEvents> bowlSelectedEvent;

    void Created() override;
    void Wear();

    SCENE(BowlSelector, FIELDS(frontRenderer, backRenderer, place, defaultBowl, selectedBowl, bowlSelectedEvent))
};

class BowlLook : public Held
{
    Ref<BowlElement> element;

    void Created() override { Get<Picture>()->sprite = element->fullSprite; }
    std::optional<Vec2> WantedAt() const override { return PlaceOfNearest<BowlSelector>(object.Position()); }
    bool Used() override;

    SCENE(BowlLook, FROM(Held), FIELDS(element))
};
} // namespace Yumvale::Pancake
