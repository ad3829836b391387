/*
 * Keeps scene objects and their Box2D bodies in agreement, in both directions. TakeSettings and
 * FollowObject bring in what the game changed, and MoveObject writes the simulated place back to
 * the object. The counter in moves ties them together: it holds the object's own count as of the
 * last agreement, so a different count means that something else moved it. ShowBetween lends the
 * object an in-between place for drawing, and ShowPresent must take that back before places are
 * compared again. Objects measure angles in degrees, bodies in radians.
 */
#include "stage/bodies/solid.h"

namespace
{
constexpr float farthest = 1e5f;
constexpr float leap = 1; // what is moved further than that in one step doesn't push what lies on its way

// Compares sine and cosine rather than angles, so a body at 360 degrees counts as being at 0. The
// squared distance of 1e-8 allows places to differ by 0.0001.
bool IsAt(const b2Body& body, const b2Transform& place)
{
    const b2Transform& now = body.GetTransform();
    return b2DistanceSquared(now.p, place.p) < 1e-8f && std::abs(now.q.s - place.q.s) < 1e-4f &&
           std::abs(now.q.c - place.q.c) < 1e-4f;
}
} // namespace

b2Transform Solid::PlaceOf(const Object& object)
{
    // The simulation stops the program where a place is no number.
    auto sound = [](float value) { return std::isfinite(value) ? std::clamp(value, -farthest, farthest) : 0; };
    Vec3 place = object.Position();
    return {{sound(place.x), sound(place.y)}, b2Rot(sound(object.WorldAngle()) / degrees)};
}

Solid::Solid(const Object& object, Body* settings) : object(const_cast<Object&>(object)), source(settings)
{
    if (all.empty())
        RenewWorld(); // one that a pile of bodies has left stays slow
    b2Transform at = PlaceOf(object);
    b2BodyDef place;
    place.position = at.p;
    place.angle = at.q.GetAngle();
    // A b2BodyDef starts as static, like the default Settings, so TakeSettings changes the type
    // only when the source asks for another kind.
    body = SimulatedWorld().CreateBody(&place);
    moves = object.Moves();
    all.push_back(this);
}

Solid::~Solid()
{
    std::erase(all, this);
    SimulatedWorld().DestroyBody(body);
}

void Solid::TakeSettings()
{
    if (!source)
        return;
    Settings now{source->kind,     source->gravity, source->mass,     source->drag,
                 source->turnDrag, source->bounce,  source->friction, source->fixedAngle};
    if (now != settings)
    {
        if (now.kind != settings.kind)
        {
            // What was caught stays where it is held; what is let go flies on as it was thrown.
            bool wasDynamic = IsDynamic();
            body->SetType(now.kind == BodyKind::Dynamic     ? b2_dynamicBody
                          : now.kind == BodyKind::Kinematic ? b2_kinematicBody
                                                            : b2_staticBody);
            // Only a body that becomes dynamic takes over the velocity it was given; from then on
            // the simulation owns it, so the own values are cleared.
            if (!wasDynamic && IsDynamic())
            {
                body->SetLinearVelocity(ownVelocity);
                body->SetAngularVelocity(ownSpin);
            }
            ownVelocity = {0, 0};
            ownSpin = 0;
        }
        body->SetFixedRotation(now.fixedAngle);
        body->SetGravityScale(now.gravity);
        body->SetLinearDamping(std::max(now.drag, 0.f));
        body->SetAngularDamping(std::max(now.turnDrag, 0.f));
        body->SetAwake(true);
        settings = now;
        // SetType and SetFixedRotation make Box2D work out the mass from the fixtures again, so
        // surface and mass have to be set once more below.
        shapeKnown = false;
    }
    if (std::exchange(shapeKnown, true))
        return;
    TakeSurface();
    if (IsDynamic())
        TakeMass();
}

void Solid::TakeSurface()
{
    // Without fixtures this stays huge, and CouldSlipThrough then answers no.
    thickness = b2_maxFloat;
    for (b2Fixture* fixture = body->GetFixtureList(); fixture; fixture = fixture->GetNext())
    {
        // Measured unturned, so the body's angle doesn't matter. Extents are half sizes: a box of
        // 2 by 0.2 gives a thickness of 0.1.
        b2AABB box;
        b2Transform upright;
        upright.SetIdentity();
        fixture->GetShape()->ComputeAABB(&box, upright, 0);
        b2Vec2 reach = box.GetExtents();
        thickness = std::min({thickness, reach.x, reach.y});
        fixture->SetFriction(settings.friction);
        fixture->SetRestitution(settings.bounce);
    }
    // A contact keeps the friction and bounce that were mixed when it began, so those that exist
    // already must be told to mix them again.
    for (b2ContactEdge* edge = body->GetContactList(); edge; edge = edge->next)
    {
        edge->contact->ResetFriction();
        edge->contact->ResetRestitution();
    }
}

// The shapes only tell how it is spread.
void Solid::TakeMass()
{
    b2MassData whole{0, {0, 0}, 0};
    for (b2Fixture* fixture = body->GetFixtureList(); fixture; fixture = fixture->GetNext())
    {
        // With a density of 1 the mass is the area. The inertia is taken around the body's origin,
        // so the parts can simply be added up.
        b2MassData part;
        fixture->GetShape()->ComputeMass(&part, 1);
        whole.mass += part.mass;
        whole.center += part.mass * part.center;
        whole.I += part.I;
    }
    float wanted = std::max(settings.mass, 1e-4f), spread = 0.1f;
    if (whole.mass > 0)
    {
        whole.center *= 1 / whole.mass;
        // Moves the inertia per mass from the origin to the centre. A 2 by 2 square centred at (3,
        // 0) has 9.667 around the origin; less 9, that leaves 0.667.
        spread = whole.I / whole.mass - b2Dot(whole.center, whole.center);
    }
    float fromMiddle = b2Dot(whole.center, whole.center);
    whole.mass = wanted;
    // SetMassData expects the inertia around the origin and takes the centre's share off again.
    // What remains must be above zero, so the floor grows with the distance, where rounding eats
    // more.
    whole.I = wanted * (fromMiddle + std::max(spread, 1e-4f + 1e-4f * fromMiddle));
    body->SetMassData(&whole);
}

bool Solid::CouldSlipThrough(float seconds) const
{
    return IsDynamic() && body->IsAwake() && body->GetLinearVelocity().Length() * seconds > thickness;
}

// Puts the body there at once, without a velocity. Remembering the place keeps ShowBetween from
// drawing a slide from the old one.
void Solid::PlaceAtObject()
{
    b2Transform place = PlaceOf(*object);
    body->SetTransform(place.p, place.q.GetAngle());
    moves = object->Moves();
    RememberPlace();
}

void Solid::WakeTouching()
{
    for (b2ContactEdge* edge = body->GetContactList(); edge; edge = edge->next)
        edge->other->SetAwake(true);
}

void Solid::FollowObject(float seconds)
{
    if (std::exchange(turnImpulse, 0) != 0)
        body->ApplyAngularImpulse(turnImpulse, true);
    if (!object || !body->IsEnabled())
        return;
    bool wasCarried = std::exchange(isCarried, false);
    if (object->Moves() != moves && !IsAt(*body, PlaceOf(*object)))
    {
        b2Transform place = PlaceOf(*object);
        b2Vec2 way = place.p - body->GetPosition();
        // Up to a distance of 1, a body that isn't dynamic travels by velocity, so that it pushes
        // what it meets: 0.5 in a step of 0.02 seconds becomes a speed of 25.
        if (IsDynamic() || way.Length() > leap)
        {
            // What rests on it may be asleep and would hang in the air once its support is gone.
            WakeTouching();
            PlaceAtObject();
            body->SetAwake(true);
            WakeTouching();
        }
        else
        {
            // Box2D doesn't move static bodies by their velocity.
            if (body->GetType() == b2_staticBody)
                body->SetType(b2_kinematicBody);
            isCarried = true;
            body->SetLinearVelocity(1 / seconds * way);
            body->SetAngularVelocity(AngleBetween(body->GetAngle() * degrees, place.q.GetAngle() * degrees) / degrees /
                                     seconds);
        }
    }
    // The carrying speed was meant for one step; left in place, it would let the body drift on.
    if (!IsDynamic() && !isCarried && (wasCarried || body->GetLinearVelocity() != ownVelocity))
    {
        body->SetLinearVelocity(ownVelocity);
        body->SetAngularVelocity(ownSpin);
    }
}

void Solid::MoveObject()
{
    if (!source || !object || isCarried || !body->IsEnabled() || !body->IsAwake() || IsAt(*body, PlaceOf(*object)))
        return;
    if (!IsDynamic() && ownVelocity == b2Vec2(0, 0) && ownSpin == 0) // goes along with what it is a part of
        return;
    object->SetPosition(FromB2(body->GetPosition()));
    float angle = body->GetAngle() * degrees;
    if (std::abs(AngleBetween(object->WorldAngle(), angle)) > 0.01f) // 360 stays 360 while nothing turns
        object->SetWorldAngle(angle);
    object->ToWorld();
    // Read after the object was written, or FollowObject would take this very change for a move by
    // the game.
    moves = object->Moves();
}

void Solid::ShowBetween(float part)
{
    bool isOurs = source && object && source->IsActive() && !isCarried && object->Moves() == moves;
    if (!isOurs || !body->IsAwake() || body->GetType() == b2_staticBody)
        return;
    // Kept in local terms, so ShowPresent gives back the same values without converting them. With
    // x at 2 before the step and 4 now, a part of 0.25 shows 2.5.
    present = {object->LocalPosition(), object->Angles()};
    object->SetPosition(FromB2(before.position + part * (body->GetPosition() - before.position)));
    if (!body->IsFixedRotation())
        object->SetWorldAngle(Lerp(before.angle, body->GetAngle(), part) * degrees);
}

void Solid::ShowPresent()
{
    if (!present)
        return;
    object->SetLocalPosition(present->first);
    object->SetAngles(present->second);
    object->ToWorld();
    moves = object->Moves();
    present.reset();
}
