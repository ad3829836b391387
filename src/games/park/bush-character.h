// Somebody hides in the bush. When all leaves are tapped away, it shows itself, and the leaves grow again.
#pragma once

#include "stage/component.h"

class Animation;

namespace Yumvale::Park
{
class CaracterLeaf;

class BushCharacter : public Component
{
public:
    bool BushTapController() const { return isGrowing; } // its leaves can't be tapped now
    void AllBushDestroy();                               // a leaf is gone

private:
    std::vector<Ref<Object>> leafSpawnPosa;
    std::vector<Template<CaracterLeaf>> leafGameobjects; // one for each of them
    std::vector<Ref<Object>> spriteMusk;                 // hide whoever sits there
    Ref<Animation> characterAnim;
    Sound disappearSound;
    float grassGrownTime = 0.4f; // from leaf to leaf

    size_t numberOfBushTaped = 0;
    bool isGrowing = true;

    void Enabled() override;
    void ShowCover(bool show);
    Routine GrowLeaves(float pause);
    Routine Reveal();

    SCENE(BushCharacter,
          FIELDS(leafSpawnPosa, leafGameobjects, spriteMusk, characterAnim, disappearSound, grassGrownTime))
};

class CaracterLeaf : public Component
{
    Template<> particalEffect;
    Sound tapSound;

    void Pressed() override;

    SCENE(CaracterLeaf, FIELDS(particalEffect, tapSound))
};
} // namespace Yumvale::Park
