/*
 * Runs the milkshake recipe: ice, milk, a flavour and a sweet go into the mixer, then the shared
 * drink steps take over. Each Offer replaces chosen, which Pour and AppearChocolate read, so they
 * have to run before the next one. Fill only sets colour and level, so it comes before the clip
 * that moves the drink.
 */
#include "games/cafe/milk-making-controller.h"

#include "stage/animation.h"

namespace Yumvale::DodozedAzer
{
Routine MilkMakingController::Cook()
{
    co_await EntryCookingTable();
    Enter(mixer->object);
    co_await Enter(iceCubePlate);
    co_await PutIn(iceCube, iceCube->Get<Picture>()->sprite);
    // Not awaited: the plate leaves while the milk is already on offer.
    Leave(iceCubePlate);

    co_await Offer(mixer->object); // milk
    Color white = chosen->color;
    mixer->Fill(white, 0.8f);
    co_await Pour("Pour");
    co_await Offer(mixer->object); // a flavour
    // Kept for mixing and serving, as the sweet and the glass will replace chosen.
    Color shake = chosen->color;
    // The flavour lifts the drink from 0.8 to 0.85 of the jar, still in the colour of the milk.
    mixer->Fill(white, 0.85f); // until it is mixed
    co_await Pour("Sprinkle");
    mixer->Take(chosen->becomes.at(0), chosen->color);
    co_await Offer(mixer->object); // honey or chocolate
    if (chosen == honey)
        co_await Pour("Drizzle");
    else
        co_await AppearChocolate();
    // The third Take after ice and flavour, so the mixer needs at least three groups of pieces.
    mixer->Take(chosen->becomes.at(0), chosen->color);
    co_await Mix(shake);

    co_await FillGlass(shake);
    co_await Decorate(glass->object); // with a scoop
    co_await Decorate(glass->scoop);  // with stickers
    co_await Serve(glass->object);
    co_await Drink();
}

Routine MilkMakingController::Pour(std::string how)
{
    pouch->sprite = chosen->Look();
    milk->color = chosen->color;
    for (const Ref<Particles>& stream : streams)
    {
        stream->sprite = chosen->becomes.at(0);
        stream->color = chosen->color;
    }
    pourer->Show();
    // Not awaited, so mixer and pourer move together; the pourer's clip decides when the step
    // ends.
    mixer->Get<Animation>()->Play(how == "Pour" ? "Mixer_Machine_Fill" : "MixerDodozedAzerOpenWithJuice");
    co_await Animate(pourer, how);
    pourer->Hide();
}

Routine MilkMakingController::AppearChocolate()
{
    constexpr Vec3 intoJar{0, 3.6f, 0};
    chocolate->sprite = chosen->Look();
    chocolate->object.Show();
    Play(Clip::chocolateAudio);
    mixer->Get<Animation>()->Play("MixerDodozedAzerOpenWithJuice");
    // 720 degrees are two full turns, made while it jumps.
    chocolate->object.TurnBy({0, 0, 720}, 1);
    co_await chocolate->object.JumpTo(mixer->object.Position() + intoJar, 2.5f, 1);
    chocolate->object.Hide();
}

SCENE_TYPE(MilkMakingController)
} // namespace Yumvale::DodozedAzer
