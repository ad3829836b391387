// Between the bites more can be shaken onto the donut.
#pragma once

#include "toolkit/pouring/pourer.h"

namespace Yumvale::DonutMaking
{
class Donut;

class DragableRotableSouceBtl : public Common::PourerFor<Donut>
{
private:
    void PourOn(Donut& donut, Vec2 at) override;

    SCENE(DragableRotableSouceBtl, FROM(Pourer))
};

class DragableRotatableBtlDonut : public Common::PourerFor<Donut> // with sprinkles
{
private:
    void PourOn(Donut& donut, Vec2 at) override;

    SCENE(DragableRotatableBtlDonut, FROM(Pourer))
};
} // namespace Yumvale::DonutMaking
