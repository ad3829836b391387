// A customer comes to the table: everybody once before anybody comes again.
#pragma once

#include "stage/drawing.h"
#include "toolkit/events/variables.h"

namespace Yumvale::Ramen
{
class SectionFTween : public Component
{
private:
    Ref<Object> tobble; // the customer, whoever it is
    Ref<Camera> cam;
    Responses onArrived;

    void FirstFrame() override;

    SCENE(SectionFTween, FIELDS(tobble, cam, onArrived))
};

class CharacterInitializer : public Component
{
private:
    std::vector<Template<>> characterPrefabs;
    Ref<IntSet> availableCharacterIndicesSet; // those who haven't been here; kept over the rounds
    Ref<Object> characterContainer;

    void FirstFrame() override;

    SCENE(CharacterInitializer, FIELDS(characterPrefabs, availableCharacterIndicesSet, characterContainer))
};
} // namespace Yumvale::Ramen
