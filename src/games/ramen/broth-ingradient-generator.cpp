/*
 * Keeps vegetables falling until told to stop. SpawnVegetables adds one whenever the container has
 * three children or fewer, so it tops up to four, with 1.25 seconds after each. A vegetable that
 * falls below y = -3.5 destroys itself, which makes room for the next. StopSpawn ends the loop and
 * clears the container.
 */
#include "games/ramen/broth-ingradient-generator.h"

#include "stage/drawing.h"
#include "toolkit/events/handler-helpers.h"

using Common::Deal;

namespace Yumvale::Ramen
{
void FallingIngradient::Frame()
{
    if (object.Position().y < -3.5f)
        Destroy(object);
}

Routine BrothIngradientGenerator::SpawnVegetables()
{
    while (canSpawn)
    {
        if (container->ChildCount() <= 3)
        {
            SpawnVegetable();
            co_await Seconds(1.25f);
        }
        co_await NextFrame();
    }
}

void BrothIngradientGenerator::SpawnVegetable()
{
    // Refilled only when it has run out, so the kinds left are used before the full list returns.
    if (availableIngradients.empty())
        availableIngradients = ingradientPrefabs;
    Area view = Camera::Main()->View();
    float fromEdge = 2.2f; // as near as the pot's middle comes to it, and clear of the home button
    // With a view from -5 to 5, x lies between -2.8 and 2.8; y is one unit above the upper edge.
    Vec3 above(RandomFloat(view.x + fromEdge, view.x + view.width - fromEdge), view.y + view.height + 1, 0);
    FallingIngradient& vegetable = Create(Deal(availableIngradients), above, container);
    vegetable.speed = RandomFloat(veggieMinFallingSpeed, veggieMaxFallingSpeed);
}

void BrothIngradientGenerator::StopSpawn()
{
    canSpawn = false;
    // Counts down so that a removed child can't shift those still to be visited.
    for (int i = container->ChildCount() - 1; i >= 0; --i)
        Destroy(container->Child(i));
}

SCENE_TYPE(FallingIngradient)
SCENE_TYPE(BrothIngradientGenerator)
} // namespace Yumvale::Ramen
