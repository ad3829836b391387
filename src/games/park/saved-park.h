// The park is as the child left it: people sit, toys lie and pans stand where they were. What grows or is made in the
// park comes anew with each visit.
#pragma once

#include "games/park/entity.h"

namespace Yumvale::Park
{
class SavedPark : public Component
{
public:
    std::string CaptureState() const;
    void RestoreState(const std::string& state); // what it doesn't know, or no longer has, stays where it is

private:
    struct Thing
    {
        std::string name;
        Ref<Entity> item;
    };
    std::vector<Thing> things; // that the scene brings
    std::string saved;

    void FirstFrame() override;
    void Save();

    SCENE(SavedPark)
};
} // namespace Yumvale::Park
