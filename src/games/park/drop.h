// Where an item is let go, the first seat, character or machine under it decides alone whether it takes it. Somebody
// who has no use for it leaves it to what is behind them.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
class Entity;

// Whatever can have a thing when the park is left.
class Keeper
{
public:
    virtual ~Keeper() = default;
    virtual void TakeBack(Entity& item) = 0; // at the next visit
};

// Whatever takes dropped things.
class CookingDropObject : public Keeper
{
public:
    virtual void OnDropComplete(Object& droppedObject, bool isPlayedSound) = 0; // true: without the drop sound
    virtual bool HasUseFor(const Entity&) const { return true; }
    void TakeBack(Entity& item) override;
};

// Whatever takes things on the canvas; false: it has no use for this one.
class ICookingDropUI
{
public:
    virtual ~ICookingDropUI() = default;
    virtual bool OnDropCompleteOnUI(Object& item) = 0;
};

bool DropPointOnUI(Entity& itemsBody, Vec2 screen);
bool SomebodyWants(Object& item); // where it is now
void DropPoint(Entity& itemsBody, bool isStackDone);

// For what lies in a seat or a machine from the beginning.
class DropOnStart : public Component
{
    bool colliderState = true; // whether it can be touched there

    void FirstFrame() override;
    void Drop();

    SCENE(DropOnStart, FIELDS(colliderState))
};
} // namespace Yumvale::Park
