// What lies on the pizza. It can be moved, and falls when it is let go beside the pizza.
#pragma once

#include "toolkit/lists/list-entry.h"

namespace Yumvale::PizzaMaking
{
class ToppingsPizza : public Common::Held
{
private:
    Vec2 takenAt{0, 0};

    void Taken() override;
    bool Used() override;
    void Missed() override;

    SCENE(ToppingsPizza, FROM(Held))
};

// Its entry in a list: a tap chooses what taps on the pizza will lay there. It can be pulled over, too.
class ToppinSelect : public Common::ListEntry
{
private:
    Ref<Object> tick; // on the chosen one

    void Tapped() override;
    void PulledOut(Vec3 centre, Vec3 size) override;
    void Frame() override;

    SCENE(ToppinSelect, FROM(ListEntry), FIELDS(tick))
};
} // namespace Yumvale::PizzaMaking
