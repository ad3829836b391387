/*
 * Lets grains fall from a held shaker and shifts the panel it stands on. Taken starts a fresh
 * count, Dragged leaves grains on food below, and Used sets the shaker upright. Seasoner may go on
 * calling Dragged for a moment after the finger has left.
 */
#include "games/monster/salt-and-pepper.h"

#include "games/monster/utensil.h"
#include "stage/widgets.h"
#include "toolkit/hints/patience.h"

namespace Yumvale::RadararEdiziz
{
void SaltAndPepper::Taken()
{
    Seasoner::Taken();
    Loop(SoundClip::saltAudio);
    object.TurnTo({0, 0, -145}, 0.15f);
    particle->Play();
    sprinkled = 0;
}

void SaltAndPepper::Dragged()
{
    constexpr float pause = 0.6f, fall = 3;
    Seasoner::Dragged();
    if (!isHeld || sprinkled == mostSprinkled || GameTime() < again)
        return;
    // The box hangs below the shaker: at a height of 4 its middle is 2.5, and it reaches from 1 to
    // 4.
    for (const Hit& hit : HitsInBox(Vec2(object.Position()) - Vec2(0, fall / 2), {1, fall}))
        if (Ref<Object> food = FoodOn(hit.Owner()))
        {
            Object& grains = LeaveOn(*food, saltOnTopping);
            grains.Get<Picture>()->color = particle->color;
            if (auto utensil = hit.Owner().Get<Utensil>())
                utensil->Season(grains, {});
            ++sprinkled;
            // Count and pause change only when food was hit, so shaking over nothing uses up no
            // portion.
            again = GameTime() + pause;
            Common::GoesWell();
            return;
        }
}

bool SaltAndPepper::Used()
{
    particle->Stop();
    Stop(SoundClip::saltAudio);
    object.TurnTo({0, 0, 0}, 0.3f);
    return false; // back to its place
}

void SaltPepperPanelController::Move(float x, float y, float seconds)
{
    // Kept for MoveDown and MoveUp, which change the height alone. Both anchors shift together: at
    // -0.17 the panel spans -0.17 to 0.83 and keeps its width.
    aside = x;
    saltPanel->object.StopTweens();
    saltPanel->AnchorsTo({x, y}, {1 + x, y}, seconds);
}

SCENE_TYPE(SaltAndPepper)
SCENE_TYPE(SaltPepperPanelController)
} // namespace Yumvale::RadararEdiziz
