// Values that handlers of the event-driven games share without knowing each other. Each is a data asset that the
// scene gives to all who need it; it keeps its value over scene loads.
#pragma once

#include "stage/data-asset.h"

namespace Yumvale::Ramen
{
template <class T> class VariableSO : public DataAsset
{
public:
    T value{};
};

class IntVariableSO : public VariableSO<int>
{
    DESCRIBED(IntVariableSO, FIELDS(value))
};

class Vector3VariableSO : public VariableSO<Vec3>
{
    DESCRIBED(Vector3VariableSO, FIELDS(value))
};

// Each value at most once, in the order in which they came.
template <class T> class RuntimeSet : public DataAsset
{
public:
    std::vector<T> items;

    void Add(T item)
    {
        if (std::find(items.begin(), items.end(), item) == items.end())
            items.push_back(item);
    }
    void Remove(T item) { std::erase(items, item); }
};

class IntSet : public RuntimeSet<int>
{
    DESCRIBED(IntSet, FIELDS(items))
};
} // namespace Yumvale::Ramen
