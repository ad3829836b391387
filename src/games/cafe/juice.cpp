/*
 * Dresses the glass in the chosen shape and the colour of the drink, then brings it to the guest
 * and lets its scoop fade.
 */
#include "games/cafe/juice.h"

#include "games/cafe/audio-clip-so.h"
#include "games/cafe/dining-table.h"
#include "games/cafe/dodozed-azer-manager.h"
#include "games/cafe/menu-food.h"
#include "stage/widgets.h"

namespace Yumvale::DodozedAzer
{
void Juice::ActiveJuiceGlass(const MenuFood& glass, Color drink)
{
    body->sprite = glass.Look();
    // The mask needs the first entry of becomes; at throws for a glass without one.
    spriteMask->sprite = glass.becomes.at(0);
    colorSprite->color = drink;
    object.Show();
    object.PunchScale({0.08f, -0.08f, 0}, 0.4f, 6);
}

// The whole glass moves by the gap between straw and mouth: with the straw at x 1 and the mouth at
// x 3, it moves by 2.
void Juice::StandAt(Vec3 mouth) { object.MoveBy(mouth - straw->Position(), 0.3f); }

void Juice::Gulp()
{
    Play(Clip::suckAudio);
    DodozedAzerManager::instance->diningTable->Drip(colorSprite->color);
}

void Juice::DestroyScoop()
{
    scoop->Add<Fade>().FadeTo(0, 1).Then([this] { scoop->Hide(); });
}

SCENE_TYPE(Juice)
} // namespace Yumvale::DodozedAzer
