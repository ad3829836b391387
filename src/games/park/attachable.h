// What kinds of thing an item is. Seats, machines and piles choose by them.
#pragma once

#include "stage/component.h"

namespace Yumvale::Park
{
enum class OBJECTTYPE
{
    SMALL,
    MID,
    BIG,
    HANGING,
    SMALLCHARACTER,
    FOOD,
    STACKABLE,
    BUSHES,
    GRAMAPHONEDISK,
    WATERGLASS,
    WOOD,
    BIGCHARACTER,
    ICECREAME,
    COFFEEPACKET,
    JUICEGLASS,
    CUP,
    PLATE,
    CD
};

// Some of them: ["SMALL", "FOOD"] in the scene data.
class ObjectTypes
{
public:
    ObjectTypes() = default;
    ObjectTypes(std::initializer_list<OBJECTTYPE> types);
    void Add(OBJECTTYPE type) { bits |= 1 << int(type); }
    bool Has(OBJECTTYPE type) const { return bits >> int(type) & 1; }
    bool Meet(ObjectTypes others) const { return bits & others.bits; }

private:
    friend struct FieldKind<ObjectTypes>;
    int bits = 0;
};

class Attachable : public Component
{
public:
    ObjectTypes toyType;

    SCENE(Attachable, FIELDS(toyType))
};

ObjectTypes TypesOf(const Object& item); // none where it tells none
} // namespace Yumvale::Park

template <> struct FieldKind<Yumvale::Park::ObjectTypes>
{
    static void Read(Yumvale::Park::ObjectTypes& types, const Json& json, const FieldReader& reader);
};
