// How each kind of scene field is read from the data and copied, and the macros that list them. Part of fields.h.
#pragma once

template <class T> struct FieldKind;

// What a value in the data holds; each fails when it is something else.
std::string TextIn(const Json& json, const FieldReader& reader);
std::string NameIn(const Json& json, const FieldReader& reader); // empty for null
bool IsText(const Json& json);
void ForEntries(const Json& list, const FieldReader& reader,
                const std::function<void(size_t, const Json&, const FieldReader&)>& read);

template <class T> void ReadField(T& value, const Json& json, const FieldReader& reader)
{
    FieldKind<T>::Read(value, json, reader);
}

template <class T> void CopyField(const T& from, T& to)
{
    if constexpr (requires { FieldKind<T>::Copy(from, to); })
        FieldKind<T>::Copy(from, to);
    else
        to = from;
}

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
        std::string name = TextIn(json, reader);
        auto named = EnumNamed<E>(name);
        if (!named)
            reader.Fail("has no value " + name);
        value = *named;
    }
};

template <class T> struct FieldKind<Ref<T>>
{
    static void Read(Ref<T>& ref, const Json& json, const FieldReader& reader)
    {
        std::string name = NameIn(json, reader);
        ref = name.empty() ? Ref<T>() : Ref<T>::From(reader.FindThing(name, TypeNameOf<T>()));
    }
    static void Copy(const Ref<T>& from, Ref<T>& to) { to = from.InCopy(); }
};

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
        list.clear();
        if (IsText(json)) // "Breads/*"
        {
            for (Object* object : reader.FindAll(TextIn(json, reader)))
                AddFound(list, *object, reader);
            return;
        }
        ForEntries(json, reader,
                   [&](size_t, const Json& entry, const FieldReader& at)
                   {
                       T value{};
                       ReadField(value, entry, at);
                       list.push_back(std::move(value));
                   });
    }
    static void Copy(const std::vector<T>& from, std::vector<T>& to)
    {
        to.clear();
        for (const T& value : from)
        {
            T copied{};
            CopyField(value, copied);
            to.push_back(std::move(copied));
        }
    }

private:
    template <class Target> static void AddFound(std::vector<Ref<Target>>& list, Object& object, const FieldReader&);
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
                       known = i + 1;
                   });
        if (known != count)
            reader.Fail("must be a list of " + std::to_string(count));
    }
};

// The component of that full class name on the object, or the object itself.
FoundThing ThingOn(Object& object, std::string_view fullTypeName, const FieldReader& reader);

template <class T> template <class Target>
void FieldKind<std::vector<T>>::AddFound(std::vector<Ref<Target>>& list, Object& object, const FieldReader& reader)
{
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
        to = from;
        for (const FieldInfo& field : T::Describe().fields)
            field.copy(&from, &to);
    }
};

// ---- One field, one call, as the macros list them ----

template <class Self, auto member> FieldInfo FieldOf(const char* name)
{
    struct Owner
    {
        static Self& Of(void* owner)
        {
            if constexpr (std::is_base_of_v<Thing, Self>)
                return static_cast<Self&>(*static_cast<Thing*>(owner));
            else
                return *static_cast<Self*>(owner);
        }
    };
    return {name,
            [](void* owner, const Json& json, const FieldReader& reader)
            { ReadField(Owner::Of(owner).*member, json, reader); },
            [](const void* from, void* to)
            { CopyField(Owner::Of(const_cast<void*>(from)).*member, Owner::Of(to).*member); }};
}

template <class Method> struct MethodParts;
template <class Self, class Result> struct MethodParts<Result (Self::*)()>
{
    using Argument = void;
};
template <class Self, class Result> struct MethodParts<Result (Self::*)() const>
{
    using Argument = void;
};
template <class Self, class Result, class A> struct MethodParts<Result (Self::*)(A)>
{
    using Argument = std::decay_t<A>;
};

template <class Self, auto method> CallInfo CallOf(const char* name)
{
    using A = typename MethodParts<decltype(method)>::Argument;
    if constexpr (std::is_void_v<A>)
        return {name, nullptr, nullptr,
                [](Thing& owner, const Argument&) { (void)(static_cast<Self&>(owner).*method)(); }};
    else
        return {name,
                [](const Json& json, const FieldReader& reader) -> Argument
                {
                    auto value = std::make_shared<A>();
                    ReadField(*value, json, reader);
                    return value;
                },
                [](const Argument& argument) -> Argument
                {
                    auto value = std::make_shared<A>();
                    CopyField(*static_cast<const A*>(argument.get()), *value);
                    return value;
                },
                [](Thing& owner, const Argument& argument)
                { (void)(static_cast<Self&>(owner).*method)(*static_cast<const A*>(argument.get())); }};
}

template <class Base> struct From
{
};

namespace describing
{
inline void Add(TypeInfo& info, std::vector<FieldInfo> fields)
{
    info.fields.insert(info.fields.end(), fields.begin(), fields.end());
}
inline void Add(TypeInfo& info, std::vector<CallInfo> calls)
{
    info.calls.insert(info.calls.end(), calls.begin(), calls.end());
}
template <class Base> void Add(TypeInfo& info, From<Base>)
{
    const TypeInfo& base = Base::Describe();
    info.base = &base;
    info.callbacks |= base.callbacks;
    Add(info, base.fields);
    Add(info, base.calls);
}
} // namespace describing

std::string_view GameOf(std::string_view sourceFile);

template <class Self, class... Parts>
TypeInfo MakeType(const char* name, const char* sourceFile, unsigned callbacks, Parts... parts)
{
    TypeInfo info;
    info.name = name;
    info.fullName = TypeNameOf<Self>();
    info.game = GameOf(sourceFile);
    info.callbacks = callbacks;
    (describing::Add(info, parts), ...);
    if constexpr (std::is_base_of_v<Thing, Self>)
    {
        if constexpr (!std::is_abstract_v<Self>)
            info.make = [] { return std::unique_ptr<Thing>(new Self()); };
        info.address = [](Thing& thing) -> void* { return static_cast<Self*>(&thing); };
    }
    return info;
}

bool RegisterType(const TypeInfo& (*describe)());

#define STAGE_PARENS ()
#define STAGE_EXPAND(...) STAGE_EXPAND3(STAGE_EXPAND3(STAGE_EXPAND3(STAGE_EXPAND3(__VA_ARGS__))))
#define STAGE_EXPAND3(...) STAGE_EXPAND2(STAGE_EXPAND2(STAGE_EXPAND2(STAGE_EXPAND2(__VA_ARGS__))))
#define STAGE_EXPAND2(...) STAGE_EXPAND1(STAGE_EXPAND1(STAGE_EXPAND1(STAGE_EXPAND1(__VA_ARGS__))))
#define STAGE_EXPAND1(...) __VA_ARGS__
#define STAGE_EACH(macro, ...) __VA_OPT__(STAGE_EXPAND(STAGE_EACH_NEXT(macro, __VA_ARGS__)))
#define STAGE_EACH_NEXT(macro, entry, ...) macro(entry) __VA_OPT__(, STAGE_EACH_AGAIN STAGE_PARENS(macro, __VA_ARGS__))
#define STAGE_EACH_AGAIN() STAGE_EACH_NEXT
#define STAGE_FIELD(field) FieldOf<Self, &Self::field>(#field)
#define STAGE_CALL(call) CallOf<Self, &Self::call>(#call)

#define FIELDS(...)                                                                                                    \
    std::vector<FieldInfo> { STAGE_EACH(STAGE_FIELD, __VA_ARGS__) }
#define CALLS(...)                                                                                                     \
    std::vector<CallInfo> { STAGE_EACH(STAGE_CALL, __VA_ARGS__) }
#define FROM(Base) From<Base>()

#define RECORD(Name, ...)                                                                                              \
    static const TypeInfo& Describe()                                                                                  \
    {                                                                                                                  \
        using Self = Name;                                                                                             \
        static const TypeInfo info = MakeType<Self>(#Name, __FILE__, 0u __VA_OPT__(, ) __VA_ARGS__);                   \
        return info;                                                                                                   \
    }
// A template, so that the compiler works the description out in the one file that has SCENE_TYPE.
#define STAGE_DESCRIPTION(Name, answers, ...)                                                                          \
public:                                                                                                                \
    template <class Self = Name> static const TypeInfo& Describe()                                                     \
    {                                                                                                                  \
        static const TypeInfo info = MakeType<Self>(#Name, __FILE__, answers __VA_OPT__(, ) __VA_ARGS__);              \
        return info;                                                                                                   \
    }
#define STAGE_SHARED(Name, answers, ...)                                                                               \
    STAGE_DESCRIPTION(Name, answers __VA_OPT__(, ) __VA_ARGS__)                                                        \
    const TypeInfo& Type() const override;
#define SCENE_TYPE(Name)                                                                                               \
    const TypeInfo& Name::Type() const { return Describe(); }                                                          \
    static const bool is##Name##Registered = RegisterType([]() -> const TypeInfo& { return Name::Describe(); });
#define STAGE_LOCAL(Name, answers, ...)                                                                                \
    STAGE_DESCRIPTION(Name, answers __VA_OPT__(, ) __VA_ARGS__)                                                        \
    const TypeInfo& Type() const override { return Describe(); }                                                       \
                                                                                                                       \
private:                                                                                                               \
    inline static const bool isRegistered = RegisterType([]() -> const TypeInfo& { return Name::Describe(); });
#define DESCRIBED(Name, ...) STAGE_SHARED(Name, 0u __VA_OPT__(, ) __VA_ARGS__)
#define LOCAL_DESCRIBED(Name, ...) STAGE_LOCAL(Name, 0u __VA_OPT__(, ) __VA_ARGS__)
