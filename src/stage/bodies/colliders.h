// The active colliders and where they lie at this moment. Part of the stage; games use physics.h.
#pragma once

#include "stage/bodies/outline.h"
#include "stage/physics.h"

#include <box2d/b2_dynamic_tree.h>

class b2Fixture;

struct PlacedCollider
{
    PlacedCollider(Collider& collider, unsigned number, size_t index) : collider(collider), number(number), index(index)
    {
    }

    // What its place and shape come from.
    struct Source
    {
        unsigned moves = 0;
        uint64_t form = 0;
        Vec2 offset{0, 0};
        bool trigger = false;
        int layer = 0;
        bool operator==(const Source&) const = default;
    };

    Collider& collider;
    unsigned number; // in the order in which they became active
    size_t index;
    Source source;
    Geometry::Outline outline; // in the world
    b2AABB box;
    int leaf = b2_nullNode;
    const Object* owner = nullptr;
    bool isHeard = false; // somebody listens to its contacts

    // Its part in the simulated world, where it holds something up.
    bool isNewThere = true, isAlone = false;
    std::shared_ptr<Solid> solid;
    Geometry::Outline outlineOnSolid;
    int layerOnSolid = 0;
    std::vector<b2Fixture*> fixtures;
    void Detach();
};

class Colliders
{
public:
    static void Add(Collider& collider);
    static void Remove(Collider& collider);
    static void Renew(const Object& tree); // the bodies that they belong to have changed

    // Brings those up to date that have moved or changed since the last time.
    static const std::vector<std::unique_ptr<PlacedCollider>>& Present();

    // All that may touch the box.
    template <class Call> static void Near(const b2AABB& box, Call&& call)
    {
        struct Query
        {
            Call& call;
            bool QueryCallback(int leaf)
            {
                call(*static_cast<PlacedCollider*>(tree.GetUserData(leaf)));
                return true;
            }
        } query{call};
        tree.Query(&query, box);
    }

    static Geometry::Outline OutlineOf(const Collider& collider);

private:
    static void Place(PlacedCollider& placed);

    inline static b2DynamicTree tree;
    inline static std::vector<std::unique_ptr<PlacedCollider>> all;
    inline static unsigned lastNumber = 0;
};

// Steps of the physics, in this order.
void SimulateBodies(float seconds);
void TellContacts();
void EndContactsOf(const Collider& collider, unsigned number); // the number that it was placed under
