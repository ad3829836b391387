// What a child can choose for its ramen, and where the stations keep what it has chosen.
#pragma once

#include "toolkit/lists/element-entries.h"

namespace Yumvale::Ramen
{
using namespace Common; // what all games share

// Takes what is dropped on it.
class IDropable
{
public:
    virtual ~IDropable() = default;
    virtual void OnDrop() = 0;
};

class NoodleBaseElement : public DataAsset // a dough
{
public:
    Sprite sprite;
    Color color; // also of its noodles
    DESCRIBED(NoodleBaseElement, FIELDS(sprite, color))
};

class ToppingElement : public DataAsset
{
public:
    Sprite sprite;
    Template<> prefab;
    DESCRIBED(ToppingElement, FIELDS(sprite, prefab))
};

class NoodleBaseElementVariableSO : public VariableSO<Ref<NoodleBaseElement>>
{
    DESCRIBED(NoodleBaseElementVariableSO, FIELDS(value))
};
class ToppingElementVariableSO : public VariableSO<Ref<ToppingElement>>
{
    DESCRIBED(ToppingElementVariableSO, FIELDS(value))
};
} // namespace Yumvale::Ramen
