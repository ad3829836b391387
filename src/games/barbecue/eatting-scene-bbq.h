// The table by the lake: three plates with a skewer each come one after the other, and the child feeds the guests.
#pragma once

#include "games/barbecue/skewer.h"
#include "toolkit/customers/guest.h"
#include "toolkit/rounds/steps.h"

namespace Yumvale::BBQ
{
class BBQ_UI;

class EattingSceneBBQ : public Common::Steps
{
public:
    void Seat(const std::vector<Template<Common::Guest>>& guests); // as many as there are seats
    // With the feast after the last one. Already after the first one the child may go on.
    Routine Eat(std::vector<Ref<FoodSkewDragDrop>> skewers, Ref<BBQ_UI> ui);

private:
    std::vector<Ref<Object>> plate, seats;
    std::vector<Ref<Common::Guest>> allTableChar; // whose turn it is stands first
    std::vector<Ref<Particles>> confety;
    Ref<FoodSkewDragDrop> served;

    void ServeFirst(Common::Guest& guest);
    Routine StarActivity(Ref<Object> itsPlate);
    Ref<Object> FoodLeft() const;
    void FoodEatting(Common::Guest& guest);
    Ref<Object> HungryGuest() const;
    Routine PlayHappyAnimation();

    SCENE(EattingSceneBBQ, FIELDS(plate, seats, confety))
};
} // namespace Yumvale::BBQ
