/*
 * Creates a customer, moves the customer object to the table and then runs onArrived.
 * CharacterInitializer draws an index from a shared set and fills the set again only when it is
 * empty: with three prefabs it gets 0, 1 and 2.
 */
#include "games/ramen/customer-entrance.h"

#include "toolkit/events/handler-helpers.h"
#include "toolkit/looks/by-screen.h"

using Common::ByScreen, Common::Deal;

namespace Yumvale::Ramen
{
void SectionFTween::FirstFrame()
{
    tobble->MoveTo({ByScreen(-4.1f, -4.5f, -4.5f), 1.25f, 0}, 2).Ease(Ease::OutSine).Then([this] { onArrived(); });
    cam->SizeTo(5, 0.5f).Ease(Ease::OutSine);
}

void CharacterInitializer::FirstFrame()
{
    // A reference and not a copy, so Deal works on the set's own items and the draw carries over
    // to the next customer.
    auto& indices = availableCharacterIndicesSet->items;
    if (indices.empty())
        for (int i = 0; i < int(characterPrefabs.size()); ++i)
            availableCharacterIndicesSet->Add(i);
    Create(characterPrefabs.at(size_t(Deal(indices))), characterContainer);
}

SCENE_TYPE(SectionFTween)
SCENE_TYPE(CharacterInitializer)
} // namespace Yumvale::Ramen
