/*
 * Keeps the state of the pizza from the cut outline to the baked crust. Toppings come in through
 * LayTopping or straight through Take, which records them in laid and raises ToppingPut for new
 * ones. BeginToppings draws a line in that list, and counting and removing look only at what lies
 * beyond it.
 */
#include "games/pizza/pizza.h"

#include "games/pizza/pizza-sounds.h"
#include "games/pizza/pizza-tracing.h"
#include "stage/animation.h"
#include "stage/pointer.h"
#include "toolkit/fingers/free-place.h"

namespace Yumvale::PizzaMaking
{
void Pizza::CutOut()
{
    outline->object.Hide();
    food->Show();
    Get<Collider>()->SwitchOn();
}

void Pizza::SauceSplashSpriteSet(const std::string& name)
{
    sauces->Child(name)->Show();
    sauce_splash->object.Show();
}

// ---- Toppings ----

void Pizza::Tapped() { LayTopping(Pointer::World()); }

void Pizza::LayTopping(std::optional<Vec2> touch)
{
    if (!topping)
    {
        // A pizza that is still moving gets no second wobble on top.
        if (!object.IsMoving())
            object.PunchScale({0.04f, -0.04f, 0}, 0.5f, 6);
        return;
    }
    Object& next = Create(topping, object.Position()).object;
    next.SetPosition(touch ? *touch : RoomFor(next));
    next.SetAngle(float(RandomInt(0, 360)));
    Take(next);
    // Shrunk only after Take, which measures the collider to find room for the next one and also
    // sets the parent that this size is relative to.
    Vec3 size = next.Scale();
    next.SetScale(0.1f);
    next.ScaleTo(size, 0.1f);
}

Vec2 Pizza::RoomFor(const Object& next) const
{
    constexpr float rim = 0.3f; // of the way there: nothing hangs over that by itself
    float apart = 0.75f * next.Get<Collider>()->Bounds().width;
    Ref<Collider> dough = Get<Collider>();
    Vec2 middle = object.Position();
    auto nearestOnDough = [&](Vec2 near)
    {
        // A place counts if a point 0.3 further out is still on the dough. With the middle at 0
        // and the edge at 2, 1.8 reaches 2.34 and is pulled to 1.62, then to 1.458, which reaches
        // 1.9 and stays.
        for (int tries = 0; tries < 20 && !dough->Contains(near + rim * (near - middle)); ++tries)
            near = glm::mix(near, middle, 0.1f);
        return near;
    };
    return Common::RoomiestPlace(middle, ToppingLayer->Children(), apart, nearestOnDough);
}

void Pizza::Take(Object& newTopping)
{
    Common::PlayCommonSoundSpecific(Clip::Topping);
    newTopping.SetParent(ToppingLayer);
    bare->SetPosition(RoomFor(newTopping));
    // A topping that was lifted and put back is already in the list, so it is not counted twice.
    if (std::find(laid.begin(), laid.end(), Ref<Object>(newTopping)) != laid.end())
        return;
    laid.push_back(newTopping);
    ToppingPut();
}

std::vector<Vec2> Pizza::FreePlaces(int most) const
{
    constexpr float apart = 0.8f;
    std::vector<Vec2> free;
    for (Vec2 place : {Vec2(-0.9f, 0.7f), {0.9f, 0.7f}, {0, -0.9f}, {0, 0.2f}, {-1.1f, -0.5f}, {1.1f, -0.5f}})
    {
        Vec2 there = object.ToWorld(Vec3(place, 0));
        auto isNear = [there](const Ref<Object>& topping)
        { return glm::distance(Vec2(topping->Position()), there) < apart; };
        std::vector<Ref<Object>> toppings = ToppingLayer->Children();
        // Zero or less for most gives no places; otherwise the free ones come in the order above.
        if (int(free.size()) < most && std::none_of(toppings.begin(), toppings.end(), isNear))
            free.push_back(there);
    }
    return free;
}

void Pizza::BeginToppings()
{
    topping = {};
    ofOtherLists = laid.size();
}

void Pizza::RemoveToppings()
{
    // Toppings of earlier lists stay. An entry may be empty because its topping is gone, yet it
    // has counted until now.
    for (; laid.size() > ofOtherLists; laid.pop_back())
        if (laid.back())
            Destroy(laid.back());
}

// The kind is cleared so that taps while the pizza is eaten lay nothing more. Those taps need the
// pizza's collider, which is switched on again in the shop.
void Pizza::FinishToppings()
{
    topping = {};
    for (const Ref<Collider>& collider : object.GetAllInChildren<Collider>())
        collider->SwitchOff();
}

void Pizza::AllToppingAnimationOff(bool plays)
{
    for (const Ref<Animation>& animation : ToppingLayer->GetAllInChildren<Animation>())
        animation->SwitchOn(plays);
}

void Pizza::MaskInteractionChangeaToAllChildren()
{
    for (const Ref<Renderer>& part : food->GetAllInChildren<Renderer>(true))
        part->masking = Masking::Outside;
}

// ---- In the oven ----

Tween Pizza::CookPizza(float seconds)
{
    return TweenValue(this, 0, 1, seconds, [this](float part) { Brown(part); }).Ease(Ease::Linear);
}

// The first half of the time melts the cheese, each quarter after it makes it browner.
void Pizza::Brown(float part)
{
    constexpr std::array<float, 4> times{0, 0.5f, 0.75f, 1};
    // At 0.6 the first layer is full, the second at (0.6 - 0.5) / 0.25 = 0.4 and the third still
    // at 0.
    for (size_t i = 0; i < 3; ++i)
        allCoockedPizza.at(i)->alpha = std::clamp((part - times[i]) / (times[i + 1] - times[i]), 0.f, 1.f);
}

// ---- Through the air ----

Routine Pizza::JumpTo(Vec3 place, float scale, float seconds)
{
    pizza_Shadow->Show();
    // Two halves of the flight, so the shadow is widest in the middle of the jump and done when it
    // ends.
    Sequence(pizza_Shadow).Add(pizza_Shadow->ScaleTo(1.3f, seconds / 2)).Add(pizza_Shadow->ScaleTo(1.05f, seconds / 2));
    object.ScaleTo(scale, seconds);
    co_await object.JumpTo(place, 2, seconds).Ease(Ease::Linear);
    pizza_Shadow->Hide();
}

SCENE_TYPE(Pizza)
} // namespace Yumvale::PizzaMaking
