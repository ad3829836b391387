// What comes to the toast: the butter with its knife, a jam with a spoon, the honey in a thread. Each moves, sounds and
// lies there in its own way.
#pragma once

#include "games/cafe/audio-clip-so.h"
#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class MenuFood;

class HoneyButterJam : public Component
{
public:
    bool Holds(const Ref<MenuFood>& item) const;
    void Bring(const MenuFood& item, Picture& onBread); // its clip "Spread" tells how

private:
    std::vector<Ref<MenuFood>> items;             // of the menu bar, that it brings
    Ref<Picture> changeSprite;                    // looks like the chosen one
    std::vector<Ref<Renderer>> colorChangeSprite; // have its colour
    Clip sound = Clip::jamAudio;
    float soundDelay = 0.5f, begins = 0.9f, lasts = 1.2f; // seconds
    Vec2 splashScale{1, 1};                               // of what it leaves

    SCENE(HoneyButterJam, FIELDS(items, changeSprite, colorChangeSprite, sound, soundDelay, begins, lasts, splashScale))
};
} // namespace Yumvale::DodozedAzer
