/*
 * Slides the list in and out and passes on what its entries throw. Created ties each entry to
 * GetResponse, which adds the id of the list, so a listener can tell the lists apart.
 */
#include "games/smoothie/smoothie-scroll.h"

#include "games/smoothie/smoothie-scroll-item.h"
#include "games/smoothie/smoothie-ui-manager.h"
#include "toolkit/hints/hint.h"

using Common::Hint;

namespace Yumvale::Smoothie
{
void SmoothieScroll::Created()
{
    SideList::Created();
    for (const auto& item : object.GetAllInChildren<SmoothieScrollItem>())
        item->ThrowRespone.Add(this, &SmoothieScroll::GetResponse);
}

void SmoothieScroll::Move(ENUM::Direction dir, float duration)
{
    if (dir == ENUM::Direction::Right)
        Slide(false, duration);
    if (dir == ENUM::Direction::Left)
        Slide(true, duration)
            .Then(
                [this]
                {
                    // Runs when the slide has ended, so DragEndPos is read only then.
                    if (id != ENUM::Number::One && id != ENUM::Number::Six) // which have hints of their own
                        Hint::Drag(object, {SmoothieUIManager::DragEndPos, {0, 1.5f}}, 1.5f);
                });
}

SCENE_TYPE(SmoothieScroll)
} // namespace Yumvale::Smoothie
