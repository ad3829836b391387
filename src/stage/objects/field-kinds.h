// How each kind of scene field is read from the data and copied, and the macros that list them. Part of fields.h.
#pragma once

// Declared without a body, so a field of a type that has no specialization doesn't compile. A
// specialization gives a static Read and, when plain assignment isn't enough, a Copy.
template <class T> struct FieldKind;

// What a value in the data holds; each fails when it is something else.
std::string TextIn(const Json& json, const FieldReader& reader);
std::string NameIn(const Json& json, const FieldReader& reader); // empty for null
bool IsText(const Json& json);
size_t EnumIn(const Json& json, const FieldReader& reader, const std::vector<std::string>& names);
void ReadRef(AnyRef& ref, const Json& json, const FieldReader& reader, std::string_view fullTypeName);
void CopyRef(const AnyRef& from, AnyRef& to);
void ForEntries(const Json& list, const FieldReader& reader,
                const std::function<void(size_t, const Json&, const FieldReader&)>& read);

template <class T> void ReadField(T& value, const Json& json, const FieldReader& reader)
{
    FieldKind<T>::Read(value, json, reader);
}

// References have a Copy of their own, and so do lists and records, which may hold some; a kind
// without one is assigned.
template <class T> void CopyField(const T& from, T& to)
{
    if constexpr (requires { FieldKind<T>::Copy(from, to); })
        FieldKind<T>::Copy(from, to);
    else
        to = from;
}

// Only declares Read, whose body is in fields.cpp; a new type needs both, or it doesn't link.
// There is no Copy, so CopyField assigns.
#define STAGE_SIMPLE_FIELD(Type)                                                                                       \
    template <> struct FieldKind<Type>                                                                                 \
    {                                                                                                                  \
        static void Read(Type& value, const Json& json, const FieldReader& reader);                                    \
    }
STAGE_SIMPLE_FIELD(bool);
STAGE_SIMPLE_FIELD(int);
STAGE_SIMPLE_FIELD(float);
STAGE_SIMPLE_FIELD(std::string);
STAGE_SIMPLE_FIELD(Vec2);  // [1, 2], or one number for both
STAGE_SIMPLE_FIELD(Vec3);  // [1, 2, 3], [1, 2] with z 0, or one number for all
STAGE_SIMPLE_FIELD(Color); // "#ffd451", "#ffd45180"
STAGE_SIMPLE_FIELD(Area);  // [x, y, width, height]
STAGE_SIMPLE_FIELD(Sprite);
STAGE_SIMPLE_FIELD(Sound);
STAGE_SIMPLE_FIELD(Json); // whatever stands there, for a component that reads it itself

template <class E>
requires std::is_enum_v<E>
struct FieldKind<E>
{
    static void Read(E& value, const Json& json, const FieldReader& reader)
    {
        // The names stand at the index of their value: with Left and Right, "Right" is found at 1
        // and becomes E(1).
        value = static_cast<E>(EnumIn(json, reader, enumNames::Of<E>()));
    }
};

template <class T> struct FieldKind<Ref<T>>
{
    static void Read(Ref<T>& ref, const Json& json, const FieldReader& reader)
    {
        ReadRef(ref, json, reader, TypeNameOf<T>());
    }
    static void Copy(const Ref<T>& from, Ref<T>& to) { CopyRef(from, to); }
};

// Has no Copy: a copied object keeps the same original, while a Ref goes through CopyRef. A null
// fails here, as TextIn takes only text.
template <class T> struct FieldKind<Template<T>>
{
    static void Read(Template<T>& original, const Json& json, const FieldReader& reader)
    {
        original = Ref<T>::From(reader.FindOriginal(TextIn(json, reader), TypeNameOf<T>()));
    }
};

template <class T> struct FieldKind<std::vector<T>>
{
    static void Read(std::vector<T>& list, const Json& json, const FieldReader& reader)
    {
        // The data replaces what the class put in the list by default.
        list.clear();
        // A text stands for all the objects that FindAll gives for it. This fills lists of Ref and
        // Template; with other entries AddFound fails at the first object.
        if (IsText(json)) // "Breads/*"
        {
            for (Object* object : reader.FindAll(TextIn(json, reader)))
                AddFound(list, *object, reader);
            return;
        }
        ForEntries(json, reader,
                   [&](size_t, const Json& entry, const FieldReader& at)
                   {
                       list.emplace_back();
                       ReadField(list.back(), entry, at);
                   });
    }
    static void Copy(const std::vector<T>& from, std::vector<T>& to)
    {
        // Copying the whole list first gives both the same length; then entries that need more
        // than assignment are copied over it one by one. The requires test is only compiled, not
        // run, so from[0] is no problem for an empty list.
        to = std::vector<T>(from);
        if constexpr (requires { FieldKind<T>::Copy(from[0], to[0]); })
            for (size_t i = 0; i < from.size(); ++i)
                FieldKind<T>::Copy(from[i], to[i]);
    }

private:
    // References and originals to copy.
    template <template <class> class To, class Target>
    requires std::is_constructible_v<To<Target>, Ref<Target>>
    static void AddFound(std::vector<To<Target>>& list, Object& object, const FieldReader&);
    template <class Other> static void AddFound(std::vector<Other>&, Object&, const FieldReader& reader)
    {
        reader.Fail("must be a list");
    }
};

template <class T, size_t count> struct FieldKind<std::array<T, count>>
{
    static void Read(std::array<T, count>& list, const Json& json, const FieldReader& reader)
    {
        size_t known = 0;
        ForEntries(json, reader,
                   [&](size_t i, const Json& entry, const FieldReader& at)
                   {
                       if (i < count)
                           ReadField(list[i], entry, at);
                       // Entries beyond count are counted but not stored, so four entries for an
                       // array of three end with known at 4 and fail. An empty list leaves it at
                       // 0.
                       known = i + 1;
                   });
        if (known != count)
            reader.Fail("must be a list of " + std::to_string(count));
    }
};

// The component of that full class name on the object, or the object itself.
FoundThing ThingOn(Object& object, std::string_view fullTypeName, const FieldReader& reader);

template <class T> template <template <class> class To, class Target>
requires std::is_constructible_v<To<Target>, Ref<Target>>
void FieldKind<std::vector<T>>::AddFound(std::vector<To<Target>>& list, Object& object, const FieldReader& reader)
{
    // ThingOn picks the component or the object itself, and From makes a Ref of it; push_back
    // turns that into a Template where the list holds those.
    list.push_back(Ref<Target>::From(ThingOn(object, TypeNameOf<Target>(), reader)));
}

// A plain record with fields of its own, inside a component or a data asset.
template <class T>
concept Record = requires
{
    T::Describe();
}
&&!std::is_base_of_v<Thing, T>;

void ReadRecord(const TypeInfo& type, void* record, const Json& json, const FieldReader& reader);

template <Record T> struct FieldKind<T>
{
    static void Read(T& record, const Json& json, const FieldReader& reader)
    {
        ReadRecord(T::Describe(), &record, json, reader);
    }
    static void Copy(const T& from, T& to)
    {
        // The whole record is assigned first, for members that are not among its fields. Then each
        // field is copied again by its own kind, as plain assignment isn't enough for references.
        to = from;
        for (const FieldInfo& field : T::Describe().fields)
            field.Copy(&from, &to);
    }
};

// ---- One field, one call, as the macros list them ----

template <class T> void ReadValue(void* value, const Json& json, const FieldReader& reader)
{
    ReadField(*static_cast<T*>(value), json, reader);
}
template <class T> void CopyValue(const void* from, void* to)
{
    CopyField(*static_cast<const T*>(from), *static_cast<T*>(to));
}

// Finds a member from the untyped address of its owner. For a Thing that address must be a Thing*,
// and only the cast by way of Thing finds the start of Self when Thing isn't its first base.
template <class Self, auto member> void* ValueWithin(void* owner)
{
    if constexpr (std::is_base_of_v<Thing, Self>)
        return &(static_cast<Self*>(static_cast<Thing*>(owner))->*member);
    else
        return &(static_cast<Self*>(owner)->*member);
}

// All four parts come from one member, so its address and type can't drift apart. They must stand
// in the order of FieldInfo's own members.
template <class Self, auto member> constexpr FieldInfo FieldOf(const char* name)
{
    using T = std::remove_reference_t<decltype(std::declval<Self&>().*member)>;
    return {name, &ValueWithin<Self, member>, &ReadValue<T>, &CopyValue<T>};
}

// Gives the argument type of a listed method. What fits none of these doesn't compile, such as two
// arguments, or one argument in a const method.
template <class Method> struct MethodParts;
template <class Self, class Result> struct MethodParts<Result (Self::*)()>
{
    using Argument = void;
};
template <class Self, class Result> struct MethodParts<Result (Self::*)() const>
{
    using Argument = void;
};
// decay_t makes a plain value type of it: a method taking const std::string& gets a std::string
// that can be read and stored.
template <class Self, class Result, class A> struct MethodParts<Result (Self::*)(A)>
{
    using Argument = std::decay_t<A>;
};

template <class A> Argument ReadArgument(const Json& json, const FieldReader& reader)
{
    auto value = std::make_shared<A>();
    ReadField(*value, json, reader);
    return value;
}
template <class A> Argument CopyArgument(const Argument& argument)
{
    auto value = std::make_shared<A>();
    CopyField(*static_cast<const A*>(argument.get()), *value);
    return value;
}

// owner must really be a Self, and argument what ReadArgument or CopyArgument of the same call
// made. A method without an argument leaves it untouched, so it may be null. The result is
// dropped.
template <class Self, auto method> void RunCall(Thing& owner, const Argument& argument)
{
    using A = typename MethodParts<decltype(method)>::Argument;
    if constexpr (std::is_void_v<A>)
        (void)(static_cast<Self&>(owner).*method)();
    else
        (void)(static_cast<Self&>(owner).*method)(*static_cast<const A*>(argument.get()));
}

template <class Self, auto method> constexpr CallInfo CallOf(const char* name)
{
    using A = typename MethodParts<decltype(method)>::Argument;
    // Null pointers for reading and copying mark a call that takes no argument.
    if constexpr (std::is_void_v<A>)
        return {name, nullptr, nullptr, &RunCall<Self, method>};
    else
        return {name, &ReadArgument<A>, &CopyArgument<A>, &RunCall<Self, method>, TypeNameOf<A>()};
}

// What the macros put together: fields, calls, and the class whose own are taken over.
struct TypePart
{
    std::initializer_list<FieldInfo> fields = {};
    std::initializer_list<CallInfo> calls = {};
    const TypeInfo* base = nullptr;
};

template <class Self> std::unique_ptr<Thing> MakeThing() { return std::unique_ptr<Thing>(new Self()); }
template <class Self> void* AddressWithin(Thing& thing) { return static_cast<Self*>(&thing); }

const TypeInfo& KeepType(const char* name, std::string_view fullName, const char* sourceFile, unsigned callbacks,
                         std::unique_ptr<Thing> (*make)(), void* (*address)(Thing&),
                         std::initializer_list<TypePart> parts);

template <class Self> const TypeInfo& MakeType(const char* name, const char* sourceFile, unsigned callbacks,
                                               std::initializer_list<TypePart> parts)
{
    std::unique_ptr<Thing> (*make)() = nullptr;
    void* (*address)(Thing&) = nullptr;
    // A record gets neither pointer; an abstract class gets an address but no make, since new
    // would not compile for it.
    if constexpr (std::is_base_of_v<Thing, Self>)
        address = &AddressWithin<Self>;
    if constexpr (std::is_base_of_v<Thing, Self> && !std::is_abstract_v<Self>)
        make = &MakeThing<Self>;
    return KeepType(name, TypeNameOf<Self>(), sourceFile, callbacks, make, address, parts);
}

// Takes the function and not the description, because it is called while statics are still being
// set up; the description can then be made later, when it is asked for.
bool RegisterType(const TypeInfo& (*describe)());

#define STAGE_PARENS ()
// Each level passes its arguments through the next one four times, 4 * 4 * 4 = 64 times at the
// innermost, and each scan unfolds a further entry of STAGE_EACH. A list too long for the scans
// would leave a STAGE_EACH_AGAIN behind and not compile.
#define STAGE_EXPAND(...) STAGE_EXPAND3(STAGE_EXPAND3(STAGE_EXPAND3(STAGE_EXPAND3(__VA_ARGS__))))
#define STAGE_EXPAND3(...) STAGE_EXPAND2(STAGE_EXPAND2(STAGE_EXPAND2(STAGE_EXPAND2(__VA_ARGS__))))
#define STAGE_EXPAND2(...) STAGE_EXPAND1(STAGE_EXPAND1(STAGE_EXPAND1(STAGE_EXPAND1(__VA_ARGS__))))
#define STAGE_EXPAND1(...) __VA_ARGS__
#define STAGE_EACH(macro, ...) __VA_OPT__(STAGE_EXPAND(STAGE_EACH_NEXT(macro, __VA_ARGS__)))
// A macro isn't expanded within itself, so the next round is only set up here: STAGE_PARENS turns
// into () after STAGE_EACH_AGAIN has been passed, and the next scan calls it. For the entries a, b
// this gives macro(a), macro(b).
#define STAGE_EACH_NEXT(macro, entry, ...) macro(entry) __VA_OPT__(, STAGE_EACH_AGAIN STAGE_PARENS(macro, __VA_ARGS__))
#define STAGE_EACH_AGAIN() STAGE_EACH_NEXT
// Needs Self, which the describing function supplies. The name in the data is the name in the
// code, so renaming a member changes what the files must say.
#define STAGE_FIELD(field) FieldOf<Self, &Self::field>(#field)
#define STAGE_CALL(call) CallOf<Self, &Self::call>(#call)

#define FIELDS(...)                                                                                                    \
    TypePart                                                                                                           \
    {                                                                                                                  \
        .fields = { STAGE_EACH(STAGE_FIELD, __VA_ARGS__) }                                                             \
    }
#define CALLS(...)                                                                                                     \
    TypePart                                                                                                           \
    {                                                                                                                  \
        .calls = { STAGE_EACH(STAGE_CALL, __VA_ARGS__) }                                                               \
    }
// Asks the base for its description first, so its fields are complete when KeepType takes them
// over. The pointer stays valid, as the description is static.
#define FROM(Base)                                                                                                     \
    TypePart { .base = &Base::Describe() }

// Made once, at the first call. __FILE__ is the file where the class uses the macro, from which
// KeepType tells the game.
#define STAGE_DESCRIPTION(Name, answers, ...)                                                                          \
    static const TypeInfo& info = MakeType<Self>(#Name, __FILE__, answers, {__VA_ARGS__});                             \
    return info;
// A record is not registered, so a class name in the data doesn't find it.
#define RECORD(Name, ...)                                                                                              \
    static const TypeInfo& Describe()                                                                                  \
    {                                                                                                                  \
        using Self = Name;                                                                                             \
        STAGE_DESCRIPTION(Name, 0u __VA_OPT__(, ) __VA_ARGS__)                                                         \
    }

// Description is a template, so that the compiler works it out in the one file that has SCENE_TYPE.
#define STAGE_SHARED(Name, answers, ...)                                                                               \
    template <class Self = Name> static const TypeInfo& Description()                                                  \
    {                                                                                                                  \
        STAGE_DESCRIPTION(Name, answers __VA_OPT__(, ) __VA_ARGS__)                                                    \
    }                                                                                                                  \
                                                                                                                       \
public:                                                                                                                \
    static const TypeInfo& Describe();                                                                                 \
    const TypeInfo& Type() const override;
// Defines what STAGE_SHARED declares, so it stands in exactly one source file, and without it the
// class doesn't link. Name is pasted into an identifier and can't be a qualified one.
#define SCENE_TYPE(Name)                                                                                               \
    const TypeInfo& Name::Describe() { return Description(); }                                                         \
    const TypeInfo& Name::Type() const { return Describe(); }                                                          \
    static const bool is##Name##Registered = RegisterType(&Name::Describe);
// For a class within a single source file: it describes and registers itself in the class body and
// needs no SCENE_TYPE. What follows the macro is private, while after STAGE_SHARED it is public.
#define STAGE_LOCAL(Name, answers, ...)                                                                                \
public:                                                                                                                \
    template <class Self = Name> static const TypeInfo& Describe()                                                     \
    {                                                                                                                  \
        STAGE_DESCRIPTION(Name, answers __VA_OPT__(, ) __VA_ARGS__)                                                    \
    }                                                                                                                  \
    const TypeInfo& Type() const override { return Describe(); }                                                       \
                                                                                                                       \
private:                                                                                                               \
    inline static const bool isRegistered = RegisterType([]() -> const TypeInfo& { return Name::Describe(); });
// The 0u means no callbacks of its own; those of a base still come in through FROM.
#define DESCRIBED(Name, ...) STAGE_SHARED(Name, 0u __VA_OPT__(, ) __VA_ARGS__)
#define LOCAL_DESCRIBED(Name, ...) STAGE_LOCAL(Name, 0u __VA_OPT__(, ) __VA_ARGS__)
