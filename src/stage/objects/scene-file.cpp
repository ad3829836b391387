/*
 * Builds object trees from JSON lists and finds out what the names in that data mean. SceneFile
 * makes objects and components while it walks the entries, and queues most reading of component
 * fields until the walk is over. A FieldReader carries the context of one read, which is the
 * object to search from, the place for error messages and the data folder, and leads back to the
 * SceneFile for its queue and its roots. ReadObjects reads a whole list and ReadFor lends a reader
 * to a caller; both empty the queue before they return.
 */
#include "stage/objects/scene-file.h"

#include "stage/widgets.h"

#include <list>
#include <map>
#include <set>

namespace
{
// What an object's small keys mean: a field of a component, which is added where `adds` is set.
struct ShortKey
{
    // Must be a type that TypeNamed knows, since AddShort uses the result without a test.
    const char* component;
    const char* field;
    // Where this is false, the field goes to a component that something else has put there, and
    // reading fails if there is none.
    bool adds;
};
const std::map<std::string, ShortKey> shortKeys = {
    {"sprite", {"Picture", "sprite", true}},          {"text", {"Label", "text", true}},
    {"box", {"BoxCollider", "size", true}},           {"circle", {"CircleCollider", "radius", true}},
    {"polygon", {"PolygonCollider", "points", true}}, {"order", {"Renderer", "order", false}},
    {"sorting", {"Renderer", "sortingLayer", false}}, {"color", {"Renderer", "color", false}},
    {"masking", {"Renderer", "masking", false}},
};
// Read by Build itself.
const std::set<std::string> objectKeys = {"name",  "template", "at",   "scale",  "angle", "hidden", "tag",  "layer",
                                          "parts", "children", "size", "anchor", "pivot", "copies", "step", "like"};
// Read by other parts of the program.
std::map<std::string, ObjectKey::Read>& OtherKeys()
{
    // Local to the function, so that it exists on first use. An ObjectKey that is a global of
    // another source file may be constructed before the globals of this one.
    static std::map<std::string, ObjectKey::Read> keys;
    return keys;
}

constexpr int mostCopies = 1000; // of one entry: more is a slip that would take the machine down

bool IsComponentKey(const std::string& key)
{
    // An empty key is fine here: key[0] is then the null character, which is not upper case. The
    // cast is needed because isupper is undefined for negative values.
    return std::isupper(static_cast<unsigned char>(key[0])) || key.find("::") != key.npos;
}

// The data folder of "folder/name".
std::string FolderOf(const std::string& file) { return file.substr(0, file.find('/')); }
} // namespace

// A second registration of a key replaces the first. Component keys and short keys are tried
// before these, so a key of that kind never gets here.
ObjectKey::ObjectKey(const char* key, Read read) { OtherKeys()[key] = read; }

// One file while it is read: first all objects and components are made, then their fields are read, so that a name may
// stand before the object that it means.
class SceneFile
{
public:
    explicit SceneFile(const std::string& name) : place(name), folder(FolderOf(name)) {}

    std::vector<std::unique_ptr<Object>> Read(const Json& json)
    {
        if (!json.is_array())
            throw SceneError(place + " must be a list of objects");
        for (const Json& entry : json)
            BuildAll(entry, nullptr);
        // The queued reads hold references into json and to the objects, so they have to run
        // before either is handed back to the caller.
        Finish();
        return std::move(roots);
    }
    void Later(std::function<void()> read)
    {
        // The folder is noted now and set again when the read runs, because by then the walk has
        // long moved on to data from other folders.
        reads.push_back(
            [this, from = folder, read = std::move(read)]
            {
                folder = from;
                read();
            });
    }
    void Finish()
    {
        // Each round takes the whole queue out first, so a read may call Later without upsetting
        // the loop. What it adds runs in the next round, after everything of this one. That is how
        // a check passed to AfterReading from within a queued read sees the fields that the others
        // have filled.
        while (!reads.empty()) // some have to wait for all others
            for (auto& read : std::exchange(reads, {}))
                read();
    }

    FieldReader Reader(Object* object, const std::string& part = "")
    {
        return FieldReader(*this, object, place + part, folder);
    }

    std::vector<std::unique_ptr<Object>> roots;

private:
    FieldReader ReaderAt(Object& object, const std::string& part)
    {
        return Reader(&object, ", " + object.Name() + part);
    }

    // An entry, or one object for each of its "copies": a list of what differs, or a number with a "step" between them.
    void BuildAll(const Json& entry, Object* parent)
    {
        if (!entry.is_object())
            throw SceneError(place + ": an object must be written in { }");
        auto copies = entry.find("copies");
        if (copies == entry.end())
        {
            Build(entry, parent);
            return;
        }
        // For a list this is the number of copies. For a number size() gives 1, which ReadField
        // replaces below.
        int count = int(copies->size());
        if (!copies->is_array())
        {
            FieldReader reader = Reader(parent, ", copies");
            ReadField(count, *copies, reader);
            if (count > mostCopies)
                reader.Fail("must be " + std::to_string(mostCopies) + " at most");
        }
        // A negative count makes no copies. Without the max it would become a huge size_t.
        for (size_t i = 0; i < size_t(std::max(count, 0)); ++i)
        {
            Object& object = Build(entry, parent);
            // "Pot" with 3 copies gives Pot1, Pot2 and Pot3. The number is added before the
            // differences are applied, so a "name" among those wins.
            object.SetName(object.Name() + std::to_string(i + 1));
            if (copies->is_array())
            {
                Ref<Widget> widget = object.Get<Widget>();
                // A copy with a sprite of its own takes that sprite's size, unless the entry sets
                // a size or comes from a template. This precedes Apply, where PlaceIt starts from
                // the size that the widget has.
                if (widget && !entry.contains("size") && !entry.contains("template"))
                    SizeLikeSprite(*widget, (*copies)[i]);
                TellingWhere(ReaderAt(object, ""), [&] { Apply(object, (*copies)[i]); });
            }
            else if (entry.contains("step"))
                MoveBy(object, entry["step"], float(i));
        }
    }

    // Makes one object, hangs it into the tree and only then applies the entry, since placing it
    // and finding names both look at its parent. An object from a template keeps the name that it
    // was copied with unless the entry has a "name"; others get a provisional one from NameFor.
    Object& Build(const Json& entry, Object* parent)
    {
        std::unique_ptr<Object> made;
        if (entry.contains("template"))
            TellingWhere(parent ? ReaderAt(*parent, "") : Reader(nullptr),
                         [&] { made = CopyTree(OriginalNamed(entry["template"].get<std::string>())); });
        else
            made.reset(new Object(""));
        Object& object = *made;
        object.parent = parent;
        (parent ? parent->children : roots).push_back(std::move(made));
        if (!entry.contains("template"))
            object.SetName(NameFor(entry));
        if (entry.contains("template"))
        {
            Widget::Settle(object);
            Widget::MakeWidgets(object);
        }
        else if (Widget::Below(parent))
            AddWidget(object, entry);
        TellingWhere(ReaderAt(object, ""), [&] { Apply(object, entry); });
        return object;
    }

    static std::string NameFor(const Json& entry)
    {
        for (const auto& [key, value] : entry.items())
            if (IsComponentKey(key))
                return key;
        return "Object";
    }

    // Runs for a new object and again for "like", "copies" and "parts", so a missing key must
    // leave the value as it stands. The borrowed changes of "like" go first, and their reads are
    // queued first too, so that the entry's own fields override them.
    void Apply(Object& object, const Json& entry)
    {
        if (entry.contains("like"))
        {
            auto name = entry["like"].get<std::string>();
            std::string from = std::exchange(folder, FolderOf(name));
            Apply(object, ChangesOf(name));
            folder = from;
        }
        if (entry.contains("name"))
            object.SetName(entry["name"].get<std::string>());
        auto read = [&](const char* key, auto& value)
        {
            if (entry.contains(key))
                ReadField(value, entry[key], ReaderAt(object, std::string(".") + key));
        };
        read("scale", object.scale);
        read("tag", object.tag);
        // A single number turns the object around z and leaves x and y alone.
        if (entry.contains("angle") && entry["angle"].is_number())
            object.angles.z = entry["angle"].get<float>();
        else
            read("angle", object.angles);
        bool isHidden = !object.shown;
        read("hidden", isHidden);
        object.shown = !isHidden;
        if (entry.contains("layer"))
            object.layer = ObjectLayer(entry["layer"].get<std::string>());

        // Components are made in this loop, but their fields mostly wait in the queue. A key that
        // nobody knows is an error, so that a misspelt one doesn't go unnoticed.
        for (const auto& [key, value] : entry.items())
            if (IsComponentKey(key))
                AddFields(object, key, value);
            else if (auto shortKey = shortKeys.find(key); shortKey != shortKeys.end())
                AddShort(object, key, shortKey->second, value);
            else if (auto other = OtherKeys().find(key); other != OtherKeys().end())
                other->second(object, value, ReaderAt(object, "." + key));
            else if (!objectKeys.contains(key))
                ReaderAt(object, "").Fail("has an unknown key " + key);

        // Comes after the loop because a component key may just have added the Canvas or Widget
        // that decides how "at" is understood.
        PlaceIt(object, entry);
        // Parts are changed before the entry's own children are built, so a path here can't mean
        // one of those.
        if (entry.contains("parts"))
            for (const auto& [path, changes] : entry["parts"].items())
                Apply(ReaderAt(object, ".parts").Find(path), changes);
        if (entry.contains("children"))
            for (const Json& child : entry["children"])
                BuildAll(child, &object);
    }

    // What a template changes on the one that it is made of.
    const Json& ChangesOf(const std::string& name)
    {
        std::string path = DataFile(name, "templates", ".json");
        if (path.empty())
            throw std::runtime_error("there is no template " + name);
        // Queued reads keep references into this Json. A std::list leaves its elements where they
        // are when it grows, which a vector would not.
        Json& changes = borrowed.emplace_back(ReadJson(path));
        // Otherwise the object would take over the name of the template that it is like.
        changes.erase("name");
        return changes;
    }

    void AddFields(Object& object, const std::string& name, const Json& fields)
    {
        FieldReader reader = ReaderAt(object, "");
        const TypeInfo& type = reader.TypeMeant(name);
        // A component that is already there is used again, so the same key in a "like" and in the
        // entry fills one component instead of adding two.
        Component* component = ComponentOn(object, type);
        if (!component)
            component = &object.AddNew(type);
        if (fields.is_boolean()) // "BoxCollider": false is there, but switched off
        {
            component->on = fields.get<bool>();
            return;
        }
        Later(
            [this, &object, component, &fields]
            {
                // A copy, because "on" is taken out of it, while the entry itself may be read
                // again for the next of its "copies".
                Json rest = fields;
                if (rest.contains("on"))
                {
                    ReadField(component->on, rest["on"], ReaderAt(object, ":" + component->Type().name + ".on"));
                    rest.erase("on");
                }
                component->ReadFields(rest, ReaderAt(object, ":" + component->Type().name));
            });
    }

    void AddShort(Object& object, const std::string& key, const ShortKey& meaning, const Json& value)
    {
        const TypeInfo* type = TypeNamed(meaning.component);
        if (meaning.adds && !ComponentOn(object, *type))
            object.AddNew(*type);
        Later(
            [this, &object, key, meaning, type, &value]
            {
                // Looked up only now, so that "color" may stand before the key that adds the
                // component which is drawn.
                Component* component = ComponentOn(object, *type);
                if (!component)
                    ReaderAt(object, "." + key).Fail("nothing here is drawn");
                FieldReader reader = ReaderAt(object, "." + key);
                TellingWhere(
                    reader, [&]
                    { component->Type().Field(meaning.field)->Read(static_cast<Thing*>(component), value, reader); });
            });
    }

    static Component* ComponentOn(Object& object, const TypeInfo& type)
    {
        for (const auto& component : object.components)
            if (component->Type().Is(type))
                return component.get();
        return nullptr;
    }

    void AddWidget(Object& object, const Json& entry);
    bool SizeLikeSprite(Widget& widget, const Json& entry);
    void PlaceIt(Object& object, const Json& entry);
    void MoveBy(Object& object, const Json& step, float times);

    const std::string place;
    std::string folder; // of the data that is read at this moment
    std::vector<std::function<void()>> reads;
    std::list<Json> borrowed; // which the reads look into
};

void SceneFile::AddWidget(Object& object, const Json& entry)
{
    auto& widget = static_cast<Widget&>(object.AddNew(Widget::Describe()));
    widget.SetAnchored({0, 0});
    // A written "size" is left to PlaceIt. Without one the sprite decides, and without a sprite
    // the widget's natural size for none.
    if (!SizeLikeSprite(widget, entry) && !entry.contains("size"))
        widget.TakeNaturalSize({});
}

// Returns whether the widget got its size from a sprite. The short key is preferred to the one
// inside "Picture". The sprite is read at once instead of being queued, because PlaceIt needs the
// size during the walk.
bool SceneFile::SizeLikeSprite(Widget& widget, const Json& entry)
{
    const Json* name = entry.contains("sprite") ? &entry["sprite"] : nullptr;
    if (!name && entry.contains("Picture") && entry["Picture"].is_object() && entry["Picture"].contains("sprite"))
        name = &entry["Picture"]["sprite"];
    if (!name || entry.contains("size"))
        return false;
    Sprite sprite;
    FieldReader reader = ReaderAt(widget.object, ".sprite");
    TellingWhere(reader, [&] { ReadField(sprite, *name, reader); });
    widget.TakeNaturalSize(sprite);
    return true;
}

void SceneFile::PlaceIt(Object& object, const Json& entry)
{
    if ((entry.contains("size") || entry.contains("anchor") || entry.contains("pivot")) && !object.Get<Widget>())
        AddWidget(object, entry);
    Ref<Widget> widget = object.Get<Widget>();
    // Without a widget, or for a canvas that isn't inside one, "at" is the plain place of the
    // object.
    if (!widget || (object.Get<Canvas>() && !(object.parent && object.parent->Get<Widget>())))
    {
        if (entry.contains("at"))
            ReadField(object.place, entry["at"], ReaderAt(object, ".at"));
        return;
    }
    // All values start from what the widget has now, so keys that are missing change nothing. The
    // size is fetched before the anchors move, as it is needed again after that.
    Vec3 at(widget->Anchored(), object.place.z);
    Vec2 size = widget->Size(), pivot = widget->Pivot();
    auto read = [&](const char* key, auto& value)
    {
        if (entry.contains(key))
            ReadField(value, entry[key], ReaderAt(object, std::string(".") + key));
    };
    read("at", at);
    read("pivot", pivot);
    if (entry.contains("anchor")) // [x, y] or [left, bottom, right, top]
    {
        std::vector<float> anchor;
        read("anchor", anchor);
        if (anchor.size() != 2 && anchor.size() != 4)
            ReaderAt(object, ".anchor").Fail("must be [x, y] or [left, bottom, right, top]");
        // Two numbers give the same point twice. [0, 0, 1, 0] gives min (0, 0) and max (1, 0): x
        // differs, so the width gets a delta of 0 and follows the parent, while y is equal and the
        // height is kept.
        Vec2 min{anchor[0], anchor[1]}, max{anchor[anchor.size() - 2], anchor[anchor.size() - 1]};
        widget->SetAnchors(min, max);
        widget->SetSizeDelta({min.x == max.x ? size.x : 0, min.y == max.y ? size.y : 0});
    }
    widget->SetPivot(pivot);
    if (entry.contains("size"))
    {
        read("size", size);
        // Replaces the delta set for the anchors, so between differing anchors a written size is
        // what is added to their distance.
        widget->SetSizeDelta(size);
    }
    object.place.z = at.z;
    widget->SetAnchored(Vec2(at));
}

// The first copy has times 0 and stays put: a step of [2, 0] moves three copies by 0, 2 and 4.
void SceneFile::MoveBy(Object& object, const Json& step, float times)
{
    Vec3 by{0};
    ReadField(by, step, ReaderAt(object, ".step"));
    object.SetLocalPosition(object.LocalPosition() + by * times);
}

void Component::ReadFields(const Json& record, const FieldReader& reader)
{
    ReadRecord(Type(), static_cast<Thing*>(this), record, reader);
}

std::vector<std::unique_ptr<Object>> ReadObjects(const Json& list, const std::string& file)
{
    return SceneFile(file).Read(list);
}

// There are no roots here, so names are searched from the object upwards only. The reader points
// to the local SceneFile and must not be kept after the call; reads that it queues still run in
// Finish.
void ReadFor(Object* object, const std::string& file, const std::function<void(const FieldReader&)>& read)
{
    SceneFile reading(file);
    read(reading.Reader(object));
    reading.Finish();
}

// ---- Finding what names mean ----

void FieldReader::Fail(const std::string& what) const { throw SceneError(place + ": " + what); }

FieldReader FieldReader::Within(const std::string& part) const
{
    return FieldReader(*file, object, place + part, folder);
}

FieldReader FieldReader::InFolderOf(const std::string& name) const
{
    return FieldReader(*file, object, place, FolderOf(name));
}

void FieldReader::AfterReading(std::function<void()> check) const { file->Later(std::move(check)); }

namespace
{
bool Has(const Object& object, const TypeInfo* component)
{
    if (!component)
        return true;
    for (const auto& one : object.Components())
        if (one->Type().Is(*component))
            return true;
    return false;
}

// Nearer levels first, so that a name means the closest object that bears it.
Object* FindBelow(const std::vector<Object*>& level, const std::string& name, const TypeInfo* component)
{
    // "Pot/Lid" is searched as "Pot" on this level, and the rest is left to Child. If the rest or
    // the component is missing there, the search goes on with other objects of that name.
    auto slash = name.find('/');
    std::string first = name.substr(0, slash);
    std::vector<Object*> below;
    for (Object* object : level)
    {
        if (object->Name() == first)
        {
            Ref<Object> found = slash == name.npos ? Ref<Object>(object) : object->Child(name.substr(slash + 1));
            if (found && Has(*found, component))
                return found.Get();
        }
        for (const Ref<Object>& child : object->Children())
            below.push_back(child.Get());
    }
    return below.empty() ? nullptr : FindBelow(below, name, component);
}
} // namespace

// Starts with the children, so the tree itself is never the result. Returns null if nothing bears
// the name.
Object* FindPart(const Object& tree, const std::string& name)
{
    std::vector<Object*> below;
    for (const Ref<Object>& child : tree.Children())
        below.push_back(child.Get());
    return below.empty() ? nullptr : FindBelow(below, name, nullptr);
}

// "." is the object itself, ".." its parent and "../Lid" a child of that parent; for these the
// component isn't checked here. Other names are searched below the object, then below each of its
// parents in turn, and last below all roots, so the nearest one wins. Fail throws, so the
// reference returned is never to null.
Object& FieldReader::Find(const std::string& name, const TypeInfo* component) const
{
    Object* found = nullptr;
    if (name == ".")
        found = object;
    else if (name.starts_with(".."))
    {
        found = object ? object->Parent().Get() : nullptr;
        if (found && name.size() > 3)
            found = found->Child(name.substr(3)).Get();
    }
    else
    {
        for (Object* at = object; at && !found; at = at->Parent().Get())
            found = FindBelow({at}, name, component);
        std::vector<Object*> all;
        for (const auto& root : file->roots)
            all.push_back(root.get());
        if (!found)
            found = FindBelow(all, name, component);
    }
    if (!found)
        Fail("means " + name + ", but there is no such object" + (component ? " with " + component->name : "") +
             (component && name.find('/') != name.npos ? " and no such template or data asset" : ""));
    return *found;
}

std::vector<Object*> FieldReader::FindAll(const std::string& names) const
{
    if (!names.ends_with("/*"))
        return {&Find(names)};
    std::vector<Object*> all;
    for (const Ref<Object>& child : Find(names.substr(0, names.size() - 2)).Children())
        all.push_back(child.Get());
    return all;
}

// Returns the thing along with its address as the type asked for, which type->address works out.
// An unknown type matches no component and ends in Fail.
FoundThing ThingOn(Object& object, std::string_view fullTypeName, const FieldReader& reader)
{
    if (fullTypeName == "Object")
        return {&object, &object};
    const TypeInfo* type = TypeNamed(fullTypeName);
    for (const auto& component : object.Components())
        if (type && component->Type().Is(*type))
            return {component.get(), type->address(*component)};
    reader.Fail("means " + object.Name() + ", which has no " + std::string(fullTypeName));
}

FoundThing FieldReader::FindThing(const std::string& name, std::string_view fullTypeName) const
{
    const TypeInfo* type = fullTypeName == "Object" ? nullptr : TypeNamed(fullTypeName);
    if (!type && fullTypeName != "Object")
        Fail("is of a class that the scene data doesn't know: " + std::string(fullTypeName));
    // A data asset goes before an object of the same name, but only if its type fits; otherwise
    // the search goes on among the objects.
    if (Ref<DataAsset> asset = DataAssetNamed(name); asset && type && asset->Type().Is(*type))
        return {asset.Get(), type->address(*asset)};
    return ThingOn(Find(name, type), fullTypeName, *this);
}

// A template file of that name goes before anything in the scene, and the component must then be
// on the template's top object.
FoundThing FieldReader::FindOriginal(const std::string& name, std::string_view fullTypeName) const
{
    if (!DataFile(name, "templates", ".json").empty())
        return ThingOn(OriginalNamed(name), fullTypeName, *this);
    return FindThing(name, fullTypeName);
}
