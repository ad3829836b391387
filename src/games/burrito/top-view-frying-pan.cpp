#include "games/burrito/top-view-frying-pan.h"

#include "games/burrito/burrito-ui.h"
#include "games/burrito/sound-burrito.h"
#include "toolkit/fingers/free-place.h"

namespace Yumvale::Burrito
{
Vec2 TopViewFryingPan::Within(Vec2 place) const
{
    constexpr float widest = 1.7f;
    return Common::NearestWithin(place, object.Position(), widest);
}

Picture& TopViewFryingPan::Add(const Template<Picture>& food, Vec2 place)
{
    Picture& added = Create(food, Vec3(Within(place), 0), contents->object);
    added.order = layerCounter++;
    Vec3 size = added.object.Scale();
    added.object.SetScale(1.2f * size);
    added.object.ScaleTo(size, 0.3f).Ease(Ease::OutBack);
    return added;
}

void TopViewFryingPan::AddVegetable(Sprite look, Vec2 place)
{
    constexpr int enough = 6;
    constexpr float apart = 1.2f;
    Vec2 free =
        Common::FreePlace(place, contents->object.Children(), apart, [this](Vec2 near) { return Within(near); });
    Picture& added = Add(vegetable, place);
    added.sprite = std::move(look);
    added.object.MoveTo(Vec3(free, 0), 0.2f);
    PlayCommonSoundSpecific(Clip::SetSound, true);
    if (++fruitDropCounter >= enough)
        ui->Used();
}

void TopViewFryingPan::ExpectBeans() { ui->Used(); }

void TopViewFryingPan::CreateBean(Sprite look, Vec2 place) { Add(beans, place).sprite = std::move(look); }

void TopViewFryingPan::CreateSouce(Vec2 place, Color souceColor)
{
    Picture& drop = Add(sauce, place);
    drop.sprite = OneOf(souce);
    drop.color = souceColor;
    ui->Used();
}

// ---- Under the ladle ----

void TopViewFryingPan::Mash(Vec2 place, Color splash)
{
    CreateSouce(place, splash);
    Create(spawnItem, Vec3(place, 0)).color = splash;
}

Routine TopViewFryingPan::FadeAllSprite(Color mix)
{
    constexpr float rounds = 3, seconds = 3;
    contents->object.TurnBy({0, 0, -360 * rounds}, seconds).Ease(Ease::InOutSine);
    totila->object.TurnBy({0, 0, -360 * rounds}, seconds).Ease(Ease::InOutSine);
    totila->color = mix.WithAlpha(0);
    totila->object.Show();
    co_await Seconds(seconds / 3);
    totila->FadeTo(1, seconds / 3);
    co_await Seconds(seconds / 3);
    co_await contents->FadeTo(0, seconds / 3);
}

SCENE_TYPE(TopViewFryingPan)
} // namespace Yumvale::Burrito
