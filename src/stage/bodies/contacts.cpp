/*
 * Works out which colliders touch and tells the components that listen when a touch begins and
 * when it ends. TellContacts gathers pairs from two sources, shape tests of its own and Box2D's
 * contact list, and TakeFound compares them with `pairs`, the list kept from the step before. What
 * is new or over goes through Tell, which calls both sides by way of Physics. A callback can lead
 * back into EndContactsOf and change `pairs`, so keys are remembered across callbacks, not
 * iterators.
 */
#include "stage/bodies/solid.h"
#include "stage/objects/scene-tree.h"
#include "stage/time/frame.h"

namespace
{
struct Pair
{
    Collider *one, *other;
    unsigned oneNumber, otherNumber;
    Vec2 point;
    // New until Touched is about to be told. While isBeingTold is set, EndContactsOf must leave
    // the pair in the list, because Tell still needs it.
    bool isNew = true, isOver = false, isBeingTold = false;

    auto Key() const { return std::pair(oneNumber, otherNumber); }
};

// Kept sorted and free of duplicates, which the binary search in Find relies on.
std::vector<Pair> pairs; // that touch now and that somebody listens to, by their keys
std::vector<Pair> found; // in this step

bool Listens(const Object& object)
{
    for (const auto& component : object.Components())
        if (component->Type().callbacks & callbacks::Contacts && component->IsActive())
            return true;
    return false;
}

// The smaller number goes first, so colliders 7 and 3 give the key (3, 7) whichever of them was
// looking.
Pair PairOf(const PlacedCollider& a, const PlacedCollider& b, Vec2 point)
{
    const PlacedCollider &one = a.number < b.number ? a : b, &other = a.number < b.number ? b : a;
    return {&one.collider, &other.collider, one.number, other.number, point};
}

// The solid is looked at only once there are fixtures.
bool IsFalling(const PlacedCollider& placed) { return !placed.fixtures.empty() && placed.solid->IsDynamic(); }

// What can push each other the simulation knows best.
bool ArePushing(const PlacedCollider& a, const PlacedCollider& b)
{
    // FindOverlaps leaves such pairs out, and FindSimulatedContacts reads them from Box2D instead.
    return !a.fixtures.empty() && !b.fixtures.empty() && (a.solid->IsDynamic() || b.solid->IsDynamic());
}

std::optional<Vec2> CommonPoint(const PlacedCollider& a, const PlacedCollider& b)
{
    for (const Geometry::Piece& one : a.outline)
        for (const Geometry::Piece& other : b.outline)
            if (auto point = Geometry::CommonPoint(one, other))
                return point;
    return std::nullopt;
}

void FindOverlaps(PlacedCollider& placed)
{
    // Of heard colliders 3 and 8, neither falling, 3 takes the pair and 8 passes it over, so it is
    // found once. If just one of them is heard, that one takes it.
    Colliders::Near(placed.box,
                    [&](PlacedCollider& other)
                    {
                        // What falls doesn't look itself; of two others that are heard the older one looks.
                        bool isOurs = IsFalling(other)
                                          ? placed.isHeard || other.isHeard
                                          : placed.isHeard && !(other.isHeard && other.number <= placed.number);
                        if (!isOurs || other.owner == placed.owner || !b2TestOverlap(placed.box, other.box) ||
                            !MayTouch(placed.source.layer, other.source.layer) || ArePushing(placed, other))
                            return;
                        // The exact test comes last, after the cheaper ones have ruled out what
                        // they can.
                        if (auto point = CommonPoint(placed, other))
                            found.push_back(PairOf(placed, other, *point));
                    });
}

// Things that rest on each other keep a hair's breadth apart, and what bounces off has left again after the step.
void FindSimulatedContacts()
{
    for (b2Contact* contact = SimulatedWorld().GetContactList(); contact; contact = contact->GetNext())
    {
        auto of = [](b2Fixture* fixture) { return reinterpret_cast<PlacedCollider*>(fixture->GetUserData().pointer); };
        PlacedCollider &a = *of(contact->GetFixtureA()), &b = *of(contact->GetFixtureB());
        // Box2D also lists contacts whose boxes overlap while the shapes don't touch yet.
        if (!contact->IsTouching() || !(a.isHeard || b.isHeard))
            continue;
        b2WorldManifold manifold;
        contact->GetWorldManifold(&manifold);
        // Colliders with several fixtures can add the same key more than once here; TakeFound
        // keeps one.
        found.push_back(PairOf(a, b, FromB2(manifold.points[0])));
    }
}
} // namespace

// Tells both sides of a pair, as they were when it began to tell.
class Physics
{
public:
    using Callback = void (Component::*)(const Contact&);

    // The owners are looked up now, so Parted reaches the same ones as Touched even if a callback
    // moves an object elsewhere in the tree.
    explicit Physics(const Pair& pair) : pair(pair), oneOwner(pair.one->Owner()), otherOwner(pair.other->Owner()) {}

    void Touched() const { Tell("touched", &Component::Touched); }
    void Parted() const { Tell("parted", &Component::Parted); }

private:
    void Tell(const char* name, Callback callback) const
    {
        TellSide({*pair.one, *pair.other, otherOwner, pair.point}, oneOwner, name, callback);
        TellSide({*pair.other, *pair.one, oneOwner, pair.point}, otherOwner, name, callback);
    }
    static void TellSide(const Contact& contact, const Object& owner, const char* name, Callback callback)
    {
        TellObject(contact.own.object, contact, name, callback);
        // A collider's object can be its own owner and must not be told twice.
        if (&owner != &contact.own.object)
            TellObject(owner, contact, name, callback);
    }
    static void TellObject(const Object& object, const Contact& contact, const char* name, Callback callback)
    {
        // Goes by index and asks for the size anew each round, since a callback may change the
        // list of components.
        for (size_t i = 0; i < object.Components().size(); ++i)
        {
            Component& component = *object.Components()[i];
            if (component.Type().callbacks & callbacks::Contacts && component.IsActive())
                Guarded(&component, name, [&] { (component.*callback)(contact); });
        }
    }

    // A copy, because callbacks can shift or erase the elements of `pairs`.
    Pair pair;
    Object &oneOwner, &otherOwner;
};

namespace
{
std::vector<Pair>::iterator Find(std::pair<unsigned, unsigned> key)
{
    auto at = std::lower_bound(pairs.begin(), pairs.end(), key,
                               [](const Pair& pair, const auto& wanted) { return pair.Key() < wanted; });
    return at != pairs.end() && at->Key() == key ? at : pairs.end();
}

// The new list: those found, and those that are over but haven't been told so.
void TakeFound()
{
    // Sorting puts equal keys side by side for std::unique and lets the loop below walk both lists
    // once.
    std::sort(found.begin(), found.end(), [](const Pair& a, const Pair& b) { return a.Key() < b.Key(); });
    found.erase(
        std::unique(found.begin(), found.end(), [](const Pair& a, const Pair& b) { return a.Key() == b.Key(); }),
        found.end());
    std::vector<Pair> ended;
    auto now = found.begin();
    // With (1,2), (1,5) before and (1,5), (3,9) found, (1,2) has ended, (1,5) takes over its old
    // isNew and (3,9) stays new.
    for (const Pair& before : pairs)
    {
        while (now != found.end() && now->Key() < before.Key())
            ++now;
        if (now != found.end() && now->Key() == before.Key())
            now->isNew = before.isNew;
        else
            ended.push_back(before);
    }
    for (Pair& pair : ended)
        pair.isOver = true;
    pairs.clear();
    // No key is in both lists, so the merged one is again sorted and without duplicates.
    std::merge(found.begin(), found.end(), ended.begin(), ended.end(), std::back_inserter(pairs),
               [](const Pair& a, const Pair& b) { return a.Key() < b.Key(); });
}

// Whoever hears that a contact begins also hears that it ends, even if it ends while it is being told.
void Tell(std::pair<unsigned, unsigned> key)
{
    // An earlier callback of the same round may have removed the pair.
    auto pair = Find(key);
    if (pair == pairs.end())
        return;
    Physics sides(*pair);
    if (!pair->isOver)
    {
        pair->isNew = false;
        pair->isBeingTold = true;
        sides.Touched();
        // The callback may have moved the elements, so the old iterator can't be used.
        // EndContactsOf will have set isOver at most, not erased the pair.
        pair = Find(key);
        pair->isBeingTold = false;
        if (!pair->isOver)
            return;
    }
    // Erased before Parted is told, so that a callback ending the same contact finds nothing left
    // to tell.
    pairs.erase(pair);
    sides.Parted();
}
} // namespace

void TellContacts()
{
    const auto& colliders = Colliders::Present();
    bool isFallingHeard = false;
    // All flags must be set before the search, which reads those of both sides.
    for (auto& placed : colliders)
    {
        placed->isHeard =
            Listens(placed->collider.object) || (placed->owner != &placed->collider.object && Listens(*placed->owner));
        isFallingHeard |= placed->isHeard && IsFalling(*placed);
    }
    found.clear();
    // What falls doesn't look itself, so once a falling collider is heard even the unheard others
    // have to look for it.
    for (auto& placed : colliders)
        if (placed->leaf != b2_nullNode && !IsFalling(*placed) && (placed->isHeard || isFallingHeard))
            FindOverlaps(*placed);
    FindSimulatedContacts();
    TakeFound();
    // Telling changes `pairs`, so the keys are collected first.
    std::vector<std::pair<unsigned, unsigned>> keys;
    for (const Pair& pair : pairs)
        if (pair.isNew || pair.isOver)
            keys.push_back(pair.Key());
    for (auto key : keys)
        Tell(key);
}

// Both colliders of a pair must still exist here, as Parted is told through their pointers.
void EndContactsOf(const Collider& collider, unsigned number)
{
    std::vector<std::pair<unsigned, unsigned>> keys;
    for (const Pair& pair : pairs)
        if (pair.oneNumber == number || pair.otherNumber == number)
            keys.push_back(pair.Key());
    for (auto key : keys)
    {
        auto pair = Find(key);
        if (pair == pairs.end())
            continue;
        pair->isOver = true;
        // Tell is further up the call stack with this pair; it sees isOver when its callback
        // returns, then erases the pair and tells the end.
        if (pair->isBeingTold)
            continue;
        Pair ended = *pair;
        pairs.erase(pair);
        // Where the beginning wasn't told, the end isn't either.
        if (!ended.isNew && collider.object.InScene().running) // with the scene all end silently
            Physics(ended).Parted();
    }
}
