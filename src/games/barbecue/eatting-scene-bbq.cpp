/*
 * Serves one skewer after the other and leads the hint from a piece that is left to a guest who
 * can take it. allTableChar is the queue for this: a touched guest moves to the front, one that
 * has bitten to the end. Seat must fill it before Eat runs, because the closing feast takes the
 * guest in front. Eat itself only waits until no piece is shown; the bites come in through events.
 */
#include "games/barbecue/eatting-scene-bbq.h"

#include "games/barbecue/bbq-ui.h"
#include "games/barbecue/sounds.h"
#include "toolkit/customers/meal.h"
#include "toolkit/hints/hint.h"

using Common::Guest;

namespace Yumvale::BBQ
{
void EattingSceneBBQ::Seat(const std::vector<Template<Guest>>& guests)
{
    for (size_t i = 0; i < seats.size(); ++i)
    {
        // There must be at least as many guests as seats, or at() throws.
        Ref<Guest> guest = Create(guests.at(i), seats[i]);
        guest->Chosen.Add(this, &EattingSceneBBQ::ServeFirst);
        allTableChar.push_back(guest);
    }
}

// A touch of any hungry face feeds that one.
void EattingSceneBBQ::ServeFirst(Guest& guest)
{
    // Erased before it is put in again, so that it stands in the queue once: a touch of C turns A
    // B C into C A B.
    std::erase(allTableChar, Ref<Guest>(guest));
    allTableChar.insert(allTableChar.begin(), guest);
    guest.who->Tickle();
}

Routine EattingSceneBBQ::Eat(std::vector<Ref<FoodSkewDragDrop>> skewers, Ref<BBQ_UI> ui)
{
    for (size_t i = 0; i < skewers.size(); ++i)
    {
        // Set before the plate comes, since StarActivity and FoodLeft both work on this skewer.
        served = skewers[i];
        co_await StarActivity(plate.at(i));
        co_await Until([this] { return !FoodLeft(); });
        ui->Used();
        PlayCommonSoundSpecific(Clip::PlatIn);
        Leave(plate.at(i));
    }
    co_await PlayHappyAnimation();
}

Routine EattingSceneBBQ::StarActivity(Ref<Object> itsPlate)
{
    constexpr float crosswise = -90;
    served->RestOn(itsPlate, crosswise);
    for (const Ref<SkewFood>& food : served->Foods())
    {
        food->object.SetAngle(-crosswise);
        // FoodLeft asks each shown piece for its Meal, so this must be added before the hint
        // starts.
        food->object.Add<Common::Meal>().Bitten.Add(this, &EattingSceneBBQ::FoodEatting);
    }
    PlayCommonSoundSpecific(Clip::PlatIn, false, 0.4f);
    co_await Enter(itsPlate, Common::Edge::Left); // not over Next: who grabs at it would end the feast
    Common::Hint::Drag([this] { return FoodLeft(); }, {[this] { return HungryGuest(); }, {0, 2.5f}});
}

// Rather a piece that isn't on its way to somebody: quick taps feed one guest after the other.
Ref<Object> EattingSceneBBQ::FoodLeft() const
{
    auto rests = [](const Object& piece)
    { return piece.Get<Collider>()->IsOn() && !piece.Get<Common::Meal>()->IsHeld(); };
    // A choice that doesn't rest gives way to the next shown piece. If none rests, the last shown
    // one remains, so the result is empty only when nothing is shown, and Eat relies on that to
    // clear the plate.
    Ref<Object> left;
    for (const Ref<SkewFood>& food : served->Foods())
        if (food->object.IsShown() && (!left || !rests(*left)))
            left = food->object;
    return left;
}

void EattingSceneBBQ::FoodEatting(Guest& guest)
{
    constexpr float enjoysIt = 4; // before it takes the next piece
    std::erase(allTableChar, Ref<Guest>(guest));
    allTableChar.emplace_back(guest);
    Ref<Collider> touch = guest.Get<Collider>();
    // HungryGuest passes over a guest whose collider is off, so for four seconds the hint leads to
    // the others.
    touch->SwitchOff();
    After(enjoysIt, [touch] { touch->SwitchOn(); });
}

Ref<Object> EattingSceneBBQ::HungryGuest() const
{
    Ref<Guest> guest =
        Common::FirstOf(allTableChar, [](const Guest& one) { return one.Get<Collider>()->IsOn() && !one.IsBusy(); });
    // Empty while nobody can eat; the hint then has no guest to point at.
    return guest ? guest->object : Ref<Object>();
}

Routine EattingSceneBBQ::PlayHappyAnimation()
{
    co_await Seconds(3); // they still chew
    PlayCommonSoundSpecific(Clip::HappyAll);
    for (const Ref<Particles>& corner : confety)
        corner->Play();
    // Starts at 1, because the guest in front has the feast. The times grow with the index, 0.2
    // then 0.4, so that the others don't move in step.
    for (size_t i = 1; i < allTableChar.size(); ++i)
        Every(0.2f * float(i), 2,
              [guest = allTableChar[i]] { guest->who->Play(RandomInt(0, 2) ? "Happy1" : "Happy2"); });
    co_await allTableChar.front()->Feast();
}

SCENE_TYPE(EattingSceneBBQ)
} // namespace Yumvale::BBQ
