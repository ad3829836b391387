// Colliders, bodies, and the question what lies where.
// In scene data: "box": [2, 1] or "circle": 0.5 on the object; more as components.
#pragma once

#include "stage/component.h"
#include "stage/objects/layers.h"

class Body;
class Picture;
class Solid;
struct PlacedCollider;
namespace Geometry
{
struct Piece;
}

// Touches other colliders, whatever moves it, and can be pressed by a finger.
class Collider : public Component
{
public:
    Vec2 offset{0, 0};
    bool trigger = false; // touches, but doesn't hold anything up

    bool Contains(Vec2 worldPoint) const;
    Vec2 NearestPoint(Vec2 worldPoint) const; // the point itself where it lies inside
    Area Bounds() const;                      // in the world
    // The object that owns the collider's body, or else its own.
    Object& Owner() const;

protected:
    void Enabled() override;
    void Disabled() override;

private:
    friend class Colliders;
    virtual void Outline(std::vector<Geometry::Piece>& outline) const = 0; // adds what it covers in the world
    virtual uint64_t Form() const = 0; // another number when a field that shapes it has changed

    PlacedCollider* placed = nullptr; // while it is active

    SCENE(Collider, FIELDS(offset, trigger))
};

class BoxCollider : public Collider
{
public:
    Vec2 size{1, 1};   // 0 is allowed and hits nothing
    bool fits = false; // as large as the object's picture instead, whatever that shows

private:
    void Outline(std::vector<Geometry::Piece>& outline) const override;
    uint64_t Form() const override;
    Area Place() const; // on the object, without the offset

    mutable Ref<Picture> picture;

    SCENE(BoxCollider, FROM(Collider), FIELDS(size, fits))
};

class CircleCollider : public Collider
{
public:
    float radius = 0.5f;

private:
    void Outline(std::vector<Geometry::Piece>& outline) const override;
    uint64_t Form() const override;

    SCENE(CircleCollider, FROM(Collider), FIELDS(radius))
};

class CapsuleCollider : public Collider
{
public:
    Vec2 size{1, 2};

private:
    void Outline(std::vector<Geometry::Piece>& outline) const override;
    uint64_t Form() const override;

    SCENE(CapsuleCollider, FROM(Collider), FIELDS(size))
};

class PolygonCollider : public Collider
{
public:
    std::vector<Vec2> points; // without any: fitted to the outline of the object's sprite
    bool open = false;        // a line of walls instead of an area

private:
    void Outline(std::vector<Geometry::Piece>& outline) const override;
    uint64_t Form() const override;
    void FindParts() const;

    mutable Ref<Picture> picture;
    mutable std::vector<std::vector<Vec2>> parts; // convex, or single walls
    mutable uint64_t partsForm = 0;

    SCENE(PolygonCollider, FROM(Collider), FIELDS(points, open))
};

enum class BodyKind
{
    Dynamic,
    Kinematic,
    Static
};

// Lets an object fall, fly and be pushed. Its colliders are those on it and below it without a body of their own.
class Body : public Component
{
public:
    BodyKind kind = BodyKind::Dynamic; // may change while playing
    float gravity = 1;                 // times 9.81
    float mass = 1;
    float drag = 0, turnDrag = 0.05f;
    float bounce = 0, friction = 0.4f;
    bool fixedAngle = false;

    Vec2 Velocity() const;
    void SetVelocity(Vec2 velocity);
    float Spin() const; // degrees a second
    void SetSpin(float degreesPerSecond);
    void Push(Vec2 impulse);
    void Force(Vec2 force);
    void Turn(float impulse);

protected:
    void Enabled() override;
    void Disabled() override;

private:
    friend class Hinge;
    friend void Attach(PlacedCollider&);
    Solid& Simulated() const; // with all fields as they are now

    mutable std::shared_ptr<Solid> solid;

    SCENE(Body, FIELDS(kind, gravity, mass, drag, turnDrag, bounce, friction, fixedAngle))
};

// Holds another body at a point of this one, around which it can turn.
class Hinge : public Component
{
public:
    Ref<Body> holds; // from where it is when it is set; none lets it go
    Vec2 at{0, 0};   // on this object

protected:
    void Enabled() override;
    void Disabled() override;

private:
    friend void SimulateBodies(float);
    void Hold();
    std::shared_ptr<class Joint> joint;

    SCENE(Hinge, FIELDS(holds, at))
};

struct Contact
{
    Collider& own;
    Collider& other;
    Object& object; // the other's owner
    Vec2 point;
};

struct Hit
{
    Ref<Collider> collider;
    Vec2 point;
    float distance = 0;
    explicit operator bool() const { return bool(collider); }
    Object& Owner() const { return collider->Owner(); }
};

// Every enabled collider of visible objects, triggers included, at its present place: nearest first where there is a
// distance, then frontmost first.
struct HitFilter
{
    ObjectLayers layers; // only on these
    Ref<Object> except;  // not the colliders of this object's tree
};
std::vector<Hit> HitsAt(Vec2 point, const HitFilter& filter = {});
std::vector<Hit> HitsInBox(Vec2 centre, Vec2 size, float degrees = 0, const HitFilter& filter = {});
std::vector<Hit> HitsInCircle(Vec2 centre, float radius, const HitFilter& filter = {});
std::vector<Hit> HitsAlong(Vec2 from, Vec2 direction, float length, const HitFilter& filter = {});
std::vector<Hit> HitsWith(const Collider& collider, const HitFilter& filter = {}); // the others that overlap it
Hit FirstHitAt(Vec2 point, const HitFilter& filter = {});                          // none: converts to false

// Whether a finger would mean the first one: smaller z, then as drawn.
bool IsInFrontOf(const Object& one, const Object& other);

// The line around what a sprite shows (around the largest island), in even steps of about that length:
// counter-clockwise from the point furthest to the right, in units from its pivot.
std::vector<Vec2> PointsAround(const Sprite& sprite, float apart);

void SetGravity(Vec2 gravity); // (0, -9.81) after each scene load
