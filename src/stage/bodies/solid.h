// Objects in the simulated world, where things fall and push each other. Part of the stage; games use physics.h.
#pragma once

#include "stage/bodies/colliders.h"

#include <box2d/box2d.h>

// One body: that of a Body, or of a single collider without one, which only holds things up.
class Solid
{
public:
    explicit Solid(const Object& object, Body* settings = nullptr);
    Solid(const Solid&) = delete;
    ~Solid();

    void TakeSettings();
    void FollowObject(float seconds); // what the game moved
    void MoveObject();                // what fell, flew or was pushed
    void RememberPlace() { before = {body->GetPosition(), body->GetAngle()}; }
    void ShowBetween(float part); // of the way from the place before the last step
    void ShowPresent();
    void PlaceAtObject();
    void ShapeChanged() { shapeKnown = false; }
    void TurnAtNextStep(float impulse) { turnImpulse += impulse; }
    bool CouldSlipThrough(float seconds) const; // a thin wall, in one step
    bool IsDynamic() const { return body->GetType() == b2_dynamicBody; }

    static const std::vector<Solid*>& All() { return all; }
    static b2Transform PlaceOf(const Object& object);

    b2Body* body;
    // Of one that is not dynamic; while the game moves it, the simulation sees how fast that is instead.
    b2Vec2 ownVelocity{0, 0};
    float ownSpin = 0;

private:
    struct Settings
    {
        BodyKind kind = BodyKind::Static;
        float gravity = 0, mass = 1, drag = 0, turnDrag = 0, bounce = 0, friction = 0.4f;
        bool fixedAngle = false;
        bool operator==(const Settings&) const = default;
    };
    void TakeSurface(); // of its shapes
    void TakeMass();
    void WakeTouching();

    struct Place
    {
        b2Vec2 position{0, 0};
        float angle = 0;
    };

    Ref<Object> object;
    Ref<Body> source;
    Settings settings;
    unsigned moves = 0;
    float turnImpulse = 0, thickness = 0;
    Place before;
    std::optional<std::pair<Vec3, Vec3>> present; // the object's own place and angles while it is shown elsewhere
    bool shapeKnown = false, isCarried = false;

    inline static std::vector<Solid*> all;
};

b2World& SimulatedWorld();
void RenewWorld(); // while nobody is in it
