// Three stars for every three customers. They fly to those that the child has already.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::DodozedAzer
{
class StarAward : public Component
{
public:
    Routine StarAwardImplement();
    int Stars() const { return starCounter; }

private:
    Ref<Object> starAwardPannel;
    std::vector<Ref<Object>> allStar;
    Ref<Label> starPointTxt;
    Template<Particles> starParticle;
    int starCounter = 0;

    Routine Appear(Ref<Object> star);
    Routine FlyToTotal(Ref<Object> star);

    SCENE(StarAward, FIELDS(starAwardPannel, allStar, starPointTxt, starParticle))
};
} // namespace Yumvale::DodozedAzer
