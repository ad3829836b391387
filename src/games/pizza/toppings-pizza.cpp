/*
 * Brings toppings from the list to the pizza. A tap on an entry chooses its kind and lays one at
 * once, while pulling it out only chooses; a carried topping then joins the pizza it is dropped
 * on, or falls with a sound.
 */
#include "games/pizza/toppings-pizza.h"

#include "games/pizza/pizza-sounds.h"
#include "games/pizza/pizza.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::PizzaMaking
{
void ToppingsPizza::Taken()
{
    takenAt = object.Position();
    object.SetParent({}); // it may fall
}

bool ToppingsPizza::Used()
{
    constexpr float rim = 0.25f, still = 0.2f;
    Vec2 place = object.Position();
    Ref<Pizza> pizza = Common::FoundIn<Pizza>({place.x - rim, place.y - rim, 2 * rim, 2 * rim});
    if (!pizza)
        return false;
    PutDown();
    pizza->Take(object);
    // Let go within 0.2 of where it was taken, it was tapped and not moved, so another is laid
    // under the finger.
    if (glm::distance(place, takenAt) < still) // a tap on it means the pizza
        pizza->LayTopping(Pointer::World());
    return true;
}

void ToppingsPizza::Missed()
{
    Common::PlayCommonSoundSpecific(Clip::Fall, true);
    Held::Missed();
}

void ToppinSelect::Tapped()
{
    Ref<Pizza> pizza = FindAny<Pizza>();
    pizza->topping = thing;
    pizza->LayTopping();
}

void ToppinSelect::PulledOut(Vec3 centre, Vec3 size)
{
    FindAny<Pizza>()->topping = thing;
    ListEntry::PulledOut(centre, size);
}

void ToppinSelect::Frame() { tick->Show(FindAny<Pizza>()->topping == thing); }

SCENE_TYPE(ToppingsPizza)
SCENE_TYPE(ToppinSelect)
} // namespace Yumvale::PizzaMaking
