/*
 * Runs the meal from both sides: the bowl shrinks its noodles at each pick, and the customer
 * counts bites. Eat starts a bite, and OnEatingAnimationExited must follow it to show the
 * reaction. The two counts are separate, so scales and maxEatCount have to be set to match.
 */
#include "games/ramen/eating.h"

#include "stage/animation.h"
#include "toolkit/customers/customer.h"

namespace Yumvale::Ramen
{
using Common::Customer;
using Common::Voice;
using Common::VoiceOf;

void NoodlePickerFormBowl::PickNoodle()
{
    if (isEmpty)
        return;
    noodleParent->ScaleTo(scales.at(size_t(currentScale)), 1);
    // With three scales, the third pick brings currentScale to 3 and empties the bowl, so the
    // index above never passes the end.
    isEmpty = ++currentScale == int(scales.size());
    if (isEmpty)
        After(0.5f, [this] { noodleParent->Hide(); });
    Raise(noodlePickFromBowlEvent);
}

void CharacterEatingRamen::Created()
{
    if (!happyAfterEatingClip)
        happyAfterEatingClip = VoiceOf(animator->Get<Customer>()->charName, Voice::Likes);
}

void CharacterEatingRamen::Eat()
{
    if (currentEatCount >= maxEatCount)
        return;
    ++currentEatCount;
    animator->Trigger("Eat");
    PlayVaried(eatingClip);
    Raise(noodleAteEvent);
    // Raised as the last bite starts; ateWholeNoodlesEvent waits until its animation has ended.
    if (currentEatCount == maxEatCount)
        Raise(noMoreNoodlesLeftEvent);
}

void CharacterEatingRamen::OnEatingAnimationExited()
{
    if (currentEatCount < maxEatCount)
    {
        animator->Trigger("Tasty");
        PlayVaried(happyAfterEatingClip);
    }
    else if (!std::exchange(isAteEventRaised, true))
    {
        animator->Trigger("EatingCompleted");
        PlayVaried(happyAfterEatingClip);
        Raise(ateWholeNoodlesEvent);
    }
}

void CharacterEatingRamen::OnThoughtBegin() { animator->Trigger("Think"); }
void CharacterEatingRamen::OnThoughtMatched() { animator->Trigger("ThinkSucceed"); }

SCENE_TYPE(NoodlePickerFormBowl)
SCENE_TYPE(CharacterEatingRamen)
} // namespace Yumvale::Ramen
