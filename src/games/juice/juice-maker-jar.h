// A jar on the table, with all that the child puts into it and on it. What has been poured rolls about in it.
#pragma once

#include "games/juice/clip.h"
#include "stage/drawing.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::JuiceMaker
{
class JuiceMakerDragJar;

class JuiceMakerJar : public Component
{
public:
    Ref<Object> liquid, solid, sticker; // drops, ice cubes and stickers, each below one of these
    Ref<Object> mouth, strawTip;        // where ice falls into it, and where it is drunk from
    Ref<JuiceMakerDragJar> glassCollider;

    void ChangeCap(Sprite full, Sprite lower);
    void ChangeStraw(Sprite newStraw, Vec2 tip);
    void JarCapDisable(); // and without the straw that went through it
    bool IsCapped() const { return capUp->object.IsShown(); }
    bool HasStraw() const { return straw->object.IsShown(); }
    bool Bears(const Object& stuck) const; // one of its stickers: where its cap was, that would hang in the air

    void RunOver();   // what is above the rim, as long as that is called
    void KeepStill(); // from now on nothing rolls out of it, and the stickers stay
    Routine Drain();  // from the top, as a straw does it

private:
    Ref<Picture> capUp, capDown, straw;
    Ref<Object> lid; // keeps in what rolls, as long as there is a cap
    Vec3 capPlace{0}, strawPlace{0};

    struct Afloat
    {
        Ref<Object> thing;
        Vec3 place;
    };
    std::vector<Afloat> contents; // as they lie when the jar is still
    float wasAt = 0, speed = 0;   // of the jar, sideways
    float lean = 0, swing = 0;    // of the juice

    void Created() override;
    void Frame() override;
    void CatchStickers(); // that were on the cap before
    void Slosh();
    void ClearRim();

    SCENE(JuiceMakerJar, FIELDS(liquid, solid, sticker, mouth, strawTip, glassCollider, capUp, capDown, straw, lid))
};

// Lets the finished jar be carried to the customer.
class JuiceMakerDragJar : public Common::Carried
{
private:
    void Created() override { root = object.Parent(); }
    void Missed() override { GoHome(1); }
    bool Used() override;

    SCENE(JuiceMakerDragJar, FROM(Carried))
};
} // namespace Yumvale::JuiceMaker
