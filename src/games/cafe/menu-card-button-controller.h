// The menu card: the child finds on it what the customer thinks of.
#pragma once

#include "games/cafe/dodozed-azer-manager.h"
#include "stage/widgets.h"

namespace Yumvale::DodozedAzer
{
class Character;

class MenuCardButtonController : public Component
{
public:
    Routine Order(Ref<Character> guest, CookingType wished); // comes in, and leaves with the right answer

private:
    std::vector<Ref<Button>> menucardsButtonList; // by the dish, each with its picture first
    float aside = 380;                            // where the card waits, beyond the edge
    Ref<Character> customer;
    int currentMenuId = -1;

    void Created() override;
    void GetIDforSelectedMenu(int id);
    void InteractStatus(bool status);

    SCENE(MenuCardButtonController, FIELDS(menucardsButtonList, aside))
};
} // namespace Yumvale::DodozedAzer
