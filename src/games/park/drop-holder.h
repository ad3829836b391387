// The base of every machine that keeps one thing at a time. What it accepts is captured at its drop place; what lay
// there before is pushed out; and it is forgotten when a finger takes it again.
//
//     class TelephoneSpriteChange : public DropHolder
//     {
//         void Captured(Entity& coin) override { Call(coin); }
//         SCENE(TelephoneSpriteChange, FROM(DropHolder), FIELDS(ringing))
//     };
//
// Its scene data builds on the template park/Machine.
#pragma once

#include "games/park/attachable.h"
#include "games/park/drop.h"
#include "games/park/entity.h"

namespace Yumvale::Park
{
class DropHolder : public Component, public CookingDropObject
{
public:
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;
    void TakeBack(Entity& item) override;
    void ReleaseDropItem(const Raised& raised); // an item, which may be the one held
    bool Wants(const Entity& item) const { return dropPosition->IsVisible() && Accepts(item); }
    void PlaySound(Sound clip); // for its clips

protected:
    Ref<Object> dropPosition;
    int dropOrder = 5; // among the machine's pictures
    ObjectTypes validAttachable;
    Ref<Entity> currentDroppedItem;

    // The kinds of `validAttachable`. A machine that wants more of a thing, or is busy, says so here.
    virtual bool Accepts(const Entity& item) const;
    virtual Vec2 PlaceFor(const Entity& item) const; // the drop place
    virtual void Captured(Entity& item) = 0;         // it lies there now
    virtual void Left(Entity&) {}                    // taken by a finger, or pushed out by the next
    virtual void Refused(const Entity& item);        // shakes its head

    // The steps, for machines that take them in another order.
    void AddRandomForceToCurrentDroppedItem();
    void HandleCurrentDroppedItem(Entity& item);

    SCENE(DropHolder, FIELDS(dropPosition, dropOrder, validAttachable), CALLS(ReleaseDropItem, PlaySound))
};

// Lets the drink in a glass or cup ("Liquid") rise to that height. When it is full, it can be drunk.
Tween Fill(Entity& glass, Color drink, float height, float seconds);
void FinishFilling(Entity& glass);

// A new item at that place, free for the next finger; what it throws out flies on from there.
Entity& Spawn(const Template<Entity>& original, const Object& place);
} // namespace Yumvale::Park
