// A thing in the park that can be picked up: it falls where it is let go until there is ground under it, can stand on
// others and carry them, and lies in seats, machines and hands until a finger takes it again.
//
// Its scene data: the template park/Item.
#pragma once

#include "stage/drawing.h"
#include "stage/physics.h"
#include "toolkit/events/game-events.h"

namespace Yumvale::Park
{
using Pomerix::GameUtilities::GameEvents;
using Pomerix::GameUtilities::Raised;

enum class Whereabouts
{
    Free,        // on the ground, in the air or at a finger
    InPile,      // on another thing
    InSomething, // a seat, a machine, a hand, a plant
    Leaving      // into a mouth, into a machine for good, down the slide
};

class Entity : public Component
{
public:
    // The pile.
    Ref<Entity> upConnectedItem, downConnectedItem; // what stands directly on this one, and what this one stands on
    Ref<Object> stackPos;                           // where an item stands on this one
    bool notEmpty = false;                          // carries others also while it lies in a seat or a machine
    bool isStackDone = false;                       // it has come to stand on something
    int ItemsAbove() const;
    float WeightCount() const;               // with all that stands on it
    bool Carries(const Entity& other) const; // itself, too, or what stands on it, however high
    Entity& Bottom();
    Vec2 PlaceAbove(const Entity& other) const; // standing on that
    void ConnectObject(Entity& objectToConnect);
    void ReleaseUpConnectedItemWhenDropComplete(); // what stands on it is pushed off
    void LeaveStack();                             // with all that stands on it

    // Where it is.
    Whereabouts Where() const;
    bool IsLeftAlone() const; // at no finger, in nothing, and neither on a thing nor below one
    Ref<Object> dropRef;      // what it is in, until a finger takes it
    bool isClick = false;     // at a finger
    bool isItemHold = false;  // in a character's hand
    bool isFoodOnCharacter = false;
    Ref<Object> holdPos; // where a hand holds it; none: hands don't take it

    Vec2 Foot() const;                  // where it stands
    std::optional<Vec2> hopsTo;         // and lies there then
    bool IsComingDown() const;          // at a finger, or on its way to the ground
    void Capture(Ref<Object> in);       // it lies still in there; none: it is leaving
    void PushOut(Vec2 force = {8, 10}); // out of there again, to any side and up
    void ThrowOut(Vec2 impulse);        // the same with that impulse
    void JumpOut(Vec2 force);           // new, and no finger takes it on its way: quick taps mean the machine
    void ApplyForce();                  // off a pile that is high enough
    void Plop();                        // it has come to lie somewhere
    virtual void MouseDown();
    virtual void MouseUp();
    void LetGoAt(Vec2 place); // as a finger would

    // How it is drawn: with all that stands on it.
    void GoToLayer(SortingLayer layer, int order);
    void LayerUpOnDrag() { GoToLayer({"layerondrag"}, 0); }
    void UpdateSortingSettingsOnDrop(const SortingGroup& target); // inside what that group draws
    void UpdateObjectZpos();
    void ShowShadow(bool show);
    void StandAt(Vec2 place); // there on the ground, as if it had always been

    Ref<Body> rigidbody2d;
    Ref<Collider> collider2d; // what things meet; those of its parts, as of ears, are only for fingers

protected:
    void Created() override;
    void Frame() override;
    void LateFrame() override;
    void Destroyed() override;
    virtual void HitOnGround();
    virtual void CharacterStateChangeAfterStack() {} // something has come onto or below it, or has left

private:
    float weight = 0.08f;            // heavy piles aren't pushed far
    Ref<Object> waterMask;           // the water around it while it swims
    Ref<Object> shado;               // where it stands; shown while that is the ground
    Ref<GameEvents> onStackRequeted; // with what lies under it
    Ref<GameEvents> onDropRelease;   // taken from where it lay
    Ref<SortingGroup> sortingGroup;

    bool isLeaving = false;
    std::optional<float> beforeWorktop; // thrown off that, it lands with its foot there or lower

    bool IsAwaitedAt(const Hit& hit) const;
    std::vector<Hit> MayStandOn(std::vector<Hit> below) const; // the likeliest first
    void LeaveDropTarget();
    void GoInto(Ref<Object> place); // a seat, or none; with all that stands on it
    void SetFree(Vec2 force, Vec2 impulse);
    void LandOnGround(const Object& ground);
    void Settle(); // with its shadow, or swimming
    bool FallsOntoPile();
    bool FallsIntoSeat();

    SCENE(Entity, FIELDS(stackPos, notEmpty, holdPos, weight, waterMask, shado, onStackRequeted, onDropRelease))
};

// A thing that isn't alive. Some open while they are carried and fold when they are let go: they hear the fold channel.
class Inanimate : public Entity
{
public:
    void MouseDown() override;
    void MouseUp() override;

private:
    Ref<GameEvents> touchState; // with true: fold

    SCENE(Inanimate, FROM(Entity), FIELDS(touchState))
};
} // namespace Yumvale::Park
