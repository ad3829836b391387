// Between the bites more can be shaken onto the donut.
#pragma once

#include "toolkit/pouring/pourer.h"

namespace Yumvale::DonutMaking
{
class DragableRotableSouceBtl : public Common::Pourer
{
private:
    bool Poured(Object& onto, Vec2 at) override;

    SCENE(DragableRotableSouceBtl, FROM(Pourer))
};

class DragableRotatableBtlDonut : public Common::Pourer // with sprinkles
{
private:
    bool Poured(Object& onto, Vec2 at) override;

    SCENE(DragableRotatableBtlDonut, FROM(Pourer))
};
} // namespace Yumvale::DonutMaking
