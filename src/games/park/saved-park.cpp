#include "games/park/saved-park.h"

#include "games/park/bound-camera.h"
#include "games/park/character.h"
#include "games/park/food-cooking-manager.h"
#include "stage/device.h"
#include "stage/json.h"

namespace Yumvale::Park
{
SCENE_TYPE(SavedPark)

namespace
{
constexpr float afterAllStand = 0.1f, saveEvery = 2;
constexpr float lowest = -5, highest = 5;
constexpr Vec2 besideHolder{0.5f, -0.5f}; // where that hand takes it again

Vec2 PlaceOf(const Entity& item)
{
    Vec2 place(item.object.Position());
    if (!item.isItemHold || !item.dropRef)
        return place;
    Vec2 holder(item.dropRef->Position());
    return holder + Vec2(place.x > holder.x ? besideHolder.x : -besideHolder.x, besideHolder.y);
}

std::filesystem::path File() { return Device::WritableFolder() / "food-park.json"; }
} // namespace

void SavedPark::FirstFrame()
{
    std::map<std::string, int> count;
    for (Ref<Entity> item : FindAll<Entity>())
    {
        const std::string& name = item->object.Name();
        int number = ++count[name];
        things.push_back({number == 1 ? name : name + " " + std::to_string(number), item});
    }
    After(afterAllStand,
          [this]
          {
              if (auto state = Device::ReadFile(File()))
                  RestoreState(*state);
              Every(saveEvery, [this] { Save(); });
          });
}

void SavedPark::Save()
{
    if (std::string state = CaptureState(); state != saved)
        Device::WriteFile(File(), saved = std::move(state));
}

std::string SavedPark::CaptureState() const
{
    Json state = Json::object();
    for (const Thing& thing : things)
        if (thing.item)
        {
            Vec2 place = PlaceOf(*thing.item);
            state[thing.name] = {std::round(place.x * 100) / 100, std::round(place.y * 100) / 100};
        }
    return state.dump();
}

// Let go there once more, each thing finds its way back into the same hand, seat or pile.
void SavedPark::RestoreState(const std::string& state)
{
    Json kept = ParseKept(state);
    if (!kept.is_object())
        return;
    struct Move
    {
        Ref<Entity> item;
        Vec2 place;
    };
    std::vector<Move> moves;
    for (const Thing& thing : things)
    {
        auto place = kept.find(thing.name);
        if (!thing.item || place == kept.end() || !place->is_array() || place->size() != 2 ||
            !place->at(0).is_number() || !place->at(1).is_number())
            continue;
        moves.push_back({thing.item,
                         {BoundCamera::instance->KeepInside(place->at(0).get<float>(), 0),
                          std::clamp(place->at(1).get<float>(), lowest, highest)}});
    }
    // First those who hold others, then what lies below.
    std::ranges::stable_sort(moves, {},
                             [](const Move& move) { return std::pair(!move.item->Get<Character>(), move.place.y); });
    FoodCookingManager::instance->isQuiet = true;
    for (const Move& move : moves)
        if (move.item && glm::distance(Vec2(move.item->object.Position()), move.place) > 0.1f)
            move.item->LetGoAt(move.place);
    After(1, [] { FoodCookingManager::instance->isQuiet = false; });
}
} // namespace Yumvale::Park
