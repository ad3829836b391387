/*
 * Leads through one round: a customer comes in and wishes, the child chooses a jar, fills and
 * decorates it, serves it, and the customer leaves. Play awaits these steps one after the other,
 * and they share the customer, the wish and the jar on the table. A jar must have been put there
 * before MakeDrink, which uses it without asking. While the drink is made, each turned page calls
 * BeginPage, so that pipes, cap and hints follow the child back and forth.
 */
#include "games/juice/juice-maker-manager.h"

#include "games/juice/juice-maker-character.h"
#include "games/juice/juice-maker-jar.h"
#include "games/juice/juice-pipes.h"
#include "toolkit/customers/guest.h"
#include "toolkit/hints/hint.h"
#include "toolkit/lists/list-entry.h"
#include "toolkit/lists/pages.h"
#include "toolkit/rounds/rounds.h"

using Common::Hint;

namespace Yumvale::JuiceMaker
{
namespace
{
constexpr float moveTime = 2;

// Both movements start at once and nothing waits for them here; a caller that needs the end waits
// as long itself.
void BringForward(Object& thing, const Ref<Object>& place, float seconds)
{
    thing.MoveTo(place->Position(), seconds).Ease(Ease::InOutQuad);
    thing.ScaleTo(place->Scale(), seconds).Ease(Ease::InOutQuad);
}
} // namespace

void JuiceMakerManager::FirstFrame()
{
    Common::OpenGame(bgMusic);
    Play();
}

Routine JuiceMakerManager::Play()
{
    co_await EntryCharacter();
    co_await ChooseJar();
    co_await MakeDrink();
    co_await Serve();
    co_await Leave();
}

// ---- Somebody wishes for a juice ----

Routine JuiceMakerManager::EntryCharacter()
{
    currentCharacter = OneOf(characterList);
    currentCharacter->object.Show();
    PlayCommonSoundSpecific(Clip::CharacterEntry);
    co_await currentCharacter->guest->Walk(characterStopPos->Position().x, "Walk", 1.5f);
    co_await Seconds(1);
    wish = OneOf(sampleJuiceList);
    rightMenuBar->wishes = {wish.jar, wish.ice, wish.cap, wish.straw, wish.sticker};
    currentCharacter->guest->Wish(wish.picture);
    co_await Seconds(1);
}

// ---- The jar ----

Routine JuiceMakerManager::ChooseJar()
{
    co_await rightMenuBar->Offer(JarList);
    Hint::Tap(rightMenuBar->List());
    co_await rightMenuBar->AwaitNext();
    PlayCommonSoundSpecific(Clip::ThoughtBubbleDisappears);
    currentCharacter->guest->ForgetWish();
    NoteOrder();
    co_await rightMenuBar->Leave(); // from here on the jar stays
}

void JuiceMakerManager::NoteOrder()
{
    order->Child("Ordered")->Get<Picture>()->sprite = wish.picture;
    // Read before the scale is set to 0, since this is the size it grows back to.
    Vec3 size = order->Scale();
    order->SetScale(0);
    order->Show();
    order->ScaleTo(size, 0.4f).Ease(Ease::OutBack);
}

void JuiceMakerManager::JarChangeOnTable(Ref<JuiceMakerJar> jar)
{
    if (currentjar)
    {
        // Only a copy flies off and is destroyed. The jar itself is just hidden and can be shown
        // again, even at once if the same one is chosen twice.
        Object& former = Copy(currentjar->object);
        former.Add<SortingGroup>().sortingLayer = SortingLayer("TopLayer");
        former.SetAngle(15);
        former.JumpTo({5, -10, 0}, 5, 2);
        Destroy(former, 2);
        PlayCommonSoundSpecific(Clip::JarLeaves);
        currentjar->object.Hide();
    }
    currentjar = jar;
    jar->object.Show();
    jar->object.PunchScale(Vec3(0.08f, -0.08f, 0), 0.4f, 4);
    PlayCommonSoundSpecific(Clip::JarLands);
}

// Ice alone is no juice.
void JuiceMakerManager::HintNextButton()
{
    rightMenuBar->Used();
    // On the ice page the way on is shown only after something has been poured; until then the
    // hint leads to the pipe.
    if (rightMenuBar->Shows(IceList) && !topPipes->HasPoured())
        HintPipe();
    else
        Hint::Next(rightMenuBar->NextButton());
}

// ---- What goes into it and on it ----

Routine JuiceMakerManager::MakeDrink()
{
    topPipes->PourInto(*currentjar);
    // Added before the first page is offered, so that its turning is heard as well.
    rightMenuBar->Turned.Add(this, &JuiceMakerManager::BeginPage);
    for (Page page : {IceList, CapList, StrawList, StickerList})
    {
        // Begun here but awaited only after the loop, so the entries are put in order while the
        // page is still coming in.
        Routine offering = rightMenuBar->Offer(page);
        for (const auto& entry : rightMenuBar->List()->GetAllInChildren<Common::ListEntry>())
            if (entry->Shown() == wish.ice)
                entry->object.SetChildIndex(0); // where it can be seen at once
        co_await offering;
        co_await rightMenuBar->AwaitNext();
    }
    // Removed before the jar is closed for good, as a late call could take off its cap or start
    // the pipes again.
    rightMenuBar->Turned.Remove(this, &JuiceMakerManager::BeginPage);
    // Needed before Serve moves the jar: from here on its contents are carried along at their
    // noted places.
    currentjar->KeepStill();
    co_await rightMenuBar->Leave();
}

// The child may also have come back to it.
void JuiceMakerManager::BeginPage()
{
    // Ice and juice need an open jar, and a new cap begins without the former one. The straw goes
    // too, as it stands in the cap.
    if (rightMenuBar->Shows(IceList) || rightMenuBar->Shows(CapList))
        currentjar->JarCapDisable();
    if (rightMenuBar->Shows(IceList))
        Pour();
    else
        Hint::Tap(rightMenuBar->List());
}

void JuiceMakerManager::HintPipe()
{
    Hint::Tap({[this] { return topPipes->PipeWith(wish.juice); }, {0, -1.5f}}); // first it comes to the middle
}

Routine JuiceMakerManager::Pour()
{
    topPipes->EntryTopPipes();
    HintPipe();
    // Also ends when the page is left without pouring; then no hint is given and the pipes just
    // go.
    co_await Until([this] { return topPipes->HasPoured() || !rightMenuBar->IsStanding(); });
    // If the child has already taken something from the list, the next button is pointed out,
    // otherwise the list.
    if (rightMenuBar->IsStanding())
        rightMenuBar->IsUsed() ? HintNextButton() : Hint::Tap(rightMenuBar->List());
    co_await Until([this] { return !rightMenuBar->IsStanding(); });
    topPipes->ExitTopPipes(0.8f);
}

// ---- The customer drinks it ----

Routine JuiceMakerManager::Serve()
{
    order->ScaleTo(0, 0.3f).Ease(Ease::InBack);
    // From now on a touching drop no longer makes the customer fall.
    currentCharacter->isCompleteJuiceMake = true;
    co_await Seconds(1);
    BringForward(currentCharacter->object, characterEndPos, moveTime);
    BringForward(currentjar->object, jarEndPos, moveTime);
    // As long as both movements take, so that the jar can be picked up only once it has arrived.
    co_await Seconds(moveTime);
    currentjar->glassCollider->canBeCarried = true;
    Hint::Drag(currentjar, Common::MiddleOf(currentCharacter->object));
    // The drinking is started by the drop of the jar and not from here, so its end has to be asked
    // for.
    co_await Until([this] { return currentCharacter->HasDrunk(); });
    currentjar->glassCollider->canBeCarried = false;
    currentjar->glassCollider->PutDown();           // behind the friends who look in
    BringForward(currentjar->object, jarEndPos, 1); // nothing hides a happy face
}

Routine JuiceMakerManager::Leave()
{
    Ref<Common::Guest> guest = currentCharacter->guest;
    co_await guest->Feast();
    // Not awaited: the next round begins one second later, whether or not the customer has reached
    // the end of its way.
    guest->Walk(-14);
    co_await Seconds(1);
    Common::NextRound();
}

SCENE_TYPE(JuiceMakerManager)
} // namespace Yumvale::JuiceMaker
