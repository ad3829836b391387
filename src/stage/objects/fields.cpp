/*
 * Turns JSON values into the fields of objects and keeps the descriptions of their classes.
 * Classes register a function while the program starts; the first lookup by name calls them all
 * and builds an index, so a class registered after that is not found. ReadRecord then matches each
 * name in the data to a field and hands the value to the reading function of its kind. Wrong input
 * ends in FieldReader::Fail, which must not return, since the code after a check relies on it.
 */
#include "stage/data-asset.h"
#include "stage/objects/scene-file.h"

#include <deque>
#include <map>

namespace
{
// A static within a function is ready at its first use, whichever source file registers a class
// first.
std::vector<const TypeInfo& (*)()>& Registered()
{
    static std::vector<const TypeInfo& (*)()> list;
    return list;
}

template <class Entry> const Entry* EntryNamed(const std::vector<Entry>& entries, std::string_view name)
{
    // The last one counts: a class may tell a field of its base anew.
    for (auto entry = entries.rbegin(); entry != entries.rend(); ++entry)
        if (entry->name == name)
            return &*entry;
    return nullptr;
}

template <class Number> void ReadNumber(Number& value, const Json& json, const FieldReader& reader)
{
    // 3 is good for a float, but 3.0 is refused for an int.
    if (!json.is_number() || (std::is_integral_v<Number> && !json.is_number_integer()))
        reader.Fail("must be a " + std::string(std::is_integral_v<Number> ? "whole " : "") + "number");
    value = json.get<Number>();
}

std::string FieldNames(const TypeInfo& type)
{
    std::string names;
    for (const FieldInfo& field : type.fields)
        names += std::string(names.empty() ? "" : ", ") + std::string(field.name);
    return names.empty() ? "none" : names;
}

// [1, 2] or [1, 2, 3]; a single number stands for all.
std::array<float, 4> ReadNumbers(const Json& json, size_t least, size_t most, const FieldReader& reader)
{
    std::array<float, 4> values{};
    // A single number fills the first values up to most. An Area is left out by its least of 4 and
    // must be written in full.
    if (json.is_number() && least < 4)
    {
        std::fill_n(values.begin(), most, json.get<float>());
        return values;
    }
    if (!json.is_array() || json.size() < least || json.size() > most)
        reader.Fail("must be a list of " + std::to_string(most) + " numbers");
    for (size_t i = 0; i < json.size(); ++i)
        ReadNumber(values[i], json[i], reader);
    return values;
}
} // namespace

bool RegisterType(const TypeInfo& (*describe)())
{
    Registered().push_back(describe);
    return true;
}

// "sandwich" for ".../src/games/sandwich/knife.h" and for the tests of that game.
std::string_view GameOf(std::string_view sourceFile)
{
    // The + 1 turns npos into 0, so a folder that is missing loses in max, and the later one
    // counts if both are there. For the knife.h above, the next slash is the one after src, within
    // is "games/sandwich/knife.h", and "sandwich" is left.
    size_t code = std::max(sourceFile.rfind("src/") + 1, sourceFile.rfind("tests/") + 1);
    std::string_view within = sourceFile.substr(sourceFile.find('/', code) + 1);
    if (!within.starts_with("games/"))
        return {};
    within.remove_prefix(6);
    return within.substr(0, within.find('/'));
}

const TypeInfo& KeepType(const char* name, std::string_view fullName, const char* sourceFile, unsigned callbacks,
                         std::unique_ptr<Thing> (*make)(), void* (*address)(Thing&),
                         std::initializer_list<TypePart> parts)
{
    // A deque doesn't move its entries when it grows at the end; Describe and base hold on to
    // their addresses.
    static std::deque<TypeInfo> types;
    TypeInfo& info = types.emplace_back();
    info.name = name;
    info.fullName = fullName;
    info.game = GameOf(sourceFile);
    info.callbacks = callbacks;
    info.make = make;
    info.address = address;
    // The order of the parts counts: EntryNamed takes the last field of a name, so FROM must stand
    // before FIELDS for a class to replace a field of its base.
    for (const TypePart& part : parts)
    {
        info.fields.insert(info.fields.end(), part.fields);
        info.calls.insert(info.calls.end(), part.calls);
        if (!part.base)
            continue;
        info.base = part.base;
        info.callbacks |= part.base->callbacks;
        info.fields.insert(info.fields.end(), part.base->fields.begin(), part.base->fields.end());
        info.calls.insert(info.calls.end(), part.base->calls.begin(), part.base->calls.end());
    }
    return info;
}

const TypeInfo* TypeNamed(std::string_view fullName)
{
    static const auto types = []
    {
        std::map<std::string_view, const TypeInfo*> byName;
        for (auto* describe : Registered())
            byName[describe().fullName] = &describe();
        return byName;
    }();
    auto found = types.find(fullName);
    return found == types.end() ? nullptr : found->second;
}

const TypeInfo& FieldReader::TypeMeant(const std::string& name) const
{
    static const auto types = []
    {
        std::map<std::string_view, std::vector<const TypeInfo*>> byName;
        for (auto* describe : Registered())
            byName[describe().name].push_back(&describe());
        return byName;
    }();
    // With "::" the name is a full one. A leading "::" means outside of any namespace, so
    // "::Knife" looks up "Knife".
    if (auto colons = name.find("::"); colons != name.npos)
        if (const TypeInfo* type = TypeNamed(colons == 0 ? name.substr(2) : name))
            return *type;
    auto found = types.find(name);
    if (found == types.end())
        Fail("there is no class " + name + " (it needs its SCENE line, and SCENE_TYPE in its source file)");
    // Of two classes that all games share, the one without a namespace is nearer: the other one can be told by its own.
    auto distance = [&](const TypeInfo* type) {
        // Smaller is nearer, and the first number decides: 0 for a class of the game that folder
        // names, 1 for a shared one, 2 for one of another game. With the folder "sandwich", a
        // Knife of that game wins over a shared Knife.
        return std::pair(type->game.empty() ? 1 : type->game == folder ? 0 : 2, type->fullName != name);
    };
    const TypeInfo* nearest = *std::min_element(found->second.begin(), found->second.end(),
                                                [&](auto* a, auto* b) { return distance(a) < distance(b); });
    // A tie is not settled by the order of registration but reported, with the full names to
    // choose from.
    std::string equals;
    for (const TypeInfo* type : found->second)
        if (type != nearest && distance(type) == distance(nearest))
            equals += " or " + std::string(type->fullName);
    if (!equals.empty())
        Fail("several classes are called " + name + "; write " + std::string(nearest->fullName) + equals);
    return *nearest;
}

const FieldInfo* TypeInfo::Field(std::string_view fieldName) const { return EntryNamed(fields, fieldName); }

const CallInfo* TypeInfo::Call(std::string_view callName) const { return EntryNamed(calls, callName); }

std::string TextIn(const Json& json, const FieldReader& reader)
{
    if (!json.is_string())
        reader.Fail("must be a text");
    return json.get<std::string>();
}

std::string NameIn(const Json& json, const FieldReader& reader)
{
    if (!json.is_string() && !json.is_null())
        reader.Fail("must be a name");
    return json.is_null() ? std::string() : json.get<std::string>();
}

size_t EnumIn(const Json& json, const FieldReader& reader, const std::vector<std::string>& names)
{
    std::string name = TextIn(json, reader);
    auto value = enumNames::Value(names, name);
    if (!value)
        reader.Fail("has no value " + name);
    return *value;
}

void ReadRef(AnyRef& ref, const Json& json, const FieldReader& reader, std::string_view fullTypeName)
{
    std::string name = NameIn(json, reader);
    // Null or an empty name clears the reference instead of leaving it as it was.
    ref = AnyRef(name.empty() ? FoundThing() : reader.FindThing(name, fullTypeName));
}

void CopyRef(const AnyRef& from, AnyRef& to) { to = from.InCopy(); }

bool IsText(const Json& json) { return json.is_string(); }

void ForEntries(const Json& list, const FieldReader& reader,
                const std::function<void(size_t, const Json&, const FieldReader&)>& read)
{
    if (!list.is_array())
        reader.Fail("must be a list");
    // The reader for an entry adds its index, so that an error can tell the place, such as [2].
    for (size_t i = 0; i < list.size(); ++i)
        read(i, list[i], reader.Within('[' + std::to_string(i) + ']'));
}

void FieldKind<bool>::Read(bool& value, const Json& json, const FieldReader& reader)
{
    if (!json.is_boolean())
        reader.Fail("must be true or false");
    value = json.get<bool>();
}

void FieldKind<int>::Read(int& value, const Json& json, const FieldReader& reader) { ReadNumber(value, json, reader); }

void FieldKind<float>::Read(float& value, const Json& json, const FieldReader& reader)
{
    ReadNumber(value, json, reader);
}

void FieldKind<std::string>::Read(std::string& value, const Json& json, const FieldReader& reader)
{
    value = TextIn(json, reader);
}

void FieldKind<Vec2>::Read(Vec2& value, const Json& json, const FieldReader& reader)
{
    auto numbers = ReadNumbers(json, 2, 2, reader);
    value = {numbers[0], numbers[1]};
}

void FieldKind<Vec3>::Read(Vec3& value, const Json& json, const FieldReader& reader)
{
    auto numbers = ReadNumbers(json, 2, 3, reader);
    value = {numbers[0], numbers[1], numbers[2]};
}

void FieldKind<Area>::Read(Area& value, const Json& json, const FieldReader& reader)
{
    auto numbers = ReadNumbers(json, 4, 4, reader);
    value = {numbers[0], numbers[1], numbers[2], numbers[3]};
}

void FieldKind<Color>::Read(Color& value, const Json& json, const FieldReader& reader)
{
    std::string text = json.is_string() ? json.get<std::string>() : std::string();
    // The length is checked first, and all digits before stoi, which would take a sign or stop
    // quietly at a letter such as 'g'.
    if ((text.size() != 7 && text.size() != 9) || text[0] != '#' ||
        text.find_first_not_of("0123456789abcdefABCDEF", 1) != text.npos)
        reader.Fail("must be a colour like \"#ffd451\"");
    // "#ffd451" gives 255, 212 and 81 over 255, so 1 and about 0.83 and 0.32; at 7 the text has
    // ended and alpha becomes 1. A further "80" would make it about 0.5.
    auto part = [&](size_t at)
    { return at < text.size() ? float(std::stoi(text.substr(at, 2), nullptr, 16)) / 255 : 1; };
    value = {part(1), part(3), part(5), part(7)};
}

void FieldKind<Sprite>::Read(Sprite& value, const Json& json, const FieldReader& reader)
{
    std::string name = NameIn(json, reader);
    // Named is not asked for an empty name; the field gets a default Sprite.
    value = name.empty() ? Sprite() : Sprite::Named(name);
}

void FieldKind<Sound>::Read(Sound& value, const Json& json, const FieldReader& reader)
{
    std::string name = NameIn(json, reader);
    value = name.empty() ? Sound() : Sound::Named(name);
}

void FieldKind<Json>::Read(Json& value, const Json& json, const FieldReader&) { value = json; }

// Gives the place of the reader to a failure that knows none, such as a std::runtime_error. A
// SceneError goes on as it is, or records within records would wrap it once more on each level.
void TellingWhere(const FieldReader& reader, const std::function<void()>& read)
{
    try
    {
        read();
    }
    catch (const SceneError&)
    {
        throw;
    }
    catch (const std::exception& failure)
    {
        reader.Fail(failure.what());
    }
}

void ReadRecord(const TypeInfo& type, void* record, const Json& json, const FieldReader& reader)
{
    if (!json.is_object())
        reader.Fail("must be a record in { }");
    // Only the fields named in the data are touched; the others keep what they had.
    for (const auto& [name, value] : json.items())
    {
        const FieldInfo* field = type.Field(name);
        if (!field)
            reader.Fail("has no field " + name + "; there are " + FieldNames(type));
        FieldReader within = reader.Within("." + name);
        // record is the address of the owner, not of the value: the field finds its own place in
        // it.
        TellingWhere(within, [&] { field->Read(record, value, within); });
    }
}
