/*
 * Keeps what is left on the table after a meal. The list of present mess is its state: empty means
 * clean, and the first crumbs or puddles fill it until the sponge empties it. Bubbles are not
 * listed but found among the children of the table, so they have to be created below it.
 */
#include "games/cafe/dining-table.h"

#include "games/cafe/audio-clip-so.h"
#include "games/cafe/bubbles.h"
#include "toolkit/fingers/found-at.h"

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

void DiningTable::Crumble() { Grow(crumbs); }

void DiningTable::Drip(Color drink)
{
    if (!messy.empty())
        return;
    for (const Ref<Picture>& puddle : drops)
        puddle->color = drink;
    Grow(drops);
}

void DiningTable::Grow(const std::vector<Ref<Picture>>& mess)
{
    // Only a clean table takes over the given heaps. Later calls enlarge what already lies there,
    // whichever kind they bring.
    if (messy.empty())
    {
        bites = 0;
        messy = mess;
        for (const Ref<Picture>& heap : messy)
        {
            heap->color.a = 1;
            heap->object.SetScale(0);
            heap->object.Show();
        }
    }
    constexpr int most = 3;
    bites = std::min(bites + 1, most);
    // After the first bite the heaps grow to 0.3, 0.6, 0.9 and so on, after the third to 0.5, 1
    // and 1.5. Further bites add nothing.
    for (size_t i = 0; i < messy.size(); ++i) // each larger than the one before it
        messy[i]->object.ScaleTo((0.2f + 0.1f * float(bites)) * float(i + 1), 1 + 0.5f * float(i));
}

Ref<Object> DiningTable::Mess() const { return messy.empty() ? nullptr : Ref<Object>(messy.front()->object); }

// All of it, as soon as the sponge has come to some: the car stands in front of the rest. It leaves bubbles there.
void DiningTable::MessyClearOnDiningTable(Vec2 place)
{
    constexpr float reach = 1.5f;
    auto isWiped = [&](const Ref<Picture>& heap)
    { return glm::distance(Vec2(heap->object.Position()), place) < reach; };
    // The list is emptied at once, while the heaps are seen for two more seconds. So the next move
    // of the sponge does not start the fading again, and Mess already finds none.
    if (wiped->Contains(place) && std::any_of(messy.begin(), messy.end(), isWiped))
        for (const Ref<Picture>& heap : std::exchange(messy, {}))
            heap->FadeTo(0, 1).Delay(1).Then([heap] { heap->object.Hide(); });
}

// ---- Bubbles ----

void DiningTable::CreateBubble(Vec2 place)
{
    constexpr int most = 60;
    place += Vec2(RandomFloat(-0.5f, 0.5f), RandomFloat(-0.3f, 0.3f));
    // Tested after the random shift, or a bubble could end up outside the wiped area.
    if (BubblesLeft() < most && wiped->Contains(place))
        Create(bubblePrefab, Vec3(place, 0), object);
}

std::vector<Ref<Bubbles>> DiningTable::AllBubbles() const
{
    auto bubbles = object.GetAllInChildren<Bubbles>();
    // Those that are bursting still exist while they fade, but must be neither counted nor burst a
    // second time.
    std::erase_if(bubbles, [](const auto& bubble) { return !bubble->IsLeft(); });
    return bubbles;
}

int DiningTable::BubblesLeft() const { return int(AllBubbles().size()); }

Ref<Object> DiningTable::BubbleBy(Vec2 place) const
{
    Ref<Bubbles> nearest = Common::NearestOf(AllBubbles(), place);
    return nearest ? Ref<Object>(nearest->object) : dinningPlate;
}

void DiningTable::RemoveBubble(Vec2 place)
{
    constexpr float reach = 1.1f;
    // One bubble for each call: the first found within reach, which need not be the nearest.
    for (const Ref<Bubbles>& bubble : AllBubbles())
        if (glm::distance(Vec2(bubble->object.Position()), place) < reach)
        {
            Play(Clip::menuTapAudio);
            return bubble->Burst(1);
        }
}

void DiningTable::DestroyBubble()
{
    for (const Ref<Bubbles>& bubble : AllBubbles())
        bubble->Burst(0.2f);
}

SCENE_TYPE(DiningTable)
} // namespace Yumvale::DodozedAzer
