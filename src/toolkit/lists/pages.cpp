/*
 * Shows one page at a time and slides from one to the next. Turn does the moving for offers, for
 * both buttons and for leaving, and a new turn waits for the one under way. A game offers a page,
 * reports through Used that something was taken, and waits in AwaitNext until Next is pressed on
 * the page offered last. Frame decides when the buttons may be seen, from what was used, what is
 * at work and what the finger does.
 */
#include "toolkit/lists/pages.h"

#include "services/sound-manager.h"
#include "stage/animation.h"
#include "stage/scene.h"
#include "toolkit/hints/hint.h"
#include "toolkit/lists/side-list.h"
#include "toolkit/lists/wish-card.h"

using Pomerix::GameUtilities::SoundManager;

namespace Common
{
void Pages::Created()
{
    std::erase_if(pages, [](const auto& page) { return bool(page->template Get<WishCard>()); }); // stands beside them
    for (const Ref<Object>& page : pages)
    {
        // Noted once the card is sorted out, so that both vectors share their indexes: places[2]
        // is where pages[2] stands.
        places.push_back(page->Get<Widget>()->Anchored());
        page->Hide();
    }
    next->Clicked.Add(this, &Pages::GoOn);
    next->object.Hide();
    if (!previous)
        return;
    previous->Clicked.Add(this, &Pages::GoBack);
    previous->object.Hide();
}

Routine Pages::OfferNamed(const std::string& name)
{
    auto named = std::find_if(pages.begin(), pages.end(), [&](const auto& one) { return one->Name() == name; });
    if (named == pages.end())
        throw std::invalid_argument(object.Name() + " has no page " + name);
    int page = int(named - pages.begin());
    // Only an offer made while nothing is shown moves the limit for Previous. Page 2 offered first
    // and then page 3 gives first 2 and last 3, so one can go back from 3 but not from 2.
    if (shown < 0)
        first = page;
    last = page;
    HushNext(false);
    used.erase(page);
    goesOn = false;
    return Turn(page);
}

void Pages::Used()
{
    // The insertion succeeds only for the first use of a page, so further ones don't ask for the
    // hint again. During a turn nothing counts.
    if (IsStanding() && used.insert(shown).second)
        Hint::Next(next); // as soon as it is there; what the game shows from now on goes first
}

void Pages::Unused()
{
    used.erase(shown);
    next->object.Hide();
}

void Pages::Await(Ref<Component> tool) { atWork.push_back(std::move(tool)); }

void Pages::HushNext(bool quiet)
{
    Ref<Animation> beckons = next->Get<Animation>();
    if (beckons)
        beckons->SwitchOff();
    next->object.SetScale(quiet ? 0.75f : 1);
    if (beckons && !quiet)
        beckons->SwitchOn(); // from that size on
}

Ref<Object> Pages::List() const { return shown >= 0 ? pages.at(size_t(shown)) : nullptr; }

Ref<Object> Pages::Wished(const Sprite& look) const
{
    Ref<Object> list = List();
    Ref<SideList> shelf = list ? list->Get<SideList>() : nullptr; // not every page is one
    return shelf ? shelf->Wished(look) : nullptr;
}

Ref<Picture> Pages::Wish() const
{
    Ref<Object> page = List();
    Ref<SideList> list = page ? page->Get<SideList>() : nullptr;
    // On a page that is no SideList this runs over an empty vector, so list isn't touched. The
    // order of the wishes decides, not that of the entries, and Offering doesn't make the list
    // roll.
    for (const Sprite& look : list ? wishes : std::vector<Sprite>())
        if (Ref<ListEntry> entry = list->Offering(look))
            return entry->Image();
    return {};
}

Routine Pages::AwaitNext()
{
    // Set by GoOn on the last page and cleared by the next offer. A second wait without an offer
    // between them ends at once.
    co_await Until([this] { return goesOn; });
}

Routine Pages::Leave() { return Turn(-1); }

// What is still in the hand would land on the next page. A thumb that only holds the tablet has nothing in it.
void Pages::Frame()
{
    constexpr float rests = 0.5f; // seconds
    // A tool that is gone or hidden drops out by itself, and has to be awaited anew when it comes
    // back.
    std::erase_if(atWork, [](const Ref<Component>& tool) { return !tool || !tool->object.IsVisible(); });
    if (!wayOn.IsOpen(!atWork.empty()))
    {
        // Remembered so that Next gets its hint again when the work is over.
        haveRested = true;
        return HideButtons();
    }
    const Touch& finger = Pointer::First();
    // A press of 0.3 seconds still holds the buttons back; one of 0.8 that may yet be a tap
    // doesn't.
    bool isThumb = finger.mayBeTap && finger.heldFor > rests;
    // This leaves the buttons as they are and doesn't hide them.
    if (!IsStanding() || goesOn || RealTime() < buttonsRestUntil || (finger.held && !isThumb))
        return;
    next->object.Show(IsUsed());
    if (std::exchange(haveRested, false) && IsUsed())
        Hint::Next(next);
    if (previous)
        previous->object.Show(shown > first && (!asksAnew || IsUsed()));
}

void Pages::GoOn()
{
    // After going back, Next first leads through the pages again: with last 3 and page 1 shown it
    // turns to 2, then 3, and only there lets AwaitNext end.
    if (shown < last)
        Turn(shown + 1);
    else
        goesOn = true;
    next->object.Hide();
}

void Pages::GoBack() { Turn(shown - 1); }

void Pages::HideButtons()
{
    next->object.Hide();
    if (previous)
        previous->object.Hide();
}

Routine Pages::Turn(int page)
{
    Hint::Off();
    if (isTurning) // the page before may still be leaving
        co_await Until([this] { return !isTurning; });
    isTurning = true;
    buttonsRestUntil = RealTime() + 0.6f;
    HideButtons();
    if (shown >= 0)
    {
        SoundManager::instance->PlayEffectMove();
        co_await Slide(shown, false);
        pages.at(size_t(shown))->Hide();
        if (page >= 0 && pause > 0)
            co_await Seconds(pause);
    }
    // Changed only now, since the page that left was still needed by its number.
    shown = page;
    wayOn = {};
    haveRested = false;
    // Otherwise a page keeps its use, and Next is there at once when one goes back to it.
    if (asksAnew)
        used.erase(page);
    if (page >= 0)
    {
        Ref<Object> list = pages.at(size_t(page));
        // Put outside before it is shown, or it would be seen at its place for a moment.
        list->Get<Widget>()->SetAnchored(places.at(size_t(page)) + away);
        list->Show();
        SoundManager::instance->PlayWhooseSound();
        co_await Slide(page, true);
    }
    // Cleared before Turned, so that whoever hears it finds the page standing. Leaving ends
    // without that event.
    isTurning = false;
    if (page >= 0)
        Turned();
}

// Nothing on it answers before it stands.
Tween Pages::Slide(int page, bool in)
{
    Ref<Object> list = pages.at(size_t(page));
    Ref<Fade> touch = Fade::Of(*list);
    touch->answers = false;
    Vec2 place = places.at(size_t(page));
    // With away at 300, a page that stands at x 20 leaves for 320 and comes back from there. One
    // that has left stays deaf until it has arrived again.
    return list->Get<Widget>()
        ->MoveTo(in ? place : place + away, seconds)
        .Ease(in ? Ease::OutBack : Ease::InQuad, 0.8f)
        .Then([touch, in] { touch->answers = in; });
}

SCENE_TYPE(Pages)
} // namespace Common
