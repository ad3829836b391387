/*
 * Dresses an open tortilla and then folds it flap by flap. Whatever is put on it is kept within a
 * circle round its centre and made a child of the flat part below it, so that it vanishes with
 * that part when its flap is folded. Bits from the pan and toppings are also noted by their look.
 * Folding uses that list first, for the views of the bitten burrito, so both have to be laid
 * before it starts.
 */
#include "games/burrito/tortila-decorable.h"

#include "games/burrito/burrito-ui.h"
#include "games/burrito/sound-burrito.h"
#include "games/burrito/top-view-frying-pan.h"
#include "toolkit/fingers/free-place.h"
#include "toolkit/painting/rubbed-cover.h"

namespace Yumvale::Burrito
{
void TortilaDecorable::ColorAllFoldItem(Color doughColor)
{
    cover->Get<Picture>()->color = doughColor;
    for (const Ref<Picture>& part : dough)
        part->color = doughColor;
}

// With all that was fried, as it lay in the pan.
void TortilaDecorable::Fill(Color mix, const TopViewFryingPan& pan)
{
    constexpr float wider = 1.3f; // than the pan
    constexpr float rim = 0.25f;  // or bits would look out from under the cover
    // The first filling picture gives the order for all the bits, so there has to be one: at
    // throws on an empty list.
    int aboveFilling = filling.at(0)->order + 1;
    for (const Ref<Picture>& part : filling)
        part->color = mix;
    for (const Ref<Picture>& bit : pan.Bits())
    {
        // The offset from the middle of the pan is stretched and carried over to the middle of the
        // tortilla. A bit 1 to the right of the one lies 1.3 to the right of the other; one that
        // was 1.6 out would come to 2.08 and is held at 2.2 - 0.25 = 1.95.
        Vec2 place = Within(object.Position() + wider * (bit->object.Position() - pan.object.Position()), rim);
        Ref<Object> part = PartAt(place);
        Picture& laid = Create(topping, Vec3(place, 0), part);
        laid.sprite = bit->sprite;
        laid.color = bit->color;
        laid.order = aboveFilling;
        // Scale counts within the parent, so that of the part is divided out: a bit of 0.5 on a
        // part of 2 gets 0.25 and looks as large as in the pan.
        laid.object.SetScale(bit->object.WorldScale() / part->WorldScale());
        laid.object.SetWorldAngle(bit->object.WorldAngle());
        Contains(laid);
    }
}

void TortilaDecorable::Contains(Picture& food)
{
    // Only the sprite counts: of two alike in different colours, the first one stays and gives its
    // colour to the bites.
    auto isAlike = [&](const Ref<Picture>& other) { return other->sprite == food.sprite; };
    if (std::none_of(inside.begin(), inside.end(), isAlike))
        inside.emplace_back(food);
}

void TortilaDecorable::ShowInBites()
{
    if (inside.empty())
        return;
    Shuffle(inside);
    size_t next = 0;
    for (const Ref<Object>& bite : bitten)
        for (const Ref<Picture>& seen : bite->GetAllInChildren<Picture>(true))
        {
            // The count runs on from bite to bite, so that each goes on with the kinds where the
            // last one stopped.
            const Picture& food = *InTurn(inside, next++);
            seen->sprite = food.sprite;
            seen->color = food.color;
        }
}

// ---- What is laid on it ----

// On the filling, also where it was let go or poured beside it.
Vec2 TortilaDecorable::Within(Vec2 place, float rim) const
{
    constexpr float widest = 2.2f;
    return Common::NearestWithin(place, object.Position(), widest - rim);
}

Picture& TortilaDecorable::Lay(const Template<Picture>& food, Vec2 wanted)
{
    Vec2 place = Within(wanted);
    Picture& laid = Create(food, Vec3(place, 0), PartAt(place));
    // Each piece lies over the one before, up to just below the first flap. Were that at 50, the
    // fifteenth piece and all after it would share 49.
    laid.order = std::min(layer++, fold.at(0)->Get<Picture>()->order - 1); // the flaps will cover all of it
    Vec3 size = laid.object.Scale();
    laid.object.SetScale(0.6f * size);
    laid.object.ScaleTo(size, 0.3f).Ease(Ease::OutBack);
    ui->Used();
    return laid;
}

// What lies on a flat part goes under with it.
Ref<Object> TortilaDecorable::PartAt(Vec2 place) const
{
    // The first match wins, so the order of the parts decides where their bounds overlap. The
    // middle belongs to none of them.
    for (const Ref<Object>& flat : mask)
        if (flat->Get<Picture>()->Bounds().Contains(place))
            return flat;
    return parent;
}

void TortilaDecorable::AddTopping(Sprite look, Vec2 place)
{
    constexpr float apart = 1.3f;
    Vec2 free = Common::FreePlace(place, toppings, apart, [this](Vec2 near) { return Within(near); });
    Picture& laid = Lay(topping, free);
    laid.sprite = std::move(look);
    // Lay has already picked the part below the free place. Only now is the topping put back to
    // where it was let go, to slide over from there.
    laid.object.SetPosition(Vec3(place, 0));
    laid.object.MoveTo(Vec3(free, 0), 0.2f);
    toppings.push_back(laid.object);
    Contains(laid);
    PlayCommonSoundSpecific(Clip::SetSound, true);
}

void TortilaDecorable::AddSprincle(Color sprColor, Vec2 place)
{
    constexpr float apart = 0.5f;
    // This keeps the middle within 2.2 - 0.7 = 1.5. A dot in the farthest corner is about 0.71
    // from it, and Lay pulls in whatever still passes 2.2.
    Vec2 middle = Within(place, 1.4f * apart); // or they would pile up at the rim, where the shaker arrives
    for (int dots = RandomInt(2, 4); dots > 0; --dots)
        Lay(whiteDot, middle + Vec2(RandomFloat(-apart, apart), RandomFloat(-apart, apart))).color = sprColor;
}

// Like the sprinkles, a splat is not noted among the contents, so the bites do not show it.
void TortilaDecorable::CreateKetchap(Color clr, Vec2 place)
{
    Picture& splat = Lay(redDot, place);
    splat.sprite = OneOf(smatchSprite);
    splat.color = clr;
    PlayCommonSoundSpecific(Clip::SuashDrop);
}

// ---- Folding ----

namespace
{
// Makes a part narrow towards the line along which it is folded: 0 is seen from its edge.
void Tilt(Object& part, Vec3 line, float width)
{
    // The axis on which the line lies away from the middle is the one that shrinks, and the shift
    // keeps the line itself in place. With the line at x = 2 and a width of 0.25 the part moves to
    // 1.5, and its point at 2 stays at 0.25 * 2 + 1.5 = 2. The other coordinate of the line has to
    // be exactly 0, or both axes shrink.
    part.SetScale({line.x != 0 ? width : 1, line.y != 0 ? width : 1, 1});
    part.SetLocalPosition(line * (1 - width));
}
} // namespace

Routine TortilaDecorable::StartFolding()
{
    ShowInBites();
    for (size_t flap = 0; flap < fold.size(); ++flap)
    {
        line.at(flap)->Show();
        std::vector<Ref<Object>> folds{line[flap], object}; // a touch anywhere on it
        co_await TapOneOf(folds);
        // The next line is shown only when this flap lies still. One index serves flaps, flat
        // parts, lines and mask shapes, so their lists must have the same order.
        co_await FoldUpdate(flap);
    }
    object.ScaleTo(1.25f * object.Scale(), 0.4f).Ease(Ease::OutBack); // what has become of it
    ui->Used();
}

Routine TortilaDecorable::FoldUpdate(size_t flap)
{
    Ref<Object> flat = mask.at(flap), folded = fold.at(flap);
    Vec3 along = line[flap]->LocalPosition();
    line[flap]->Hide();
    PlayCommonSoundSpecific(Clip::Fold, true);
    Create(particleStar, line[flap]->Position());
    Tween under = TweenValue(this, 1, 0, 0.15f, [flat, along](float width) { Tilt(*flat, along, width); });
    co_await under.Ease(Ease::InQuad);
    // Both are swapped at width 0, where the flat part is seen from its edge. Its toppings are
    // hidden along with it, and the middle gets its new outline at the same moment.
    flat->Hide();
    folded->Show();
    middleMask->sprite = maskCurve.at(flap);
    Tween over = TweenValue(this, 0, 1, 0.25f, [folded, along](float width) { Tilt(*folded, along, width); });
    co_await over.Ease(Ease::OutBack);
}

// ---- On its way ----

void TortilaDecorable::Brown()
{
    constexpr Color crust{0.98f, 0.9f, 0.76f, 1};
    // Multiplied, so that the chosen dough still shows through: white turns into the crust colour
    // itself, darker dough gets darker still. A second call would brown it further.
    for (const Ref<Picture>& part : dough)
        part->TintTo({part->color.r * crust.r, part->color.g * crust.g, part->color.b * crust.b, 1}, 2);
}

void TortilaDecorable::RestOn(const Ref<Object>& place)
{
    // The parent comes first, as the place is then set within it. Setting the scale to 1 also
    // takes back the growth at the end of folding.
    object.SetParent(place);
    object.SetLocalPosition(Vec3(0));
    object.SetAngle(0);
    object.SetScale(1);
}

SCENE_TYPE(TortilaDecorable)
} // namespace Yumvale::Burrito
