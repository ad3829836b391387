// How a class tells its scene fields and its callable operations, once, in one line beside them:
//
//     SCENE(BlastOnTap, FIELDS(burst, growth), CALLS(Blast))
//
// Loading, checking and copying all work from that. FROM(Base) takes the fields and calls of a base class over.
// DESCRIBED does the same for classes that are no components (data assets, state behaviours), RECORD for plain records.
#pragma once

#include "stage/assets.h"
#include "stage/ref.h"

class Component;
class Object;
class SceneFile;
struct TypeInfo;

// A failure in the data; tells file, object and field.
struct SceneError : std::runtime_error
{
    using std::runtime_error::runtime_error;
};

// What a value is read with: where it stands in the data, and a way to find what its names mean. All objects of the
// file exist when the first field is read.
class FieldReader
{
public:
    FieldReader(SceneFile& file, Object* object, std::string place, std::string folder)
        : file(&file), object(object), place(std::move(place)), folder(std::move(folder))
    {
    }

    [[noreturn]] void Fail(const std::string& what) const;
    FieldReader Within(const std::string& part) const;

    // The nearest object of that name, looked for in the object's own tree, then in its parent's, and so on. "Knife",
    // a path "Board/Slice", "." for the object itself, ".." for its parent. With a class: the nearest one that has it.
    Object& Find(const std::string& name, const TypeInfo* component = nullptr) const;
    // The same, or all children of the nearest object of that name: "Breads/*".
    std::vector<Object*> FindAll(const std::string& names) const;
    // What a reference to that class means: an object, a component on an object, or a data asset "folder/name".
    FoundThing FindThing(const std::string& name, std::string_view fullTypeName) const;
    // An original to copy: a file "folder/name" in a templates folder, or an object of this file.
    FoundThing FindOriginal(const std::string& name, std::string_view fullTypeName) const;
    // The class of that name. Several may bear it: the one of the folder's own game is meant, else the one that all
    // games share. "Common::Trail" and "::Trail" mean no other.
    const TypeInfo& TypeMeant(const std::string& name) const;
    // For what stands in another file, "folder/name".
    FieldReader InFolderOf(const std::string& file) const;
    // For a check that needs all fields.
    void AfterReading(std::function<void()> check) const;

private:
    SceneFile* file;
    Object* object; // none within a data asset
    std::string place, folder;
};

struct FieldInfo
{
    std::string_view name;
    void* (*within)(void* owner); // where its value stands in there
    void (*read)(void* value, const Json& json, const FieldReader& reader);
    void (*copy)(const void* from, void* to); // references inside a copied tree point into the copy

    void Read(void* owner, const Json& json, const FieldReader& reader) const { read(within(owner), json, reader); }
    void Copy(const void* from, void* to) const { copy(within(const_cast<void*>(from)), within(to)); }
};

// What a response hands to an operation, kept as the type that the operation takes.
using Argument = std::shared_ptr<void>;

struct CallInfo
{
    std::string_view name;
    Argument (*read)(const Json& value, const FieldReader& reader); // none for an operation without argument
    Argument (*copy)(const Argument& argument);
    void (*run)(Thing& owner, const Argument& argument);
    std::string_view takes = {}; // the type of its argument
    // Fails where that constant means nothing to that owner.
    void (*check)(Thing& owner, const Argument& argument, const FieldReader& reader) = nullptr;
};

struct TypeInfo
{
    std::string name;          // "SandwichKnif"
    std::string_view fullName; // with its namespace
    std::string_view game;     // in whose folder it stands; empty for what all games share
    const TypeInfo* base = nullptr;
    std::vector<FieldInfo> fields; // those of the base class included; owners are given as void* to a Thing or a record
    std::vector<CallInfo> calls;
    unsigned callbacks = 0;
    std::unique_ptr<Thing> (*make)() = nullptr; // none for a class that only others build on
    void* (*address)(Thing&) = nullptr;         // where this class begins within the thing

    bool Is(const TypeInfo& other) const { return this == &other || (base && base->Is(other)); }
    bool Is(std::string_view called) const
    {
        return name == called || fullName == called || (base && base->Is(called));
    }
    const FieldInfo* Field(std::string_view fieldName) const;
    const CallInfo* Call(std::string_view callName) const;
};

// Every class that is told to the scene data, by its full name.
const TypeInfo* TypeNamed(std::string_view fullName);

#include "stage/objects/field-kinds.h"
