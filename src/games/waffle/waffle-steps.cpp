// What happens at each station of the waffle game.
#include "games/waffle/waffle-blender.h"
#include "games/waffle/waffle-bowl.h"
#include "games/waffle/waffle-character.h"
#include "games/waffle/waffle-fire.h"
#include "games/waffle/waffle-fruit.h"
#include "games/waffle/waffle-jelly.h"
#include "games/waffle/waffle-ladle.h"
#include "games/waffle/waffle-maker.h"
#include "games/waffle/waffle-manager.h"
#include "games/waffle/waffle-scratch.h"
#include "games/waffle/waffle-smash-machine.h"
#include "games/waffle/waffle-spoon.h"
#include "games/waffle/waffle-ui-manager.h"
#include "games/waffle/waffle.h"
#include "services/sound-manager.h"
#include "stage/physics.h"
#include "toolkit/hints/hint.h"
#include "toolkit/rounds/transition.h"

using namespace Pomerix::GameUtilities;
using Common::Hint;

namespace Yumvale::Waffle
{
using Move = ENUM::Sequence; // what each of them means is told where a tool moves
using State = ENUM::AnimationName;

constexpr Vec2 below{0, -0.5f}; // where the hand taps the maker

// ---- A customer comes ----

Routine WaffleManager::CharacterCreation()
{
    SoundManager::instance->PlayBackgroundMusic(commonSounds[Clip::Music], 1);
    // A negative charIndex means a random customer; zero or more picks that one, and at() throws
    // if the list is too short for it.
    int chosen = charIndex < 0 ? RandomInt(0, int(characters.size())) : charIndex;
    character = Create(characters.at(size_t(chosen)), characterCreatePos);
    character->StoreData(thoughtSprites.at(size_t(RandomInt(0, int(thoughtSprites.size())))));
    character->Movement(ENUM::Direction::Right, 2);
    // A little longer than the 2 given to Movement, so that the thinking starts after the walk.
    co_await Seconds(2.1f);

    character->PlayAnimation(State::Thought);
    co_await Seconds(1);
    character->ShowThoughtBubble();
    co_await Seconds(1);
    Hint::Next(ui->NextButtonActivation(true));
}

// ---- The batter has been mixed: the maker comes ----

Routine WaffleManager::WaffleMakerEntry()
{
    // The ladle stops taking touches at once but is hidden only after 4.5 seconds of waits (0.5 +
    // 0.5 + 0.5 + 1 + 2). By then the bowl, which sets off after the first 0.5 with a duration of
    // 3, has had 4 seconds.
    bowl->ladle->IsCollider(false);
    co_await Seconds(0.5f);
    bowl->Movement(Move::First, 3);
    co_await Seconds(0.5f);
    waffleMaker->Movement(Move::First, 0.5f);
    co_await Seconds(0.5f);
    ui->ScrollChange(false);
    co_await Seconds(1);
    if (ui->IsScrollShown()) // else the child was quicker
        Hint::Tap(ui->GetScrollPos());
    co_await Seconds(2);
    bowl->ladle->IsActive(false);
    bowl->IsCollider(false);
}

Routine WaffleManager::ButterActivity()
{
    waffleMaker->ButterActivity();
    co_await Seconds(5.7f); // butter and brush are on their way out
    waffleMaker->Movement(Move::Second, 0.5f);
    co_await Seconds(0.5f);
    Ref<WaffleSpoon> spoon = bowl->spoon;
    spoon->IsActive(true);
    bowl->Movement(Move::Second, 0.5f);
    co_await Seconds(0.6f);
    // The particles copy the colour of the sauce picture at this moment, so the picture must have
    // its final colour by now.
    spoon->AssignColorToParticle();
    Hint::Drag({spoon, {-0.3f, 0}}, {waffleMaker, below});
    // Comes last, after the 0.6 second wait that outlasts the bowl's 0.5, so the spoon can't be
    // taken while it still moves. From here the child leads on: the spoon's PourInto ends by
    // calling BowlActivity.
    spoon->IsCollider(true);
}

// Started by the spoon's way home. The bowl leaves, the maker returns to the place it had on its
// entry, and only then does it wait for a tap.
Routine WaffleManager::BowlActivity()
{
    co_await Seconds(1);
    bowl->Movement(Move::Third, 3.5f);
    co_await Seconds(0.5f);
    waffleMaker->Movement(Move::First, 0.5f);
    co_await Seconds(0.5f);
    waffleMaker->AwaitTap();
    Hint::Tap({waffleMaker, below});
}

// ---- The waffle is baked over fire balls ----

void WaffleManager::FireActivityStart()
{
    ui->ProgressBarActivity(true);
    // The handle is kept because FireActivityEnd stops the repeated creation through it.
    fires = Every(0, 0.8f, [this] { FireCreation(); });
    // The hint gets a function instead of an object, because fires come and go and the one to
    // point at has to be looked up anew.
    Hint::Tap([this] { return FireToTap(); });
}

// The first ones have hands of their own.
Ref<WaffleFire> WaffleManager::FireToTap() const
{
    // The first match in child order is taken. The result is empty while no fire qualifies, as
    // when those in reach all have hands.
    for (const auto& fire : fireCreatePos->GetAllInChildren<WaffleFire>())
        if (!fire->HasHand() && Common::IsInReach(fire->object))
            return fire;
    return {};
}

// Puts one fire up to 3 units left or right of fireCreatePos and makes it a child of that object,
// which is where FireToTap searches. Counted from 0, the fifth fire still sees 4 < 5 and gets a
// hand; the sixth sees 5 < 5 and gets none. The count stops at 5, so it can't overflow however
// long the baking takes.
void WaffleManager::FireCreation()
{
    constexpr int withHand = 5;
    Vec3 place = fireCreatePos->Position();
    WaffleFire& fire = Create(fireObj, Vec3(RandomFloat(place.x - 3, place.x + 3), place.y, -1), fireCreatePos);
    fire.TouchReceive.Add(&*ui, &WaffleUIManager::IndicatorController);
    fire.HandActivate(fireCount < withHand);
    if (fireCount < withHand)
        ++fireCount;
}

Routine WaffleManager::FireActivityEnd()
{
    // No new fires from here on; the 1.3 seconds pass before the maker can be tapped.
    fires.Cancel();
    co_await Seconds(1.3f);
    waffleMaker->AwaitTap();
    Hint::Tap({waffleMaker, below});
}

// ---- It is served on a plate ----

void WaffleManager::PlateMovement(ENUM::Sequence seq, float duration)
{
    // Third makes no sound: FinalScene uses it with a duration of 0, as part of a change of scene
    // and not as a visible slide.
    if (seq == Move::First || seq == Move::Second)
        PlayCommonSound(Clip::Slide);
    // First and Second count from the plate's default place, so they don't add up: with
    // defPosPalte.x at 1 the plate goes to 3 and then to -2. Third is a fixed local x, whatever
    // the default is.
    switch (seq)
    {
    case Move::First:
        plate->Show();
        plate->MoveLocalXTo(defPosPalte.x + 2, duration);
        break;
    case Move::Second: plate->MoveLocalXTo(defPosPalte.x - 3, duration); break;
    case Move::Third: plate->MoveLocalXTo(2.5f, duration); break; // beside the customer
    default: break;
    }
}

Routine WaffleManager::PlateActivity()
{
    co_await Seconds(1);
    waffleMaker->Movement(Move::Second, 0.5f);
    co_await Seconds(0.5f);
    PlateMovement(Move::First, 0.5f);
    co_await Seconds(0.5f);
    Hint::Drag(waffleMaker->waffle, plate);
    // Switched on only after the plate's half second of sliding, so that the waffle isn't dragged
    // towards a plate that is still on its way.
    waffleMaker->waffle->IsCollider(true);
}

Routine WaffleManager::BlenderActivityStart()
{
    co_await Seconds(1);
    // Maker, plate and blender follow each other at half-second steps; the maker's own move, with
    // a duration of 4, is still going on when the blender comes.
    waffleMaker->Movement(Move::Third, 4);
    co_await Seconds(0.5f);
    PlateMovement(Move::Second, 0.5f);
    co_await Seconds(0.5f);
    blender->Movement();
}

// ---- Fruits are smashed to jam ----

Routine WaffleManager::BlenderActivityEnd()
{
    // The camera move has a duration of 0, a jump, and is left to the transition to carry out. The
    // 2 seconds waited next keep the list and the hint back until that is over.
    Transition::Instance->CutScene(1, [this] { CameraMove(ENUM::Sequence::Third, 0); });
    co_await Seconds(2);
    ui->ScrollChange(false);
    co_await Seconds(0.5f);
    Hint::Tap([this] { return FruitToTap(); });
    ui->ProgressBarActivity(false);
    waffleMaker->waffle->ChangePerspective(true);
}

// One that lies in the tank, else one on offer.
Ref<Object> WaffleManager::FruitToTap() const
{
    auto fruit = FindAny<WaffleFruit>();
    return fruit ? Ref<Object>(fruit->object) : ui->GetScrollPos();
}

Routine WaffleManager::JamActivityStart()
{
    co_await Seconds(1);
    // The swap of machine and waffle is left to the transition as well; the jelly enters 1.5
    // seconds later, onto the changed table.
    Transition::Instance->CutScene(1, [this] { ChangeToWaffle(); });
    co_await Seconds(1.5f);
    jelly->Movement(Move::First, 0.5f);
    co_await Seconds(1);
    Waffle& waffle = *waffleMaker->waffle;
    waffleMaker->IsCollider(false);
    waffle.ShowJam(jelly->GetColor());
    waffle.waffleScratch->IsShow(true);
    // The target is a function so that the cover can be asked again while it is being rubbed. It
    // captures the Ref by value, since the hint may outlive this routine and its local reference.
    Hint::Drag(jelly, {[cover = waffle.waffleScratch] { return cover->Left(); }, jelly->FromTip()});
    waffle.IsCollider(true); // for the stickers
}

void WaffleManager::ChangeToWaffle()
{
    smashMachine->object.Hide();
    tableTop->Show();
    ui->ScrollChange(true);
    Object& waffle = waffleMaker->waffle->object;
    // The waffle takes the machine's place, 0.4 higher: a machine at y 1 puts it at 1.4. The
    // machine is merely hidden, so its position can still be read.
    waffle.SetPosition(smashMachine->object.Position() + Vec3(0, 0.4f, 0));
    waffle.SetScale(1.4f);
}

// ---- Stickers, and the customer eats ----

Routine WaffleManager::JamActivityEnd()
{
    PlayCommonSound(Clip::Landed);
    // The child needn't have rubbed everything off: what remains of the cover goes here, before
    // the stickers are offered.
    waffleMaker->waffle->waffleScratch->EraseRest();
    jelly->Finish(1);
    co_await Seconds(1.5f);
    ui->ScrollChange(false);
    co_await Seconds(0.2f);
    waffleMaker->waffle->PlaceHolderActivation(true);
    Hint::Drag(ui->GetScrollPos(), waffleMaker->waffle);
}

void WaffleManager::FinalScene()
{
    Waffle& waffle = *waffleMaker->waffle;
    character->ThtBubbleActivation(false);
    character->PlayAnimation(State::Idle);
    // Adds the component that reacts to being taken and bitten, so it has to be there before the
    // hint invites dragging the waffle to the mouth.
    waffle.Serve();
    // Camera and plate move with a duration of 0: the last scene is there at once, in the same
    // call that sets up everything else.
    CameraMove(ENUM::Sequence::First, 0);
    PlateMovement(Move::Third, 0);
    character->IsFinal = true;
    // With its collider off, the plate can't catch a touch meant for the waffle on it. A plate
    // without a collider is accepted.
    if (Ref<Collider> coll = plate->Get<Collider>())
        coll->SwitchOff();
    Hint::Drag(waffle.object, character->mouthPos);
}
} // namespace Yumvale::Waffle
