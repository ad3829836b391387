// The look-ups of object.h. Part of component.h.
#pragma once

template <class T> Ref<T> Object::Get() const
{
    for (const auto& component : components)
        if (auto* found = dynamic_cast<T*>(component.get()); found && !component->Ended())
            return Ref<T>(found);
    return {};
}

template <class T> std::vector<Ref<T>> Object::GetAll() const
{
    std::vector<Ref<T>> found;
    for (const auto& component : components)
        if (auto* one = dynamic_cast<T*>(component.get()); one && !component->Ended())
            found.push_back(Ref<T>(one));
    return found;
}

template <class T> Ref<T> Object::GetInParents() const
{
    for (const Object* at = this; at; at = at->parent)
        if (auto found = at->Get<T>())
            return found;
    return {};
}

template <class T> void Object::Collect(std::vector<Ref<T>>& found, bool hiddenToo, bool onlyFirst) const
{
    if (!hiddenToo && !shown)
        return;
    for (auto& one : GetAll<T>())
        found.push_back(one);
    for (const auto& child : children)
    {
        if (onlyFirst && !found.empty())
            return;
        child->Collect(found, hiddenToo, onlyFirst);
    }
}

template <class T> Ref<T> Object::GetInChildren(bool hiddenToo) const
{
    std::vector<Ref<T>> found;
    Collect(found, hiddenToo, true);
    return found.empty() ? Ref<T>() : found.front();
}

template <class T> std::vector<Ref<T>> Object::GetAllInChildren(bool hiddenToo) const
{
    std::vector<Ref<T>> found;
    Collect(found, hiddenToo, false);
    return found;
}

template <class T> T& Object::Add() { return static_cast<T&>(AddNew(T::Describe())); }

template <class T, class... Where> T& Create(const Template<T>& original, Where&&... where)
{
    if constexpr (std::is_same_v<T, Object>)
        return CopyShown(original.Original(), where...);
    else
        return *CopyShown(original.Original().object, where...).template Get<T>();
}

std::vector<Ref<Object>> RootObjects(); // of all loaded scenes and the kept ones

template <class T> std::vector<Ref<T>> FindAll(bool hiddenToo)
{
    std::vector<Ref<T>> found;
    for (const Ref<Object>& root : RootObjects())
        for (auto& one : root->template GetAllInChildren<T>(hiddenToo))
            found.push_back(one);
    return found;
}

template <class T> Ref<T> FindAny(bool hiddenToo)
{
    auto found = FindAll<T>(hiddenToo);
    return found.empty() ? Ref<T>() : found.front();
}
