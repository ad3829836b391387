// The till: five digits make a bill, and the next one may follow.
#pragma once

#include "stage/drawing.h"

namespace Yumvale::PizzaMaking
{
class BillMachine : public Component
{
public:
    Event<> BillPrinted; // and torn off
    void BillOut(int digit);
    Ref<Object> AnyKey() const;

private:
    static constexpr int digits = 5;

    Ref<Object> bill;
    Ref<Label> billAmountText;
    Vec3 billDefaultPos{0};
    bool isBillTap = false; // prints

    void Created() override { billDefaultPos = bill->LocalPosition(); }
    Routine Print(int digit);
    Routine BillMoveOutFromTheScreen();

    SCENE(BillMachine, FIELDS(bill, billAmountText))
};

class BillMachineNumberTap : public Component // a key
{
private:
    int id = 0; // its digit

    void Created() override;
    void Pressed() override;

    SCENE(BillMachineNumberTap, FIELDS(id))
};
} // namespace Yumvale::PizzaMaking
