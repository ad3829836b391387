// The salt stands on the table instead of on a shelf: carried over the bowl, it pours and comes back.
#pragma once

#include "toolkit/fingers/carrying.h"

namespace Yumvale::Baking
{
class BakingStep;
}

namespace Yumvale::DonutMaking
{
class SaltBottleDonutMaking : public Common::Carried
{
private:
    Ref<Baking::BakingStep> step; // has the bottle that pours

    std::optional<Vec2> WantedAt() const override;
    void Taken() override;
    bool Used() override;

    SCENE(SaltBottleDonutMaking, FROM(Carried), FIELDS(step))
};
} // namespace Yumvale::DonutMaking
