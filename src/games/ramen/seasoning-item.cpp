#include "games/ramen/seasoning-item.h"

#include "games/ramen/sprinkle-collector.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Ramen
{
Ref<SprinkleCollector> SeasoningItem::PotBelow() const { return DroppedNear<SprinkleCollector>(object); }

void SeasoningItem::Missed()
{
    Held::Missed();
    Get<Collider>()->SwitchOff(); // the next one is there already
}

SCENE_TYPE(SeasoningItem)
} // namespace Yumvale::Ramen
