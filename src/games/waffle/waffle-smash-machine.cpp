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

// The way from grey to a colour, whatever its strength.
static Vec3 HueOf(const Color& color)
{
    Vec3 parts{color.r, color.g, color.b};
    Vec3 fromGrey = parts - (parts.x + parts.y + parts.z) / 3;
    return fromGrey / std::max(glm::length(fromGrey), 0.01f);
}

// Many fruits together would make a grey jam, or a gaudy one: it looks like those jams that are nearest to their
// mixture.
Color WaffleSmashMachine::Juice() const
{
    constexpr float choosiness = 24;
    Color looks = waterColor;
    float all = 0;
    for (const Color& jam : jams)
    {
        float part = std::pow(std::max(glm::dot(HueOf(waterColor), HueOf(jam)), 0.f), choosiness);
        all += part;
        if (part > 0)
            looks = Lerp(looks, jam, part / all);
    }
    return looks;
}

SCENE_TYPE(WaffleFruit)
SCENE_TYPE(WaffleSmashMachine)
} // namespace Yumvale::Waffle
