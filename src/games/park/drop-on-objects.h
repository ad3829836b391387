// A seat, bench, shelf or table: what is dropped there lies where it was let go, and characters sit down.
#pragma once

#include "games/park/attachable.h"
#include "games/park/character.h"
#include "games/park/drop.h"

namespace Yumvale::Park
{
enum class FOLDEBLEOBJECTTYPE
{
    UMBRELLA,
    COLTHE,
    OTHERS,
    CRAYON
};

class DropOnObjects : public Component, public CookingDropObject
{
public:
    void OnDropComplete(Object& droppedObject, bool isPlayedSound) override;
    void TakeBack(Entity& item) override;
    bool HasUseFor(const Entity& item) const override; // unless it would lie hidden there
    bool Takes(const Entity& item) const { return TypesOf(item.object).Meet(validAttachable) && HasUseFor(item); }
    bool Catches(const Entity& falling) const; // has just come down to where it would lie

private:
    ObjectTypes validAttachable;
    Ref<Collider> sittingAreaCollider;                                            // in there
    float smallCharacterSitYAdjustment = 0.5f, bigCharacterSitYAdjustment = 0.5f; // how far they sink into the seat
    bool isCharacterDropIdle = false;                                             // they stand
    float size = 1;                                                               // of whatever is in there
    bool isForTwo = false;                                                        // who sits there moves up
    FOLDEBLEOBJECTTYPE validFoldAttachable = FOLDEBLEOBJECTTYPE::OTHERS;          // this kind opens here
    Ref<GameEvents> touchState;

    Ref<SortingGroup> parentSortingGroup;

    void Created() override;
    Vec2 PlaceFor(const Object& item) const;
    Ref<Character> WhoSitsAt(Vec2 place) const;
    void MakeRoom(Character& before, Object& next) const;
    void Seat(Character& character) const;

    SCENE(DropOnObjects,
          FIELDS(validAttachable, sittingAreaCollider, smallCharacterSitYAdjustment, bigCharacterSitYAdjustment,
                 isCharacterDropIdle, size, isForTwo, validFoldAttachable, touchState))
};
} // namespace Yumvale::Park
