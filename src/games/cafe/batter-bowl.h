// The bowl that was chosen in the menu bar leans over and pours its batter.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class MenuFood;

class BatterBowl : public Component
{
public:
    Routine Pour(const MenuFood& chosen); // takes its look

private:
    Ref<Picture> bowl;
    std::vector<Ref<Picture>> batter; // wherever it is seen, from the stream to the baked cake

    SCENE(BatterBowl, FIELDS(bowl, batter))
};
} // namespace Yumvale::DodozedAzer
