/*
 * Pipes cream along the finger's way by rubbing the cover below the tip. Dragged keeps that cover
 * in currentPaintManager, and when the tip leaves it or the bag is disabled, ClearCurrentPaint
 * lets it rest.
 */
#include "games/biscuit/pen-drag-painter.h"

#include "games/biscuit/panel-items.h"
#include "toolkit/fingers/found-at.h"
#include "toolkit/painting/rubbed-cover.h"

namespace Yumvale::CreamBiscuits
{
std::optional<Vec2> PenDragPainter::WantedAt() const
{
    auto below = Common::FoundAt<Common::RubbedCover>(object.Position());
    // A finished cover or none gives no goal.
    return below && !below->IsCleared() ? below->Left() : std::nullopt;
}

void PenDragPainter::Taken()
{
    Get<Picture>()->sprite = bags->Chosen().Shown();
    offset = {0, 0}; // its tip is where the finger is
}

void PenDragPainter::Dragged()
{
    Carrying::Dragged();
    auto below = Common::FoundAt<Common::RubbedCover>(object.Position());
    // The old cover must rest before the new one replaces it, since ClearCurrentPaint works on the
    // stored one. Within one cover the stroke goes on unbroken.
    if (!(below == currentPaintManager))
        ClearCurrentPaint();
    currentPaintManager = below;
    if (!below)
        return;
    below->color = bags->Chosen().color;
    below->Rub(object.Position());
}

void PenDragPainter::Disabled()
{
    Carrying::Disabled();
    ClearCurrentPaint();
    object.Hide(); // also when its station leaves while it is held
}

void PenDragPainter::ClearCurrentPaint()
{
    if (currentPaintManager)
        currentPaintManager->Rest();
    currentPaintManager = nullptr;
}

SCENE_TYPE(PenDragPainter)
} // namespace Yumvale::CreamBiscuits
