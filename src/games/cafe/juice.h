// The glass in which juice and milkshakes are served: of a chosen shape, with something on top and on its side.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class MenuFood;

class Juice : public Component
{
public:
    Ref<Object> scoop;

    void ActiveJuiceGlass(const MenuFood& glass, Color drink);
    void StandAt(Vec3 mouth); // with its straw
    void DestroyScoop();      // eaten, with all that is on it
    void Gulp();              // called by the clip that empties it

private:
    Ref<Picture> body, colorSprite;
    Ref<Mask> spriteMask;
    Ref<Object> straw; // its end

    SCENE(Juice, FIELDS(scoop, body, colorSprite, spriteMask, straw), CALLS(Gulp))
};
} // namespace Yumvale::DodozedAzer
