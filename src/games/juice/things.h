// What the menu bar offers to be put into the jar or on it: a tap does that by itself, and a finger can also carry it.
#pragma once

#include "games/juice/clip.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::JuiceMaker
{
class JuiceMakerJar;

class JarThing : public Common::Held
{
public:
    virtual void PutOn(JuiceMakerJar& jar) = 0;

    SCENE(JarThing, FROM(Held))
};

// Falls into the jar and rolls there with the drops.
class IceCube : public JarThing
{
public:
    void PutOn(JuiceMakerJar& jar) override;

private:
    bool isPlayFallingSound = false;

    bool Used() override;
    void Touched(const Contact& contact) override;
    void Fall(JuiceMakerJar& jar);

    SCENE(IceCube, FROM(JarThing))
};

// Sticks to the glass or to the cap, wherever it is let go, and can be carried on.
class DragSticker : public JarThing
{
public:
    void PutOn(JuiceMakerJar& jar) override;

private:
    bool Used() override;
    void Unwanted() override;
    void Stick(JuiceMakerJar& jar);

    SCENE(DragSticker, FROM(JarThing))
};

class StickerPlace : public Component // on what takes stickers
{
    SCENE(StickerPlace)
};
} // namespace Yumvale::JuiceMaker
