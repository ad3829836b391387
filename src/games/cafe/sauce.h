// Pours over the dish and goes back into the bar: a sauce bottle, and whatever else leaves something on the food.
//
//     { "name": "Cream", "sprite": "cafe/piping-bag", "Animation": { "Idle": {}, "Pour": "cafe/press-bag" },
//       "Sauce": { "splashPrefab": "cafe/CreamSplash", "sauceAudio": "pipingBagAudio" } }
#pragma once

#include "games/cafe/audio-clip-so.h"
#include "games/cafe/drag-food.h"

namespace Yumvale::DodozedAzer
{
class Sauce : public DragFood
{
public:
    // Called by the clip that pours.
    void CreateSplash(float seconds); // all is there within this time
    void PlaySound(Clip clip) { Play(clip); }

private:
    Vec2 above{0, 2};              // where it pours, from the middle of the food
    Vec2 spread{0.2f, 0.25f};      // how far from the middle it may pour
    Template<Object> splashPrefab; // what it leaves, in the colour of the sauce
    float splashScale = 1;
    Clip sauceAudio = Clip::jamAudio;
    bool fliesOff = false; // its clip takes it out of the view: then it stands in the bar again

    Ref<Object> food; // below it
    Vec3 spot{0};

    Routine Use(Ref<Object> target) override;

    SCENE(Sauce, FROM(DragFood), FIELDS(above, spread, splashPrefab, splashScale, sauceAudio, fliesOff),
          CALLS(CreateSplash, PlaySound))
};
} // namespace Yumvale::DodozedAzer
