// A glass of milk for three: each guest drinks its share.
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Common
{
class Guest;
}

namespace Yumvale::CreamBiscuits
{
class CreamBiscuitMilkGlass : public Common::Carried
{
public:
    bool IsHome() const { return !IsAway(); }

private:
    Ref<Object> milkLevel;
    int drinkCount = 0;

    std::optional<Vec2> WantedAt() const override; // the next thirsty guest
    bool Used() override;
    Routine BeDrunkBy(Ref<Common::Guest> guest);

    SCENE(CreamBiscuitMilkGlass, FROM(Carried), FIELDS(milkLevel))
};
} // namespace Yumvale::CreamBiscuits
