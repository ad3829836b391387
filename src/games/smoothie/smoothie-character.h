// The customer: wishes for a drink, is glad about all that goes into it, and drinks it.
#pragma once

#include "toolkit/customers/guest.h"

namespace Yumvale::Smoothie
{
class SmoothieJar;

class SmoothieCharacter : public Component
{
public:
    struct DreamDrink
    {
        Sprite drink, fruit;
        Color juice;

        RECORD(DreamDrink, FIELDS(drink, fruit, juice))
    };

    Ref<Common::Guest> guest;

    Routine Thought(); // of another drink than the guest before
    const DreamDrink& Wish() const { return wishes.at(wish); }
    Routine Rejoice(); // as soon as it stands there
    Routine Drink(Ref<SmoothieJar> glass);
    std::string GetCurrentAnimationName() const;

private:
    std::vector<DreamDrink> wishes;
    static inline size_t wish = size_t(-1); // none so far
    Ref<Object> hand;                       // shown while it drinks

    SCENE(SmoothieCharacter, FIELDS(guest, wishes, hand))
};
} // namespace Yumvale::Smoothie
