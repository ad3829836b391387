/*
 * Puts a finished drink on the table and gives the monster's face its colour. Juice and Soup
 * choose the starting point and the movement, while Serve makes the drink, links it to the monster
 * and clears away the one before.
 */
#include "games/monster/juice.h"

#include "games/monster/drag-food.h"
#include "games/monster/eye-controller.h"
#include "games/monster/monster-controller.h"
#include "games/monster/sound-clips.h"
#include "stage/drawing.h"

namespace Yumvale::RadararEdiziz
{
DragFood& DrinkMaker::Serve(Color color, Vec3 from)
{
    if (drink)
    {
        // Held separately, because drink already means the new one when the jump ends and the old
        // one is destroyed.
        Ref<Object> old = drink->object;
        old->StopTweens();
        old->JumpTo(old->Position() + Vec3(2, -10, 0), 4, 0.5f).Then([old] { Destroy(old); });
    }
    drink = Create(juicePrefab, from);
    drink->colorSprite->color = color;
    drink->monster = monster;
    Play(SoundClip::dropAudio, 0.3f);
    return *drink;
}

void Juice::NewJuiceBottleCreate(Color color)
{
    Serve(color, target->Position() + Vec3(-2, -5, 0)).object.JumpTo(target->Position(), 3, 0.5f);
    monster->Get<EyeController>()->SetColorOnJuice(color);
}

void Soup::CreateNewSoup(Color color)
{
    Serve(color, target->Position() + Vec3(0, 12, 0)).object.MoveTo(target->Position(), 0.35f).Ease(Ease::OutBounce);
    monster->Get<EyeController>()->SetColorOnSoup(color);
}

SCENE_TYPE(DrinkMaker)
SCENE_TYPE(Juice)
SCENE_TYPE(Soup)
} // namespace Yumvale::RadararEdiziz
