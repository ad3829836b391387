// What a sprite is made of. Part of the stage; games use assets.h.
#pragma once

#include "stage/drawing/card.h"
#include "stage/texture.h"

constexpr float texelsPerUnit = 100;

struct Sprite::Data
{
    std::string name, file; // no file where it was made while playing
    std::string fineFile;   // the same picture with more texels, to be drawn
    Area texels;
    Vec2 pivot{0, 0};                 // in texels from the lower left corner
    std::shared_ptr<Texture> texture; // of one from a file only when its texels were asked for
    CardPlace onCard;
    bool isFinished = false; // nobody will write into the texture
    Sprite over{};           // seen in its place while it hangs upside down: "knife-over", if there is one
};
