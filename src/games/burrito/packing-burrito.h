// The fourth stage: the burrito gets paper, stickers and a stamp, and the till prints its bill.
#pragma once

#include "toolkit/rounds/steps.h"

class Picture;

namespace Yumvale::Burrito
{
class BurritoForSale;
class BurritoUI;

class PackingBurrito : public Common::Steps
{
public:
    Ref<Object> burritoPos;

    Routine Pack(Ref<BurritoForSale> burritoTemp);
    Routine BillTap();

private:
    Ref<BurritoUI> ui;
    Ref<Object> stamp;

    // The till.
    Ref<Object> billingMachine, billStrip;
    std::vector<Ref<Object>> stars; // on the bill

    Routine MakeStamp(Ref<Picture> print);
    Routine AddStar(Ref<Object> star);

    SCENE(PackingBurrito, FIELDS(burritoPos, ui, stamp, billingMachine, billStrip, stars))
};
} // namespace Yumvale::Burrito
