/*
 * Shows a pizza box in its stages, open, closed, stamped and opened again, by swapping pictures.
 * The chosen SelectPizzaBox supplies both pictures and the stamp colour, and the callers decide
 * the order of the stages.
 */
#include "games/pizza/pizza-box.h"

#include "games/pizza/pizza-sounds.h"
#include "services/sound-manager.h"

using Pomerix::GameUtilities::SoundManager;

namespace Yumvale::PizzaMaking
{
void PizzaBox::Created()
{
    // A random colour makes the box complete even if nobody chooses one; the scene must hold at
    // least one SelectPizzaBox for this.
    auto colors = FindAll<SelectPizzaBox>(true);
    PizzaBoxImageChange(*OneOf(colors));
}

void PizzaBox::PizzaBoxImageChange(const SelectPizzaBox& chosen)
{
    openPizzaBoxImage->sprite = chosen.open;
    closedPizzaBoxImage->sprite = chosen.closed;
    stampColor = chosen.stamp;
}

void PizzaBox::PizzaBoxClosedWhenTapped()
{
    SoundManager::instance->PlayButtonSound(0);
    openPizzaBoxImage->object.Hide();
    closedPizzaBoxImage->object.Show();
    object.PunchScale({0.05f, -0.05f, 0}, 0.4f, 4);
}

Routine PizzaBox::Open()
{
    // The target is its own position, so the box hops on the spot, and the tape and stamp go only
    // after it has landed.
    co_await object.JumpLocalTo(object.LocalPosition(), 0.4f, 0.4f);
    Common::PlayCommonSoundSpecific(Clip::Tape);
    pizzaTape->Hide();
    stampSprite->Hide();
    closedPizzaBoxImage->object.Hide();
    openPizzaBoxImage->object.Show();
    // The lid starts flat and unfolds to 0.36 of its height; OutBack carries it a little beyond
    // that before it settles.
    lid->SetScale({1, 0, 1});
    co_await lid->ScaleTo({1, 0.36f, 1}, 0.4f).Ease(Ease::OutBack);
}

void PizzaBox::Stamp(Sprite pattern)
{
    Common::PlayCommonSoundSpecific(Clip::Stamp);
    Ref<Picture> print = stampSprite->Get<Picture>();
    print->sprite = pattern;
    // The colour is taken at the moment of stamping, so a box chosen later doesn't recolour a
    // print that is already there.
    print->color = stampColor;
    stampSprite->Show();
    smokeParticle->Play();
}

void SelectPizzaBox::PulledOut(Vec3 centre, Vec3 size)
{
    FindAny<PizzaBox>()->PizzaBoxImageChange(*this);
    ListEntry::PulledOut(centre, size);
}

SCENE_TYPE(PizzaBox)
SCENE_TYPE(SelectPizzaBox)
} // namespace Yumvale::PizzaMaking
