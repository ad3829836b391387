// Keeps the park as the child left it: people sit, hats are worn, toys lie and made things stand where they were,
// flowers bloom, and what was cooked or filled stays so. Whatever of the scene's own has been eaten comes anew with
// each visit.
#pragma once

#include "games/park/drop.h"
#include "games/park/entity.h"

namespace Yumvale::Park
{
class SpawnableObjectsManager : public Component
{
public:
    std::string CaptureState() const;
    void RestoreState(const std::string& state); // what it doesn't know is left out

private:
    struct Place
    {
        std::string id; // its path when the scene began
        Ref<Keeper> holder;
    };
    std::vector<Place> places;        // seats, machines, plants and people that can have a thing
    std::vector<Ref<Entity>> brought; // by the scene itself
    bool isReady = false;             // it stands as it was left
    std::string saved;
    float unsaved = 0; // seconds

    void Enabled() override;
    void FirstFrame() override;
    void Frame() override;
    void Disabled() override { Save(); }
    void Save();
    const Place* PlaceOf(const Entity& item) const;

    SCENE(SpawnableObjectsManager)
};
} // namespace Yumvale::Park
