// The customer: wishes for a drink, is glad about all that goes into it, and drinks it.
#pragma once

#include "toolkit/customers/guest.h"

namespace Yumvale::Smoothie
{
class SmoothieJar;

class SmoothieCharacter : public Component
{
public:
    Ref<Common::Guest> guest;

    Routine Thought(); // of a drink
    void Rejoice();
    Routine Drink(Ref<SmoothieJar> glass);
    std::string GetCurrentAnimationName() const;

private:
    std::vector<Sprite> wishes;
    Ref<Object> hand; // shown while it drinks

    SCENE(SmoothieCharacter, FIELDS(guest, wishes, hand))
};
} // namespace Yumvale::Smoothie
