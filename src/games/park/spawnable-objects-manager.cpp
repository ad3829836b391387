/*
 * Writes down where each thing in the park is, what holds it and what it stands on, and puts all
 * that back at the next start. The first frame gathers the holders and the scene's own things, and
 * a moment later a timer restores the kept text, if there is one. Only after that does saving
 * work: when the hands come to rest, after ten seconds at the latest, and when the app goes to the
 * back or the component is disabled. Capture tells piles from the bottom up, and restore relies on
 * that order to stack them again.
 */
#include "games/park/spawnable-objects-manager.h"

#include "games/park/bound-camera.h"
#include "games/park/character.h"
#include "games/park/drop-holder.h"
#include "games/park/food-cooking-manager.h"
#include "games/park/saveable.h"
#include "games/park/stack.h"
#include "stage/device.h"
#include "stage/json.h"
#include "stage/objects/scene-file.h"
#include "stage/pointer.h"
#include "stage/scene.h"
#include "stage/texture.h"

namespace Yumvale::Park
{
SCENE_TYPE(SpawnableObjectsManager)

namespace
{
constexpr float afterAllStand = 0.1f;
constexpr float handsRest = 2, saveAtLeastEvery = 10; // seconds
constexpr float lowest = -5, highest = 5;

std::filesystem::path File() { return Device::WritableFolder() / "food-park.json"; }

std::string PathOf(const Object& object)
{
    Ref<Object> parent = object.Parent();
    return parent ? PathOf(*parent) + "/" + object.Name() : object.Name();
}

Json Value(const Json& record, const char* key) { return record.is_object() ? record.value(key, Json()) : Json(); }

// One thing in the kept text. Whatever was damaged reads as nothing.
struct SpawnData
{
    std::string prefabID;            // the name of its template
    std::string sceneParentObjectID; // the place that has it
    Vec2 localPosition{0, 0};        // in there, or else in the park
    bool hasDownConnectedItem;       // it stands on the one before it
    bool isComingDown;               // it was still at a finger, or in the air
    bool wasBeingHeld;               // a pet held or wore it, which isn't one of the scene's places
    Json look;                       // where it has changed

    explicit SpawnData(const Json& record)
        : prefabID(Text(record, "prefabID")), sceneParentObjectID(Text(record, "sceneParentObjectID")),
          localPosition(Number(record, "x"), Number(record, "y")),
          hasDownConnectedItem(Value(record, "hasDownConnectedItem") == true),
          isComingDown(Value(record, "isComingDown") == true), wasBeingHeld(Value(record, "wasBeingHeld") == true),
          look(Value(record, "look"))
    {
    }

private:
    static std::string Text(const Json& record, const char* key)
    {
        Json value = Value(record, key);
        return value.is_string() ? value.get<std::string>() : "";
    }
    static float Number(const Json& record, const char* axis)
    {
        Json value = Value(Value(record, "localPosition"), axis);
        return value.is_number() ? float(std::clamp(value.get<double>(), -1000., 1000.)) : 0;
    }
};

std::vector<Ref<Picture>> PicturesOf(const Entity& item) // and not of what lies in there
{
    std::vector<Ref<Picture>> pictures = item.object.GetAllInChildren<Picture>(true);
    // A picture stays only if the nearest entity above it is this item, which leaves out those of
    // things that were put into it.
    std::erase_if(pictures, [&](const Ref<Picture>& one) { return &*one->object.GetInParents<Entity>() != &item; });
    return pictures;
}

// What has been cooked, filled or dipped into paint: its colours, and how high a drink stands.
Json LookOf(const Entity& item)
{
    Json look;
    if (item.Get<Character>())
        return look;
    for (const Ref<Picture>& picture : PicturesOf(item))
    {
        Texel color = ToTexel(picture->color);
        look["colors"].push_back({color.r, color.g, color.b, color.a});
    }
    if (Ref<Object> drink = item.object.Child("Liquid"))
        look["drink"] = drink->Scale().y;
    return look;
}

void SetLook(Entity& item, const Json& look)
{
    if (item.Get<Character>())
        return;
    Json colors = Value(look, "colors"), height = Value(look, "drink");
    std::vector<Ref<Picture>> pictures = PicturesOf(item);
    // Colours go to pictures by their position in the list, so LookOf and SetLook must both take
    // them from PicturesOf; where the counts differ, the shorter list ends it.
    for (size_t i = 0; colors.is_array() && i < std::min(colors.size(), pictures.size()); ++i)
    {
        const Json& color = colors[i];
        // Must run only after the check below has found four unsigned numbers; 51 then gives 0.2.
        auto part = [&](size_t channel) { return float(std::clamp(color[channel].get<int>(), 0, 255)) / 255; };
        if (color.is_array() && color.size() == 4 && std::ranges::all_of(color, &Json::is_number_unsigned))
            pictures[i]->color = {part(0), part(1), part(2), part(3)};
    }
    Ref<Object> drink = item.object.Child("Liquid");
    // A drink told at over half its height comes back full, so 0.6 becomes 1; at 0.5 or less the
    // item keeps what it has.
    if (drink && height.is_number() && height.get<double>() > 0.5)
    {
        drink->SetScale({drink->Scale().x, 1, 1});
        FinishFilling(item);
    }
}

// As the data describe it, where there is such a thing in the park.
Ref<Entity> OriginalOf(const std::string& prefabID)
{
    std::string name = "park/" + prefabID;
    if (prefabID.find_first_of("/\\.") != std::string::npos || DataFile(name, "templates", ".json").empty())
        return {};
    return OriginalNamed(name).Get<Entity>();
}

// A new one. Each friend is there once, and comes with the scene.
Ref<Entity> Made(const std::string& prefabID)
{
    Ref<Entity> original = OriginalOf(prefabID);
    Ref<Character> somebody = original.As<Character>();
    return original && (!somebody || somebody->IsAnimal()) ? CopyShown(original->object).Get<Entity>() : Ref<Entity>();
}

// On what was below it, into what had it, or where it stood, lay or was still falling.
void PutBack(Entity& item, const SpawnData& record, Ref<Entity> below, Ref<Keeper> holder)
{
    SetLook(item, record.look);
    if (item.isClick) // a finger was quicker
        return;
    // The item is first taken up and its running tweens are brought to their end, so that none of
    // them moves it away from the place it gets below.
    item.Entity::MouseDown();
    item.object.CompleteTweens();
    if (holder.As<Entity>() == &item)
        holder = nullptr;
    Vec2 at = record.localPosition;
    if (holder)
        at = Vec2(holder.As<Component>()->object.ToWorld(Vec3(at, 0)));
    item.StandAt({BoundCamera::instance->KeepInside(at.x, 0), std::clamp(at.y, lowest, highest)});
    // The first case that fits wins, and a pile goes before a holder. An item whose lower
    // neighbour can't carry it is thrown out, even where a holder is known; with no neighbour
    // found it goes to the holder instead. What fits no case stays where StandAt put it.
    if (below && Stack::CanCarry(*below, item))
        below->ConnectObject(item);
    else if (record.wasBeingHeld)
    {
        item.ThrowOut({0, 0});
        DropPoint(item, false);
    }
    else if (holder && !below)
        holder->TakeBack(item);
    else if (record.isComingDown || record.hasDownConnectedItem)
        item.ThrowOut({0, 0});
}
} // namespace

void SpawnableObjectsManager::Enabled() { Device::WentToBack.Add(this, &SpawnableObjectsManager::Save); }

void SpawnableObjectsManager::FirstFrame()
{
    // Both lists are taken before anything is put back, since the ids are paths and a path changes
    // when a parent does.
    brought = FindAll<Entity>(true);
    for (Ref<Keeper> holder : FindAll<Keeper>(true))
        places.push_back({PathOf(holder.As<Component>()->object), holder});
    After(afterAllStand,
          [this]
          {
              if (auto state = Device::ReadFile(File()))
                  RestoreState(*state);
              else
                  BoundCamera::instance->StartingCameraMovement();
              // Until now Save writes nothing; a half restored park would otherwise replace the
              // kept one.
              isReady = true;
          });
}

void SpawnableObjectsManager::Frame()
{
    unsaved += FrameTime();
    float rested = Pointer::RestedFor();
    // While the hands rest, both times grow alike, so unsaved is the larger only if the last save
    // came before the rest began. With 5 and 2 it saves; a second later they are 1 and 3, and it
    // waits for the next touch or the ten seconds.
    if ((rested >= handsRest && unsaved > rested) || unsaved >= saveAtLeastEvery)
        Save();
}

void SpawnableObjectsManager::Save()
{
    unsaved = 0;
    if (!isReady)
        return;
    // Is remembered only once it has been written, so a failed write is tried again at the next
    // save.
    if (std::string state = CaptureState(); state != saved && Device::WriteFile(File(), state))
        saved = std::move(state);
}

// ---- Capture ----

const SpawnableObjectsManager::Place* SpawnableObjectsManager::PlaceOf(const Entity& item) const
{
    Ref<Keeper> holder = item.dropRef ? item.dropRef->GetInParents<Keeper>() : Ref<Keeper>();
    auto place = std::ranges::find_if(places, [&](const Place& one) { return holder && one.holder == holder; });
    return place == places.end() ? nullptr : &*place;
}

std::string SpawnableObjectsManager::CaptureState() const
{
    Json state;
    for (const Ref<ISaveable>& one : FindAll<ISaveable>(true))
        state["components"][PathOf(one.As<Component>()->object)] = one->CaptureState();
    Json& collection = state["collection"] = Json::array();
    for (const Ref<Entity>& bottom : FindAll<Entity>(true))
    {
        if (bottom->downConnectedItem) // told with its pile
            continue;
        const Place* place = PlaceOf(*bottom);
        // Held, but by none of the known places: the entity above the drop point is then the one
        // that has it.
        Ref<Entity> pet = bottom->isItemHold && !place ? bottom->dropRef->GetInParents<Entity>() : nullptr;
        if (pet) // which may sit in one
            place = PlaceOf(*pet);
        for (Ref<Entity> item = bottom; item; item = item->upConnectedItem)
        {
            Vec3 at = item->object.Position();
            if (place)
                at = place->holder.As<Component>()->object.ToLocal(at);
            Json look = LookOf(*item);
            Ref<Entity> original = OriginalOf(item->object.Name());
            // Positions are rounded to hundredths, 1.2345 to 1.23, so a tiny shift seldom changes
            // the text and causes a write. An item in a drop point without a known place counts as
            // coming down.
            collection.push_back(
                {{"prefabID", item->object.Name()},
                 {"sceneParentObjectID", place ? place->id : ""},
                 {"localPosition", {{"x", std::round(at.x * 100) / 100}, {"y", std::round(at.y * 100) / 100}}},
                 {"hasDownConnectedItem", bool(item->downConnectedItem)},
                 {"isComingDown", item->IsComingDown() || (item->dropRef && !place)},
                 {"wasBeingHeld", pet && item == bottom}});
            if (original && look != LookOf(*original))
                collection.back()["look"] = std::move(look);
        }
    }
    return state.dump();
}

// ---- Restore ----

void SpawnableObjectsManager::RestoreState(const std::string& state)
{
    Json kept = ParseKept(state);
    if (!kept.is_object() || !kept.contains("collection"))
        return;
    FoodCookingManager::instance->isQuiet = true;
    After(1, [] { FoodCookingManager::instance->isQuiet = false; });
    for (const Ref<ISaveable>& one : FindAll<ISaveable>(true))
        one->RestoreState(Value(Value(kept, "components"), PathOf(one.As<Component>()->object).c_str()));
    // A used one is replaced by null, so each serves one record: with two apples in the scene and
    // three in the text, the third is made. Those that no record names stay as the scene has them.
    std::vector<Ref<Entity>> waiting = brought; // is used first
    Ref<Entity> before;
    for (const Json& json : kept["collection"])
    {
        SpawnData record(json);
        auto known = std::ranges::find_if(waiting, [&](const Ref<Entity>& one)
                                          { return one && one->object.Name() == record.prefabID; });
        Ref<Entity> item = known == waiting.end() ? Made(record.prefabID) : std::exchange(*known, nullptr);
        auto place = std::ranges::find(places, record.sceneParentObjectID, &Place::id);
        if (item)
            PutBack(*item, record, record.hasDownConnectedItem ? before : nullptr,
                    place == places.end() ? nullptr : place->holder);
        // Is set even when nothing could be made, or the next one would be put on an item further
        // down.
        before = item;
    }
}
} // namespace Yumvale::Park
