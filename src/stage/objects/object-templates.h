// The look-ups of object.h. Part of component.h.
#pragma once

// The component as that class or interface, or none.
template <class T> void* SeenAs(Component& component) { return dynamic_cast<T*>(&component); }

template <class T> std::vector<Ref<T>> RefsTo(const std::vector<FoundThing>& found)
{
    std::vector<Ref<T>> refs;
    refs.reserve(found.size());
    for (const FoundThing& one : found)
        refs.push_back(Ref<T>::From(one));
    return refs;
}

// Hands SeenAs<T> on as a plain function, so the search itself needs no template and can stay in
// object.cpp. The address it finds is that of the T part, which can differ from the component's
// own.
template <class T> Ref<T> Object::Get() const { return Ref<T>::From(First(&SeenAs<T>)); }

template <class T> std::vector<Ref<T>> Object::GetAll() const
{
    std::vector<FoundThing> found;
    Collect(found, &SeenAs<T>);
    return RefsTo<T>(found);
}

template <class T> Ref<T> Object::GetInParents() const { return Ref<T>::From(FirstInParents(&SeenAs<T>)); }

// The search stops early but may still bring several from one object, so only the front one
// counts.
template <class T> Ref<T> Object::GetInChildren(bool hiddenToo) const
{
    std::vector<FoundThing> found;
    CollectInTree(found, &SeenAs<T>, hiddenToo, true);
    return found.empty() ? Ref<T>() : Ref<T>::From(found.front());
}

template <class T> std::vector<Ref<T>> Object::GetAllInChildren(bool hiddenToo) const
{
    std::vector<FoundThing> found;
    CollectInTree(found, &SeenAs<T>, hiddenToo, false);
    return RefsTo<T>(found);
}

// Relies on T::Describe() making a T, as the cast isn't checked.
template <class T> T& Object::Add() { return static_cast<T&>(AddNew(T::Describe())); }

// Copies the whole object even where the template is for one of its components, then gives the
// copy's first component of that type.
template <class T, class... Where> T& Create(const Template<T>& original, Where&&... where)
{
    if constexpr (std::is_same_v<T, Object>)
        return CopyShown(original.Original(), where...);
    else
        return *CopyShown(original.Original().object, where...).template Get<T>();
}

std::vector<Ref<Object>> RootObjects(); // of all loaded scenes and the kept ones
std::vector<FoundThing> CollectInScenes(SeenAsType* seenAs, bool hiddenToo, bool onlyFirst);

template <class T> std::vector<Ref<T>> FindAll(bool hiddenToo)
{
    return RefsTo<T>(CollectInScenes(&SeenAs<T>, hiddenToo, false));
}

// Unlike FindAll(), ends the search at the first root that has one.
template <class T> Ref<T> FindAny(bool hiddenToo)
{
    auto found = CollectInScenes(&SeenAs<T>, hiddenToo, true);
    return found.empty() ? Ref<T>() : Ref<T>::From(found.front());
}
