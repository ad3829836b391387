#include "games/popcorn/panel-items.h"

#include "stage/drawing.h"
#include "stage/pointer.h"
#include "toolkit/lists/pages.h"

namespace Yumvale::Popcorn
{
void FromPanel::TellUsed() { FindAny<Common::Pages>()->Used(); }

void UIScrollBarButton::PulledOut(Vec3 centre, Vec3)
{
    Object& item = Create(thing, Vec3(Vec2(centre), 0)).object;
    item.Get<FromPanel>()->color = color;
    item.Get<Picture>()->sprite = image->sprite;
    Pointer::HandTo(item);
}

SCENE_TYPE(FromPanel)
SCENE_TYPE(UIScrollBarButton)
} // namespace Yumvale::Popcorn
