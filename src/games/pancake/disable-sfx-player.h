// Is heard when its object is hidden, but not when the whole scene ends.
#pragma once

#include "games/pancake/pancake-elements.h"

namespace Yumvale::Pancake
{
class DisableSFXPlayer : public Component
{
private:
    Sound clip;

    void Disabled() override;

    SCENE(DisableSFXPlayer, FIELDS(clip))
};
} // namespace Yumvale::Pancake
