// A toy on the table: tissues to wipe the customer's face with, whenever the child likes.
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Yumvale::DodozedAzer
{
class Character;

class TissuPaper : public Common::Held
{
private:
    Ref<Character> character; // whose face it wipes now

    void Dragged() override;
    bool Used() override;
    void Unwanted() override; // a tap: back into its box
    void Wipe(Ref<Character> other);

    SCENE(TissuPaper, FROM(Held))
};

class TissuBox : public Component
{
private:
    Template<TissuPaper> tissuPaper;

    void Pressed() override;

    SCENE(TissuBox, FIELDS(tissuPaper))
};
} // namespace Yumvale::DodozedAzer
