// Presses the chosen design into the dough that it is dropped on, and goes back to its place. A finger on the dough
// brings it along.
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Yumvale::CreamBiscuits
{
class Choice;
class CreamBiscuitDough;

class CreamBiscuitStamp : public Common::Carried
{
public:
    bool IsHome() const { return !IsAway(); }

private:
    Ref<Choice> designs;
    std::vector<Ref<CreamBiscuitDough>> doughs;

    void Frame() override;
    void Taken() override;
    bool Used() override;
    Routine Press(Ref<CreamBiscuitDough> dough);

    SCENE(CreamBiscuitStamp, FROM(Carried), FIELDS(designs, doughs))
};
} // namespace Yumvale::CreamBiscuits
