/*
 * Prints a bill digit by digit and carries it off when it is full. A key passes its id to BillOut,
 * which starts Print unless one is still running; Print adds the digit, pushes the bill up and,
 * after the fifth, waits for BillMoveOutFromTheScreen. That empties the bill, puts it back and
 * raises BillPrinted.
 */
#include "games/pizza/bill-machine.h"

#include "games/pizza/pizza-sounds.h"
#include "services/sound-manager.h"
#include "toolkit/hints/patience.h"

namespace Yumvale::PizzaMaking
{
void BillMachine::BillOut(int digit)
{
    if (!isBillTap)
        Print(digit);
}

Routine BillMachine::Print(int digit)
{
    constexpr float untilRead = 2.2f, line = 0.03f;
    isBillTap = true;
    Common::GoesWell();
    Common::PlayCommonSoundSpecific(Clip::Print);
    billAmountText->text += std::to_string(digit);
    // The first digit brings the bill up by 2.2 and each later one by 0.03, so a full bill stands
    // 2.32 above its start.
    co_await bill->MoveBy({0, billAmountText->text.size() == 1 ? untilRead : line, 0}, 0.5f);
    // This tests for exactly five characters, so each key must add just one.
    if (billAmountText->text.size() == digits)
        co_await BillMoveOutFromTheScreen();
    isBillTap = false;
}

Routine BillMachine::BillMoveOutFromTheScreen()
{
    Pomerix::GameUtilities::SoundManager::instance->PlayWhooseSound();
    co_await bill->MoveBy({0, 0.15f, 0}, 0.3f);
    co_await bill->MoveBy({10, 0, 0}, 1);
    billAmountText->text.clear();
    bill->SetLocalPosition(billDefaultPos);
    // isBillTap is still set here, so a digit sent by a listener during this call is ignored.
    BillPrinted();
}

Ref<Object> BillMachine::AnyKey() const
{
    auto keys = object.GetAllInChildren<BillMachineNumberTap>();
    return OneOf(keys)->object;
}

void BillMachineNumberTap::Created() { object.GetInChildren<Label>()->text = std::to_string(id); }

void BillMachineNumberTap::Pressed()
{
    if (!object.IsMoving())
        object.PunchScale({-0.1f, -0.1f, 0}, 0.2f, 2);
    object.GetInParents<BillMachine>()->BillOut(id);
}

SCENE_TYPE(BillMachine)
SCENE_TYPE(BillMachineNumberTap)
} // namespace Yumvale::PizzaMaking
