/*
 * Locks the bottle list while one pours and calls Used when the pouring ends; while another shelf
 * shows it does nothing.
 */
#include "games/waffle/waffle-ui-manager.h"

#include "toolkit/lists/side-list.h"

namespace Yumvale::Waffle
{
void WaffleUIManager::TouchControl(bool isPouring)
{
    if (!Shows(Bottles))
        return;
    List()->Get<Common::SideList>()->ItemTouchController(!isPouring);
    if (!isPouring)
        Used();
}

SCENE_TYPE(WaffleUIManager)
} // namespace Yumvale::Waffle
