// A customer of the beach hut. It gets a fright when the device is turned over, loses its footing when drops spill on
// it, and sucks its drink through the straw.
#pragma once

#include "games/juice/clip.h"
#include "stage/physics.h"

namespace Common
{
class Guest;
}

namespace Yumvale::JuiceMaker
{
class JuiceMakerJar;

class JuiceMakerCharacter : public Component
{
public:
    Ref<Common::Guest> guest;
    bool isCompleteJuiceMake = false; // the drink is ready: nothing is spilt any more

    Routine Drink(Ref<JuiceMakerJar> jar);
    bool HasDrunk() const { return hasDrunk; }

private:
    float jarScale = 0.6f; // while it drinks
    bool isDrinking = false, hasDrunk = false;

    void FirstFrame() override;
    void Frame() override;
    void CharacterTapAnimation(Common::Guest&);
    void Touched(const Contact& contact) override;
    Routine Fall();

    SCENE(JuiceMakerCharacter, FIELDS(guest, jarScale))
};

// On its body: heard with each sip.
class CharacterJuiceDrink : public Component
{
private:
    void PlaySuckAudio() { PlayCommonSoundSpecific(Clip::JuiceSuck); }

    SCENE(CharacterJuiceDrink, CALLS(PlaySuckAudio))
};
} // namespace Yumvale::JuiceMaker
