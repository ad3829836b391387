/*
 * Brings a fruit from the list to the board, and later throws and cuts it in the air. In the
 * finger its body is kinematic, and once let go it is dynamic; WantedAt picks where it should lie.
 * In the air isFlying rules: ForceToMove sets it, Pressed then ignores the finger, and CutItem
 * clears it and shows the halves. A half can be split once more, through the same FallApart.
 */
#include "games/smoothie/smoothie-item.h"

#include "games/smoothie/smoothie-character.h"
#include "services/sound-manager.h"
#include "toolkit/fingers/free-place.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::Smoothie
{
namespace
{
void FallApart(Picture& whole, Ref<Object> left, Ref<Object> right)
{
    whole.SwitchOff();
    bool isFast = RandomInt(0, 2) == 0;
    // The left part ends at local x 2 after 1 second, or at -3 after 3, so the slow way leads to
    // the other side; the right one mirrors it.
    float apart = isFast ? 2 : -3, seconds = isFast ? 1 : 3;
    for (const Ref<Object>& part : {left, right})
        part->Show();
    left->MoveLocalXTo(apart, seconds);
    right->MoveLocalXTo(-apart, seconds);
}

void Wear(Object& half, const std::vector<Sprite>& looks)
{
    // Needs two looks, the first for the half and the second for its pieces; with fewer, at()
    // throws.
    half.Get<Picture>()->sprite = looks.at(0);
    for (const Ref<Object>& piece : half.Children())
        piece->Get<Picture>()->sprite = looks.at(1);
}
} // namespace

void FromList::LookLike(const FromList& other)
{
    Get<Picture>()->sprite = other.Get<Picture>()->sprite;
    color = other.color;
    becomes = other.becomes;
}

// ---- Out of the list, onto the board or beside it ----

void SmoothieItem::Taken()
{
    FromList::Taken();
    if (IsOutOfList())
        FindAny<SmoothieCharacter>()->Rejoice();
    Get<Body>()->kind = BodyKind::Kinematic;
}

// Beside those that lie there, for it would kick them off the board; when that is full, on top of them. Of what lies
// there already no more is wanted then.
std::optional<Vec2> SmoothieItem::WantedAt() const
{
    constexpr float apart = 1.5f, least = 1.35f, reach = 1.95f, above = 1.3f;
    std::optional<Vec2> middle = FromList::WantedAt();
    if (!middle)
        return middle;
    std::vector<Ref<Object>> others;
    bool isThere = false;
    for (const auto& fruit : FindAll<SmoothieItem>())
        if (!(fruit == this))
        {
            others.push_back(fruit->object);
            isThere = isThere || fruit->MainSpriteName() == MainSpriteName();
        }
    for (float height : {0.f, above})
    {
        // Keeps the place within the row: with the middle at x 0 it lies between -1.95 and 1.95,
        // at the middle's height or 1.3 above.
        auto nearest = [&](Vec2 near)
        { return Vec2(std::clamp(near.x, middle->x - reach, middle->x + reach), middle->y + height); };
        Vec2 place = Common::NearestFreePlace(*middle, others, apart, nearest);
        // The place found may still be too close to another fruit, so the row counts as full below
        // a distance of 1.35.
        if (std::ranges::none_of(others, [&](const auto& other)
                                 { return glm::distance(Vec2(other->Position()), place) < least; }))
            return place;
    }
    // With both rows full, a new kind goes 2.6 above the middle.
    return isThere ? std::nullopt : std::optional(*middle + Vec2(0, 2 * above));
}

bool SmoothieItem::Used()
{
    constexpr float soft = 2; // it doesn't kick the others away
    PutDown();
    Get<Body>()->kind = BodyKind::Dynamic;
    Get<Body>()->drag = soft;
    return true;
}

void SmoothieItem::Frame()
{
    if (object.Position().y < -7)
        Destroy(object);
}

// ---- Cut in the air ----

void SmoothieItem::ForceToMove()
{
    constexpr float size = 1.5f;
    float from = RandomFloat(-7, 7);
    object.SetPosition(Vec2(from, -6));
    object.SetScale(size);
    // Pushes towards the middle: from -4 to the right, from 4 to the left.
    Get<Body>()->Push({from < 0 ? 5 : -5, RandomFloat(forceRangeMin, forceRangeMax)});
    isFlying = true;
}

void SmoothieItem::CutItem()
{
    // A second stroke over the same item, or one over an item not thrown, does nothing.
    if (!std::exchange(isFlying, false))
        return;
    SoundManager::instance->PlaySfxSound(cutSound, false, true);
    if (IsFruit())
        for (const Ref<Object>& half : {upper, lower})
            Wear(*half, becomes);
    Get<Body>()->kind = BodyKind::Kinematic;
    Get<Collider>()->SwitchOff();
    FallApart(*Get<Picture>(), upper, lower);
    splash->color = color;
    splash->object.Show();
    splash->FadeTo(0, 0.3f);
    CutResponse();
    // The parts move for up to 3 seconds, so 4 let them finish.
    Destroy(object, 4);
}

void SmoothieFruitChildCutting::Created()
{
    // The wait keeps the stroke that cut the fruit from splitting the half at once.
    After(0.5f, [this] { Get<Collider>()->SwitchOn(); });
}

void SmoothieFruitChildCutting::PointerOver()
{
    Get<Collider>()->SwitchOff();
    SoundManager::instance->PlaySfxSound(smashSound);
    FallApart(*Get<Picture>(), upper, lower);
}

SCENE_TYPE(FromList)
SCENE_TYPE(SmoothieItem)
SCENE_TYPE(SmoothieFruitChildCutting)
} // namespace Yumvale::Smoothie
