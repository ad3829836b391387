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
        std::vector<Sprite> extras; // that go with it, out of the lists

        RECORD(DreamDrink, FIELDS(drink, fruit, juice, extras))
    };

    Ref<Common::Guest> guest;

    Routine Thought(); // of another drink than the guest before
    const DreamDrink& Wish() const { return wishes.at(wish); }
    Routine Rejoice(std::string state); // as soon as it stands there
    Routine Rejoice();                  // in any way
    void LookOn(Ref<Object> place);     // from aside, with its wish above it
    Routine ComeNearer(Ref<Object> place);
    Routine Drink(Ref<SmoothieJar> glass); // through the straw
    std::string GetCurrentAnimationName() const;

private:
    std::vector<DreamDrink> wishes;
    static inline size_t wish = size_t(-1); // none so far
    Ref<Object> hand;                       // shown while it drinks
    Ref<Object> bubble;                     // of its wish
    Vec2 bubbleAbove{0, 0};                 // where that is when it looks on

    SCENE(SmoothieCharacter, FIELDS(guest, wishes, hand, bubble, bubbleAbove))
};
} // namespace Yumvale::Smoothie
