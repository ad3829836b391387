#include "games/ramen/seasoning-item.h"

#include "games/ramen/sprinkle-collector.h"
#include "toolkit/fingers/found-at.h"

namespace Yumvale::Ramen
{
Ref<SprinkleCollector> SeasoningItem::PotBelow() const { return DroppedNear<SprinkleCollector>(object); }

// A finger on the pot means it as well.
void SeasoningItem::Frame()
{
    if (Ref<SprinkleCollector> pot = FindAny<SprinkleCollector>())
        ComeTo(*pot->object.Parent());
}

std::optional<Vec2> SeasoningItem::WantedAt() const { return PlaceOfNearest<SprinkleCollector>(object.Position()); }

void SeasoningItem::Missed()
{
    Held::Missed();
    Get<Collider>()->SwitchOff(); // the next one is there already
}

SCENE_TYPE(SeasoningItem)
} // namespace Yumvale::Ramen
