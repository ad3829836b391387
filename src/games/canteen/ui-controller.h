// How happy the animal is going to be, and the stars for that.
#pragma once

#include "stage/widgets.h"

namespace Yumvale::AnimalCanteen
{
class UiController : public Component
{
public:
    void ShowHappyMeter(bool show) { progressBar->Show(show); }
    void HappyMeterUpdate(); // a quarter more
    Routine StarAwardShow(int score);

private:
    Ref<Object> progressBar, starAwardPannel;
    Ref<Picture> happymeterScale;
    std::vector<Ref<Object>> starts;
    std::vector<Ref<Particles>> sparkParticle;
    Ref<Label> allStarShow;
    int starAllget = 0;
    float happiness = 0;

    Routine FlyToTotal(Ref<Object> star);

    SCENE(UiController, FIELDS(progressBar, starAwardPannel, happymeterScale, starts, sparkParticle, allStarShow))
};
} // namespace Yumvale::AnimalCanteen
