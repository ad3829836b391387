// Nolla, her little brother Fizzwick and their mother: who gets nothing while another one eats is sad, and a child that
// is sad already cries.
#pragma once

#include "stage/speaker.h"
#include "toolkit/customers/guest.h"

namespace Yumvale::MealTime
{
class MealTimeCharecter : public Common::Guest
{
public:
    bool isEat = false;      // since the last reset
    bool isFeasting = false; // with the others, until it is offered food
    bool IsSad() const { return isSad; }
    double HungrySince() const { return isCrying ? -1 : isSad ? 0 : fedAt; } // who is sad shan't begin to cry

    void PlayEatingAnimation();
    void AnimationAfterEatOtherCharecter();
    void PlaySadAnimation();
    void PlayUnlessSad(const std::string& state, Common::Voice voice);
    void PlayRandomIdle();
    void OpenMouth(bool open) override;
    void ResetFunctionality();

private:
    std::vector<std::string> tapAnimationList, idle; // states, one of them at random
    Sound cryingLoudly;                              // none: it never cries
    Ref<Speaker> crying;
    bool isSad = false, isCrying = false;
    double fedAt = 0;

    void Pressed() override;
    void StopFeasting();
    void Cry();

    SCENE(MealTimeCharecter, FROM(Guest), FIELDS(tapAnimationList, idle, cryingLoudly, crying))
};
} // namespace Yumvale::MealTime
