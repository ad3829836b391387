/*
 * Plays a guest's part at the cake: opening the mouth, eating once, refusing after that, and
 * dancing. PlayEattingAnimation answers whether the piece was taken and clears the hunger with the
 * first one. Opening, eating and dancing each stop the routines still running, so a dance doesn't
 * go on under them.
 */
#include "games/baking/birth-day-animal.h"

#include "stage/animation.h"
#include "stage/drawing.h"

namespace Yumvale::CakeMaking
{
using Common::Voice;

void BirthDayAnimal::OpenMouth()
{
    StopRoutines();
    Who().Play("MouthOpen");
}

bool BirthDayAnimal::PlayEattingAnimation()
{
    StopRoutines();
    // Off until colTrue: 1 second after a refusal, 5 after a piece.
    col->SwitchOff();
    if (!isHungry)
    {
        Who().Play("Refuse");
        Who().Say(Voice::Thinks);
        After(1, [this] { colTrue(); });
        return false;
    }
    isHungry = false;
    Who().Play("Eating");
    Who().Say(Voice::Eats);
    After(0.5f, [this] { mouthFood->Play(); });
    After(2, [this] { EnjoyIt(); });
    After(5, [this] { colTrue(); });
    return true;
}

void BirthDayAnimal::EnjoyIt()
{
    Who().Say(Voice::Likes);
    // A dance or another animation begun meanwhile isn't broken off.
    if (Get<Animation>()->State() == "Idle")
        Who().Play("Wiggle");
}

void BirthDayAnimal::PlayExcitedAnimation()
{
    StopRoutines();
    Dance();
}

Routine BirthDayAnimal::Dance()
{
    while (Get<Animation>()->State() == "Eating") // with a full mouth one doesn't dance
        co_await NextFrame();
    for (const std::string& dance : excited)
    {
        Who().Play(dance);
        co_await Seconds(Get<Animation>()->Length(dance));
    }
}

SCENE_TYPE(BirthDayAnimal)
} // namespace Yumvale::CakeMaking
