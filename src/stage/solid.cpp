/*
 * Ties one Box2D body to one object and settles which of the two leads. TakeSettings brings kind,
 * mass and damping over from the Body component, FollowObject takes the body to where the object
 * was put, and after a world step MoveObject writes the simulated place back. The count in `moves`
 * links them: when the object's own count differs, something else has moved it. ShowBetween shifts
 * the object for drawing, and ShowPresent has to undo that before the place is used again.
 */
#include "stage/solid.h"

namespace
{
constexpr float leap = 1; // what is moved further than that in one step doesn't push what lies on its way

bool IsAt(const b2Body& body, const b2Transform& place)
{
    // Sine and cosine are compared instead of angles, so 0 and 360 degrees count as the same
    // place.
    const b2Transform& now = body.GetTransform();
    return b2DistanceSquared(now.p, place.p) < 1e-8f && std::abs(now.q.s - place.q.s) < 1e-4f &&
           std::abs(now.q.c - place.q.c) < 1e-4f;
}
} // namespace

b2Transform Solid::PlaceOf(const Object& object)
{
    return {ToB2(Vec2(object.Position())), b2Rot(object.WorldAngle() / degrees)};
}

Solid::Solid(const Object& object, Body* settings) : object(const_cast<Object&>(object)), source(settings)
{
    b2BodyDef place;
    place.position = ToB2(Vec2(object.Position()));
    place.angle = object.WorldAngle() / degrees;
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
            if (!wasDynamic && IsDynamic())
            {
                // This has to follow SetType, as Box2D ignores a velocity given to a static body.
                body->SetLinearVelocity(ownVelocity);
                body->SetAngularVelocity(ownSpin);
            }
            // With zero here, FollowObject brings a body that has just stopped being dynamic to
            // rest.
            ownVelocity = {0, 0};
            ownSpin = 0;
        }
        body->SetFixedRotation(now.fixedAngle);
        body->SetGravityScale(now.gravity);
        body->SetLinearDamping(std::max(now.drag, 0.f));
        body->SetAngularDamping(std::max(now.turnDrag, 0.f));
        body->SetAwake(true);
        settings = now;
        // SetType and SetFixedRotation let Box2D work the mass out from the shapes again, so
        // TakeMass has to put the wanted one back.
        massKnown = false;
    }
    if (!massKnown)
        TakeMass();
}

void Solid::TakeMass()
{
    massKnown = true;
    thickness = b2_maxFloat;
    for (b2Fixture* fixture = body->GetFixtureList(); fixture; fixture = fixture->GetNext())
    {
        b2AABB box;
        b2Transform upright;
        upright.SetIdentity();
        fixture->GetShape()->ComputeAABB(&box, upright, 0);
        // Extents are half sizes: a shape 2 wide and 0.5 high makes the thickness about 0.25.
        // Without shapes it stays huge, and CouldSlipThrough is false.
        b2Vec2 reach = box.GetExtents();
        thickness = std::min({thickness, reach.x, reach.y});
        fixture->SetFriction(settings.friction);
        fixture->SetRestitution(settings.bounce);
    }
    for (b2ContactEdge* edge = body->GetContactList(); edge; edge = edge->next)
    {
        // A contact mixes friction and bounce when it begins, so existing ones would keep the old
        // values.
        edge->contact->ResetFriction();
        edge->contact->ResetRestitution();
    }
    if (!IsDynamic())
        return;
    // The shapes only tell how the mass is spread.
    body->ResetMassData();
    b2MassData mass;
    body->GetMassData(&mass);
    float wanted = std::max(settings.mass, 1e-4f);
    // Inertia grows with the mass: shapes that give mass 2 and inertia 1 get inertia 3 at a wanted
    // mass of 6.
    if (mass.I > 0 && body->GetFixtureList())
        mass.I *= wanted / mass.mass;
    else
        mass.I = wanted * 0.1f;
    mass.mass = wanted;
    body->SetMassData(&mass);
}

bool Solid::CouldSlipThrough(float seconds) const
{
    // With a thickness of 0.25 and 0.02 seconds this begins above a speed of 12.5.
    return IsDynamic() && body->IsAwake() && body->GetLinearVelocity().Length() * seconds > thickness;
}

void Solid::PlaceAtObject()
{
    body->SetTransform(ToB2(Vec2(object->Position())), object->WorldAngle() / degrees);
    moves = object->Moves();
    RememberPlace();
}

void Solid::WakeTouching()
{
    // The list also holds bodies whose bounding boxes merely overlap this one's.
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
        b2Vec2 way = ToB2(Vec2(object->Position())) - body->GetPosition();
        if (IsDynamic() || way.Length() > leap)
        {
            // What rests on the body has to wake before it is gone, or it would sleep on in
            // mid-air.
            WakeTouching();
            PlaceAtObject();
            body->SetAwake(true);
            WakeTouching();
        }
        else
        {
            if (body->GetType() == b2_staticBody)
                body->SetType(b2_kinematicBody);
            // `moves` stays as it was, so the next call checks again whether the body has arrived.
            isCarried = true;
            // A way of 0.5 in 0.02 seconds takes a speed of 25. `seconds` must not be 0.
            body->SetLinearVelocity(1 / seconds * way);
            body->SetAngularVelocity(AngleBetween(body->GetAngle() * degrees, object->WorldAngle()) / degrees /
                                     seconds);
        }
    }
    // `wasCarried` matters for a body that was turned on the spot: its linear velocity may already
    // equal its own while the spin still has to be set back.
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
    object->SetPosition(FromB2(body->GetPosition()));
    if (!body->IsFixedRotation())
        object->SetWorldAngle(body->GetAngle() * degrees);
    object->ToWorld();
    // Read after the writing, or FollowObject would take this move for someone else's.
    moves = object->Moves();
}

void Solid::ShowBetween(float part)
{
    bool isOurs = source && object && source->IsActive() && !isCarried && object->Moves() == moves;
    if (!isOurs || !body->IsAwake() || body->GetType() == b2_staticBody)
        return;
    present = {object->LocalPosition(), object->Angles()};
    // From 2 before to 3 now, a part of 0.25 shows 2.25.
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
