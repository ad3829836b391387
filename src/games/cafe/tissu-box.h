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

    std::optional<Vec2> WantedAt() const override;
    Common::Stroke StrokeThere() const override { return Common::Stroke::Rubbed(1, {0.5f, 0.3f}, 2); }
    void Dragged() override;
    bool Used() override;
    void Forgotten() override { Unwanted(); }
    void Unwanted() override; // used up, or tapped while nobody sits there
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
