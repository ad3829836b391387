/*
 * Keeps the food in the pan and turns it into one filling. Whatever is dropped goes through Add,
 * which puts it on the next layer and lists it in whole. Mash and FadeAllSprite take pieces off
 * that list and cut them into bits, while the picture of the filling grows more opaque. Within
 * holds both food and bits inside a circle round the middle of the pan.
 */
#include "games/burrito/top-view-frying-pan.h"

#include "games/burrito/burrito-ui.h"
#include "games/burrito/sound-burrito.h"
#include "toolkit/fingers/found-at.h"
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
    Picture& added = Create(food, Vec3(Within(place), 0), contents);
    added.order = layerCounter++;
    whole.emplace_back(added);
    Vec3 size = added.object.Scale();
    added.object.SetScale(1.2f * size);
    added.object.ScaleTo(size, 0.3f).Ease(Ease::OutBack);
    return added;
}

void TopViewFryingPan::AddVegetable(Sprite look, Vec2 place)
{
    constexpr float apart = 1.2f;
    // Sought before Add, which makes the new picture one of the children to keep apart from.
    Vec2 free = Common::FreePlace(place, contents->Children(), apart, [this](Vec2 near) { return Within(near); });
    Picture& added = Add(vegetable, place);
    added.sprite = std::move(look);
    added.object.MoveTo(Vec3(free, 0), 0.2f);
    PlayCommonSoundSpecific(Clip::SetSound, true);
    if (++fruitDropCounter >= enough)
        ui->Used();
}

std::vector<Vec2> TopViewFryingPan::FreePlaces() const
{
    constexpr float ring = 1.2f, far = 10;
    std::vector<std::pair<float, Vec2>> places; // the emptiest first
    for (int i = 0; i < enough; ++i)
    {
        float angle = 6.28f * float(i) / enough;
        Vec2 place = Vec2(object.Position()) + ring * Vec2(std::cos(angle), std::sin(angle));
        Ref<Picture> nearest = Common::NearestOf(whole, place);
        // Negated so that sorting puts the greatest distance first: a place 2 away from its
        // nearest food gets -2 and comes before one with -0.5. While whole is empty, each place
        // gets -10.
        places.emplace_back(nearest ? -glm::distance(Vec2(nearest->object.Position()), place) : -far, place);
    }
    std::sort(places.begin(), places.end(), [](const auto& a, const auto& b) { return a.first < b.first; });
    std::vector<Vec2> free;
    // With four vegetables dropped, i takes 4 and 5 and so picks the two emptiest of the six
    // places. From six on the list is empty.
    for (int i = fruitDropCounter; i < enough; ++i)
        free.push_back(places.at(size_t(i - fruitDropCounter)).second);
    return free;
}

// Keeps clear of other heaps only, so beans may cover vegetables.
Vec2 TopViewFryingPan::PlaceForBeans(Vec2 wanted) const
{
    constexpr float apart = 1.3f; // or the beans of one can would hide those of another
    constexpr float widest = 1.3f;
    auto within = [this](Vec2 near) { return Common::NearestWithin(near, object.Position(), widest); };
    return Common::FreePlace(wanted, heaps, apart, within);
}

void TopViewFryingPan::CreateBean(Sprite look, Vec2 place)
{
    Picture& heap = Add(beans, place);
    heap.sprite = std::move(look);
    heaps.emplace_back(heap.object);
    ui->Used();
}

void TopViewFryingPan::CreateSouce(Vec2 place, Color souceColor)
{
    Picture& drop = Add(sauce, place);
    drop.sprite = OneOf(souce);
    drop.color = souceColor;
    ui->Used();
}

// ---- Under the ladle ----

void TopViewFryingPan::Mash(Vec2 place, float mixed)
{
    constexpr float turn = 35;
    totila->object.Show();
    totila->color.a = mixed;
    contents->TurnBy({0, 0, -turn}, 0.3f).Ease(Ease::OutQuad);
    // Once everything is chopped, the bits are hit instead. They splash too, but erase doesn't
    // find them in whole, so they aren't cut again.
    Ref<Picture> nearest = Common::NearestOf(whole.empty() ? Bits() : whole, place);
    if (!nearest)
        return;
    // Takes its look and colour from the piece before Chop destroys it.
    Particles& splash = Create(spawnItem, Vec3(place, 0));
    splash.sprite = nearest->sprite;
    splash.color = nearest->color;
    if (std::erase(whole, nearest))
        Chop(*nearest);
}

void TopViewFryingPan::Chop(const Picture& piece)
{
    constexpr int bits = 4;
    constexpr float size = 0.5f, apart = 0.75f;
    float turned = RandomFloat(0, 360);
    for (int i = 0; i < bits; ++i)
    {
        // With a random turn of 30, the bits fly towards 30, 120, 210 and 300 degrees.
        float angle = turned + 360.f * float(i) / bits;
        Object& bit = Copy(piece.object, piece.object.Position(), contents);
        bit.SetScale(size * piece.object.Scale());
        bit.SetAngle(angle);
        Vec2 place = Vec2(bit.Position()) + apart * Vec2(std::cos(angle / degrees), std::sin(angle / degrees));
        // The goal is local because contents turns meanwhile: one fixed in the world would pull
        // the bit against that turn.
        bit.MoveLocalTo(contents->ToLocal(Vec3(Within(place), 0)), 0.25f).Ease(Ease::OutQuad);
    }
    Destroy(piece.object);
}

Routine TopViewFryingPan::FadeAllSprite()
{
    constexpr float rounds = 5, seconds = 5;
    // The list is emptied in the same step, so it keeps no piece that Chop destroys.
    for (const Ref<Picture>& piece : std::exchange(whole, {}))
        Chop(*piece);
    contents->TurnBy({0, 0, -360 * rounds}, seconds).Ease(Ease::InOutSine);
    totila->object.TurnBy({0, 0, -360 * rounds}, seconds).Ease(Ease::InOutSine);
    // The routine ends after 2.5 seconds, when the filling is opaque; the five rounds last as long
    // again.
    co_await totila->FadeTo(1, seconds / 2);
}

std::vector<Ref<Picture>> TopViewFryingPan::Bits() const { return contents->GetAllInChildren<Picture>(); }

SCENE_TYPE(TopViewFryingPan)
} // namespace Yumvale::Burrito
