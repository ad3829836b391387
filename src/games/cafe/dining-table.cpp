#include "games/cafe/dining-table.h"

#include "games/cafe/audio-clip-so.h"
#include "games/cafe/bubbles.h"
namespace Yumvale::DodozedAzer
{
void DiningTable::Lay(Object& dish)
{
    Play(Clip::plateDropAudio);
    dish.SetParent(dinningPlate);
    dish.MoveLocalTo(Vec3(0), 0.2f);
    dish.ScaleTo(1, 0.2f);
}

// ---- Crumbs ----

void DiningTable::Crumble()
{
    ++bites;
    for (const Ref<Picture>& heap : crumbs)
    {
        if (!heap->object.IsShown())
            heap->object.SetScale(0);
        heap->object.Show();
        heap->object.ScaleTo(growth * float(bites), 1);
    }
}

bool DiningTable::IsMessyAt(Vec2 place) const
{
    constexpr float reach = 1.2f;
    return std::any_of(crumbs.begin(), crumbs.end(),
                       [&](const Ref<Picture>& heap) {
                           return heap->object.IsShown() && glm::distance(Vec2(heap->object.Position()), place) < reach;
                       });
}

void DiningTable::MessyClearOnDiningTable()
{
    bites = 0;
    for (const Ref<Picture>& heap : crumbs)
        heap->FadeTo(0, 1).Then(
            [heap]
            {
                heap->object.Hide();
                heap->color.a = 1;
            });
}

// ---- Bubbles ----

void DiningTable::CreateBubble(Vec2 place)
{
    constexpr int most = 60;
    if (BubblesLeft() >= most || !wiped->Contains(place))
        return;
    Create(bubblePrefab, Vec3(place + Vec2(RandomFloat(-0.5f, 0.5f), RandomFloat(-0.3f, 0.3f)), 0), object);
}

std::vector<Ref<Bubbles>> DiningTable::AllBubbles() const
{
    auto bubbles = object.GetAllInChildren<Bubbles>();
    std::erase_if(bubbles, [](const auto& bubble) { return !bubble->IsLeft(); });
    return bubbles;
}

int DiningTable::BubblesLeft() const { return int(AllBubbles().size()); }

void DiningTable::RemoveBubble(Vec2 place)
{
    constexpr float reach = 1.1f;
    for (const Ref<Bubbles>& bubble : AllBubbles())
        if (glm::distance(Vec2(bubble->object.Position()), place) < reach)
            return bubble->Burst();
}

void DiningTable::DestroyBubble()
{
    for (const Ref<Bubbles>& bubble : AllBubbles())
        bubble->Burst();
}

SCENE_TYPE(DiningTable)
} // namespace Yumvale::DodozedAzer
