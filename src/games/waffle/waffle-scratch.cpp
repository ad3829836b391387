/*
 * Keeps the front hidden from its creation on, and once it is rubbed clear, activates Next and
 * points the hint there.
 */
#include "games/waffle/waffle-scratch.h"

#include "games/waffle/waffle-ui-manager.h"
#include "toolkit/hints/hint.h"

namespace Yumvale::Waffle
{
void WaffleScratch::Created()
{
    IsShow(false);
    Cleared.Add(this, [] { Common::Hint::Next(WaffleUIManager::Instance->NextButtonActivation(true)); });
}

SCENE_TYPE(WaffleScratch)
} // namespace Yumvale::Waffle
