#include "games/park/entity.h"

#include "games/park/attachable.h"
#include "games/park/auto-generate-item-click-checker.h"
#include "games/park/bound-camera.h"
#include "games/park/character.h"
#include "games/park/drop-holder.h"
#include "games/park/drop-on-objects.h"
#include "games/park/food-cooking-manager.h"
#include "games/park/landing-place.h"
#include "games/park/layers.h"
#include "stage/scene.h"

namespace Yumvale::Park
{
SCENE_TYPE(Entity)
SCENE_TYPE(Inanimate)

namespace
{
constexpr float farDown = 20, groundNear = 0.2f;
constexpr float mostSway = 0.25f, swayTime = 0.05f; // of a pile that is carried along
constexpr float aboveHead = 0.8f;                   // so far a friend may be let go over another
constexpr float halfItem = 0.4f;                    // as high as most things have their middle over their foot

float AnySide() { return RandomInt(0, 2) == 0 ? 1 : -1; }
} // namespace

void Entity::Created()
{
    rigidbody2d = Get<Body>();
    collider2d = object.GetInChildren<Collider>(true);
    sortingGroup = Get<SortingGroup>();
    collider2d->trigger = true;
    rigidbody2d->kind = BodyKind::Kinematic;
    UpdateObjectZpos();
    GoToLayer({}, Constant::MapZ(Foot().y));
}

// ---- At the finger ----

void Entity::MouseDown()
{
    hopsTo.reset();
    beforeWorktop.reset();
    ShowShadow(false);
    if (waterMask)
        waterMask->Hide();
    object.StopTweens();
    isClick = true;
    LeaveStack();
    rigidbody2d->kind = BodyKind::Kinematic;
    LeaveDropTarget();
    rigidbody2d->SetVelocity({0, 0});
    LayerUpOnDrag();
}

void Entity::MouseUp()
{
    object.CompleteTweens(false);
    collider2d->SwitchOn();
    isStackDone = isClick = false;
    std::vector<Hit> hits = HitsInBox(object.Position(), {0.1f, 0.3f}, 0, {{}, object});
    isFoodOnCharacter =
        TypesOf(object).Has(OBJECTTYPE::FOOD) && !upConnectedItem && std::ranges::any_of(hits, IsSomebody);
    if (onStackRequeted)
        onStackRequeted->RaiseWith(*this, MayStandOn(std::move(hits)));
    if (!downConnectedItem)
        rigidbody2d->kind = BodyKind::Dynamic;
    DropPoint(*this, isStackDone);
}

// A hand, a machine or, for a friend, a seat.
bool Entity::IsAwaitedAt(const Hit& hit) const
{
    Ref<Character> somebody = hit.collider->Get<Character>();
    Ref<DropHolder> machine = hit.collider->Get<DropHolder>();
    Ref<DropOnObjects> seat = Get<Character>() ? hit.collider->Get<DropOnObjects>() : Ref<DropOnObjects>();
    return (somebody && somebody->HasUseFor(*this)) || (machine && machine->Wants(*this)) ||
           (seat && seat->Takes(*this));
}

std::vector<Hit> Entity::MayStandOn(std::vector<Hit> hits) const
{
    bool isFriend = bool(Get<Character>());
    auto awaited = std::ranges::find_if(hits, [this](const Hit& hit) { return IsAwaitedAt(hit); });
    Ref<Object> place = awaited == hits.end() ? Ref<Object>() : Ref(awaited->collider->object);
    if (isFriend)
        for (const Hit& hit : HitsAlong(Foot(), {0, -1}, aboveHead, {{}, object})) // who is below these feet
            if (hit.collider->Bounds().Centre().y < Foot().y)
                hits.push_back(hit);
    if (place) // what lies in there or behind it isn't meant, and toys before it don't keep a friend from sitting down
        std::erase_if(hits,
                      [&](const Hit& hit)
                      {
                          const Object& below = hit.collider->object;
                          return below.IsWithin(*place) || !IsInFrontOf(below, *place) ||
                                 (isFriend && !IsSomebody(hit));
                      });
    if (isFriend)
        std::ranges::stable_partition(hits, IsSomebody); // rather on a friend than on what lies behind
    return hits;
}

void Entity::LetGoAt(Vec2 place)
{
    Entity::MouseDown();
    object.SetPosition(place);
    Entity::MouseUp();
}

void Entity::LeaveDropTarget()
{
    isLeaving = false;
    if (std::exchange(dropRef, nullptr) && onDropRelease)
        onDropRelease->RaiseWith(*this);
    GoInto({});
}

void Entity::GoInto(Ref<Object> place)
{
    for (Ref<Entity> item = *this; item; item = item->upConnectedItem)
    {
        item->object.SetParent(place);
        if (!place)
        {
            item->object.SetScale(1);
            item->object.SetAngle(0);
        }
    }
}

// ---- Falling ----

Vec2 Entity::Foot() const { return shado ? shado->Position() : object.Position(); }

bool Entity::IsComingDown() const
{
    return isClick || rigidbody2d->kind == BodyKind::Dynamic || Where() == Whereabouts::Leaving ||
           (Where() == Whereabouts::Free && object.IsMoving());
}

void Entity::Frame()
{
    if (isClick || downConnectedItem || rigidbody2d->kind != BodyKind::Dynamic || rigidbody2d->Velocity().y >= 0)
        return;
    if (FallsOntoPile() || FallsIntoSeat())
        return;
    bool knowsLayer = false;
    for (const Hit& hit : HitsAlong(Foot(), {0, -1}, farDown, {{}, object}))
    {
        const Object& below = hit.collider->object;
        if (Ref<LayerHolder> holder = below.Get<LayerHolder>(); holder && !std::exchange(knowsLayer, true))
            GoToLayer(holder->layer, Constant::MapZ(hit.point.y));
        if (below.tag == "ground" && hit.distance <= groundNear)
        {
            object.SetPosition(Vec2(object.Position()) - Vec2(0, hit.distance)); // and not in the air above it
            LandOnGround(below);
            return;
        }
    }
}

bool Entity::FallsOntoPile()
{
    std::vector<Hit> tops = HitsAlong(object.Position(), {0, -1}, object.Position().y - Foot().y, {{}, object});
    std::erase_if(tops,
                  [](const Hit& hit)
                  {
                      Ref<Entity> top = hit.collider->Get<Entity>();
                      return !top || !top->downConnectedItem;
                  });
    if (!tops.empty() && onStackRequeted)
        onStackRequeted->RaiseWith(*this, tops);
    return bool(downConnectedItem);
}

bool Entity::FallsIntoSeat()
{
    if (upConnectedItem)
        return false;
    for (const Hit& hit : HitsAlong(object.Position(), {0, -1}, 0.15f, {{}, object}))
        if (Ref<DropOnObjects> seat = hit.collider->Get<DropOnObjects>(); seat && seat->Catches(*this))
        {
            seat->OnDropComplete(object, false);
            return true;
        }
    return false;
}

void Entity::LandOnGround(const Object& ground)
{
    HitOnGround();
    if (Ref<SoftGround> soft = ground.Get<SoftGround>())
    {
        soft->Splash(Foot());
        if (Get<AutoGenerateItemClickChecker>())
            Destroy(object);
        else if (Ref<Character> swimmer = Get<Character>(); swimmer && soft->isDeep)
            swimmer->Rinse();
    }
}

void Entity::Settle()
{
    bool swims = false;
    if (waterMask)
        for (const Hit& hit : HitsAt(Foot()))
            if (hit.collider->object.tag == "ground")
            {
                Ref<SoftGround> soft = hit.collider->Get<SoftGround>();
                swims = soft && soft->isDeep;
                waterMask->Show(swims);
                break;
            }
    ShowShadow(!swims);
}

void Entity::HitOnGround()
{
    rigidbody2d->SetVelocity({0, 0});
    rigidbody2d->kind = BodyKind::Kinematic;
    Settle();
    Plop();
    Vec2 now(object.Position()), place = now;
    float toFoot = Foot().y - now.y;
    if (beforeWorktop)
        place.y = std::min(now.y, *beforeWorktop - toFoot);
    place = LandingPlace(*this, place);
    hopsTo = place;
    float foot = place.y + toFoot;
    Vec3 end(place, Constant::Map(foot));
    if (place.y >= now.y)
    {
        object.MoveTo(end, 0.5f).Then([this] { Settle(); });
        return;
    }
    GoToLayer(sortingGroup ? sortingGroup->sortingLayer : SortingLayer(), Constant::MapZ(foot));
    object.JumpTo(end, 0.5f, 0.5f).Then([this] { Settle(); });
}

void Entity::Plop()
{
    FoodCookingManager::instance->DropSound();
    object.PunchScale({0.12f, -0.15f, 0}, 0.35f, 3);
}

// ---- In something ----

Whereabouts Entity::Where() const
{
    return downConnectedItem ? Whereabouts::InPile
           : dropRef         ? Whereabouts::InSomething
           : isLeaving       ? Whereabouts::Leaving
                             : Whereabouts::Free;
}

bool Entity::IsLeftAlone() const { return !isClick && !upConnectedItem && Where() == Whereabouts::Free; }

void Entity::Capture(Ref<Object> in)
{
    object.CompleteTweens(false);
    ReleaseUpConnectedItemWhenDropComplete();
    LeaveStack();
    object.SetParent(in);
    if (in)
        object.SetPosition(Vec3(Vec2(object.Position()), in->Position().z - Constant::INSIDE));
    rigidbody2d->SetVelocity({0, 0});
    rigidbody2d->kind = BodyKind::Kinematic;
    dropRef = in;
    isLeaving = !in;
    ShowShadow(false);
}

void Entity::SetFree(Vec2 force, Vec2 impulse)
{
    dropRef = nullptr;
    isLeaving = false;
    hopsTo.reset();
    beforeWorktop = BeforeWorktopAt(Foot());
    object.StopTweens(); // what sizzles in a machine would shake on there
    GoInto({});
    collider2d->SwitchOn();
    LayerUpOnDrag();
    rigidbody2d->mass = WeightCount();
    rigidbody2d->kind = BodyKind::Dynamic;
    rigidbody2d->Force(force);
    rigidbody2d->Push(impulse);
}

void Entity::PushOut(Vec2 force) { SetFree({AnySide() * force.x, force.y}, {0, 0}); }

void Entity::ThrowOut(Vec2 impulse) { SetFree({0, 0}, impulse); }

void Entity::JumpOut(Vec2 force)
{
    constexpr float flightTime = 1; // with the hop to its place
    PushOut(force);
    collider2d->SwitchOff();
    After(flightTime, [this] { collider2d->SwitchOn(); });
}

void Entity::ApplyForce() { SetFree({AnySide() * float(ItemsAbove() + 1) * 8, 10}, {0, 0}); }

// ---- The pile ----

int Entity::ItemsAbove() const
{
    int count = 0;
    for (Ref<Entity> above = upConnectedItem; above; above = above->upConnectedItem)
        ++count;
    return count;
}

float Entity::WeightCount() const { return weight + (upConnectedItem ? upConnectedItem->WeightCount() : 0); }

bool Entity::Carries(const Entity& other) const
{
    return this == &other || (upConnectedItem && upConnectedItem->Carries(other));
}

Entity& Entity::Bottom()
{
    Ref<Entity> bottom = *this;
    while (bottom->downConnectedItem)
        bottom = bottom->downConnectedItem;
    return *bottom;
}

void Entity::ConnectObject(Entity& objectToConnect)
{
    if (objectToConnect.Carries(*this)) // a pile that became a ring would have no end
        return;
    objectToConnect.LeaveStack();
    ReleaseUpConnectedItemWhenDropComplete();
    upConnectedItem = objectToConnect;
    objectToConnect.downConnectedItem = *this;
    objectToConnect.rigidbody2d->SetVelocity({0, 0});
    objectToConnect.rigidbody2d->kind = BodyKind::Kinematic;
    objectToConnect.GoInto(object.Parent());
    objectToConnect.ShowShadow(false);
    UpdateObjectZpos();
    if (sortingGroup)
        objectToConnect.GoToLayer(sortingGroup->sortingLayer, sortingGroup->order + 1);
    CharacterStateChangeAfterStack();
    objectToConnect.CharacterStateChangeAfterStack();
}

void Entity::LeaveStack()
{
    Ref<Entity> below = std::exchange(downConnectedItem, nullptr);
    if (!below)
        return;
    below->upConnectedItem = nullptr;
    below->CharacterStateChangeAfterStack();
    CharacterStateChangeAfterStack();
}

Vec2 Entity::PlaceAbove(const Entity& other) const
{
    float overFoot = object.Position().y - Foot().y;
    return Vec2(other.stackPos->Position()) + Vec2(0, overFoot - halfItem);
}

void Entity::ReleaseUpConnectedItemWhenDropComplete()
{
    if (Ref<Entity> above = upConnectedItem)
    {
        above->LeaveStack();
        above->PushOut();
    }
}

void Entity::LateFrame()
{
    if (downConnectedItem || !upConnectedItem)
        return;
    for (Ref<Entity> below = *this; below->upConnectedItem; below = below->upConnectedItem)
    {
        Object& above = below->upConnectedItem->object;
        Vec2 place = below->upConnectedItem->PlaceAbove(*below);
        float behind =
            std::clamp(above.Position().x - place.x, -mostSway, mostSway) * std::exp(-FrameTime() / swayTime);
        above.SetPosition(place + Vec2(behind, 0));
    }
}

void Entity::Destroyed() { ReleaseUpConnectedItemWhenDropComplete(); }

// ---- Drawing ----

void Entity::GoToLayer(SortingLayer layer, int order)
{
    for (Ref<Entity> item = *this; item; item = item->upConnectedItem)
        if (item->sortingGroup)
        {
            item->sortingGroup->sortingLayer = layer;
            item->sortingGroup->order = order++; // the upper one in front
        }
}

void Entity::UpdateSortingSettingsOnDrop(const SortingGroup& target)
{
    GoToLayer(target.sortingLayer, target.order + Constant::MapZ(object.Position().y));
}

void Entity::UpdateObjectZpos()
{
    float z = downConnectedItem              ? downConnectedItem->object.Position().z
              : Where() == Whereabouts::Free ? Constant::Map(Foot().y)
                                             : object.Position().z;
    for (Ref<Entity> item = *this; item; item = item->upConnectedItem)
        item->object.SetPosition(Vec3(Vec2(item->object.Position()), z));
}

void Entity::StandAt(Vec2 place)
{
    object.SetPosition(place);
    isClick = false;
    UpdateObjectZpos();
    GoToLayer({}, Constant::MapZ(Foot().y));
    Settle();
}

void Entity::ShowShadow(bool show)
{
    if (shado)
        shado->Show(show);
}

// ---- Things that fold ----

void Inanimate::MouseDown()
{
    Entity::MouseDown();
    if (!upConnectedItem && touchState)
        touchState->RaiseWith(*this, false);
}

void Inanimate::MouseUp()
{
    if (!upConnectedItem && touchState)
        touchState->RaiseWith(*this, true);
    Entity::MouseUp();
}
} // namespace Yumvale::Park
