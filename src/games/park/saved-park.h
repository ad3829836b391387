// The park is as the child left it: people sit, hats are worn, toys lie and made things stand where they were, and
// flowers bloom. Fruit on the trees comes anew with each visit, and so does whatever of the scene's own has been eaten.
#pragma once

#include "games/park/drop.h"
#include "games/park/entity.h"

namespace Yumvale::Park
{
class SavedPark : public Component
{
public:
    std::string CaptureState() const;
    void RestoreState(const std::string& state); // what it doesn't know is left out

private:
    struct Place
    {
        std::string id; // its path when the scene began
        Ref<CookingDropObject> holder;
    };
    std::vector<Place> places; // seats, machines and people that can have a thing
    std::string saved;

    void FirstFrame() override;
    void Save();
    const Place* PlaceOf(const Entity& item) const;

    SCENE(SavedPark)
};
} // namespace Yumvale::Park
