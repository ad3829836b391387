// The finished birthday cake: brought to the platypus, and in the garden to one guest after the other. With each bite
// a piece is missing.
#pragma once

#include "toolkit/customers/bites.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::CakeMaking
{
class BirthDayAnimal;

class CutcakeFinal : public Common::Carried
{
public:
    Event<> Delivered, Eaten;
    bool candlesBurn = false;

    void AfterEnter(); // it can be carried; what lies on it can't be touched any more
    void StandOn(Object& table);
    Routine LightCandles(); // one after the other
    void BlowOutCandles();
    void ShowWay(); // to whoever waits for it

private:
    Ref<BoxCollider> col;
    Ref<Object> candles;
    bool isDelivered = false;   // the platypus has got it
    Ref<BirthDayAnimal> caller; // was touched: a tap there brings it

    void Created() override { col->SwitchOff(); }
    void Frame() override;
    std::optional<Vec2> WantedAt() const override;
    void Taken() override;
    void Finished() override { caller = nullptr; }
    bool Used() override;
    void Missed() override;

    SCENE(CutcakeFinal, FROM(Carried), FIELDS(col, candles))
};
} // namespace Yumvale::CakeMaking
