/*
 * Rinses bubbles off the table while it is held and decides on its return whether the table counts
 * as clean. Enabled starts the count afresh.
 */
#include "games/cafe/spray.h"

#include "games/cafe/audio-clip-so.h"
#include "games/cafe/dining-table.h"

namespace Yumvale::DodozedAzer
{
void Spray::Enabled()
{
    bubbleCount = 0;
    isClean = false;
}

Ref<Object> Spray::DirtBy(Vec2 place) const { return table->BubbleBy(place); }

void Spray::Taken()
{
    // Keeps the largest number seen, so taking the spray up again halfway does not lower the mark
    // for CheckBubbles.
    bubbleCount = std::max(bubbleCount, table->BubblesLeft());
    Loop(Clip::sprayAudio);
    water->Play();
}

void Spray::Dragged()
{
    Carried::Dragged();
    if (!isHeld)
        return;
    table->RemoveBubble(water->object.Position() + Vec3(-0.6f, -0.3f, 0));
    table->RemoveBubble(object.Position()); // small hands put it onto the bubble
}

void Spray::Missed()
{
    Stop(Clip::sprayAudio);
    water->Stop();
    GoHome(0.2f, [this] { CheckBubbles(); });
}

// The last few bubbles go by themselves.
void Spray::CheckBubbles()
{
    int left = table->BubblesLeft();
    // Of 10 bubbles, 3 left are few enough, as 3 < 4; 4 are not. Two or fewer always pass.
    isClean = left <= 2 || left < int(bubbleCount * 0.4);
}

SCENE_TYPE(Spray)
} // namespace Yumvale::DodozedAzer
