#include "games/waffle/waffle-smash-machine.h"

#include "games/waffle/clip.h"
#include "stage/physics.h"
#include "stage/pointer.h"

namespace Yumvale::Waffle
{
// ---- Fruits ----

void WaffleFruit::StoreData(const Sprite& sprite, Color juice)
{
    constexpr float size = 0.85f; // of all kinds: so the pot holds as many as it says
    Get<Picture>()->sprite = sprite;
    object.SetScale(size / std::sqrt(sprite.Size().x * sprite.Size().y));
    object.Add<PolygonCollider>(); // fits itself to the sprite
    FruitSmatchColor = juice;
}

void WaffleSmashMachine::Take(const Sprite& fruit, Color juice, Vec2 place)
{
    constexpr float halfWidth = 2.6f, aboveFruits = 1.5f;
    Vec2 middle = object.Position();
    Vec2 above{std::clamp(place.x, middle.x - halfWidth, middle.x + halfWidth),
               std::max(place.y, middle.y + aboveFruits)};
    Create(waffleFruit, Vec3(above, 0), object).StoreData(fruit, juice);
}

// ---- The masher ----

void WaffleSmashMachine::Pressed()
{
    PlayCommonSound(Clip::Pressed);
    HitNearest(Pointer::World());
}

void WaffleSmashMachine::Smashed()
{
    PlayCommonSound(Clip::Smash);
    successes.Climb();
    indicator->FillTo(std::min(float(++smashed) / float(enough), 1.f), 0.3f);
}

Routine WaffleSmashMachine::FillWithJuice()
{
    Ref<Object> bar = indicator->object.Parent();
    bar->Show();
    co_await Until([this] { return smashed >= enough && !IsBusy(); });
    co_await Seconds(0.5f); // once it was seen full
    bar->Hide();
}

// Many fruits together would make a grey jam; it shall look as good as they do.
Color WaffleSmashMachine::Juice() const
{
    constexpr float fullness = 0.68f, brightness = 1;
    const Color& mixed = waterColor;
    float high = std::max({mixed.r, mixed.g, mixed.b}), low = std::min({mixed.r, mixed.g, mixed.b});
    if (high - low < 0.01f)
        return mixed;
    float apart = std::max(fullness * high / (high - low), 1.f), brighter = std::max(brightness / high, 1.f);
    auto juicy = [&](float part) { return (high - (high - part) * apart) * brighter; };
    return {juicy(mixed.r), juicy(mixed.g), juicy(mixed.b)};
}

SCENE_TYPE(WaffleFruit)
SCENE_TYPE(WaffleSmashMachine)
} // namespace Yumvale::Waffle
