// What comes to the toast: the butter with its knife, a jam with a spoon, the honey in a thread. Each moves, sounds and
// lies there in its own way.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class MenuFood;

class HoneyButterJam : public Component
{
public:
    bool Holds(const Ref<MenuFood>& item) const;
    void Bring(const MenuFood& item, Ref<Picture> onBread); // its clip "Spread" tells how
    void CreateSplash(float seconds);                       // called by that: the bread is covered within this time

private:
    std::vector<Ref<MenuFood>> items;             // of the menu bar, that it brings
    Ref<Picture> changeSprite;                    // looks like the chosen one
    std::vector<Ref<Renderer>> colorChangeSprite; // have its colour
    Vec2 splashScale{1, 1};                       // of what it leaves
    Ref<Picture> splash;

    SCENE(HoneyButterJam, FIELDS(items, changeSprite, colorChangeSprite, splashScale), CALLS(CreateSplash))
};
} // namespace Yumvale::DodozedAzer
