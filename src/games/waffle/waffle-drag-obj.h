// What the finger has pulled out of a side list.
#pragma once

#include "games/waffle/waffle-assets.h"
#include "toolkit/fingers/carrying.h"

namespace Yumvale::Waffle
{
class WaffleDragObj : public Common::Held
{
public:
    void StoreData(ENUM::Number id, const Thrown& thrown);
    void Tap(); // it hangs on the finger from now on

private:
    ENUM::Number id = ENUM::Number::One; // of its list
    Thrown thing;

    bool Used() override;
    bool IsTaken();
    bool IntoBowl();

    SCENE(WaffleDragObj, FROM(Held))
};
} // namespace Yumvale::Waffle
