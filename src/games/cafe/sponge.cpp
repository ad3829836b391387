#include "games/cafe/sponge.h"

#include "games/cafe/audio-clip-so.h"
#include "games/cafe/dining-table.h"
#include "stage/pointer.h"
#include "toolkit/looks/looks.h"

namespace Yumvale::DodozedAzer
{
bool Sponge::IsMessyDrag() const { return !isHeld && !table->Mess(); }

// A finger on the crumbs means it as well. From elsewhere on the table, as beside the car, it goes to them by itself.
void Sponge::Frame()
{
    Ref<Object> crumbs = table->Mess();
    if (!crumbs || !canBeCarried || isHeld)
        return;
    if (Common::BoundsOf(*crumbs).Contains(Pointer::World()))
        ComeTo(*crumbs);
    else if (!Pointer::HasPressedThing() &&
             Common::IsCalledTo(table->dinningPlate->Get<Collider>()->Bounds(), *Get<Collider>()))
        SendOff();
}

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
