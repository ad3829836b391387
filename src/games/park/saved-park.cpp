/*
 * Keeps the park in a JSON file and builds it up again at the next visit. FirstFrame lists the
 * holders, and after a short wait restores the file and begins to save at intervals. CaptureState
 * writes the saveable components by path and the entities pile by pile from the bottom up;
 * RestoreState relies on that order to stack them again. Places and saveables are found by their
 * path of names, so renaming an object in the scene cuts it off from what was kept.
 */
#include "games/park/saved-park.h"

#include "games/park/bound-camera.h"
#include "games/park/food-cooking-manager.h"
#include "games/park/saveable.h"
#include "stage/device.h"
#include "stage/json.h"
#include "stage/objects/scene-file.h"

namespace Yumvale::Park
{
SCENE_TYPE(SavedPark)

namespace
{
constexpr float afterAllStand = 0.1f, saveEvery = 1;
constexpr float lowest = -5, highest = 5;

std::filesystem::path File() { return Device::WritableFolder() / "food-park.json"; }

// Names from the root down, as "Park/Table/Seat". Siblings of the same name share a path, and a
// search by id finds the first.
std::string PathOf(const Object& object)
{
    Ref<Object> parent = object.Parent();
    return parent ? PathOf(*parent) + "/" + object.Name() : object.Name();
}

// One thing in the kept text. Whatever was damaged reads as nothing.
struct SpawnData
{
    std::string prefabID;            // the name of its template
    std::string sceneParentObjectID; // the place that has it
    Vec2 localPosition{0, 0};        // in there, or else in the park
    bool hasDownConnectedItem;       // it stands on the one before it

    explicit SpawnData(const Json& record)
        : prefabID(Text(record, "prefabID")), sceneParentObjectID(Text(record, "sceneParentObjectID")),
          localPosition(Number(record, "x"), Number(record, "y")),
          hasDownConnectedItem(record.is_object() && record.value("hasDownConnectedItem", Json()) == true)
    {
    }

private:
    static std::string Text(const Json& record, const char* key)
    {
        // value() throws on anything but an object, hence the check before it.
        Json value = record.is_object() ? record.value(key, Json()) : Json();
        return value.is_string() ? value.get<std::string>() : "";
    }
    static float Number(const Json& record, const char* axis)
    {
        Json place = record.is_object() ? record.value("localPosition", Json()) : Json();
        Json value = place.is_object() ? place.value(axis, Json()) : Json();
        // Limited while still a double: 5000 becomes 1000, and text or nothing becomes 0.
        return value.is_number() ? float(std::clamp(value.get<double>(), -1000., 1000.)) : 0;
    }
};

// A new one, where there is such a thing in the park.
Ref<Entity> Made(const std::string& prefabID)
{
    std::string name = "park/" + prefabID;
    // The name becomes part of a file path, so slashes and dots are refused. A name without a
    // template file gives an empty Ref, which RestoreState skips.
    if (prefabID.find_first_of("/\\.") != std::string::npos || DataFile(name, "templates", ".json").empty())
        return {};
    const Object& original = OriginalNamed(name);
    return original.Get<Entity>() ? CopyShown(original).Get<Entity>() : Ref<Entity>();
}
} // namespace

void SavedPark::FirstFrame()
{
    // Paths are taken once, before anything is restored or carried about. A holder that can itself
    // be moved, such as a pot, keeps this id wherever it goes.
    for (Ref<CookingDropObject> holder : FindAll<CookingDropObject>(true))
        places.push_back({PathOf(holder.As<Component>()->object), holder});
    After(afterAllStand,
          [this]
          {
              if (auto state = Device::ReadFile(File()))
                  RestoreState(*state);
              else
                  BoundCamera::instance->StartingCameraMovement();
              // Only after the restore: an earlier save would write the untouched scene over the
              // kept park.
              Every(saveEvery, [this] { Save(); });
          });
}

void SavedPark::Save()
{
    // Nothing is written while the text stays the same.
    if (std::string state = CaptureState(); state != saved)
        Device::WriteFile(File(), saved = std::move(state));
}

// ---- Capture ----

const SavedPark::Place* SavedPark::PlaceOf(const Entity& item) const
{
    Ref<Object> parent = item.object.Parent();
    Ref<CookingDropObject> holder = parent ? parent->GetInParents<CookingDropObject>() : Ref<CookingDropObject>();
    // Compared by holder, not by path. An item without a holder must not match a place whose
    // holder is gone, so the empty case is ruled out first.
    auto place = std::ranges::find_if(places, [&](const Place& one) { return holder && one.holder == holder; });
    return place == places.end() ? nullptr : &*place;
}

std::string SavedPark::CaptureState() const
{
    Json state;
    for (const Ref<ISaveable>& one : FindAll<ISaveable>(true))
        state["components"][PathOf(one.As<Component>()->object)] = one->CaptureState();
    Json& collection = state["collection"] = Json::array();
    for (const Ref<Entity>& bottom : FindAll<Entity>(true))
    {
        const Place* place = PlaceOf(*bottom);
        // Only the lowest of a pile goes on from here.
        if (bottom->downConnectedItem || (bottom->dropRef && !place)) // told with its pile; still on its plant
            continue;
        // Upwards, so that each item comes directly after the one that carries it. The whole pile
        // is written with the place of its lowest item.
        for (Ref<Entity> item = bottom; item; item = item->upConnectedItem)
        {
            Vec3 at = item->object.Position();
            // Relative to the holder, so the item is found in its seat even if the holder stands
            // elsewhere next time.
            if (place)
                at = place->holder.As<Component>()->object.ToLocal(at);
            // Rounded to hundredths: 1.2345 becomes 1.23. Very small movements thus mostly leave
            // the text as it was, and Save has nothing to do.
            collection.push_back(
                {{"prefabID", item->object.Name()},
                 {"sceneParentObjectID", place ? place->id : ""},
                 {"localPosition", {{"x", std::round(at.x * 100) / 100}, {"y", std::round(at.y * 100) / 100}}},
                 {"hasDownConnectedItem", bool(item->downConnectedItem)}});
        }
    }
    return state.dump();
}

// ---- Restore ----

void SavedPark::RestoreState(const std::string& state)
{
    Json kept = ParseKept(state);
    // Without a usable collection the scene stays as it was built.
    if (!kept.is_object() || !kept.contains("collection"))
        return;
    // Set after the check above, since that early return would leave it on. The delayed call at
    // the end clears it.
    FoodCookingManager::instance->isQuiet = true;
    // A component with nothing kept gets a null value and has to cope with it, as ColorBucket
    // does.
    for (const Ref<ISaveable>& one : FindAll<ISaveable>(true))
        if (Json components = kept.value("components", Json()); components.is_object())
            one->RestoreState(components.value(PathOf(one.As<Component>()->object), Json()));
    std::vector<Ref<Entity>> waiting = FindAll<Entity>(true); // what the scene brings is used first
    Ref<Entity> before;
    for (const Json& json : kept["collection"])
    {
        SpawnData record(json);
        auto known = std::ranges::find_if(waiting, [&](const Ref<Entity>& one)
                                          { return one && one->object.Name() == record.prefabID; });
        // Each one in the scene is used once and then struck off: with one egg there and two in
        // the file, the second is made anew.
        Ref<Entity> item = known == waiting.end() ? Made(record.prefabID) : std::exchange(*known, nullptr);
        if (!item)
            continue;
        // The qualified name calls Entity's own version, even where a derived class has another.
        item->Entity::MouseDown();
        item->object.CompleteTweens();
        auto place = std::ranges::find(places, record.sceneParentObjectID, &Place::id);
        // An unknown place counts as none, and so does a holder that is the item itself: nothing
        // can be put into itself.
        bool isHeld = place != places.end() && place->holder && !(place->holder.As<Entity>() == item);
        // The way back from CaptureState: local to the holder becomes a position in the world.
        Vec2 at = isHeld ? Vec2(place->holder.As<Component>()->object.ToWorld(Vec3(record.localPosition, 0)))
                         : record.localPosition;
        // Even a damaged position ends up within reach: a y of 7 becomes 5.
        item->StandAt({BoundCamera::instance->KeepInside(at.x, 0), std::clamp(at.y, lowest, highest)});
        // The pile comes before the place: only the lowest item is given back to the holder, the
        // others are joined to the one before. Nothing is joined to an item that already carries
        // something.
        if (record.hasDownConnectedItem && before && !before->upConnectedItem)
            before->ConnectObject(*item);
        else if (isHeld)
            place->holder->TakeBack(*item);
        before = item;
    }
    After(1, [] { FoodCookingManager::instance->isQuiet = false; });
}
} // namespace Yumvale::Park
