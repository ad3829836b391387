/*
 * Runs the Box2D world in which bodies move, collide and hang on hinges. Body hands its motion to
 * its Solid, Attach puts the fixtures of colliders onto solids, and Hinge holds a joint while both
 * its bodies are active. SimulateBodies ties them together: it brings colliders, solids and hinges
 * up to date, steps the world and then moves the objects. Fixtures and joints are made only there,
 * so what is switched on between steps takes hold in the next one.
 */
#include "stage/bodies/solid.h"
#include "stage/time/frame.h"

namespace
{
constexpr Vec2 earth{0, -9.81f};

std::vector<Body*> active;
std::vector<Hinge*> hinges;

class Filter : public b2ContactFilter
{
    bool ShouldCollide(b2Fixture* a, b2Fixture* b) override { return MayTouch(LayerOf(*a), LayerOf(*b)); }

    static int LayerOf(b2Fixture& fixture)
    {
        // Each fixture must carry its PlacedCollider in the user data, as AddFixtures sets it, or
        // this would read a wrong address.
        return reinterpret_cast<PlacedCollider*>(fixture.GetUserData().pointer)->source.layer;
    }
};

struct World : b2World
{
    explicit World(b2Vec2 gravity) : b2World(gravity) { SetContactFilter(&filter); }
    Filter filter;
};

std::unique_ptr<World>& Present()
{
    static auto world = std::make_unique<World>(ToB2(earth));
    return world;
}

SceneChangeStep sceneChange([] { SetGravity(earth); });
} // namespace

b2World& SimulatedWorld() { return *Present(); }

void RenewWorld() { Present() = std::make_unique<World>(SimulatedWorld().GetGravity()); }

// Sleeping bodies would not feel a new gravity, so the active ones are woken; with unchanged
// gravity they may sleep on.
void SetGravity(Vec2 gravity)
{
    if (ToB2(gravity) == SimulatedWorld().GetGravity())
        return;
    SimulatedWorld().SetGravity(ToB2(gravity));
    for (Body* body : active)
        body->SetVelocity(body->Velocity()); // wakes it
}

// ---- Body ----

Solid& Body::Simulated() const
{
    if (!solid)
    {
        solid = std::make_shared<Solid>(object, const_cast<Body*>(this));
        solid->body->SetEnabled(false); // until it is active
    }
    solid->TakeSettings();
    return *solid;
}

void Body::Enabled()
{
    // The solid takes the object's place before it joins the world, so it collides where the
    // object is now. Renew then marks the colliders below, and Attach moves them onto this solid
    // in the next step.
    Simulated().PlaceAtObject();
    solid->body->SetEnabled(true);
    active.push_back(this);
    Colliders::Renew(object);
}

void Body::Disabled()
{
    std::erase(active, this);
    // Without this the body would go on with its old motion when switched on again.
    SetVelocity({0, 0});
    SetSpin(0);
    solid->body->SetEnabled(false);
    Colliders::Renew(object);
}

Vec2 Body::Velocity() const
{
    const Solid& now = Simulated();
    return FromB2(now.IsDynamic() ? now.body->GetLinearVelocity() : now.ownVelocity);
}

void Body::SetVelocity(Vec2 velocity)
{
    Solid& now = Simulated();
    if (kind != BodyKind::Dynamic)
        now.ownVelocity = kind == BodyKind::Static ? b2Vec2(0, 0) : ToB2(velocity);
    now.body->SetLinearVelocity(ToB2(velocity));
    // Setting a velocity of zero does not wake a body in Box2D, but SetGravity needs even a
    // resting one woken.
    now.body->SetAwake(true);
}

float Body::Spin() const
{
    const Solid& now = Simulated();
    return (now.IsDynamic() ? now.body->GetAngularVelocity() : now.ownSpin) * degrees;
}

void Body::SetSpin(float degreesPerSecond)
{
    Solid& now = Simulated();
    if (kind != BodyKind::Dynamic)
        now.ownSpin = kind == BodyKind::Static ? 0 : degreesPerSecond / degrees;
    now.body->SetAngularVelocity(degreesPerSecond / degrees);
}

void Body::Push(Vec2 impulse) { Simulated().body->ApplyLinearImpulseToCenter(ToB2(impulse), true); }

void Body::Force(Vec2 force) { Simulated().body->ApplyForceToCenter(ToB2(force), true); }

void Body::Turn(float impulse) { Simulated().TurnAtNextStep(impulse); }

// ---- Hinge ----

class Joint
{
public:
    Joint(std::shared_ptr<Solid> holder, std::shared_ptr<Solid> held, const Object& from, const Object& to, Vec2 at)
        : holder(std::move(holder)), held(std::move(held)), at(at)
    {
        // Both anchors come from one world point, with `at` measured in the holder's object. The
        // reference angle makes the present pose the joint's zero: with the holder at 10 degrees
        // and the held at 40 it is 30.
        b2Transform fromPlace = Solid::PlaceOf(from), toPlace = Solid::PlaceOf(to);
        b2Vec2 point = ToB2(Vec2(from.ToWorld(Vec3(at, 0))));
        b2RevoluteJointDef definition;
        definition.bodyA = this->holder->body;
        definition.bodyB = this->held->body;
        definition.localAnchorA = b2MulT(fromPlace, point);
        definition.localAnchorB = b2MulT(toPlace, point);
        definition.referenceAngle = toPlace.q.GetAngle() - fromPlace.q.GetAngle();
        joint = SimulatedWorld().CreateJoint(&definition);
    }
    Joint(const Joint&) = delete;
    // The joint goes before the two solids are released, since Box2D destroys a body's joints
    // together with the body.
    ~Joint() { SimulatedWorld().DestroyJoint(joint); }

    bool Joins(const std::shared_ptr<Solid>& one, const std::shared_ptr<Solid>& other, Vec2 place) const
    {
        return holder == one && held == other && at == place;
    }

private:
    std::shared_ptr<Solid> holder, held;
    Vec2 at;
    b2Joint* joint;
};

void Hinge::Enabled() { hinges.push_back(this); }

void Hinge::Disabled()
{
    std::erase(hinges, this);
    joint = nullptr;
}

void Hinge::Hold()
{
    Ref<Body> own = object.GetInParents<Body>();
    if (!own || !holds || own == holds || !own->IsActive() || !holds->IsActive())
        joint = nullptr;
    else if (!joint || !joint->Joins(own->solid, holds->solid, at))
    {
        joint = nullptr;
        joint = std::make_shared<Joint>(own->solid, holds->solid, own->object, holds->object, at);
    }
}

// ---- In each step ----

namespace
{
// The simulation takes no shapes that are thinner than this.
constexpr float thinnest = 0.01f;

// Area must exceed thinnest times length: a box of 1 by 0.005 is dropped (0.005 against 0.01), one
// of 1 by 0.02 is kept. Fewer than three corners have no area and are dropped.
bool IsThick(std::span<const b2Vec2> corners)
{
    float area = 0, longest = 0;
    for (size_t i = 1; i + 1 < corners.size(); ++i)
        area += b2Cross(corners[i] - corners[0], corners[i + 1] - corners[0]) / 2;
    for (b2Vec2 corner : corners)
        longest = std::max(longest, b2Distance(corner, corners[0]));
    return std::abs(area) > thinnest * longest && longest > thinnest;
}

void AddFixtures(PlacedCollider& placed, const Geometry::Piece& piece)
{
    auto add = [&](const b2Shape& shape)
    {
        b2FixtureDef definition;
        definition.shape = &shape;
        definition.friction = 0.4f;
        definition.userData.pointer = reinterpret_cast<uintptr_t>(&placed);
        placed.fixtures.push_back(placed.solid->body->CreateFixture(&definition));
    };
    auto addPolygon = [&](std::span<const b2Vec2> corners)
    {
        if (!IsThick(corners))
            return;
        b2PolygonShape polygon;
        polygon.Set(corners.data(), int(corners.size()));
        add(polygon);
    };
    std::span<const b2Vec2> corners(piece.corners.data(), size_t(piece.count));
    // Walls are sorted out first: their two corners enclose no area, so IsThick would drop them.
    if (piece.IsWall())
    {
        b2EdgeShape wall;
        wall.SetTwoSided(corners[0], corners[1]);
        add(wall);
    }
    else if (piece.radius == 0)
        addPolygon(corners);
    else
    {
        b2CircleShape disc;
        disc.m_radius = piece.radius;
        for (b2Vec2 centre : corners)
        {
            disc.m_p = centre;
            add(disc);
        }
        // A capsule is two discs and the rectangle between them; where the discs nearly coincide,
        // IsThick drops the rectangle and the discs remain.
        if (corners.size() == 2)
            addPolygon(Geometry::SidesOf(piece));
    }
}
} // namespace

// Puts a collider that holds things up onto the body that it belongs to, or onto one of its own.
void Attach(PlacedCollider& placed)
{
    placed.isNewThere = false;
    const Object& object = placed.collider.object;
    Ref<Body> body = object.GetInParents<Body>();
    bool isPart = body && body->IsActive();
    std::shared_ptr<Solid> wanted;
    Geometry::Outline outline;
    if (!placed.source.trigger && !placed.outline.empty())
    {
        wanted = isPart ? body->solid : placed.isAlone ? placed.solid : std::make_shared<Solid>(object);
        // Seen from the solid, the outline stays the same while both move together, so a falling
        // body keeps its fixtures and contacts.
        b2Transform place = Solid::PlaceOf(isPart ? body->object : object);
        for (const Geometry::Piece& piece : placed.outline)
            outline.push_back(Geometry::SeenFrom(piece, place));
    }
    // A new layer also needs new fixtures, since Box2D asks the filter when a contact arises, not
    // in every step.
    if (wanted == placed.solid && Geometry::Nearly(outline, placed.outlineOnSolid) &&
        placed.layerOnSolid == placed.source.layer)
        return;
    // Detach needs the old solid and then clears it, so the new one is set afterwards; `wanted`
    // keeps it alive where both are the same.
    placed.Detach();
    placed.solid = wanted;
    placed.isAlone = wanted && !isPart;
    placed.outlineOnSolid = std::move(outline);
    placed.layerOnSolid = placed.source.layer;
    for (const Geometry::Piece& piece : placed.outlineOnSolid)
        AddFixtures(placed, piece);
    if (wanted)
        wanted->ShapeChanged();
}

void PlacedCollider::Detach()
{
    for (b2Fixture* fixture : std::exchange(fixtures, {}))
        solid->body->DestroyFixture(fixture);
    if (solid)
        solid->ShapeChanged();
    solid = nullptr;
    outlineOnSolid.clear();
}

void SimulateBodies(float seconds)
{
    if (active.empty())
        return;
    for (auto& placed : Colliders::Present())
        if (placed->isNewThere)
            Attach(*placed);
    bool isAnyFast = false;
    for (Solid* solid : Solid::All())
    {
        solid->TakeSettings();
        solid->FollowObject(seconds);
        solid->RememberPlace();
        isAnyFast |= solid->CouldSlipThrough(seconds);
    }
    SimulatedWorld().SetContinuousPhysics(isAnyFast); // costs as much as all the rest
    // Hinges come after the solids have followed their objects, and before the step that must obey
    // the joints.
    for (size_t i = 0; i < hinges.size(); ++i)
        hinges[i]->Hold();
    SimulatedWorld().Step(seconds, 8, 3);
    // Twice, since one may have carried another along that has a place of its own.
    for (int pass = 0; pass < 2; ++pass)
        for (Solid* solid : Solid::All())
            solid->MoveObject();
}

SCENE_TYPE(Body)
SCENE_TYPE(Hinge)
