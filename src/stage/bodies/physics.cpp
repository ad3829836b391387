/*
 * Runs the simulation in fixed steps however long frames are, and lets SmoothMotion show solids
 * between two steps while it exists.
 */
#include "stage/physics.h"

#include "stage/bodies/solid.h"
#include "stage/objects/scene-tree.h"
#include "stage/scene.h"
#include "stage/time/frame.h"
#include "stage/time/smooth-motion.h"

namespace
{
constexpr double step = 0.02;
double due = 0; // of the next step

void RunPhysics()
{
    due += FrameTime();
    // With 0.05 due, two steps run and 0.01 stays, which SmoothMotion shows as 0.5. The small
    // margin absorbs rounding.
    for (; due > step - 1e-6; due -= step)
    {
        RunPhysicsStepCallbacks();
        SimulateBodies(float(step));
        TellContacts();
    }
}

FrameStep physics(Phase::Physics, &RunPhysics);
} // namespace

SmoothMotion::SmoothMotion()
{
    for (Solid* solid : Solid::All())
        solid->ShowBetween(float(std::max(due, 0.) / step));
}

SmoothMotion::~SmoothMotion()
{
    for (Solid* solid : Solid::All())
        solid->ShowPresent();
}
