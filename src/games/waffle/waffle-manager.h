// Leads through a round: a customer wishes for a waffle, which is mixed, baked, spread with jam and decorated.
#pragma once

#include "games/waffle/clip.h"
#include "stage/drawing.h"
#include "toolkit/rounds/steps.h"

namespace Common
{
class FireWave;
class Guest;
} // namespace Common

namespace Yumvale::Waffle
{
class WaffleBowl;
class WaffleJelly;
class WaffleMaker;
class WaffleSmashMachine;
class WaffleUIManager;

struct WaffleWish
{
    Sprite picture;
    Sprite bottle, shape, fruit, sticker; // of which it is made, as the lists show them

    RECORD(WaffleWish, FIELDS(picture, bottle, shape, fruit, sticker))
};

class WaffleManager : public Common::Steps, public Common::GameSounds<Clip>
{
private:
    Ref<WaffleUIManager> ui;
    std::vector<Ref<Object>> stations; // that the camera looks at: the customer, the waffle maker, the smasher

    std::vector<Template<Common::Guest>> characters; // one of them comes:
    int charIndex = -1;                              // this one; below 0 any
    Ref<Object> characterCreatePos;                  // beside the view; there it goes again
    std::vector<WaffleWish> wishes;
    WaffleWish wish;
    Ref<Picture> wishInSight; // small, until it is granted
    Ref<Common::Guest> character;

    Ref<WaffleBowl> bowl;
    Ref<WaffleMaker> waffleMaker;
    Ref<Common::FireWave> fire;
    Ref<Object> plate, blender;
    Ref<WaffleSmashMachine> smashMachine;
    Ref<Object> tableTop; // seen from above
    Ref<WaffleJelly> jelly;
    Ref<Object> bowlBeside, makerPlace, makerAside, plateAside, plateServed; // where they stand in turn
    Ref<Object> onPlate, onTable;                                            // where the waffle lies

    void FirstFrame() override;
    Routine Play();

    Routine CharacterCreation();
    Routine MixBatter();
    Routine WaffleMakerEntry();
    Routine ButterActivity();
    Routine BowlActivity();
    Routine FireActivityStart();
    Routine FireActivityEnd();
    Routine PlateActivity();
    Routine BlenderActivityStart();
    Routine BlenderActivityEnd();
    Routine JamActivityStart();
    Routine JamActivityEnd();
    Routine FinalScene();

    enum class Station
    {
        Customer,
        Maker,
        Smasher
    };
    Tween CameraMove(Station to, float seconds);
    Tween Slide(Ref<Object> thing, Ref<Object> to);
    Routine AwaitNext();

    SCENE(WaffleManager, FIELDS(commonSounds, ui, stations, characters, charIndex, characterCreatePos, wishes,
                                wishInSight, bowl, waffleMaker, fire, plate, blender, smashMachine, tableTop, jelly,
                                bowlBeside, makerPlace, makerAside, plateAside, plateServed, onPlate, onTable))
};
} // namespace Yumvale::Waffle
