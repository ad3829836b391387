#include "games/cafe/sponge.h"

#include "games/cafe/audio-clip-so.h"
#include "games/cafe/dining-table.h"

namespace Yumvale::DodozedAzer
{
bool Sponge::IsMessyDrag() const { return !isHeld && !table->Mess(); }

Ref<Object> Sponge::DirtBy(Vec2) const { return table->Mess(); }

void Sponge::Taken()
{
    lastBubble = object.Position(); // the crumbs reach as far as the car: it wipes when it has moved
    Loop(Clip::rabAudio);
    foam->Play();
}

void Sponge::Dragged()
{
    Carried::Dragged();
    constexpr float apart = 0.45f;
    Vec2 place = object.Position();
    if (!isHeld || glm::distance(place, lastBubble) < apart)
        return;
    lastBubble = place;
    table->CreateBubble(place);
    table->MessyClearOnDiningTable(place);
}

void Sponge::Missed()
{
    Stop(Clip::rabAudio);
    foam->Stop();
    GoHome(0.2f);
}

SCENE_TYPE(Sponge)
} // namespace Yumvale::DodozedAzer
