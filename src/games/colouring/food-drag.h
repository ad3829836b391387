#pragma once

#include "games/colouring/callbacks.h"
#include "stage/drawing.h"

namespace ColouringGame
{
// On the playing character: it eats what is dragged to it.
class CharacterTag : public Component
{
public:
    void Eat();

private:
    Ref<Particles> crumbs;
    Sound eating;

    SCENE(CharacterTag, FIELDS(crumbs, eating))
};

Vec2 MouthOf(const Object& figure); // or of one below it

// A treat for the character. Dropped elsewhere it hops once more and falls.
class FoodDrag : public Component
{
public:
    Event<> OnDragCancel; // it was only tapped

    void Feed(Ref<CharacterTag> player);

private:
    Vec2 offset{0, 0}; // from the finger
    Vec2 lastPosition{0, 0};
    Ref<CharacterTag> playerFound;
    Sound tap, wrong;

    void OnItemInteracted(Ref<QuickDrawItem>) { EnableInteraction(false); }
    void OnQuickDrawRequested(Ref<CharacterSO>) { EnableInteraction(true); }
    void EnableInteraction(bool on);
    void Drop();

    void Created() override;
    void Pressed() override;
    void Dragged() override;
    void Released() override;
    void Touched(const Contact& contact) override;
    void Parted(const Contact& contact) override;

    SCENE(FoodDrag, FIELDS(tap, wrong))
};
} // namespace ColouringGame
